import { calls, isPhone, page, type Piece, same } from '#page'
import type { GstReportOps } from '../../scripts/app/taxes/UIUX_GSTReport'
import {
  Beside,
  Button,
  Card,
  EmptyState,
  IconButton,
  PageBody,
  Panel,
  RadioGroup,
  Summary,
  TitleBar,
} from '../fragments'
import { words } from '../fragments/words'
import { Entries, Period, Picker } from '../shared/controls'
import { texts as payments } from '../shared/payments/texts'
import { paymentTitles } from '../shared/payments/titles'
import { figures } from '../shared/transfers/parts'
import { reportData } from './data'
import { texts } from './texts'

const on = calls<GstReportOps>()
const openFilter = on((app) => app.reportgstmb())
const dayTyped = on((app, self) => app.validateDate(self))

export default page({
  screen: 'UIUX_GSTReport',
  title: paymentTitles.gstReport,
  layouts: ['IB', 'MB'],
  definition: reportData,
  view: () => (isPhone() ? <OnPhone /> : <OnWeb />),
})

const OnWeb = (): Piece => (
  <>
    <TitleBar title={paymentTitles.gstReport} back={on((app) => app.closeGSTreport())} />
    <PageBody>
      <Beside>
        <Payments />
        <Card id="filtermodalreports_main_div" title={texts.whichPayments}>
          <Filter />
        </Card>
        <Download />
      </Beside>
    </PageBody>
  </>
)

const OnPhone = (): Piece => (
  <>
    <TitleBar
      title={paymentTitles.gstReport}
      back={on((app) => app.backPresssed())}
      actions={<IconButton icon="filter" label={texts.whichPayments} data-on-click={openFilter} />}
    />
    <PageBody>
      <Payments />
      <Download />
    </PageBody>
    <Panel name="filtermodalreports" title={texts.whichPayments}>
      <Filter />
    </Panel>
  </>
)

const Filter = (): Piece => (
  <>
    <Picker
      id="accidtwo"
      openerId="acclisttwomainsec_ul"
      label={words.account}
      missing={texts.chooseAccount}
      empty={payments.noAccount}
      container="acclisttwo"
      text="AcctData__acctId"
      short
      open={on((app) => app.gstaccount())}
      choose={on((app, self) => app.onClickgstAcctList(self))}
    />
    <RadioGroup
      id="wayOfAsking"
      label={texts.askBy}
      value="days"
      tiles
      options={[
        { value: 'days', id: 'dateRangeChkBox', text: texts.dateRange },
        { value: 'months', id: 'datePeriodChkBox', text: texts.lastMonths },
      ]}
      data-on-change={on((app) => app.dateRangeFilter())}
    />
    <div id="section_row_16_sec_row_div">
      <Period
        id="reportDays"
        quick={[]}
        from={{ id: 'startdatetwo', change: dayTyped }}
        to={{ id: 'enddatetwo', change: dayTyped }}
      />
    </div>
    <div id="grid_row_11_main_div" class="dispnone">
      <Picker
        id="accidthreedate"
        openerId="acclistthreemainsecdate_ul"
        label={texts.period}
        missing={words.chooseOne}
        container="acclistthreedate"
        text="DateFlag__DPeriod"
        short
        open={on((app) => app.populatedate())}
        choose={on((app, self) => app.clickdate(self))}
      />
    </div>
    <Button label={texts.view} data-on-click={on((app) => app.GetGSTTransactionHistory())} />
  </>
)

const Payments = (): Piece => (
  <>
    <Card id="reportInvitation">
      <EmptyState
        icon="tax"
        title={paymentTitles.gstReport}
        action={isPhone() && <Button look="secondary" label={texts.whichPayments} data-on-click={openFilter} />}
      >
        {texts.invitation}
      </EmptyState>
    </Card>
    <Card id="gstStmntRowtwo_main_div" class="gst-report" hidden>
      <Summary
        facts={[
          { name: words.account, value: figures('id_accountNum') },
          { name: texts.period, value: [figures('id_startdateAccNum'), same(' – '), figures('id_enddateAccNum')] },
        ]}
      />
      <Entries
        container="recentRowtransactionListconstainer"
        caption={paymentTitles.gstReport}
        byDay
        date="Report__bookingDateTime"
        title="Report__description"
        amount="Report__transactionAmount"
        facts={[
          { name: texts.ref, field: 'Report__instrumentNumber' },
          { name: texts.cpin, field: 'Report__cpin' },
          { name: texts.paidBy, field: 'Report__mode' },
          { name: words.email, field: 'Report__emailID' },
          { name: words.mobile, field: 'Report__mobileNo' },
        ]}
      />
    </Card>
  </>
)

const Download = (): Piece => (
  <Card id="dwnld_row_main_div" hidden>
    <RadioGroup
      id="exportMode"
      label={texts.format}
      value="pdf"
      tiles
      options={[
        { value: 'pdf', id: 'pdfChkBox', text: same('PDF') },
        { value: 'xls', id: 'excelChkBox', text: texts.sheet },
      ]}
    />
    <Button
      look="secondary"
      icon="download"
      label={texts.download}
      data-on-click={on((app) => app.DownloadGSTReport())}
    />
  </Card>
)
