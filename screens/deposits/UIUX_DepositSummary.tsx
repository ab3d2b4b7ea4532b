import { calls, page } from '#page'
import type { TermSummaryOps } from '../../scripts/app/deposits/UIUX_DepositSummary'
import { serviceNames } from '../shared/menus/service-names'
import { DepositSummary, summaryData } from './summary'

const on = calls<TermSummaryOps>()

export default page({
  screen: 'UIUX_DepositSummary',
  title: serviceNames.fixedDeposits,
  layouts: ['IB', 'MB'],
  definition: summaryData,
  view: () => <DepositSummary title={serviceNames.fixedDeposits} retry={on((app) => app.fetchDepositSummary())} />,
})
