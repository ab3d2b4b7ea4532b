/*
 * Lets the customer pick an account, shows the MMID and the other details somebody needs to send
 * money to it, and offers to share them. Choice hands the picked row to the script. Details starts
 * hidden with empty elements, whose ids are the places for the values. The page computes nothing
 * itself: its clicks go to methods of the script through on.
 */
import { calls, isPhone, page, type Piece, same, screenData, textFields } from '#page'
import type { QueryGenerateMmidOps } from '../../scripts/app/mmid/UIUX_QueryGenerateMMID'
import {
  Beside,
  Button,
  ButtonBar,
  Card,
  ErrorReport,
  LeaveButton,
  PageBody,
  Step,
  Summary,
  TitleBar,
} from '../fragments'
import { AccountPicker } from '../shared/accounts/picker'
import { SharePanel } from '../shared/transfers/share'
import { texts as shared } from '../shared/transfers/texts'
import { titles } from '../shared/transfers/titles'
import { texts } from './texts'

const on = calls<QueryGenerateMmidOps>()
/**
 * One call for two places, the web button in Details and the share panel of the phone, so mail is
 * sent the same way from both. It is built while the module loads, so on has to be declared before
 * it.
 */
const mail = on((app) => app.sendTransEmail())

/**
 * The container name accountlist is repeated in the AccountPicker of Choice, so the two must
 * change together.
 */
export default page({
  screen: 'UIUX_QueryGenerateMMID',
  title: titles.shareDetails,
  layouts: ['IB', 'MB'],
  definition: screenData({
    nodes: { AcctData: { list: true, fields: textFields('acctId', 'note') } },
    containers: { accountlist: { type: 'LIST', nodes: ['AcctData'], paginationstyle: 'NONE' } },
  }),
  // Choice, Details and Panels are constants declared further down, so the view can run only after
  // the whole module has loaded. Panels is for the phone alone, where sharing offers SMS or mail;
  // the web button goes straight to mail.
  view: () => (
    <>
      <TitleBar title={titles.shareDetails} back={on((app) => app.backclickMMID())} />
      <PageBody>
        {isPhone() ? (
          [<Choice />, <Details />]
        ) : (
          <Beside even>
            <Choice />
            <Details />
          </Beside>
        )}
      </PageBody>
      {isPhone() && <Panels />}
    </>
  ),
})

const Choice = (): Piece => (
  <Card>
    <p id="section_row_1_ul" class="lede">
      {texts.lede}
    </p>
    <AccountPicker
      id="QGM_Account"
      openerId="selectqgmdrop"
      empty={texts.noAccount}
      container="accountlist"
      open={on((app) => app.populateAccListQGM())}
      choose={on((app, self) => app.onClickAccListQGM(self))}
    />
  </Card>
)

/**
 * Two buttons carry the id sharebutton, but only one branch is rendered, so the id stays unique in
 * the page. The IFSC and the two branch facts are marked optional; the MMID, the mobile number and
 * the holder are not.
 */
const Details = (): Piece => (
  <Step id="section_row_5_sec_row_div" hidden>
    <Card id="mobmmid_main_div">
      <Summary
        facts={[
          { name: same('MMID'), value: <span id="GMMID" class="figures" />, total: true },
          { name: texts.mobile, value: <span id="GPhoneNumber" class="figures" /> },
          { name: texts.name, value: <span id="GAccName" /> },
          { name: same('IFSC'), value: <span id="GIfscCode" />, optional: true },
          { name: texts.branchName, value: <span id="GBranchName" />, optional: true },
          { name: texts.branchCode, value: <span id="GBranchCode" class="figures" />, optional: true },
        ]}
      />
    </Card>
    <ButtonBar>
      {isPhone() ? (
        <Button id="sharebutton" label={shared.share} icon="share" data-on-click={on((app) => app.closetoggle())} />
      ) : (
        <Button id="sharebutton" label={texts.shareByMail} icon="mail" data-on-click={mail} />
      )}
      <LeaveButton look="secondary" data-on-click={on((app) => app.cancelmmid())} />
    </ButtonBar>
  </Step>
)

const Panels = (): Piece => (
  <>
    <SharePanel name="generatemmid" title={titles.shareDetails} sms={on((app) => app.sendTransSMS())} mail={mail} />
    <ErrorReport />
  </>
)
