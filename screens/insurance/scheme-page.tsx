/*
 * Builds the page for a government insurance scheme from its rules, arranged for the web or the
 * phone. schemePage asks placesOf for the ids of the steps, marks and OTP part and passes them
 * down, so the markup takes these ids from one source. The customer gives account and nominee,
 * checks a summary with the terms, asks for an OTP and pays. The web takes all entry in one step
 * and shows the OTP in a card beside the summary; the phone splits entry in two and puts the OTP
 * in a panel.
 */
import { type Call, calls, isPhone, page, type PageSource, type Piece, screenData, type Text, textFields } from '#page'
import type { SchemeRules } from '../../scripts/app/insurance/schemes/contract'
import { offer, placesOf, stepMarks } from '../../scripts/app/insurance/schemes/places'
import type { SchemeOps } from '../../scripts/app/insurance/schemes/screen'
import {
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
  Step,
  Steps,
  Summary,
  TitleBar,
} from '../fragments'
import { words } from '../fragments/words'
import { fact, Terms } from '../shared/controls'
import { texts as nominee } from '../shared/nominee/texts'
import { texts as payments } from '../shared/payments/texts'
import { Endings, premium } from './scheme-endings'
import { AccountCard, NomineeCard, PremiumCard } from './scheme-form'
import { schemeNames, texts } from './texts'
import { Repeated } from '../shared/orders/repeated'
import { SeeOrder } from '../shared/orders/see-order'
import { serviceNames } from '../shared/menus/service-names'

/**
 * SchemeOps is imported as a type only, so it shapes the handlers below without that import
 * loading the script at run time.
 */
const on = calls<SchemeOps>()
type Places = ReturnType<typeof placesOf>

/** The page of either government scheme. No step is on show until the gate has let the customer in. */
export function schemePage(rules: SchemeRules): PageSource {
  // rules.scheme is used three times: as the key of the title, inside the screen name (a scheme X
  // would give UIUX_XInsurance) and as the argument of placesOf. A new scheme needs an entry in
  // schemeNames as well.
  const title = schemeNames[rules.scheme]
  return page({
    screen: `UIUX_${rules.scheme}Insurance`,
    title,
    layouts: ['IB', 'MB'],
    definition: screenData({
      nodes: { AcctData: { list: true, interface: 'AccountListIface', fields: textFields('acctId', 'note') } },
      containers: { AccountListFetch: { type: 'LIST', nodes: ['AcctData'], paginationstyle: 'NONE' } },
    }),
    view: () => {
      const places = placesOf(rules.scheme, isPhone())
      // The phone has two entry steps and so four names: account, nominee, check, confirm. The web
      // has one entry step and three names. places.marks comes from the same isPhone() answer, and
      // the two lists have to stay in step.
      const first = isPhone() ? [words.account, nominee.nominee] : [words.details]
      // The phone's panels are placed after PageBody, outside the steps, so hiding a step does not
      // hide the OTP panel with it.
      return (
        <>
          <TitleBar id="HeaderValue" title={title} back={on((app) => app.pmjjby_back())} />
          <PageBody>
            <Notice id="begunEarlier" kind="warning" title={texts.begun} hidden>
              <p>{texts.begunNote}</p>
              <SeeOrder label={serviceNames.statement} opens="UIUX_BankStatement" look="secondary" small />
            </Notice>
            <Steps id={stepMarks} ids={places.marks} names={[...first, words.stepCheck, words.stepConfirm]} />
            {isPhone() ? phoneSteps(places) : webSteps(places)}
            <Endings steps={places.steps} />
          </PageBody>
          {isPhone() && phonePanels(places)}
        </>
      )
    },
  })
}

const main = (label: Text, call: Call): Piece => <Button label={label} data-on-click={call} />
/**
 * Used by both layouts to close nominee entry. On the phone the account step before it has its own
 * button, which calls fnNextToDetails instead.
 */
const submit = (): Piece =>
  main(
    words.goOn,
    on((app) => app.fnSubmit()),
  )
const sendOtp = (): Piece =>
  main(
    words.sendOtp,
    on((app) => app.fnProceedConfirmation()),
  )
const pay = (): Piece =>
  main(
    payments.pay,
    on((app) => app.confirmproceed()),
  )
