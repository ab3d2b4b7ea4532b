import { isMobileNumber, isNoMobile, type Paise, typedPaise } from '#core'
import type { Problem } from '../shared/orders/kit'
import { fieldId, type FieldName, type Form, incomeFields } from './forms'

/** What the customer has filled in. */
export interface Declaration {
  readonly form: Form
  readonly values: Readonly<Partial<Record<FieldName, string>>>
  readonly isAssessed: boolean
  /** One for each account, with the id of the field that holds it. */
  readonly incomes: readonly { readonly account: string; readonly amount: string; readonly field: string }[]
}

/** Amounts are never grouped on these forms. */
export const plainAmount = (text: string): Paise | undefined =>
  text.includes(',') ? undefined : typedPaise(text.trim())

const missing = (field: string | undefined): readonly Problem[] =>
  field ? [{ code: 'FORM15G15H_FIELD_NOT_EMPTY', fields: [field], missing: true }] : []

export function validateBasics({ form, values }: Declaration): readonly Problem[] {
  const { mobile = '' } = values
  const empty = form.basicFields.find((field) => !values[field]?.trim() || (field === 'mobile' && isNoMobile(mobile)))
  if (empty) return missing(fieldId(form, empty))
  const isReachable = !form.basicFields.includes('mobile') || isMobileNumber(mobile)
  return isReachable ? [] : [{ code: 'BA-COM-ERROR', text: 'POPMSG_ID_126', fields: [fieldId(form, 'mobile')] }]
}

/** An amount that cannot be read is as good as none. */
export function validateIncomes({ form, values, isAssessed }: Declaration): readonly Problem[] {
  const [year, ...figures] = incomeFields
  if (isAssessed && !values[year]) return missing(`${fieldId(form, year)}_opener`)
  const unread = figures.find((field) => plainAmount(values[field] ?? '') === undefined)
  return missing(unread && fieldId(form, unread))
}

export const depositIncome = ({ incomes }: Declaration): Paise =>
  incomes.reduce((sum, { amount }) => sum + (plainAmount(amount) ?? 0), 0)

/** `limit`: in rupees, as the bank writes it. Where it has named none, any total passes. */
function incomeValidation(declaration: Declaration, limit: string | undefined): readonly Problem[] {
  const unread = declaration.incomes.find(({ amount }) => !plainAmount(amount))
  if (unread) return missing(unread.field)
  const total = depositIncome(declaration) + (plainAmount(declaration.values.agg_income ?? '') ?? 0)
  return limit && total > Number(limit) * 100 ? [{ code: `FORM15GH_AMT_EXCEED${limit}` }] : []
}

/** The first thing that is wrong with the whole form. */
export const validateScreen = (declaration: Declaration, limit: string | undefined): readonly Problem[] =>
  [...validateBasics(declaration), ...validateIncomes(declaration), ...incomeValidation(declaration, limit)].slice(0, 1)

/** Each band reads "youngest|oldest|limit". */
export const limitFor = (age: number, bands: readonly string[]): string | undefined =>
  bands.map((band) => band.split('|')).find(([from, to]) => Number(from) <= age && age <= Number(to))?.[2]

const noYear = 'Please Select'

/** The body of the request for the filled form. */
export function formDetails(
  { values, isAssessed, incomes }: Declaration,
  { custId, TANNo, born }: Readonly<Record<'custId' | 'TANNo' | 'born', string>>,
): object {
  const of = (field: FieldName): string => values[field] ?? ''
  const assessReason = (isAssessed && of('assessment_year')) || noYear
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
    estIncome: of('est_income'),
    estTotIncome: of('est_tot_income'),
    formTotNo: of('tot_form_filled'),
    estAggrAmt: of('agg_income'),
    detailsOfIncome: incomes.map(({ account, amount }, at) => ({
      deposit_acc_no: account,
      serial_no: at + 1,
      amount_of_income: amount,
    })),
    currFinYear: of('prev_year'),
    currAssessYear: assessReason === noYear ? 'NA' : assessReason,
  }
}
