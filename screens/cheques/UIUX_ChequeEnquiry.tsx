import { calls, isPhone, page, screenData } from '#page'
import type { EnquiryOps } from '../../scripts/app/cheques/UIUX_ChequeEnquiry'
import { Beside, Button, ButtonBar, Card, ErrorReport, PageBody, Step, Summary, TitleBar } from '../fragments'
import { words } from '../fragments/words'
import { serviceNames } from '../shared/menus/service-names'
import { accountData } from '../shared/requests/data'
import { AccountField, DoneBar } from '../shared/requests/parts'
import { NumberField } from './parts'
import { texts } from './texts'

const on = calls<EnquiryOps>()

export default page({
  screen: 'UIUX_ChequeEnquiry',
  title: serviceNames.chequeStatus,
  layouts: ['IB', 'MB'],
  definition: screenData({ nodes: accountData.nodes, containers: { accountList: accountData.containers.accountlist } }),
  view: () => (
    <>
      <TitleBar title={serviceNames.chequeStatus} back={on((app) => app.cancelChequeStatusEnquiry())} />
      <PageBody>
        <Step id="CE_DetailsRow_main_div">
          <Beside>
            <Card>
              <AccountField
                id="CE_AccountNo"
                container="accountList"
                choose={on((app, self) => app.onClickAccList(self))}
              />
              <NumberField
                id="CE_ChequeNo"
                hint={texts.whereNumber}
                data-on-change={on((app, self) => app.validatechequeno(self))}
              />
            </Card>
          </Beside>
          <ButtonBar id="CE_BtnRow1_navbar_ul">
            <Button label={texts.showStatus} data-on-click={on((app) => app.submitChequeStatusEnquiry())} />
          </ButtonBar>
        </Step>
        <Step id="CSE_SuccessRow_main_div" hidden>
          <Beside>
            <Card id="success_main_div">
              <Summary
                facts={[
                  { name: words.account, value: <span data-fact="account" class="figures" /> },
                  { name: texts.cheque, value: <span data-fact="cheque" class="figures" /> },
                  { name: words.time, value: <span id="CSE_reqDate" class="figures" /> },
                  { name: texts.status, value: <span id="ReqNumStatus" />, total: true },
                ]}
              />
            </Card>
          </Beside>
          <DoneBar id="CE_DoneBtnRow_navbar_ul" leave={on((app) => app.doneChequeStatusEnquiry())} />
        </Step>
      </PageBody>
      {isPhone() && <ErrorReport />}
    </>
  ),
})
