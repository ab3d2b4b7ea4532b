/*
 * Checks a filled-in tax form and turns it into the body of the bank's request. Nothing here
 * changes a Declaration, so the same one can be checked page by page, checked again as a whole by
 * validateScreen and then passed to formDetails. The checks hand back a list of problems, empty
 * when all is well, instead of throwing. Sums are worked out in paise, while the limit arrives in
 * rupees.
 */
import { isMobileNumber, isNoMobile, type Paise, plainPaise, typedPaise } from '#core'
import type { Problem } from '../shared/orders/kit'
import { fieldId, type FieldName, type Form, incomeFields } from './forms'

/** What the customer has filled in. */
export interface Declaration {
  readonly form: Form
  /**
   * Partial because the two forms have different fields; the code below treats an absent value
   * like an empty one.
   */
  readonly values: Readonly<Partial<Record<FieldName, string>>>
  readonly isAssessed: boolean
  /** One for each account, with the id of the field that holds it. */
  readonly incomes: readonly { readonly account: string; readonly amount: string; readonly field: string }[]
}

const missing = (fields: readonly string[]): readonly Problem[] =>
  fields.length ? [{ code: 'FORM15G15H_FIELD_NOT_EMPTY', fields, missing: true }] : []

export function validateBasics({ form, values }: Declaration): readonly Problem[] {
  const { mobile = '' } = values
  // Spaces alone count as empty, and so does a mobile entry that isNoMobile recognises.
  const empty = form.basicFields.filter((field) => !values[field]?.trim() || (field === 'mobile' && isNoMobile(mobile)))
  // A mobile already listed as empty passes here, or the same field would be reported twice.
  const isReachable = !form.basicFields.includes('mobile') || empty.includes('mobile') || isMobileNumber(mobile)
  return [
    ...missing(empty.map((field) => fieldId(form, field))),
    ...(isReachable ? [] : [{ code: 'BA-COM-ERROR', text: 'POPMSG_ID_126', fields: [fieldId(form, 'mobile')] }]),
  ]
}

/** An amount that cannot be read is as good as none. */
export function validateIncomes({ form, values, isAssessed }: Declaration): readonly Problem[] {
  const [year, ...figures] = incomeFields
  // Only an unreadable entry is caught: a typed 0 reads as 0 paise, not undefined, and passes.
  const unread = figures.filter((field) => typedPaise(values[field] ?? '') === undefined)
  return missing([
    ...(isAssessed && !values[year] ? [`${fieldId(form, year)}_opener`] : []),
    ...unread.map((field) => fieldId(form, field)),
  ])
}

/**
 * An unreadable amount adds 0, so the sum is complete only once validateScreen has found no unread
 * amounts.
 */
export const depositIncome = ({ incomes }: Declaration): Paise =>
  incomes.reduce((sum, { amount }) => sum + (typedPaise(amount) ?? 0), 0)

/** All that is wrong with the whole form. `limit`: in rupees; where the bank has named none, any total passes. */
export function validateScreen(declaration: Declaration, limit: string | undefined): readonly Problem[] {
  // Stricter than the estimates above: 0 is falsy as well, so a deposit with an income of 0 is
  // reported like one left blank.
  const unread = declaration.incomes.filter(({ amount }) => !typedPaise(amount))
  const problems = [
    ...validateBasics(declaration),
    ...validateIncomes(declaration),
    ...missing(unread.map(({ field }) => field)),
  ]
  const total = depositIncome(declaration) + (typedPaise(declaration.values.agg_income ?? '') ?? 0)
  // The limit is brought to paise first: with "500000" a total of 50000000 paise still passes, and
  // one paisa more does not.
  const isTooMuch = limit && total > Number(limit) * 100
  // The total counts once every amount is there.
  return problems.length || !isTooMuch ? problems : [{ code: `FORM15GH_AMT_EXCEED${limit}` }]
}

/** Each band reads "youngest|oldest|limit". */
export const limitFor = (age: number, bands: readonly string[]): string | undefined =>
  bands.map((band) => band.split('|')).find(([from, to]) => Number(from) <= age && age <= Number(to))?.[2]

const noYear = 'Please Select'

/** The bank groups no digits. */
const plain = (typed = ''): string => plainPaise(typedPaise(typed) ?? 0)

/** The body of the request for the filled form. */
export function formDetails(
  { values, isAssessed, incomes }: Declaration,
  { custId, TANNo, born }: Readonly<Record<'custId' | 'TANNo' | 'born', string>>,
): object {
  const of = (field: FieldName): string => values[field] ?? ''
  // A year left in the picker does not count once the customer says they were not assessed. The
  // placeholder goes out as assessReason, and currAssessYear below turns it into "NA".
  const assessReason = (isAssessed && of('assessment_year')) || noYear
  // The birth date goes out as the bank gave it, not as the form shows it, and only for a form
  // with a dob field; otherwise it stays empty.
  return {
    custId,
    custAccno: '',
    TANNo,
    custName: of('name'),
    custPan: of('pan'),
    custDOB: of('dob') && born,
    custStatus: of('status'),
    declarePY: of('prev_year'),
    addrResi: of('res_status'),
    addrFlatno: of('flat_no'),
    addrNamePremises: of('premises'),
    addrRoad: of('road'),
    addrArea: of('area'),
    addrTown: of('town'),
    addrState: of('state'),
    addrEmail: of('email'),
    addrContact: of('mobile'),
    pnCd: of('pin'),
    assessStatus: isAssessed ? 'Y' : 'N',
    assessReason,
    estIncome: plain(values.est_income),
    estTotIncome: plain(values.est_tot_income),
    formTotNo: of('tot_form_filled'),
    estAggrAmt: typedPaise(of('agg_income')) ? plain(values.agg_income) : '0',
    detailsOfIncome: incomes.map(({ account, amount }, at) => ({
      deposit_acc_no: account,
      serial_no: at + 1,
      amount_of_income: plain(amount),
    })),
    currFinYear: of('prev_year'),
    currAssessYear: assessReason === noYear ? 'NA' : assessReason,
  }
}
