/*
 * Builds the first step of opening a deposit: paying account, type and product, then amount,
 * tenure and maturity, then nominee choice, referral and terms. The small functions each return
 * one card, and `details` arranges them by device. Input is passed to operations of the opening
 * script, which also reveals the parts that start hidden.
 */
import { type Call, isPhone, type Piece, type Text } from '#page'
import { AmountField, Beside, Button, ButtonBar, Card, CheckBox, RadioGroup, Step, TextField } from '../fragments'
import { words } from '../fragments/words'
import { AccountPicker } from '../shared/accounts/picker'
import { Picker, Terms } from '../shared/controls'
import { on } from './calls'
import { texts } from './texts'

/**
 * Spread first into the pickers, so a property written after it would win.
 */
const short = { short: true, missing: words.chooseOne }

/**
 * The kind serves as both id and argument: `'fixed'` gives the button `fixed_rates` and calls
 * `getDepositRates('fixed')`. Both buttons are drawn with `dispnone`.
 */
const rateSheet = (kind: string): Piece => (
  <Button
    id={`${kind}_rates`}
    class="deposit-rates flush dispnone"
    look="quiet"
    small
    icon="statement"
    label={texts.rateSheets}
    data-on-click={on((app) => app.getDepositRates(kind))}
  />
)

/**
 * The product picker starts hidden because its choices depend on the deposit type chosen above it.
 * Its `retry` runs `depTypeChange`, whereas the tenure picker further down reloads its own list.
 */
const choices = (): Piece => (
  <Card>
    <AccountPicker
      id="OND_AccountNo"
      openerId="selectacdrop"
      labelId="from_account_label"
      label={words.payFrom}
      container="accountlist"
      note="AcctData__avlBal"
      open={on((app) => app.populateAccList())}
      choose={on((app, self) => app.onClickAcctList(self))}
    />
    <Picker
      {...short}
      id="DEP_type"
      openerId="selectTypeDrop"
      labelId="deposit_type_label"
      label={texts.type}
      container="depList"
      text="Deptype__type"
      open={on((app) => app.populateDepList())}
      choose={on((app, self) => app.onClickDepList(self))}
    />
    <Picker
      {...short}
      id="product_name"
      openerId="selectprodname"
      labelId="product_type_label"
      label={texts.product}
      container="productlist"
      text="proddtls__prodname"
      hidden
      open={on((app) => app.populateProdList())}
      choose={on((app, self) => app.onClickProdList(self))}
      retry={on((app) => app.depTypeChange())}
    />
    {rateSheet('fixed')}
    {rateSheet('recurring')}
  </Card>
)

/**
 * Makes one numeric tenure field inside a block with an id of its own, so that field and label can
 * be shown or hidden as one. The text is limited to four characters. `amountTenureValidation` gets
 * the element on input, while the `changed` call handles the finished value.
 */
const count = (block: string, id: string, labelId: string, label: Text, changed: Call): Piece => (
  <div id={block}>
    <TextField
      id={id}
      label={label}
      labelId={labelId}
      inputmode="numeric"
      maxlength={4}
      autocomplete="off"
      data-on-input={on((app, self) => app.amountTenureValidation(self))}
      data-on-change={changed}
    />
  </div>
)
/**
 * Both month fields, `tenure_months` and `tenure_RDmonths`, use this call. It hands over no
 * element, so the operation has to find out for itself which of them applies.
 */
const months = on((app) => app.validateTenureMonths())
const days = on((app) => app.validateTenureDays())

/**
 * Holds every way of stating a tenure at once: months, days, months for recurring deposits, and a
 * list of days. Each sits in its own block, so the script can show those that suit the product.
 * The handler that clears calculated figures is on the wrapper around amount, tenure and maturity,
 * not repeated on each field, because a figure worked out earlier no longer fits once these
 * change. The four list items for the limits start empty and are found by id.
 */
