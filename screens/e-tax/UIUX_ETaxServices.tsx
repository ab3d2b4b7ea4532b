/*
 * Builds the e-verification screen, which runs in two steps: choose an account and accept the
 * terms, then check and confirm. Both steps are in the page from the start, the second one hidden,
 * and the operations of ETaxOps are called to move between them. The holder's name and PAN appear
 * in both, through `holder`.
 */
import { calls, isPhone, page, type Piece, same, screenData, textFields } from '#page'
import type { ETaxOps } from '../../scripts/app/e-tax/UIUX_ETaxServices'
import {
  Beside,
  Button,
  ButtonBar,
  cancelButton,
  Card,
  changeButton,
  ErrorReport,
  PageBody,
  Step,
  Steps,
  Summary,
  type SummaryProps,
  TitleBar,
} from '../fragments'
import { words } from '../fragments/words'
import { AccountPicker } from '../shared/accounts/picker'
import { Terms } from '../shared/controls'
import { serviceNames } from '../shared/menus/service-names'
import { texts as request } from '../shared/requests/texts'
import { texts } from './texts'

const on = calls<ETaxOps>()

/**
 * `accountlist` is also the container named by the picker in `Entry`; rename both together.
 */
export default page({
  screen: 'UIUX_ETaxServices',
  title: serviceNames.eVerification,
  layouts: ['IB', 'MB'],
  definition: screenData({
    nodes: { AcctData: { list: true, interface: 'AccountListIface', fields: textFields('acctId', 'note') } },
    containers: { accountlist: { type: 'LIST', nodes: ['AcctData'], paginationstyle: 'NONE' } },
  }),
  // `Entry` and `Confirmation` are constants declared further down, so this function must not run
  // before the module has loaded.
  view: () => (
    <>
      <TitleBar title={serviceNames.eVerification} back={on((app) => app.back())} />
      <PageBody>
        <Steps id="eTaxSteps" names={[words.details, words.stepConfirm]} />
        <Entry />
        <Confirmation />
      </PageBody>
      {isPhone() && <ErrorReport />}
    </>
  ),
})

/**
 * The prefix keeps ids unique while both steps share the page: without one the name goes to
 * `customername`, with 'confirm' to `confirmcustomername`.
 */
const holder = (prefix = ''): SummaryProps['facts'] => [
  { name: texts.name, value: <span id={`${prefix}customername`} /> },
  { name: same('PAN'), value: <span id={`${prefix}pannumber`} class="figures" /> },
]

/**
 * Agreeing and declining call the same operation, told apart only by 'ok' and 'cancel'.
 */
const Entry = (): Piece => (
  <Step id="EntryRow_main_div">
    <Beside>
      <Card>
        <AccountPicker
          id="Accnum"
          openerClass="selectacdrop"
          container="accountlist"
          open={on((app) => app.populateAccountnumber())}
          choose={on((app, self) => app.clickAcclistselect(self))}
        />
        <Summary facts={holder()} />
        <Terms
          id="termscheckbox"
          panel="termsandcond"
          textId="termsandcondtext"
          open={on((app) => app.UIUX_ETaxServices())}
          agree={on((app) => app.UIUX_ETaxServicesOK('ok'))}
          decline={on((app) => app.UIUX_ETaxServicesOK('cancel'))}
        />
      </Card>
      <Card id="NoteRow_main_div" title={request.about}>
        <p class="hint">{texts.about}</p>
      </Card>
    </Beside>
    <ButtonBar id="section_row_29_navbar_ul">
      <Button label={words.goOn} data-on-click={on((app) => app.UIUX_ETaxServicesContinue())} />
      {cancelButton(on((app) => app.Cancel()))}
    </ButtonBar>
  </Step>
)

/**
 * Hidden at first, with empty spans that need their values before the step is shown. On the phone
 * `changeButton` yields nothing, which leaves the title bar's arrow; both call `back`.
 */
const Confirmation = (): Piece => (
  <Step id="ConfirmDetailsRow_main_div" hidden>
    <Card class="lone-form" title={words.check}>
      <Summary
        facts={[
          { name: words.account, value: <span id="confirmAccountNumber" class="figures" /> },
          ...holder('confirm'),
        ]}
      />
    </Card>
    <ButtonBar id="section_row_31_navbar_ul">
      <Button label={words.confirm} data-on-click={on((app) => app.Confirm())} />
      {changeButton(on((app) => app.back()))}
    </ButtonBar>
  </Step>
)
