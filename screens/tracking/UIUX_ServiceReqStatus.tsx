import { calls, isPhone, page, screenData, textFields } from '#page'
import type { RequestStatusOps } from '../../scripts/app/tracking/UIUX_ServiceReqStatus'
import { Card, ErrorReport, PageBody, TitleBar } from '../fragments'
import { words } from '../fragments/words'
import { Picker } from '../shared/controls'
import { serviceNames } from '../shared/menus/service-names'
import { caseContainer, CaseList, caseNode } from './case-list'
import { texts } from './texts'

const on = calls<RequestStatusOps>()

export default page({
  screen: 'UIUX_ServiceReqStatus',
  title: serviceNames.requestStatus,
  layouts: ['IB', 'MB'],
  definition: screenData({
    nodes: { ...caseNode, AcctData: { list: true, fields: textFields('acctId') } },
    containers: {
      getDigiCaseList: caseContainer,
      acclisttwo: { type: 'LIST', nodes: ['AcctData'], paginationstyle: 'NONE' },
    },
  }),
  view: () => (
    <>
      <TitleBar title={serviceNames.requestStatus} back={on((app) => app.closerequesttstatus())} />
      <PageBody>
        <Card id="accountRow_main_div">
          <Picker
            id="accountno"
            openerClass="selectacdrop"
            label={words.account}
            hint={texts.allAccounts}
            missing={words.chooseOne}
            container="acclisttwo"
            text="AcctData__acctId"
            short
            open={on((app) => app.populateAccListno())}
            choose={on((app, self) => app.clickAccListno(self))}
          />
        </Card>
        <CaseList container="getDigiCaseList" retry={on((app) => app.UIUX_ServiceReqStatus())} />
      </PageBody>
      {isPhone() && <ErrorReport />}
    </>
  ),
})
