import { calls, isPhone, type Piece, type Text, textFields } from '#page'
import type { LimitOps } from '../../../scripts/app/shared/limits/kit'
import { Button, ButtonBar, Card, changeButton, OtpEntry, Panel, rupees, Step, Summary } from '../../fragments'
import { words } from '../../fragments/words'
import { AccountPicker } from '../accounts/picker'
import { Picker, Slider } from '../controls'
import { MpinPanel, SignOffBars } from '../orders/sign-off'
import { twoLines } from '../transfers/parts'
import { texts } from './texts'

const on = calls<LimitOps>()

/** What the page's own records have to hold: spread both into its `screenData`. */
export const limitData = {
  nodes: {
    AccountList: { list: true, fields: textFields('accounts', 'note') },
    TransactionType: { list: true, fields: textFields('txnType') },
  },
  containers: {
    accnoList: { type: 'LIST', nodes: ['AccountList'], paginationstyle: 'NONE' },
    al_transTypeList: { type: 'LIST', nodes: ['TransactionType'], paginationstyle: 'NONE' },
  },
} as const

/** The customer's own transfer limits, as a page or in a tab. Its script: `LimitsForm`. */
export const LimitSteps = (): Piece => (
  <>
    <Step id="subcan_main_div">
      <Choices />
      <Amounts />
      <ButtonBar>
        <Button label={words.goOn} data-on-click={on((app) => app.submit())} />
      </ButtonBar>
    </Step>
    <Review />
  </>
)

export const LimitSignOff = (): Piece => (
  <>
    <Panel name="otpmainrow" class="otp-modal" title={words.enterOtp}>
      <OtpEntry countdownId="otp_timeout_1" referenceId="refNum_1" resend={on((app) => app.reGenerate())} />
      <Button label={texts.save} data-on-click={on((app) => app.validateOTP())} />
    </Panel>
    {isPhone() && (
      <MpinPanel>
        <Button label={texts.save} data-on-click={on((app) => app.confirmMpin())} />
      </MpinPanel>
    )}
  </>
)

const Choices = (): Piece => (
  <Card>
    <p class="lede">{texts.lede}</p>
    <AccountPicker
      id="al_accno"
      container="accnoList"
      number="AccountList__accounts"
      open={on((app) => app.populateAccNumber())}
      choose={on((app, self) => app.selectedAccNumber(self))}
      retry={on((app) => app.showmangaelmtAccountList())}
    />
    <div id="select_trans_typ_col_div" class="dispnone">
      <Picker
        id="al_txnmode"
        label={words.transferType}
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
    <Card title={words.check} class="new-limits">
      <Summary
        facts={[
          { name: words.account, value: twoLines('review_owner', 'review_account') },
          { name: words.transferType, value: <span id="review_mode" /> },
          { name: texts.least, value: rupees('review_least') },
          { name: texts.most, value: rupees('review_most') },
          { name: texts.daily, value: rupees('review_daily') },
        ]}
      />
    </Card>
    <SignOffBars
      otp={on((app) => app.sendOtp())}
      mpin={on((app) => app.sendMpin())}
      face={on((app) => app.sendfrs())}
      other={changeButton(on((app) => app.backClickEvent()))}
    />
  </Step>
)
