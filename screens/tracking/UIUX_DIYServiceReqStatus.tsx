/*
 * Lists the requests that customers made themselves, using the shared `CaseList`. The layouts
 * differ in the container's name and in the error report, which only phones get.
 */
import { calls, isPhone, page, screenData } from '#page'
import type { OwnStatusOps } from '../../scripts/app/tracking/UIUX_DIYServiceReqStatus'
import { ErrorReport, PageBody, TitleBar } from '../fragments'
import { serviceNames } from '../shared/menus/service-names'
import { caseContainer, CaseList, caseNode } from './case-list'

const on = calls<OwnStatusOps>()
/**
 * Used by both the definition and the view, which must arrive at the same name: `MB` defines
 * `container_list_1`, and the phone view asks for it.
 */
const listOf = (onPhone: boolean): string => (onPhone ? 'container_list_1' : 'container_list_2')

export default page({
  screen: 'UIUX_DIYServiceReqStatus',
  title: serviceNames.ownStatus,
  layouts: ['IB', 'MB'],
  definition: (layout) =>
    screenData({ nodes: caseNode('getDIYDigiCaseList'), containers: { [listOf(layout === 'MB')]: caseContainer } }),
  view: () => (
    <>
      <TitleBar title={serviceNames.ownStatus} back={on((app) => app.closerequesttstatus_DIY())} />
      <PageBody>
        <CaseList container={listOf(isPhone())} retry={on((app) => app.orvixCall())} />
      </PageBody>
      {isPhone() && <ErrorReport />}
    </>
  ),
})
