/*
 * Fills the form's inputs from the customer's data and reads them back as a Declaration. The
 * constructor fills what is known at once; the status and the account rows follow when showStatus
 * and showAccounts are called. Most values live in the page itself, but the accounts and the
 * residence code are held here, because the page shows the latter as a word. An income belongs to
 * its account by position, so #accounts and the painted rows must be replaced together.
 */
import { bankTime, entryIn, literal, mailAddress, readText, setShown, appDay } from '#core'
import { showFieldError } from '#morvane'
import { financialYear, yearName } from '../shared/controls/financial-year'
import { Picker } from '../shared/controls/kit'
import { byId, paintedRows, paintList, partOf } from '../shared/controls/parts'
import type { Declaration } from './declaration'
import type { CustomerStatus } from './look-ups'
import { assessmentYears, fieldId, type FieldName, type Form, incomeFields } from './forms'

/** The fields of the customer's form: filled with what the bank knows, and read as a declaration. */
export class FormFields {
  readonly years: Picker<{ readonly nextYear: string }>
  #accounts: readonly string[] = []
  /**
   * Stays empty until showStatus runs.
   */
  #residence = ''

  constructor(private readonly form: Form) {
    const { name, panNumber, dob, addrLn1, addrLn2, addrLn3, city, state, pnCd, mobile } = gCustomerContext
    // One bank-time year feeds both the prefilled year and the picker, so they cannot disagree.
    const running = financialYear(bankTime())
    this.prefill({
      name,
      pan: panNumber,
      dob: appDay(dob),
      prev_year: yearName(running),
      email: mailAddress(),
      mobile,
    })
    this.prefill({ flat_no: addrLn1, premises: addrLn2, road: addrLn3, town: city, state, pin: pnCd })
    this.years = new Picker(fieldId(form, 'assessment_year'))
    this.years.show(assessmentYears(running).map((nextYear) => ({ nextYear })))
  }

  prefill(values: Declaration['values']): void {
    // Values for fields that this form lacks are skipped, such as dob on 15G, and fields not named
    // in the argument keep what they hold.
    for (const field of this.form.basicFields) if (field in values) this.#input(field).value = readText(values[field])
  }

  /** The bank writes "Y" or "N", and reads it so again. The page has words for them. */
  showStatus({ status, res_status: residence }: CustomerStatus): void {
    // Any code other than "Y" or "N" has no word and is shown as it came.
    const word = { Y: 'LIT_YES', N: 'LIT_NO' }[residence]
    this.#residence = residence
    this.prefill({ status, res_status: word ? literal(word) : residence })
  }

  /** An income that was typed stays with its account, whichever row that has now. */
  showAccounts(accounts: readonly string[]): void {
    // Must run before #accounts changes and the list is repainted, since #incomes pairs the old
    // accounts with the old rows. If A held 500 and the new list is B, A, then A keeps 500 in the
    // second row and B starts empty.
    const typed = new Map(this.#incomes().map(({ account, amount }) => [account, amount]))
    this.#accounts = accounts
    paintList(
      this.#container,
      accounts.map((account) => ({ deposit_acc_no: account, amount_of_income: typed.get(account) ?? '' })),
    )
    for (const row of this.#rows()) {
      const box = partOf(row, 'input')
      // The error element takes its id from its own box, so that aria-describedby can tie the two
      // together in each row.
      partOf(row, '.field-error').id = `${box.id}_error`
      box.setAttribute('aria-describedby', `${box.id}_error`)
      showFieldError(box.id, '')
    }
  }

  followAssessment(): void {
    setShown(`${fieldId(this.form, 'assessment_year')}_ctrl_grp_div`, this.#isAssessed())
  }

  read(): Declaration {
    const { form } = this
    const [year, ...figures] = incomeFields
    const typed = [...form.basicFields, ...figures].map((field) => [field, entryIn(this.#input(field))] as const)
    // The last entry has to follow the spread: it replaces the displayed word, such as the one for
    // "Y", with the code itself.
    const values = {
      ...Object.fromEntries(typed),
      [year]: this.years.chosen?.nextYear ?? '',
      res_status: this.#residence,
    }
    return { form, values, isAssessed: this.#isAssessed(), incomes: this.#incomes() }
  }

  get #container(): string {
    return `${this.form.stem}_selectedDepositList`
  }
  #rows(): HTMLElement[] {
    return paintedRows(byId(`fgp_${this.#container}_ul`))
  }
  #input(field: FieldName): HTMLInputElement {
    return byId(fieldId(this.form, field))
  }
  #isAssessed(): boolean {
    return byId<HTMLInputElement>(`${this.form.stem}_assess_year_radio_option_Y`).checked
  }
  #incomes(): Declaration['incomes'] {
    const rows = this.#rows()
    // Goes through the accounts, not the rows, so before the first showAccounts it gives an empty
    // list and touches no row.
    return this.#accounts.map((account, at) => {
      const { id, value } = partOf<HTMLInputElement>(rows[at]!, 'input')
      return { account, amount: value, field: id }
    })
  }
}