/**
 * Drawn only on the web, where both the offer card and the OTP card carry it.
 */
const change = (): Piece => changeButton(on((app) => app.fnBackConfirmation()))
const otpEntry = (): Piece => <OtpEntry referenceId="refno" resend={on((app) => app.regenPassOTP())} />

/**
 * The values start as placeholders found by id, and some ids differ by layout: the premium is
 * premiumAmtText on the phone and premium_amounttext on the web. The appointee row has an id of
 * its own too, appointeeTextRow_sec_row_div on the phone, so the row can be addressed apart from
 * its value.
 */
const summary = (): Piece => (
  <Card title={words.check}>
    <Repeated />
    <Summary
      facts={[
        { name: texts.premium, value: premium(isPhone() ? 'premiumAmtText' : 'premium_amounttext'), total: true },
        { name: words.from, value: fact('account', isPhone() ? 'accNoText' : 'account_numbertext') },
        { name: nominee.nominee, value: fact('nominee', 'nom_nametext') },
        { name: nominee.relationToYou, value: fact('relation', 'nom_rltntext') },
        { name: nominee.born, value: fact('born', 'nom_dobtext') },
        { name: nominee.address, value: fact('address', 'nom_addrtext') },
        {
          id: `${isPhone() ? 'appointeeTextRow' : 'appointee_confirmRow'}_sec_row_div`,
          name: texts.appointee,
          value: fact('appointee', 'appointee_nametext'),
        },
        { name: nominee.relationToNominee, value: fact('appointeeRelation', 'appointee_rltntext') },
      ]}
    />
  </Card>
)

/**
 * Both layouts place this once, in the summary step ahead of the button that sends the OTP. The
 * ids of box and panel come from places, while the id of the text is fixed.
 */
const terms = ({ termsBox, termsPanel }: Places): Piece => (
  <Terms
    id={termsBox}
    panel={termsPanel}
    textId="TermsandCondition"
    open={on((app) => app.fnTermsCondition())}
    agree={on((app) => app.fnOkayModal())}
    decline={on((app) => app.fnCloseModal())}
  />
)

/**
 * Each step has its own button bar, and the one under the nominee card has an id so that it can be
 * addressed separately.
 */
const phoneSteps = (places: Places): Piece => (
  <>
    <Step id={places.steps.account} hidden>
      <PremiumCard />
      <AccountCard />
      <ButtonBar>
        {main(
          words.goOn,
          on((app) => app.fnNextToDetails()),
        )}
      </ButtonBar>
    </Step>
    <Step id={places.steps.details} hidden>
      <NomineeCard />
      <ButtonBar id="nomineeBtns_main_div">{submit()}</ButtonBar>
    </Step>
    <Step id={places.steps.summary} hidden>
      {summary()}
      <Card>{terms(places)}</Card>
      <ButtonBar>{sendOtp()}</ButtonBar>
    </Step>
  </>
)

const phonePanels = ({ otp }: Places): Piece => (
  <>
    <Panel name={otp} class="otp-modal" title={words.enterOtp}>
      {otpEntry()}
      {pay()}
    </Panel>
    <ErrorReport />
  </>
)

/**
 * The offer card and the OTP card share the summary step, so the facts stay in view while the OTP
 * is typed. The OTP card starts hidden, and its id is the places.otp name with _main_div added;
 * the phone passes the bare name to Panel.
 */
const webSteps = (places: Places): Piece => (
  <>
    <Step id={places.steps.details} hidden>
      <Beside>
        <div class="step">
          <AccountCard />
          <NomineeCard />
        </div>
        <PremiumCard />
      </Beside>
      <ButtonBar>
        {submit()}
        {cancelButton(on((app) => app.fnBack()))}
      </ButtonBar>
    </Step>
    <Step id={places.steps.summary} hidden>
      <Beside even>
        {summary()}
        <Card id={offer} title={words.stepConfirm}>
          {terms(places)}
          <p>{words.otpNext}</p>
          <ButtonBar>
            {sendOtp()}
            {change()}
          </ButtonBar>
        </Card>
        <Card id={`${places.otp}_main_div`} hidden title={words.enterOtp}>
          {otpEntry()}
          <ButtonBar>
            {pay()}
            {change()}
          </ButtonBar>
        </Card>
      </Beside>
    </Step>
  </>
)
