/*
 * Draws the search over past transfers, by account, payee and period. On the phone the form also
 * takes a lowest and a highest amount and no list follows it; on the web the amounts are left out
 * and the entries appear in a card below, each with buttons to send it by SMS or mail.
 */
import { calls, isPhone, page, type Piece } from '#page'
import type { TransferHistoryOps } from '../../scripts/app/transfer-history/UIUX_TransferHistory'
import { AmountField, IconButton, PageBody, TitleBar } from '../fragments'
import { words } from '../fragments/words'
import { Entries, Picker } from '../shared/controls'
import { InDoubt } from '../shared/orders/in-doubt'
import { texts as shared } from '../shared/transfers/texts'
import { historyData } from './data'
import { Found, SearchForm } from './parts'
import { texts } from './texts'

const on = calls<TransferHistoryOps>()

export default page({
  screen: 'UIUX_TransferHistory',
  title: shared.history,
  layouts: ['IB', 'MB'],
  definition: historyData,
  view: () => (
    <>
      <TitleBar title={shared.history} back={on((app) => app.backClickEvent())} />
      <PageBody>
        <InDoubt>{texts.inDoubt}</InDoubt>
        <SearchForm note={texts.historyNote} choice={<Payees />}>
          {isPhone() && <Amounts />}
        </SearchForm>
        {!isPhone() && <Transfers />}
      </PageBody>
    </>
  ),
})

/**
 * Shows `desc` of each `benfdet` node, where the scheduled search shows `val` of the same node.
 * This picker also has a `retry`, which calls `fetchPayeesAgain`.
 */
const Payees = (): Piece => (
  <Picker
    id="TH_BenfName"
    openerId="selectbenfdrop"
    label={texts.payee}
    missing={words.chooseOne}
    container="benflist"
    text="benfdet__desc"
    open={on((app) => app.populatebenflist())}
    choose={on((app, self) => app.clickbenfList(self))}
    retry={on((app) => app.fetchPayeesAgain())}
  />
)

/**
 * Drawn on the phone alone, so code that serves both layouts can't count on finding `TH_minamt`
 * and `TH_maxamt` in the page.
 */
const Amounts = (): Piece => (
  <>
    <div class="history-amounts">
      <AmountField id="TH_minamt" label={texts.least} />
      <AmountField id="TH_maxamt" label={texts.most} />
    </div>
    <div id="AmountSliderRow_sec_row_div" />
  </>
)

/**
 * Field names join node and field with two underscores: `txnDtls__txAmt` is `txAmt` of node
 * `txnDtls`. A field renamed in historyData must be renamed here as well.
 */
const Transfers = (): Piece => (
  <Found>
    <Entries
      container="txnDtls"
      caption={texts.found}
      date="txnDtls__txnDate"
      title="txnDtls__txnType"
      titleName={words.transferType}
      amount="txnDtls__txAmt"
      facts={[
        { name: words.to, field: 'txnDtls__credit_account' },
        { name: words.reference, field: 'txnDtls__txnRefNo' },
      ]}
      empty={texts.none}
      actions={
        <>
          <IconButton
            icon="message"
            class="by-sms"
            label={words.bySms}
            data-on-click={on((app, self) => app.sendTransSMS(self))}
          />
          <IconButton icon="mail" label={shared.byMail} data-on-click={on((app, self) => app.sendTransEmail(self))} />
        </>
      }
    />
  </Found>
)
