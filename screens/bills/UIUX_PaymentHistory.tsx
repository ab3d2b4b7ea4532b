/*
 * Asks for a period and lists the bill payments made in it. `Days` holds the two dates and the
 * button that starts the search; `Payments` starts hidden, with its heading dates and entries left
 * to be filled by id. The layouts call different operations and give the result step different
 * ids, so a change for one doesn't carry over to the other.
 */
import { type Call, calls, isPhone, page, type Piece, same } from '#page'
import type { PaymentHistoryOps } from '../../scripts/app/bills/UIUX_PaymentHistory'
import { Button, ButtonBar, Card, ErrorReport, PageBody, Step, TitleBar } from '../fragments'
import { words } from '../fragments/words'
import { Entries, Period } from '../shared/controls'
import { InDoubt } from '../shared/orders/in-doubt'
import { paymentTitles } from '../shared/payments/titles'
import { historyData } from './data'
import { texts } from './texts'

const on = calls<PaymentHistoryOps>()

export default page({
  screen: 'UIUX_PaymentHistory',
  title: paymentTitles.billHistory,
  layouts: ['IB', 'MB'],
  definition: historyData,
  view: () => (
    <>
      <TitleBar title={paymentTitles.billHistory} back={on((app) => app.paymentHistoryBack())} />
      <PageBody>
        <InDoubt />
        <Days />
        <Payments />
      </PageBody>
      {isPhone() && <ErrorReport />}
    </>
  ),
})

/**
 * Exactly one button is built: inside the card on the web, in a bar below it on the phone.
 * `showPayments` is a constant declared below, which works because this function runs only after
 * the module has loaded.
 */
const Days = (): Piece => (
  <Step id="PaymentDate_main_div">
    <Card>
      <Period
        id="History_period"
        from={{ id: 'History__fromDt' }}
        to={{ id: 'History__toDate' }}
        quick={['month', 'threeMonths', 'sixMonths']}
      />
      <p class="hint">{texts.historyNote}</p>
      {!isPhone() && showPayments(on((app) => app.paymentHistory()))}
    </Card>
    {isPhone() && <ButtonBar>{showPayments(on((app) => app.viewpaymenthistoryMb()))}</ButtonBar>}
  </Step>
)
const showPayments = (call: Call): Piece => <Button label={texts.showPayments} enter="fields" data-on-click={call} />

/**
 * The step's id follows the layout, so the operation that reveals it must use the id of its own
 * layout.
 */
const Payments = (): Piece => (
  <Step id={isPhone() ? 'PaymentdateSumm_main_div' : 'BankStmntRowtwoasdasd_main_div'} hidden>
    <Card>
      <div class="card-head">
        <h2>
          <span id="PH_Startdate" />
          {same(' – ')}
          <span id="PH_Enddate" />
        </h2>
      </div>
      <Entries
        container="PaymentList"
        caption={paymentTitles.billHistory}
        date="HistoryList__transDt"
        title="HistoryList__billerId"
        titleName={texts.biller}
        amount="HistoryList__paymentAmount"
        facts={[
          { name: words.reference, field: 'HistoryList__transId' },
          { name: texts.status, field: 'HistoryList__transStatus' },
        ]}
      />
    </Card>
  </Step>
)
