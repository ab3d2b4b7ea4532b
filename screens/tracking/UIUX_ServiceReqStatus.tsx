import { type Call, calls, isPhone, page, screenData } from '#page'
import type { RequestStatusOps } from '../../scripts/app/tracking/UIUX_ServiceReqStatus'
import { Card, ErrorReport, PageBody, TitleBar } from '../fragments'
import { serviceNames } from '../shared/menus/service-names'
import { accountData } from '../shared/requests/data'
import { AccountField } from '../shared/requests/parts'
import { caseContainer, CaseList, caseNode } from './case-list'
import { texts } from './texts'

const on = calls<RequestStatusOps>()
const back = (): Call => on((app) => (isPhone() ? app.cancelUIUX_ServiceReqStatus() : app.closerequesttstatus()))
const listOf = (onPhone: boolean): string => (onPhone ? 'container_list_3' : 'container_list_4')

export default page({
  screen: 'UIUX_ServiceReqStatus',
  title: serviceNames.requestStatus,
  layouts: ['IB', 'MB'],
  definition: (layout) =>
    screenData({
      nodes: { ...caseNode('getDigiCaseList'), ...accountData.nodes },
      containers: { [listOf(layout === 'MB')]: caseContainer, acclisttwo: accountData.containers.accountlist },
    }),
  view: () => (
    <>
      <TitleBar title={serviceNames.requestStatus} back={back()} />
      <PageBody>
        <Card id="accountRow_main_div">
          <AccountField
            id="accountno"
            container="acclisttwo"
            hint={texts.allAccounts}
            open={on((app) => app.populateAccListno())}
            choose={on((app, self) => app.clickAccListno(self))}
          />
        </Card>
        <CaseList container={listOf(isPhone())} retry={on((app) => app.UIUX_ServiceReqStatus())} />
      </PageBody>
      {isPhone() && <ErrorReport />}
    </>
  ),
})
