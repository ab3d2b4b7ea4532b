import { type Call, calls, isPhone, type Piece, screenData, type Text, textFields } from '#page'
import type { TermSummaryOps } from '../../scripts/app/deposits/UIUX_DepositSummary'
import type { RecurringSummaryOps } from '../../scripts/app/deposits/UIUX_RDepositSummary'
import { Button, Card, ErrorReport, PageBody, RecordTable, Step, Summary, TitleBar } from '../fragments'
import { Awaited, Period, Picker } from '../shared/controls'
import { texts } from './texts'

const on = calls<Pick<TermSummaryOps, keyof TermSummaryOps & keyof RecurringSummaryOps>>()

export const summaryData = screenData({
  nodes: {
    summarydata: {
      list: true,
      interface: 'DepositSummary',
      fields: textFields(
        'dep_no',
        'currency',
        'amt',
        'place_date',
        'maturity_date',
        'rate_of_interest',
        'dep_product',
        'tenure_days',
        'mat_inst',
        'status',
        'mat_amount',
        'tdswaiver',
      ),
    },
    depositChoice: { list: true, fields: textFields('number', 'note') },
    list_scheduler_data: {
      list: true,
      interface: 'DepositSchedulerlist',
      fields: textFields('txn_no', 'from_date', 'to_date', 'status'),
    },
  },
  containers: {
    depositChoices: { type: 'LIST', nodes: ['depositChoice'], paginationstyle: 'NONE' },
    depositSumm_list: { type: 'LIST', nodes: ['summarydata'], paginationstyle: 'NONE' },
    scheduler_list: { type: 'LIST', nodes: ['list_scheduler_data'], paginationstyle: 'NONE' },
  },
})

interface SummaryProps {
  title: Text
  retry: Call
  /** What the recurring deposits add: a state, further pages, statements that wait, and terms. */
  withStatus?: boolean
  more?: Piece
  queue?: Piece
  terms?: Piece
}

const statements = (): Piece => [
  <Button
    look="secondary"
    icon="download"
    label={texts.asPdf}
    data-on-click={on((app) => app.startSchedulerDepositdownload('pdf'))}
  />,
  <Button
    look="secondary"
    icon="download"
    label={texts.asSheet}
    data-on-click={on((app) => app.startSchedulerDepositdownload('xls'))}
  />,
]

/** A field, and below it those that explain it. */
const cell = (field: string, ...notes: string[]): Piece => [
  <span id={`summarydata__${field}_0`} />,
  notes.map((note) => <span id={`summarydata__${note}_0`} class="row-note" />),
]

const web = ({ title, retry, withStatus, more, queue }: SummaryProps): Piece => (
  <>
    <Card>
      <Period
        id="depositPeriod"
        label={texts.period}
        from={{ id: 'TH_startdate' }}
        to={{ id: 'TH_enddate' }}
        quick={['threeMonths', 'sixMonths', 'financialYear']}
      />
      <div class="deposit-buttons">
        <Button
          label={texts.search}
          enter="fields"
          data-on-click={on((app) => app.loadViewDepositsWithStartDateAndEndDate())}
        />
        <Button
          look="quiet"
          label={texts.showAll}
          data-on-click={on((app) => app.clearDepositLoadDefaultDepositData())}
        />
        {statements()}
      </div>
    </Card>
    {queue}
    <Card>
      <Awaited id="depositList" icon="deposit" empty={texts.none} retry={retry}>
        <RecordTable
          container="depositSumm_list"
          class="deposit-table"
          caption={title}
          columns={[
            { heading: texts.deposit, cell: cell('dep_no', 'dep_product', ...(withStatus ? ['status'] : [])) },
            { heading: texts.amount, cell: cell('amt', 'currency'), figures: true },
            { heading: texts.rate, cell: cell('rate_of_interest'), figures: true },
            { heading: texts.placed, cell: cell('place_date', 'tenure_days') },
            { heading: texts.matures, cell: cell('maturity_date', 'mat_inst') },
            { heading: texts.maturityAmount, cell: cell('mat_amount'), figures: true },
            { heading: texts.waiver, cell: cell('tdswaiver') },
          ]}
        />
        {more}
      </Awaited>
    </Card>
  </>
)

const details = (withStatus = false): Record<string, Text> => ({
  deposit_number: texts.deposit,
  deposit_product: texts.product,
  ...(withStatus && { dep_status: texts.status }),
  amount: texts.amount,
  currency: texts.currency,
  rate_of_interest: texts.rate,
  placement_date: texts.placed,
  tenure_days: texts.tenure,
  maturity_date: texts.matures,
  mat_amount: texts.maturityAmount,
  mat_ins: texts.atMaturity,
  tdswaiver: texts.waiver,
})

const phone = ({ retry, withStatus, queue }: SummaryProps): Piece => (
  <Awaited id="depositList" icon="deposit" empty={texts.none} retry={retry}>
    <div class="step">
      <Card id="mb_dep_select_wrap_main_div">
        <Picker
          id="mb_dep_select"
          label={texts.deposit}
          hint={texts.chooseOne}
          missing={texts.chooseOne}
          container="depositChoices"
          text="depositChoice__number"
          note="depositChoice__note"
          keepsNote
          short
          open={on((app) => app.openDepositList())}
          choose={on((app, self) => app.deposit_select_change(self))}
        />
      </Card>
      <Card id="deposit_details_main_div" hidden>
        <Summary
          facts={Object.entries(details(withStatus)).map(([id, name]) => ({
            name,
            value: <span id={id} class="figures" />,
          }))}
        />
      </Card>
      <div id="pdf_download_wrap_mb_main_div" class="step">
        {statements()}
        {queue}
      </div>
    </div>
  </Awaited>
)

/** The deposits of one kind: a table on the web, one at a time on the phone. */
export const DepositSummary = (props: SummaryProps): Piece => (
  <>
    <TitleBar title={props.title} back={on((app) => app.backClickEvent())} />
    <PageBody>
      <Step id="depositSummary_main_div">
        {isPhone() ? phone(props) : web(props)}
        <p class="hint">{texts.footnote}</p>
        <div class="deposit-buttons">
          <Button
            look="quiet"
            small
            class="flush"
            label={texts.aboutTax}
            data-on-click={on((app) => app.load_tds_exturl())}
          />
          {props.terms}
        </div>
      </Step>
    </PageBody>
    {isPhone() && <ErrorReport />}
  </>
)
