import { calls } from '#page'
import type { ApplySavingsOps } from '../../scripts/app/applications/UIUX_ApplySavings'
import { applicationPage } from './form'
import { text } from './texts'

const on = calls<ApplySavingsOps>()

export default applicationPage(
  'UIUX_ApplySavings',
  text.savings,
  on((app) => app.cancelApplySavings()),
)
