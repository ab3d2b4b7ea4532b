import { calls, isPhone, page, type Piece } from '#page'
import type { CreateSIOps } from '../../scripts/app/standing-instructions/UIUX_CreateSI'
import { newFields } from '../../scripts/app/standing-instructions/vocabulary'
import {
  AmountField,
  Beside,
  Button,
  ButtonBar,
  cancelButton,
  Card,
  DateField,
  LeaveButton,
  PageBody,
  Receipt,
  Step,
  Summary,
  TextField,
  TitleBar,
} from '../fragments'
import { words } from '../fragments/words'
import { fact, Picker, Terms } from '../shared/controls'
import { serviceNames } from '../shared/menus/service-names'
import { Repeated } from '../shared/orders/repeated'
import { createData } from './data'
import {
  AccountAndType,
  facts,
  Frequency,
  InstructionSteps,
  Priority,
  SignedSummary,
  SignOffPanels,
  Unknown,
} from './parts'
import { texts } from './texts'

const on = calls<CreateSIOps>()
const look = on((app) => app.openInstructions())

const sides = (): Piece => (
  <Card title={texts.sides}>
    <div class="fields">
      <AccountAndType />
      <Picker
        id="toaccountno"
        label={texts.payee}
        missing={texts.payeeMissing}
        container="toAccountList"
        text="sepcificDtls__name"
        note="sepcificDtls__note"
        keepsNote
        open={on((app) => app.openToList())}
        choose={on((app, self) => app.dropToChoose(self))}
        retry={on((app) => app.listPayeesAgain())}
      />
      <span id="payeename" class="dispnone" />
      <div id="purposetype_row_main_div" class="dispnone">
        <Picker
          id="purposeType"
          label={texts.purpose}
          missing={words.chooseOne}
          container="purposeList"
          text="purposetypeval__purposetype"
          short
          open={on((app) => app.openFromPurposeList())}
          choose={on((app, self) => app.dropPurposeChoose(self))}
        />
      </div>
      <div id="fgp_Otherreason_Form_main" class="dispnone">
        <TextField id={newFields.reason} label={texts.reason} autocomplete="off" />
      </div>
    </div>
  </Card>
)

const schedule = (): Piece => (
  <Card title={texts.schedule}>
    <div class="fields">
      <AmountField
        id={newFields.amount}
        label={texts.amount}
        hint={texts.wholeRupees}
        data-on-blur={on((app, self) => app.formateCreateSiAmt(self))}
      />
      <Frequency id="paymentmode" />
      <DateField id={newFields.start} label={texts.start} data-on-change={on((app) => app.satdateCheck())} />
      <DateField id={newFields.end} label={texts.end} data-on-change={on((app) => app.apsrdateCheck())} />
      <Priority id={newFields.priority} value="1" data-on-input={on((app, self) => app.preventAlpha(self))} />
      <Terms
        id={newFields.terms}
        panel="termsandconditions"
        textId={isPhone() ? 'element_text_13' : 'termsandconditions'}
        open={on((app) => app.termsandconditions())}
        agree={on((app) => app.termscancel('agree'))}
        decline={on((app) => app.termscancel('cancel'))}
      />
    </div>
  </Card>
)

const summary = (): Piece => (
  <Card title={words.check}>
    <Repeated label={serviceNames.instructions}>{texts.repeated}</Repeated>
    <Summary
      facts={facts({
        amount: 'amount_paid',
        frequency: 'duration',
        account: 'from_account',
        name: 'payee_name',
        payee: 'to_account',
        ifsc: true,
        purpose: true,
        start: 'start_date',
        end: 'end_date',
        priority: 'si_priority',
      })}
    />
  </Card>
)

export default page({
  screen: 'UIUX_CreateSI',
  title: serviceNames.newInstruction,
  layouts: ['IB', 'MB'],
  definition: createData,
  view: () => (
    <>
      <TitleBar title={serviceNames.newInstruction} back={on((app) => app.stepBack())} />
      <PageBody>
        <InstructionSteps />
        <Step id="sinstruction_row_main_div">
          <Beside even>
            {sides()}
            {schedule()}
          </Beside>
          <ButtonBar id="continue_navbar_ul">
            <Button label={words.goOn} data-on-click={on((app) => app.submitSI())} />
            {cancelButton(on((app) => app.stepBack()))}
          </ButtonBar>
        </Step>
        <SignedSummary
          id="verify_confirm_main_div"
          summary={summary()}
          edit={on((app) => app.edit())}
          referenceId="refno"
        />
        <Step id="si_success_main_div" hidden>
          <Receipt
            outcome="good"
            title={texts.created}
            time={fact('time', 'datetime')}
            facts={facts({
              amount: true,
              frequency: true,
              account: true,
              name: true,
              payee: true,
              start: true,
              end: true,
            })}
          >
            <Button label={serviceNames.instructions} look="quiet" data-on-click={look} />
          </Receipt>
          <ButtonBar id="done_navbar_ul">
            <LeaveButton data-on-click={on((app) => app.done())} />
          </ButtonBar>
        </Step>
        <Unknown look={look} />
      </PageBody>
      <SignOffPanels referenceId="refno" />
    </>
  ),
})
