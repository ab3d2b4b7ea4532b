/*
 * Draws the screen for transfer limits, for the phone layout alone. The steps and the sign-off
 * come from the shared limit form, as does the data definition, so the one call bound here is the
 * way back.
 */
import { calls, page, screenData } from '#page'
import type { ManageLimitOps } from '../../scripts/app/transfer-limits/UIUX_ManageLimit'
import { ErrorReport, PageBody, TitleBar } from '../fragments'
import { limitData, LimitSignOff, LimitSteps } from '../shared/limits/form'
import { titles } from '../shared/transfers/titles'

export default page({
  screen: 'UIUX_ManageLimit',
  title: titles.limits,
  layouts: ['MB'],
  definition: screenData(limitData),
  view: () => (
    <>
      <TitleBar title={titles.limits} back={calls<ManageLimitOps>()((app) => app.backClickEvent())} />
      <PageBody>
        <LimitSteps />
      </PageBody>
      <LimitSignOff />
      <ErrorReport />
    </>
  ),
})
