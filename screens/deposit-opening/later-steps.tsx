/*
 * Builds what follows the deposit details: the nominee step, the summary to confirm, and the two
 * possible endings. Values are not passed in; the steps are drawn with marked places, by fact name
 * and often by id, which are filled later. Buttons lead forward through `NomineenameCheck` and
 * `ONDConfirmBtn`, and back through an operation of each step.
 */
import { isPhone, type Piece, type Text } from '#page'
import {
  backButton,
  Button,
  ButtonBar,
  Card,
  changeButton,
  CheckBox,
  Receipt,
  Step,
  Summary,
  type SummaryProps,
} from '../fragments'
import { words } from '../fragments/words'
import { fact } from '../shared/controls'
import { serviceNames } from '../shared/menus/service-names'
import { NomineeFields } from '../shared/nominee/form'
import { texts as nominee } from '../shared/nominee/texts'
import { Repeated } from '../shared/orders/repeated'
import { texts as payments } from '../shared/payments/texts'
import { on } from './calls'
import { texts } from './texts'

/**
 * Taken from the summary's own properties, so the type follows if the fragment changes.
 */
type Line = SummaryProps['facts'][number]
/**
 * Makes a labelled place for one fact. The same fact name recurs across steps: `tenure` appears in
 * the nominee step, the summary and both endings. The optional id is for a single element, such as
 * `OFD_OFDCompTenure` on the receipt, and must not be reused for another.
 */
const line = (name: Text, of: string, id?: string): Line => ({ name, value: fact(of, id) })

/**
 * Repeats the main figures of the deposit so that they stay in view while the nominee is entered.
 * The copy box and its message are passed as children into the shared nominee form; the message
 * starts empty and has the status role, so text put there later can be announced.
 */
export const nomineeStep = (): Piece => (
  <Step id="nomineerow_main_div" hidden>
    <Card title={texts.deposit}>
      <Summary
        facts={[
          line(texts.amount, 'amount'),
          line(texts.instalment, 'instalment'),
          line(texts.tenure, 'tenure'),
          line(texts.rate, 'rate'),
          { ...line(texts.maturityAmount, 'maturity'), total: true },
        ]}
      />
    </Card>
    <NomineeFields>
      <CheckBox id="replicateNominee" label={texts.copy} data-on-change={on((app) => app.replicatNomRoot())} />
      <p id="nothingToCopy" class="hint" role="status" />
    </NomineeFields>
    <ButtonBar id="nominee_btn_row_navbar_ul">
      <Button label={words.goOn} data-on-click={on((app) => app.NomineenameCheck())} />
      {backButton(on((app) => app.nomineeBackBtn()))}
    </ButtonBar>
  </Step>
)

/**
 * Turns each key into an id behind the prefix: `dob` with `sum_nom` becomes `sum_nom_dob`. The
 * lines appear in the order in which the keys are written, so reordering the object reorders the
 * summary.
 */
const person = (prefix: string, names: Readonly<Record<string, Text>>): Piece => (
  <Summary facts={Object.entries(names).map(([id, name]) => ({ name, value: <span id={`${prefix}_${id}`} /> }))} />
)
/**
 * Nominee and guardian share these keys; only the wording of the relation differs. Different
 * prefixes keep their ids apart, as in `sum_nom_relation` and `sum_guard_relation`.
 */
const particulars = (relation: Text): Record<string, Text> => ({
  name: words.name,
  dob: nominee.born,
  relation,
  addr1: nominee.address,
  email: words.email,
  mobile: words.mobile,
})

/**
 * Some rows carry an id of their own besides the id of the value inside, so that the whole row,
 * label included, can be addressed. It is added after spreading `line`, which puts its id on the
 * value only: for the rate, the value is `rate_of_interest` and the row is
 * `rate_of_interest_wrap_sec_row_div`. The maturity row joins two facts in one value. The
 * nominee's lines add a landline and a printing choice to the shared particulars, while the
 * guardian's do not.
 */
