/*
 * Asks for an account and a cheque number and shows the status of that cheque. Both steps are
 * drawn at once, the second one hidden, and the operations behind `submit`, `leave` and `finish`
 * carry the user between them or away. The result step holds empty, marked places for its values,
 * so its ids and `data-fact` names form the contract with the script.
 */
import { type Call, calls, isPhone, page, screenData } from '#page'
import type { EnquiryOps } from '../../scripts/app/cheques/UIUX_ChequeEnquiry'
import {
  backButton,
  Beside,
  Button,
  ButtonBar,
  Card,
  ErrorReport,
  PageBody,
  Step,
  Summary,
  TitleBar,
} from '../fragments'
import { words } from '../fragments/words'
import { fact } from '../shared/controls'
import { serviceNames } from '../shared/menus/service-names'
import { accountData } from '../shared/requests/data'
import { AccountField, DoneBar } from '../shared/requests/parts'
import { NumberField } from './parts'
import { texts } from './texts'

const on = calls<EnquiryOps>()
/**
 * Submit, leave and finish each exist as two operations, one for phones and one for other devices.
 * The test sits inside the callback, so it is made when the user acts.
 */
const submit = (): Call =>
  on((app) => (isPhone() ? app.submitChequeStatusEnquiryMb() : app.submitChequeStatusEnquiry()))
/**
 * Used twice below, by the title bar and by the back button, so both ways out do the same.
 */
const leave = (): Call => on((app) => (isPhone() ? app.cancelChequeStatusEnquiryMb() : app.cancelChequeStatusEnquiry()))
const finish = (): Call => on((app) => (isPhone() ? app.doneChequeStatusEnquiryMb() : app.doneChequeStatusEnquiry()))

/**
 * Only the account list is taken from the shared data, and it is registered as `accountList`
 * instead of `accountlist`. The account field has to name the same spelling in `container`.
 */
export default page({
  screen: 'UIUX_ChequeEnquiry',
  title: serviceNames.chequeStatus,
  layouts: ['IB', 'MB'],
  definition: screenData({ nodes: accountData.nodes, containers: { accountList: accountData.containers.accountlist } }),
  // The button bar's id depends on the device and is settled when the view is drawn, unlike the
  // operations above.
  view: () => (
    <>
      <TitleBar title={serviceNames.chequeStatus} back={leave()} />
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
          <ButtonBar id={isPhone() ? 'CE_FooterButtonRow_main_div' : 'CE_BtnRow1_navbar_ul'}>
            <Button label={words.showStatus} enter="fields" data-on-click={submit()} />
            {backButton(leave())}
          </ButtonBar>
        </Step>
        <Step id="CSE_SuccessRow_main_div" hidden>
          <Beside>
            <Card id="success_main_div">
              <Summary
                facts={[
                  { name: words.account, value: fact('account') },
                  { name: texts.cheque, value: <span data-fact="cheque" class="figures" /> },
                  { name: words.time, value: <span id="CSE_reqDate" class="figures" /> },
                  { name: texts.status, value: <span id="ReqNumStatus" data-fact="status" />, total: true },
                ]}
              />
            </Card>
          </Beside>
          <DoneBar id="CE_DoneBtnRow_navbar_ul" leave={finish()} />
        </Step>
      </PageBody>
      {isPhone() && <ErrorReport />}
    </>
  ),
})
