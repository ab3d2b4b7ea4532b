import { calls, isPhone, page, type Piece, screenData, textFields } from '#page'
import type { MaturityOps } from '../../scripts/app/deposits/UIUX_UpdateMaturityInstructions'
import {
  Button,
  ButtonBar,
  cancelButton,
  Card,
  changeButton,
  ErrorReport,
  PageBody,
  Receipt,
  Step,
  Summary,
  TitleBar,
} from '../fragments'
import { words } from '../fragments/words'
import { AccountPicker } from '../shared/accounts/picker'
import { Awaited, Picker } from '../shared/controls'
import { changeMaturity } from '../shared/deposits/titles'
import { serviceNames } from '../shared/menus/service-names'
import { fact, facts, Marks, Result, Unconfirmed } from './parts'
import { texts } from './texts'

const on = calls<MaturityOps>()

const definition = screenData({
  nodes: {
    AcctData: { list: true, interface: 'AccountListIface', fields: textFields('acctId', 'note') },
    Maturitylist: { list: true, interface: 'UpdateMaturityIface', fields: textFields('Maturity') },
    Renewallist: { list: true, interface: 'RenewaloptionIface', fields: textFields('Renewal') },
    AccountNum: { list: true, interface: 'AccountNumIface', fields: textFields('acctId', 'note') },
  },
  containers: {
    depositlist: { type: 'LIST', nodes: ['AcctData'], paginationstyle: 'NONE' },
    maturitylist: { type: 'LIST', nodes: ['Maturitylist'], paginationstyle: 'NONE' },
    renewallist: { type: 'LIST', nodes: ['Renewallist'], paginationstyle: 'NONE' },
    accountlist: { type: 'LIST', nodes: ['AccountNum'], paginationstyle: 'NONE' },
  },
})

const few = { short: true, missing: words.chooseOne }

const details = (): Piece => (
  <Step id="maturitydetails_main_div">
    <Card id="updatemate_main_div" class="lone-form">
      <Picker
        id="UMI_DepositNo"
        labelId="element_label_1"
        label={texts.deposit}
        container="depositlist"
        text="AcctData__acctId"
        note="AcctData__note"
        keepsNote
        {...few}
        open={on((app) => app.populateAccList())}
        choose={on((app, self) => app.onClickAcctList(self))}
      />
      <Awaited id="maturityChoices" refusable retry={on((app) => app.lastfunction())}>
        <div class="fields">
          <Picker
            id="UFDM_CFDMatInstruction"
            labelId="element_label_2"
            openerId="section_row_11_ul"
            label={texts.atMaturity}
            container="maturitylist"
            text="Maturitylist__Maturity"
            {...few}
            open={on((app) => app.populateMaturityList())}
            choose={on((app, self) => app.onClickMaturityList(self))}
          />
          <div id="renewalOptRow_main_div">
            <Picker
              id="UFDM_CFDRenewalOpt"
              labelId="element_label_3"
              openerId="section_row_14_ul"
              label={texts.renewal}
              container="renewallist"
              text="Renewallist__Renewal"
              {...few}
              open={on((app) => app.populateRenewalList())}
              choose={on((app, self) => app.onClickRenewalList(self))}
            />
          </div>
          <div id="redemptionAccNo_main_div">
            <AccountPicker
              id="UMI_accountnumber"
              labelId="element_label_4"
              label={texts.paidTo}
              container="accountlist"
              number="AccountNum__acctId"
              empty={texts.noAccount}
              open={on((app) => app.populateDepositAcc())}
              choose={on((app, self) => app.onClickDepositAcc(self))}
            />
          </div>
        </div>
      </Awaited>
    </Card>
    <ButtonBar id="CBR_ButtonRow1_navbar_ul">
      <Button id="maturityContinue" label={words.goOn} data-on-click={on((app) => app.matInstrContinue())} />
      {cancelButton(on((app) => app.cancelUpdateMaturityInstructions()))}
    </ButtonBar>
  </Step>
)

const deposit = { depositnumber: texts.deposit }
const change = { maturitytext: texts.atMaturity, renewaltext: texts.renewal, depositacc: texts.paidTo }

const confirmation = (): Piece => (
  <Step id="confirmation_main_div" hidden>
    <Card class="lone-form" title={words.check}>
      <Summary
        facts={facts({ ...deposit, depositCustomerName: texts.holder, depositDate: texts.placed, ...change }, true)}
      />
    </Card>
    <ButtonBar id="CBR_ButtonRow3_navbar_ul">
      <Button label={words.confirm} data-on-click={on((app) => app.UMIConfirm())} />
      {changeButton(on((app) => app.UMIEditBtn()))}
    </ButtonBar>
  </Step>
)

const done = on((app) => app.closeChequeBookRequestMb())

export default page({
  screen: 'UIUX_UpdateMaturityInstructions',
  title: changeMaturity,
  layouts: ['IB', 'MB'],
  definition,
  view: () => (
    <>
      <TitleBar title={changeMaturity} back={on((app) => app.backClickEvent())} />
      <PageBody>
        <Marks ids={isPhone() ? ['step1Row', 'step2Row'] : ['CBS_addDtls_outer_ul', 'CBS_conf_outer_ul']} />
        {details()}
        {confirmation()}
        <Result id="successpage_main_div" barId="CBR_ButtonRow2_navbar_ul" done={done}>
          <Receipt
            outcome="good"
            title={texts.saved}
            time={fact('CBR_reqDate', 'CBR_reqDate')}
            facts={facts({ ...deposit, ...change })}
          />
        </Result>
        <Unconfirmed
          id="maturityunknown_main_div"
          label={serviceNames.fixedDeposits}
          done={calls<MorvaneApp>()((app) => app.seeOrder())}
          lines={facts({ ...deposit, ...change })}
        />
      </PageBody>
      {isPhone() && <ErrorReport />}
    </>
  ),
})
