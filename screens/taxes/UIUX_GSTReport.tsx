/*
 * Builds the GST payment report: the customer picks an account and either a date range or a recent
 * period, sees the payments and downloads them. The web keeps the filter on the page with a view
 * button for each way of asking, while the phone puts it in a panel with one button for both. The
 * list and the download card start hidden, and the GstReportOps script reveals and fills them.
 * Both layouts share Filter and Payments, and their download cards share one id.
 */
import { type Call, calls, isPhone, page, type Piece, same } from '#page'
import type { GstReportOps } from '../../scripts/app/taxes/UIUX_GSTReport'
import {
  Button,
  ButtonBar,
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
import { AccountPicker } from '../shared/accounts/picker'
import { Entries, Period, Picker } from '../shared/controls'
import { InDoubt } from '../shared/orders/in-doubt'
import { paymentTitles } from '../shared/payments/titles'
import { figures } from '../shared/transfers/parts'
import { reportData } from './data'
import { texts } from './texts'

const on = calls<GstReportOps>()
/**
 * Used by the filter icon in the title bar and by the button of the invitation, so both open the
 * panel in the same way.
 */
const openFilter = on((app) => app.reportgstmb())

export default page({
  screen: 'UIUX_GSTReport',
  title: paymentTitles.gstReport,
  layouts: ['IB', 'MB'],
  definition: reportData,
  // Chosen when the view is drawn, so just one layout is in the page. The ids that both layouts
  // use depend on that: drawn together, they would be duplicates.
  view: () => (isPhone() ? <OnPhone /> : <OnWeb />),
})

/**
 * No invitation is needed here, because the filter is in sight from the start. The format buttons
 * stand above the payments.
 */
const OnWeb = (): Piece => (
  <>
    <TitleBar title={paymentTitles.gstReport} back={on((app) => app.closeGSTreport())} />
    <PageBody>
      <InDoubt />
      <Card id="filtermodalreports_main_div">
        <Filter />
      </Card>
      <DownloadButtons />
      <Payments />
    </PageBody>
  </>
)

/**
 * The invitation fills the page until there is something to show. The panel's single button calls
 * GetGSTTransactionHistory whichever way of asking is chosen, so the script has to read the choice
 * itself.
 */
const OnPhone = (): Piece => (
  <>
    <TitleBar
      title={paymentTitles.gstReport}
      back={on((app) => app.backPresssed())}
      actions={<IconButton icon="filter" label={texts.whichPayments} data-on-click={openFilter} />}
    />
    <PageBody>
      <InDoubt />
      <Invitation />
      <Payments />
      <Download />
    </PageBody>
    <Panel name="filtermodalreports" title={texts.whichPayments}>
      <Filter />
      <View call={on((app) => app.GetGSTTransactionHistory())} />
    </Panel>
  </>
)

/**
 * The caller supplies the request to run, which lets the web's two ways and the phone's panel use
 * one button with different methods.
 */
const View = ({ call }: { call: Call }): Piece => <Button label={texts.view} enter="fields" data-on-click={call} />
/**
 * Wraps a call in the shape that a radio option expects for its events.
 */
const picked = (call: Call): { 'data-on-change': Call } => ({ 'data-on-change': call })

/** On the web each way of asking is a tab with a button of its own. */
const ways = {
  tabs: {
    days: { id: 'element_checkbox_2', events: picked(on((app) => app.rporttarget())) },
    months: { id: 'element_checkbox_1', events: picked(on((app) => app.rporttarget())) },
  },
  panel: {
    days: { id: 'dateRangeChkBox', events: picked(on((app) => app.dateRangeFilter())) },
    months: { id: 'datePeriodChkBox', events: picked(on((app) => app.datePeriodFilter())) },
  },
}

/**
 * The radio starts at 'days', so the date range is visible and the period block carries dispnone;
 * a different default means moving that class as well. The options take their ids and handlers
 * from the set for the layout: on the web both call rporttarget, on a phone they call
 * dateRangeFilter and datePeriodFilter. On the web the date range is requested with
 * TransactionHistory and the period with TransactionHistoryperiod. The phone draws neither button
 * here, as its panel adds one below.
 */
const Filter = (): Piece => (
  <>
    <AccountPicker
      id="accidtwo"
      openerId="acclisttwomainsec_ul"
      container="acclisttwo"
      open={on((app) => app.gstaccount())}
      choose={on((app, self) => app.onClickgstAcctList(self))}
    />
    <RadioGroup
      id="wayOfAsking"
      label={texts.askBy}
      value="days"
      tiles
      options={[
        { value: 'days', text: texts.dateRange, ...ways[isPhone() ? 'panel' : 'tabs'].days },
        { value: 'months', text: texts.lastMonths, ...ways[isPhone() ? 'panel' : 'tabs'].months },
      ]}
    />
    <div id="section_row_16_sec_row_div" class="report-way">
      <Period id="reportDays" quick={[]} from={{ id: 'startdatetwo' }} to={{ id: 'enddatetwo' }} />
      {!isPhone() && <View call={on((app) => app.TransactionHistory())} />}
    </div>
    <div id="grid_row_11_main_div" class="report-way dispnone">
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
      {!isPhone() && <View call={on((app) => app.TransactionHistoryperiod())} />}
    </div>
  </>
)

/** Until the phone's customer has opened the filter. */
const Invitation = (): Piece => (
  <Card id="reportInvitation">
    <EmptyState
      icon="tax"
      title={texts.notSearched}
      action={<Button look="secondary" label={texts.whichPayments} data-on-click={openFilter} />}
    >
      {texts.invitation}
    </EmptyState>
  </Card>
)

/**
 * The summary repeats the account and the two dates that the list belongs to, so that it can be
 * read without the filter. Entries takes field names of the Report node as plain strings, which
 * have to match that node in reportData.
 */
const Payments = (): Piece => (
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
)

/**
 * For the web, where one click both picks the format and starts the export. The argument is 'PDF'
 * or 'Excel', the exact words the script receives.
 */
const DownloadButtons = (): Piece => (
  <Card id="dwnld_row_main_div" title={texts.format} hidden>
    <ButtonBar>
      <Button look="secondary" icon="download" label={same('PDF')} data-on-click={on((app) => app.export('PDF'))} />
      <Button look="secondary" icon="download" label={texts.sheet} data-on-click={on((app) => app.export('Excel'))} />
    </ButtonBar>
  </Card>
)

/**
 * The phone's version takes two actions: the radio reports the format through ExportPDF or
 * ExportExcel, and the button then calls DownloadGSTReport without naming one. As 'pdf' is
 * preselected and no change event comes from a default, the script must treat PDF as chosen until
 * told otherwise. It has the same card id as DownloadButtons, so one script can reveal either.
 */
const Download = (): Piece => (
  <Card id="dwnld_row_main_div" hidden>
    <RadioGroup
      id="exportMode"
      label={texts.format}
      value="pdf"
      tiles
      options={[
        { value: 'pdf', id: 'pdfChkBox', text: same('PDF'), events: picked(on((app) => app.ExportPDF())) },
        { value: 'xls', id: 'excelChkBox', text: texts.sheet, events: picked(on((app) => app.ExportExcel())) },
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
