import { calls, isPhone, page, screenData } from '#page'
import type { OwnStatusOps } from '../../scripts/app/tracking/UIUX_DIYServiceReqStatus'
import { ErrorReport, PageBody, TitleBar } from '../fragments'
import { serviceNames } from '../shared/menus/service-names'
import { caseContainer, CaseList, caseNode } from './case-list'

const on = calls<OwnStatusOps>()

export default page({
  screen: 'UIUX_DIYServiceReqStatus',
  title: serviceNames.ownStatus,
  layouts: ['IB', 'MB'],
  definition: screenData({ nodes: caseNode, containers: { getDIYDigiCaseList: caseContainer } }),
  view: () => (
    <>
      <TitleBar title={serviceNames.ownStatus} back={on((app) => app.closerequesttstatus_DIY())} />
      <PageBody>
        <CaseList container="getDIYDigiCaseList" retry={on((app) => app.orvixCall())} />
      </PageBody>
      {isPhone() && <ErrorReport />}
    </>
  ),
})
