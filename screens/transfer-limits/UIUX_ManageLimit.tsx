import { calls, page, type Piece, screenData, type Text, textFields } from '#page'
import type { ManageLimitOps } from '../../scripts/app/transfer-limits/UIUX_ManageLimit'
import {
  Button,
  ButtonBar,
  Card,
  ErrorReport,
  MpinBoxes,
  OtpEntry,
  PageBody,
  Panel,
  rupees,
  Step,
  Summary,
  TitleBar,
} from '../fragments'
import { words } from '../fragments/words'
import { Picker, Slider } from '../shared/controls'
import { titles } from '../shared/transfers/titles'
import { texts } from './texts'

const on = calls<ManageLimitOps>()

export default page({
  screen: 'UIUX_ManageLimit',
  title: titles.limits,
  layouts: ['MB'],
  definition: screenData({
    nodes: {
      AccountList: { list: true, fields: textFields('accounts') },
      TransactionType: { list: true, fields: textFields('txnType') },
    },
    containers: {
      accnoList: { type: 'LIST', nodes: ['AccountList'], paginationstyle: 'NONE' },
      al_transTypeList: { type: 'LIST', nodes: ['TransactionType'], paginationstyle: 'NONE' },
    },
  }),
  view: () => (
    <>
      <TitleBar title={titles.limits} back={on((app) => app.backClickEvent())} />
      <PageBody>
        <Step id="subcan_main_div">
          <Choices />
          <Amounts />
          <ButtonBar>
            <Button label={words.goOn} data-on-click={on((app) => app.submit())} />
          </ButtonBar>
        </Step>
        <Review />
      </PageBody>
      <Panel name="otpmainrow" class="otp-modal" title={titles.limits}>
        <OtpEntry countdownId="otp_timeout_1" resend={on((app) => app.reGenerate())} />
        <Button label={texts.save} data-on-click={on((app) => app.validateOTP())} />
      </Panel>
      <Panel name="mpinRow" class="otp-modal" title={titles.limits}>
        <MpinBoxes />
        <Button label={texts.save} data-on-click={on((app) => app.confirmMpin())} />
      </Panel>
      <ErrorReport />
    </>
  ),
})

const Choices = (): Piece => (
  <Card>
    <p class="lede">{texts.lede}</p>
    <Picker
      id="al_accno"
      label={words.account}
      missing={words.chooseOne}
      container="accnoList"
      text="AccountList__accounts"
      short
      open={on((app) => app.populateAccNumber())}
      choose={on((app, self) => app.selectedAccNumber(self))}
      retry={on((app) => app.showmangaelmtAccountList())}
    />
    <div id="select_trans_typ_col_div" class="dispnone">
      <Picker
        id="al_txnmode"
        label={texts.mode}
        missing={words.chooseOne}
        container="al_transTypeList"
        text="TransactionType__txnType"
        short
        open={on((app) => app.DropTransactionTypeClick())}
        choose={on((app, self) => app.TransactionTypeClick(self))}
        retry={on((app) => app.showmangaelimt())}
      />
    </div>
  </Card>
)

const limit = (name: string, bound: string, label: Text, hint?: Text): Piece => (
  <Slider
    id={`tbUserlvlTxnLimit__${name}`}
    fieldId={`tbUserlvlTxnLimit__${name}_in`}
    maxId={`${bound}_ctrl_div`}
    label={label}
    hint={hint}
  />
)
const Amounts = (): Piece => (
  <Card id="limitsliders_main_div" hidden>
    <div class="fixed-limit">{limit('txn_min_lmt', 'ctl_min', texts.least, texts.setByBank)}</div>
    {limit('txn_max_lmt', 'ctl_max_pt', texts.most)}
    {limit('daily_lmt', 'ctl_max_pd', texts.daily)}
  </Card>
)

const Review = (): Piece => (
  <Step id="summaryrow_main_div" hidden>
    <Card title={texts.newLimits}>
      <Summary
        facts={[
          { name: words.account, value: <span id="review_account" class="figures" /> },
          { name: texts.mode, value: <span id="review_mode" /> },
          { name: texts.least, value: rupees('review_least') },
          { name: texts.most, value: rupees('review_most') },
          { name: texts.daily, value: rupees('review_daily') },
        ]}
      />
    </Card>
    <ButtonBar id="sendotprow_navbar_ul">
      <Button label={words.sendOtp} data-on-click={on((app) => app.sendOtp())} />
    </ButtonBar>
    <ButtonBar id="sendmpinrow_navbar_ul" class="dispnone">
      <Button label={words.useMpin} icon="lock" data-on-click={on((app) => app.sendMpin())} />
    </ButtonBar>
    <ButtonBar id="sendfrsrow_navbar_ul" class="dispnone">
      <Button label={words.useFace} icon="face" data-on-click={on((app) => app.sendfrs())} />
    </ButtonBar>
  </Step>
)
