import { calls, isPhone, page, type Piece, same, screenData, textFields } from '#page'
import type { RedemptionOps } from '../../scripts/app/deposits/UIUX_RedeemDeposit'
import {
  AmountField,
  Beside,
  Button,
  ButtonBar,
  cancelButton,
  Card,
  changeButton,
  ErrorReport,
  Notice,
  OtpEntry,
  PageBody,
  Panel,
  Receipt,
  rupees,
  Step,
  Summary,
  TitleBar,
} from '../fragments'
import { words } from '../fragments/words'
import { AccountPicker } from '../shared/accounts/picker'
import { Awaited, Picker } from '../shared/controls'
import { serviceNames } from '../shared/menus/service-names'
import { Repeated } from '../shared/orders/repeated'
import { fact, facts, Marks, Result, Unconfirmed } from './parts'
import { texts } from './texts'

const on = calls<RedemptionOps>()

const definition = screenData({
  nodes: {
    AcctData: { list: true, interface: 'DeplistIface', fields: textFields('acctId', 'note') },
    AccntData: { list: true, interface: 'CrecitAccListIface', fields: textFields('acctntId', 'balance') },
  },
  containers: {
    deplist: { type: 'LIST', nodes: ['AcctData'], paginationstyle: 'NONE' },
    creditlist: { type: 'LIST', nodes: ['AccntData'], paginationstyle: 'NONE' },
  },
})

const worth = (): Piece => (
  <Awaited
    id="Avalbal_main_div"
    refusable
    empty={texts.chooseFirst}
    icon="info"
    retry={on((app) => app.getredeemamt())}
  >
    <p id="redeemtext" class="lede" />
    <p id="RD_netredeemrow" class="amount large">
      {rupees('RD_avalBal')}
    </p>
    <div id="redeemPrincipal" class="PrincipalContainer">
      <Summary facts={[{ name: texts.principal, value: rupees('partialWithDrawAmount') }]} />
      <p id="PartialAmtAllowRNot" class="hint" />
    </div>
    <p class="hint">{texts.earnsLess}</p>
  </Awaited>
)

function details(): Piece {
  const form = (
    <Card>
      <Picker
        id="RD_depositnumber"
        label={texts.deposit}
        labelId="DepositNumber"
        openerClass="depositacdrop"
        container="deplist"
        text="AcctData__acctId"
        note="AcctData__note"
        keepsNote
        short
        missing={words.chooseOne}
        open={on((app) => app.populateDepList())}
        choose={on((app, self) => app.clickDepAccList(self))}
      />
      {isPhone() && worth()}
      <div data-on-input={on((app) => app.validateRedeemAmt())}>
        <AmountField id="RD_redeemamount" label={texts.redeemAmount} labelId="RedeemAmount" hint={same(' ')} />
      </div>
      <Notice id="amountValidationTxt" kind="warning" hidden>
        {texts.tooMuch}
      </Notice>
      <AccountPicker
        id="RD_creditacc"
        label={texts.paidTo}
        labelId="CreditAccount"
        openerClass="creditdrop"
        container="creditlist"
        number="AccntData__acctntId"
        note="AccntData__balance"
        empty={texts.noAccount}
        open={on((app) => app.populateCreditAccList())}
        choose={on((app, self) => app.clickCreditAccList(self))}
      />
    </Card>
  )
  return (
    <Step id="RedeemDetailsRow_main_div">
      {isPhone() ? (
        form
      ) : (
        <Beside>
          {form}
          <Card title={texts.today}>{worth()}</Card>
        </Beside>
      )}
      <ButtonBar id="buttonrow1_navbar_ul">
        <Button label={words.goOn} data-on-click={on((app) => app.getreedem_amt_btn_click())} />
        {cancelButton(on((app) => app.cancelredeem()))}
      </ButtonBar>
    </Step>
  )
}

const otpEntry = (): Piece => <OtpEntry referenceId="refno" resend={on((app) => app.regenerateOTPRD())} />
const confirmOtp = (): Piece => <Button label={texts.redeemIt} data-on-click={on((app) => app.validateOTPRD())} />

/** What the sum that arrives is made of. */
const parts = { redeemamount: texts.redeemAmount, interest_amount: texts.interest, interest_tax: texts.tax }
const summaryFacts = {
  ...parts,
  depositnumber: texts.deposit,
  deposittype: texts.kind,
  depositamount: texts.amount,
  creditAccNumber: texts.paidTo,
  acname: texts.holder,
  availbal: texts.balance,
}

const change = (): Piece => changeButton(on((app) => app.editRedeem()))

function summary(): Piece {
  const lines = (
    <Card id="redeemsummary1_main_div" title={words.check}>
      <Repeated label={serviceNames.myDeposits}>{texts.redeemedBefore}</Repeated>
      <p class="lede">{texts.total}</p>
      <p class="amount large">{fact('netredeemamount', 'netredeemamount')}</p>
      <Summary facts={facts(summaryFacts, true)} />
    </Card>
  )
  const offer = (
    <ButtonBar id="buttonrow2_navbar_ul">
      <Button label={words.sendOtp} data-on-click={on((app) => app.OtpScreenRD())} />
      {change()}
    </ButtonBar>
  )
  return (
    <Step id="redeemsummary_main_div" hidden>
      {isPhone() ? (
        [lines, offer]
      ) : (
        <Beside even>
          {lines}
          <Card id="redeemOffer" title={words.stepConfirm}>
            <p>{words.otpNext}</p>
            {offer}
          </Card>
          <Card id="otpmain_main_div" hidden title={words.enterOtp}>
            {otpEntry()}
            <ButtonBar id="otp_btn_row_navbar_ul">
              {confirmOtp()}
              {change()}
            </ButtonBar>
          </Card>
        </Beside>
      )}
    </Step>
  )
}

const done = on((app) => app.doneRedeemdep())
const sides = { depositnumber: texts.deposit, creditAccNumber: texts.paidTo }

export default page({
  screen: 'UIUX_RedeemDeposit',
  title: serviceNames.redeemDeposit,
  layouts: ['IB', 'MB'],
  definition,
  view: () => (
    <>
      <TitleBar title={serviceNames.redeemDeposit} back={on((app) => app.backEvent())} />
      <PageBody>
        <Marks
          ids={
            isPhone()
              ? ['round1row', 'round2row', 'round3row']
              : ['adddet_outerrow_ul', 'summary_outerrow_ul', 'confirm_outerrow_ul']
          }
        />
        {details()}
        {summary()}
        <Result id="redeemsuccess_main_div" barId="buttonrow3_navbar_ul" done={done}>
          <Receipt
            outcome="good"
            title={texts.redeemed}
            amount={fact('netredeemamount')}
            time={fact('RD_DateTime', 'RD_DateTime')}
            facts={facts({ ...parts, ...sides })}
          />
        </Result>
        <Unconfirmed
          id="redeemunknown_main_div"
          done={done}
          lines={facts({ ...sides, netredeemamount: texts.total })}
        />
      </PageBody>
      {isPhone() && (
        <>
          <Panel name="otpmain" class="otp-modal" title={words.enterOtp}>
            {otpEntry()}
            {confirmOtp()}
          </Panel>
          <ErrorReport />
        </>
      )}
    </>
  ),
})
