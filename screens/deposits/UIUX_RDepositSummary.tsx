import { calls, isPhone, page, type Piece, same } from '#page'
import type { RecurringSummaryOps } from '../../scripts/app/deposits/UIUX_RDepositSummary'
import { Button, Card, RecordList, Row } from '../fragments'
import { serviceNames } from '../shared/menus/service-names'
import { DepositSummary, summaryData } from './summary'
import { texts } from './texts'

const on = calls<RecurringSummaryOps>()
const nextPage = on((app) => app.loadDepositDataWithPagination())
const cell = (field: string): Piece => <span id={`list_scheduler_data__${field}_0`} />

const queue = (): Piece => (
  <Card id={isPhone() ? 'scheduler_list_mb_main_div' : 'sch_list_main_div'} title={texts.queue} hidden>
    <RecordList container="scheduler_list">
      <Row
        icon="statement"
        title={[cell('from_date'), same(' – '), cell('to_date')]}
        note={cell('txn_no')}
        amountNote={cell('status')}
        data-on-click={on((app, self) => app.downloadSchedulerWithRefNo(self))}
      />
    </RecordList>
  </Card>
)

export default page({
  screen: 'UIUX_RDepositSummary',
  title: serviceNames.recurringDeposits,
  layouts: ['IB', 'MB'],
  definition: summaryData,
  view: () => (
    <DepositSummary
      title={serviceNames.recurringDeposits}
      retry={nextPage}
      withStatus
      more={
        <div id="loadmore_page_wrap_navbar_ul" class="deposit-buttons">
          <Button look="secondary" small label={texts.more} data-on-click={nextPage} />
        </div>
      }
      queue={queue()}
      terms={
        <Button
          id="element_hyperlink_1"
          look="quiet"
          small
          class="flush"
          label={texts.terms}
          data-on-click={on((app) => app.getRDTnc())}
        />
      }
    />
  ),
})