export const summary = (): Piece => (
  <Step id="summaryrow_main_div" hidden>
    <Card class="lone-form" title={words.check}>
      <Repeated />
      <Summary
        facts={[
          line(words.payFrom, 'account', 'OFDONFDCompleteDetailsReq__fromAccountNo'),
          line(texts.holder, 'holder', 'acc_hld_name'),
          line(texts.type, 'type', 'OFDONFDCompleteDetailsReq__natureOfDeposit'),
          line(texts.product, 'product', 'prdtypename'),
          line(texts.amount, 'amount', 'OFDONFDCompleteDetailsReq__depositAmount'),
          line(texts.instalment, 'instalment'),
          line(texts.tenure, 'tenure', 'OFDONFDCompleteDetailsReq__tenure'),
          {
            id: 'mat_ins_wrap_sec_row_div',
            name: texts.atMaturity,
            value: [fact('renewed'), fact('instruction', 'OFDONFDCompleteDetailsReq__maturityInstruction')],
          },
          { ...line(texts.rate, 'rate', 'rate_of_interest'), id: 'rate_of_interest_wrap_sec_row_div' },
          {
            ...line(texts.maturityAmount, 'maturity', 'matuity_amount'),
            id: 'maturity_amount_wrap_sec_row_div',
            total: true,
          },
        ]}
      />
    </Card>
    <Card id="sum_nom_guard_row_main_div" class="lone-form" title={nominee.nominee}>
      {person('sum_nom', {
        ...particulars(nominee.relationToYou),
        land_line: nominee.landline,
        advise: texts.namePrinted,
      })}
    </Card>
    <Card id="sum_guard_row_wrap_main_div" class="lone-form" title={nominee.guardian}>
      {person('sum_guard', particulars(nominee.relationToNominee))}
    </Card>
    <ButtonBar id="summary_btn_row_navbar_ul">
      <Button label={words.confirm} data-on-click={on((app) => app.ONDConfirmBtn())} />
      {changeButton(on((app) => app.summarybackBtn()))}
    </ButtonBar>
  </Step>
)

/**
 * The operation is chosen when the button is drawn, since the test stands outside the callbacks.
 * The id is optional because the bar is used in both endings and only the successful one names it.
 */
const toDeposits = (id?: string): Piece => (
  <ButtonBar id={id}>
    <Button
      label={serviceNames.myDeposits}
      data-on-click={isPhone() ? on((app) => app.backClickEvent1mb()) : on((app) => app.backClickEvent1Ib())}
    />
  </ButtonBar>
)

/**
 * Two endings are drawn and both start hidden. The first is the receipt of an opened deposit, with
 * its number, maturity date and the balance afterwards. The second is for an unknown outcome: it
 * shows only what the customer asked for, gives no deposit number or time, and offers neither the
 * advice nor the tax form. Its facts go without ids, because those ids are already taken by the
 * steps before it.
 */
export const results = (): Piece => (
  <>
    <Step id="successrow_main_div" hidden>
      <Receipt
        outcome="good"
        title={texts.opened}
        amount={fact('paid', 'deppamount')}
        note={fact('type', 'OFDONFDCompleteDetailsReq__depType')}
        from={fact('account')}
        time={fact('time', 'datetime')}
        facts={[
          line(texts.number, 'number', 'OFD_OFDCompFDAccNo'),
          line(texts.tenure, 'tenure', 'OFD_OFDCompTenure'),
          line(texts.rate, 'rate', 'OFD_OFDCompRateOfIntrst'),
          line(texts.maturityAmount, 'maturity', 'OFD_OFDCompMatAmt'),
          line(texts.matures, 'matures', 'OFD_OFDCompDepMatDate'),
          line(payments.balanceAfter, 'balance', 'Balncaftrtxn'),
        ]}
      >
        <Button
          id="downloadadvice_btn"
          look="quiet"
          icon="download"
          label={texts.advice}
          data-on-click={on((app) => app.downloadFDAdvice())}
        />
        <Button
          id="form15ghLink"
          look="quiet"
          icon="tax"
          label={serviceNames.taxForm}
          data-opens="UIUX_Form15G15H"
          data-on-click={on((app) => app.form15G15Hsubmit())}
        />
      </Receipt>
      {toDeposits(isPhone() ? 'done_btn_row_main_div' : 'done_btn_row_navbar_ul')}
    </Step>
    <Step id="unknownrow_main_div" hidden>
      <Receipt
        outcome="warning"
        title={texts.unknown}
        amount={fact('paid')}
        note={texts.lookFirst}
        from={fact('account')}
        facts={[line(texts.product, 'product'), line(texts.tenure, 'tenure')]}
      />
      {toDeposits()}
    </Step>
  </>
)
