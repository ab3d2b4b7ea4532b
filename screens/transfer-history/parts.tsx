/*
 * Holds the form that both searches share, the web card for what they find, the list of scheduled
 * entries and two small parts for result pages. Each search hands its own note and second picker
 * to `SearchForm`. The calls are typed against the scheduled search's ops without the `load_`
 * ones, yet they also run on the history screen, so an op called from here needs the same name in
 * both apps.
 */
import { type Call, calls, isPhone, type Piece, same, type Text } from '#page'
import type { ScheduledTransHistoryOps } from '../../scripts/app/transfer-history/UIUX_ScheduledTransHistory'
import { Button, ButtonBar, Card, IconButton, Step } from '../fragments'
import { AccountPicker } from '../shared/accounts/picker'
import { Entries, Period } from '../shared/controls'
import { texts } from './texts'

/** Both searches have these names. */
const on = calls<Omit<ScheduledTransHistoryOps, `load_${string}`>>()

interface SearchFormProps {
  note: Text
  /** What stands beside the account. */
  choice: Piece
  /**
   * Stands between the period and the search button: the phone's amounts in one search, a notice
   * in the other.
   */
  children?: Piece
}
/**
 * The search button is drawn once per layout, inside the card on the web and in a bar under the
 * card on the phone. Each end of the period has its own check on change, `satdateCheck` for the
 * start and `apsrdateCheck` for the end.
 */
export const SearchForm = ({ note, choice, children }: SearchFormProps): Piece => (
  <Step id="FilterModalMainRow_main_div">
    <Card>
      <p class="lede">{note}</p>
      <div class="history-choices">
        <AccountPicker
          id="TH_AccNo"
          openerId="selectacdrop"
          container="acclist"
          open={on((app) => app.populateacclist())}
          choose={on((app, self) => app.clickAccList(self))}
        />
        {choice}
      </div>
      <Period
        id="TH_period"
        from={{ id: 'TH_startdate', change: on((app) => app.satdateCheck()) }}
        to={{ id: 'TH_enddate', change: on((app) => app.apsrdateCheck()) }}
      />
      {children}
      {!isPhone() && searchButton()}
    </Card>
    {isPhone() && <ButtonBar>{searchButton()}</ButtonBar>}
  </Step>
)
/**
 * Both searches run through this one op name, so what it looks for depends on the app of the
 * screen that is open.
 */
const searchButton = (): Piece => (
  <Button label={texts.search} enter="fields" data-on-click={on((app) => app.filterTransferHistory())} />
)

/** The web's list below the form. It takes the focus when it has come. */
export const Found = ({ children }: { children: Piece }): Piece => (
  <Card id="TransferhistoryRow_main_div" hidden>
    <div class="card-head">
      <h2 id="thscroll1" tabindex={-1}>
        {texts.found}
      </h2>
    </div>
    {children}
  </Card>
)

/**
 * Entries are headed by their status, since `enquiryDtls` has no field for a transfer type. The
 * container name is the same in scheduledData and scheduledResultData, so the list fits either.
 */
export const ScheduledEntries = (): Piece => (
  <div class="scheduled-transfers">
    <Entries
      container="htmlinjectionlist"
      caption={texts.found}
      date="enquiryDtls__txnInidate"
      title="enquiryDtls__txnStatus"
      titleName={texts.status}
      amount="enquiryDtls__txnAmt"
      facts={[
        { name: texts.id, field: 'enquiryDtls__txnId' },
        { name: texts.creditor, field: 'enquiryDtls__toAcc' },
        { name: texts.reason, field: 'enquiryDtls__txnRsn' },
      ]}
      empty={texts.noneScheduled}
    />
  </div>
)

/**
 * The caller passes a ready call, so the button isn't tied to the ops that `on` covers here.
 */
export const searchAgain = (call: Call): Piece => (
  <IconButton icon="filter" label={texts.searchAgain} data-on-click={call} />
)

/** The period that a result page answers, as a line of its `Summary`. */
export const periodFact = (fromId: string, toId: string): { name: Text; value: Piece } => ({
  name: texts.period,
  value: (
    <>
      <span id={fromId} />
      {same(' – ')}
      <span id={toId} />
    </>
  ),
})
