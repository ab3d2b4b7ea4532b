/*
 * Builds the steps in which Form 15G or 15H is filled in, from one description of the form. Three
 * cards hold the personal details, the income and the interest of each chosen deposit. The web
 * puts them all in one step with one submit button, while the phone spreads them over three steps
 * with their own buttons. Ids and container names are composed from the form's name and stem, so
 * they must agree with the nodes and containers in the screen definition.
 */
import { type Call, calls, isPhone, type Piece, same, type Text } from '#page'
import { fieldId, type FieldName, type Form, formPages } from '../../scripts/app/tax-forms/forms'
import type { TaxFormOps } from '../../scripts/app/tax-forms/UIUX_Form15G15H'
import { amountEntry, Button, ButtonBar, Card, RadioGroup, RecordList, Step, TextField } from '../fragments'
import { words } from '../fragments/words'
import { Picker } from '../shared/controls'
import { details, labels, texts } from './texts'

const on = calls<TaxFormOps>()

/** Who declares, and for which year, is the bank's to say. */
const fixed: readonly FieldName[] = ['name', 'pan', 'dob', 'status', 'prev_year', 'res_status']
/**
 * Runs numberValidation on every input event; inputmode merely asks a touch device for a numeric
 * keypad and does not restrict what is entered.
 */
const digits = { inputmode: 'numeric', 'data-on-input': on((app, self) => app.numberValidation(self)) } as const
/**
 * Extras for the few fields that need them. For any other field the lookup gives undefined, and
 * spreading that adds nothing.
 */
const typing: Partial<Record<FieldName, Partial<Parameters<typeof TextField>[0]>>> = {
  pin: { inputmode: 'numeric', maxlength: 6, 'data-on-input': on((app, self) => app.pincodeTyped(self)) },
  mobile: { type: 'tel', 'data-reads': 'mobile' },
  email: { type: 'email' },
}
/**
 * The change handler comes after the spread so that it wins over one that amountEntry might bring
 * along.
 */
const amount = { ...amountEntry, 'data-on-change': on((app, self) => app.amountEntered(self)) } as const

/**
 * Keeps id and label tied to the same field name. The form is part of the id because both forms
 * exist on the page together.
 */
const named = (form: Form, field: FieldName): { id: string; label: Text } => ({
  id: fieldId(form, field),
  label: labels[field],
})

/**
 * The form's own basicFields decide which fields appear and in what order. Those listed in fixed
 * are shown read-only; the rest can be edited.
 */
const basics = (form: Form): Piece => (
  <Card title={details(form.name)}>
    <div class="fields tax-form-fields">
      {form.basicFields.map((field) => (
        <TextField {...named(form, field)} autocomplete="off" readonly={fixed.includes(field)} {...typing[field]} />
      ))}
    </div>
  </Card>
)

/**
 * The radio starts at 'N' and the assessment year picker starts hidden; these two defaults belong
 * together. For the form named 15G the picker uses container form15GAssessmentYear and text
 * assesYearDetails15G__nextYear. The count of other forms takes up to three typed digits, and its
 * check is formcheck for 15G and formcheck15H for any other name.
 */
function incomes(form: Form): Piece {
  // Common to the three amounts. The aggregate income sets its own change handler after this
  // spread, so amountEntered15GH replaces amountEntered there; moved before the spread, it would
  // be lost.
  const income = { ...amount, lead: same('₹'), missing: words.enterAmount }
  return (
    <Card title={texts.income}>
      <RadioGroup
        id={`${form.stem}_assess_year_radio`}
        label={texts.assessed}
        tiles
        value="N"
        options={[
          { value: 'Y', text: texts.yes },
          { value: 'N', text: texts.no },
        ]}
        data-on-change={on((app) => app.chooseAssessment())}
      />
      <Picker
        {...named(form, 'assessment_year')}
        container={`form${form.name}AssessmentYear`}
        text={`assesYearDetails${form.name}__nextYear`}
        short
        hidden
        missing={texts.chooseYear}
        open={on((app) => app.populateYearList())}
        choose={on((app, self) => app.clickYearList(self))}
      />
      <div class="fields tax-form-fields">
        <TextField {...named(form, 'est_income')} {...income} />
        <TextField {...named(form, 'est_tot_income')} {...income} />
        <TextField
          {...named(form, 'tot_form_filled')}
          {...digits}
          hint={same(' ')}
          autocomplete="off"
          maxlength={3}
          data-on-change={on((app, self) => (form.name === '15G' ? app.formcheck(self) : app.formcheck15H(self)))}
        />
        <TextField
          {...named(form, 'agg_income')}
          {...income}
          hint={same(' ')}
          data-on-change={on((app, self) => app.amountEntered15GH(self))}
        />
      </div>
    </Card>
  )
}

/**
 * The container is built from the stem and the ids from the name, which differ in case:
 * form15g_selectedDepositList holds rows of form15GSelectedDepositAc.
 */
const deposits = ({ name, stem }: Form): Piece => (
  <Card title={texts.interest} class="tax-form-incomes">
    <RecordList container={`${stem}_selectedDepositList`}>
      <div class="field">
        <label>
          <span class="label">
            {words.account} <span id={`form${name}SelectedDepositAc__deposit_acc_no_0`} class="figures" />
          </span>
          <span class="control">
            <span class="lead" aria-hidden="true">
              {same('₹')}
            </span>
            <input
              type="text"
              id={`form${name}SelectedDepositAc__amount_of_income_0`}
              {...amount}
              class="tamount skipstyle"
            />
          </span>
        </label>
        <p class="field-error" role="alert" data-missing={words.enterAmount} />
      </div>
    </RecordList>
  </Card>
)

/**
 * Without a back call the second button is left out, as on the phone's first page.
 */
const bar = (next: Call, back?: Call): Piece => (
  <ButtonBar>
    <Button label={words.goOn} data-on-click={next} />
    {back && <Button label={words.back} look="secondary" data-on-click={back} />}
  </ButtonBar>
)

/**
 * The web's single page: one submit checks in with submitForm15G15H, and back leaves the form as a
 * whole.
 */
const whole = (form: Form): Piece => [
  basics(form),
  incomes(form),
  deposits(form),
  bar(
    on((app) => app.submitForm15G15H()),
    on((app) => app.back()),
  ),
]
/**
 * The order here is the order of the steps. The middle page is reached from both sides through
 * moveToIncomeDetails, with 'next' from the details and 'back' from the deposits. The last page
 * has a submit method of its own, separate from the web's.
 */
const inPages = (form: Form): Piece[] => [
  [basics(form), bar(on((app) => app.moveToIncomeDetails('next')))],
  [
    incomes(form),
    bar(
      on((app) => app.hideAndShowDepositFields()),
      on((app) => app.moveToBasicDetails()),
    ),
  ],
  [
    deposits(form),
    bar(
      on((app) => app.submitForm15G15HMobile()),
      on((app) => app.moveToIncomeDetails('back')),
    ),
  ],
]

/**
 * Every step starts hidden, so a script has to reveal the one that is due.
 */
export function formSteps(form: Form): Piece {
  const pages = isPhone() ? inPages(form) : [whole(form)]
  // Ids and contents are paired by position, so formPages must return as many ids as there are
  // pages: three on a phone, one on the web. A surplus id would give an empty step, and a missing
  // one would drop a page.
  return formPages(form, isPhone()).map((id, at) => (
    <Step id={id} hidden>
      {pages[at]}
    </Step>
  ))
}