const terms = (): Piece => (
  <Card>
    <div class="fields" data-on-input={on((app) => app.clearDepCalcValues())}>
      <AmountField
        id="dep_amount"
        labelId="deposit_amount_label"
        label={texts.amount}
        data-on-change={on((app) => app.amountEntered())}
      />
      <div class="deposit-tenure">
        {count('fgp_tenuremonth_fm_main', 'tenure_months', 'tenure_month_label', texts.months, months)}
        {count('fgp_tenureday_fm_main', 'tenure_days', 'tenure_days_label', texts.days, days)}
        {count('fgp_recurringRow_main', 'tenure_RDmonths', 'tenure_month_rd_label', texts.months, months)}
        <div id="fgp_TENDAY_CONTAINER_main">
          <Picker
            {...short}
            id="tenure_daydd"
            openerId="selecttendrop"
            labelId="tenure_days_dropdown_label"
            label={texts.tenure}
            container="tenuredayslist"
            text="tend__days"
            open={on((app) => app.populateTenureList())}
            choose={on((app, self) => app.onClickTenureList(self))}
            retry={on((app) => app.loadTenureList())}
          />
        </div>
      </div>
      <ul id="grid_row_9_main_div" class="deposit-bounds hint">
        {['MinimumAmount', 'MaximumAmount', 'MinimumTenor', 'MaximumTenor'].map((id) => (
          <li id={id} />
        ))}
      </ul>
      <div id="fgp_MATINS_CONTAINER_main">
        <Picker
          {...short}
          id="mat_ins"
          openerId="selectmatdrop"
          labelId="maturity_ins_label"
          label={texts.atMaturity}
          container="matlist"
          text="matins__instruction"
          open={on((app) => app.populteMatList())}
          choose={on((app, self) => app.onClickMatList(self))}
        />
      </div>
    </div>
  </Card>
)

/**
 * Shows the result of `submitVal` in paragraphs that start empty. The status role lets screen
 * readers announce figures that appear after the button is pressed. The footnote starts with
 * `dispnone`, since it does not hold for every calculation.
 */
const calculator = (): Piece => (
  <Card
    id="grdCalcMat_main_div"
    title={texts.earns}
    action={<Button look="secondary" small label={texts.calculate} data-on-click={on((app) => app.submitVal())} />}
  >
    <div role="status" class="deposit-figures">
      <p id="txtMatAmtCalc" class="amount" />
      <p id="txtIntRateCalc" />
      <p id="lblCalcMatFootNote" class="hint dispnone">
        {texts.paidOut}
      </p>
    </div>
  </Card>
)

/**
 * Starts with a nominee wanted, so the box confirming that none is wanted begins out of sight;
 * `nomineeFdRadioChange` reacts when the answer changes. Accepting and declining the terms use one
 * operation, told apart by true and false. The referral is optional and takes at most six
 * characters.
 */
const consent = (): Piece => (
  <Card>
    <RadioGroup
      id="fd_nominee_radio"
      label={texts.wantsNominee}
      value="yes"
      tiles
      options={[
        { value: 'yes', text: texts.yes },
        { value: 'no', text: texts.no },
      ]}
      data-on-change={on((app) => app.nomineeFdRadioChange())}
    />
    <div id="nominee_check_condtion_sec_row_div" class="dispnone">
      <CheckBox id="nominee_check_cond" label={texts.noNominee} />
    </div>
    <TextField
      id="FD_EMP_REF"
      label={texts.referral}
      optional
      inputmode="numeric"
      maxlength={6}
      autocomplete="off"
      data-on-input={on((app, self) => app.empRefValidation(self))}
    />
    <Terms
      id="depositTerms"
      panel="deposit_conditions"
      textId="deposit_conditions_text"
      open={on((app) => app.openDepositTerms())}
      agree={on((app) => app.answerDepositTerms(true))}
      decline={on((app) => app.answerDepositTerms(false))}
    >
      <p>{texts.termsRate}</p>
      <p>{texts.termsDebit}</p>
    </Terms>
  </Card>
)

/** Each question appears when the one before it is answered. */
const questions = (): Piece => (
  <div class="step">
    {choices()}
    <div id="deposit_terms" class="dispnone">
      <div class="step">
        {terms()}
        {isPhone() && calculator()}
        {consent()}
      </div>
    </div>
  </div>
)

/**
 * On phones the calculator is drawn among the questions, between the terms and the consent card;
 * elsewhere it stands beside them. `questions` tests for phones as well, so the calculator and its
 * ids are drawn once in either case; changing one test without the other would double or drop it.
 * The cancel button, left out on phones, calls the same operation as the title bar's back button.
 */
export const details = (): Piece => (
  <Step id="detailsrow_main_div" hidden>
    {isPhone() ? (
      questions()
    ) : (
      <Beside>
        {questions()}
        {calculator()}
      </Beside>
    )}
    <ButtonBar id="proceed_btn_row_navbar_ul">
      <Button label={words.goOn} data-on-click={on((app) => app.ONDContinue())} />
      {!isPhone() && (
        <Button
          label={words.cancel}
          look="secondary"
          data-on-click={on((app) => app.backClickEventForMobileNavigataion())}
        />
      )}
    </ButtonBar>
  </Step>
)
