/*
 * Lists the customer's applications for public issues over a chosen period. A search fills the
 * list, drawn as a table on the web and as simple rows on the phone, and choosing an entry calls
 * for its details. On the web these appear in a second step on this page, with the bids beside the
 * facts. The phone draws no such step.
 */
import { calls, isPhone, page, type Piece } from '#page'
import type { HistoryOps } from '../../scripts/app/ipo/UIUX_IPOOrderHistory'
import {
  Beside,
  Button,
  ButtonBar,
  Card,
  ErrorReport,
  IconButton,
  LeaveButton,
  Notice,
  PageBody,
  RecordList,
  RecordTable,
  Row,
  Step,
  TitleBar,
} from '../fragments'
import { words } from '../fragments/words'
import { Awaited, Period } from '../shared/controls'
import { serviceNames } from '../shared/menus/service-names'
import { historyData } from './data'
import { OrderBids, OrderFacts } from './parts'
import { texts } from './texts'

const on = calls<HistoryOps>()

/**
 * Gives an empty element whose id is made from the field, so Status becomes
 * OrderDtlsList__Status_0. The ids do not clash because a layout draws either rows() or table(),
 * not both.
 */
const cell = (field: string): Piece => <span id={`OrderDtlsList__${field}_0`} data-text="" />
/**
 * Passes the clicked element, which is how the script can tell one order from another. The phone
 * puts this on the whole row, the web on the eye button.
 */
const view = on((app, self) => app.ipoorder_historydetails(self))

/**
 * The whole row is one target for viewing, so changing and withdrawing are not offered in this
 * list.
 */
const rows = (): Piece => (
  <RecordList container="orders">
    <Row
      title={cell('DpName')}
      note={
        <>
          {cell('ApplicationDate')}
          <br />
          {cell('ApplicationId')}
          <br />
          {cell('Status')}
        </>
      }
      leads
      data-on-click={view}
    />
  </RecordList>
)

/**
 * View, change and withdraw stand in the last column, each passing its own button to the script.
 * The container name orders is the same as in rows(), so both forms are fed from one list.
 */
const table = (): Piece => (
  <RecordTable
    container="orders"
    caption={serviceNames.ipoOrders}
    columns={[
      { heading: texts.date, cell: cell('ApplicationDate') },
      {
        heading: texts.issue,
        cell: (
          <>
            <span class="entry-title">{cell('DpName')}</span>
            <span class="row-note">{cell('ApplicationId')}</span>
          </>
        ),
      },
      { heading: texts.dpId, cell: cell('DpId') },
      { heading: texts.cutOffTime, cell: cell('CutOffTime') },
      { heading: texts.status, cell: cell('Status') },
      {
        heading: texts.actions,
        figures: true,
        cell: (
          <span class="entry-actions">
            <IconButton icon="eye" label={texts.view} data-on-click={view} />
            <IconButton
              icon="edit"
              label={texts.change}
              data-on-click={on((app, self) => app.ipoorder_historymodify(self))}
            />
            <IconButton
              icon="remove"
              label={texts.withdraw}
              data-on-click={on((app, self) => app.ipoorder_historydelete(self))}
            />
          </span>
        ),
      },
    ]}
  />
)

/**
 * The search button differs in place and in call: the web has it beside the period and calls
 * ipoorder_validatehistory, the phone has it at the foot and calls vieworderhistoryMb. A retry
 * after a failed load goes to ipoorder_historylist in both. The note on orders starts hidden.
 */
const list = (): Piece => (
  <Step id="benlist_row_main_div">
    <Card>
      <Period
        id="daterange_row_main_div"
        from={{ id: 'OH_startdate' }}
        to={{ id: 'OH_enddate' }}
        quick={['month', 'sixMonths']}
      />
      {!isPhone() && (
        <Button label={texts.search} enter="fields" data-on-click={on((app) => app.ipoorder_validatehistory())} />
      )}
    </Card>
    <Card>
      <Awaited
        id="beneficiarylistrow_main_div"
        icon="statement"
        empty={texts.noOrders}
        retry={on((app) => app.ipoorder_historylist())}
      >
        {isPhone() ? rows() : table()}
      </Awaited>
    </Card>
    <Notice id="ordernote_row_main_div" hidden>
      {texts.orderNote}
    </Notice>
    {isPhone() && (
      <ButtonBar>
        <Button label={texts.search} enter="fields" data-on-click={on((app) => app.vieworderhistoryMb())} />
      </ButtonBar>
    )}
  </Step>
)

const order = (): Piece => (
  <Step id="beneficiarydetails_main_div" hidden>
    <Beside even>
      <OrderFacts />
      <OrderBids />
    </Beside>
    <ButtonBar id="orderdonenavbar_navbar_div">
      <LeaveButton data-on-click={on((app) => app.ipoorder_done())} />
      <Button label={words.back} look="secondary" data-on-click={on((app) => app.ipoorder_back())} />
    </ButtonBar>
  </Step>
)

export default page({
  screen: 'UIUX_IPOOrderHistory',
  title: serviceNames.ipoOrders,
  layouts: ['IB', 'MB'],
  definition: historyData,
  // On the web the title bar's back and the back button of the order step are the same call, so
  // ipoorder_back has to serve both from the list and from an open order. The phone has only the
  // list and uses ipoorder_cancel.
  view: () => (
    <>
      <TitleBar
        title={serviceNames.ipoOrders}
        back={isPhone() ? on((app) => app.ipoorder_cancel()) : on((app) => app.ipoorder_back())}
      />
      <PageBody>
        {list()}
        {!isPhone() && order()}
      </PageBody>
      {isPhone() && <ErrorReport />}
    </>
  ),
})
