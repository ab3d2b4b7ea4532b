import { calls, page } from '#page'
import type { TermSummaryOps } from '../../scripts/app/deposits/UIUX_DepositSummary'
import { DepositSummary, summaryData } from './summary'
import { texts } from './texts'

const on = calls<TermSummaryOps>()

export default page({
  screen: 'UIUX_DepositSummary',
  title: texts.fixedDeposits,
  layouts: ['IB', 'MB'],
  definition: summaryData,
  view: () => <DepositSummary title={texts.fixedDeposits} retry={on((app) => app.fetchDepositSummary())} />,
})
