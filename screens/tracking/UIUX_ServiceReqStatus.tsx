/*
 * Lists service requests from `getDigiCaseList` through the shared `CaseList`. The way back and
 * the container's name depend on the layout.
 */
import { type Call, calls, isPhone, page, screenData } from '#page'
import type { RequestStatusOps } from '../../scripts/app/tracking/UIUX_ServiceReqStatus'
import { ErrorReport, PageBody, TitleBar } from '../fragments'
import { serviceNames } from '../shared/menus/service-names'
import { caseContainer, CaseList, caseNode } from './case-list'

const on = calls<RequestStatusOps>()
/**
 * A function called from the view, because the operation for leaving differs between phones and
 * other layouts.
 */
const back = (): Call => on((app) => (isPhone() ? app.cancelUIUX_ServiceReqStatus() : app.closerequesttstatus()))
/**
 * The definition and the view both use this, so the container that is filled is also the one
 * shown: 3 on phones, 4 elsewhere.
 */
const listOf = (onPhone: boolean): string => (onPhone ? 'container_list_3' : 'container_list_4')

export default page({
  screen: 'UIUX_ServiceReqStatus',
  title: serviceNames.requestStatus,
  layouts: ['IB', 'MB'],
  definition: (layout) =>
    screenData({
      nodes: caseNode('getDigiCaseList'),
      containers: { [listOf(layout === 'MB')]: caseContainer },
    }),
  view: () => (
    <>
      <TitleBar title={serviceNames.requestStatus} back={back()} />
      <PageBody>
        <CaseList container={listOf(isPhone())} retry={on((app) => app.UIUX_ServiceReqStatus())} />
      </PageBody>
      {isPhone() && <ErrorReport />}
    </>
  ),
})
