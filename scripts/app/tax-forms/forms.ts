import { yearName } from '../shared/controls/financial-year'

/** The two statutory forms, as their page and their flow know them. */
const address = ['flat_no', 'premises', 'road', 'area', 'town', 'state', 'pin', 'email', 'mobile'] as const
export const incomeFields = [
  'assessment_year',
  'est_income',
  'est_tot_income',
  'tot_form_filled',
  'agg_income',
] as const

export const form15G = {
  name: '15G',
  stem: 'form15g',
  basicFields: ['name', 'pan', 'status', 'prev_year', 'res_status', ...address],
  caseCode: '382',
  categoryCode: '70',
  documentType: '194',
} as const
export const form15H = {
  name: '15H',
  stem: 'form15h',
  basicFields: ['name', 'pan', 'dob', 'prev_year', ...address],
  caseCode: '383',
  categoryCode: '93',
  documentType: '195',
} as const

export type Form = typeof form15G | typeof form15H
export type FieldName = Form['basicFields'][number] | (typeof incomeFields)[number]

export const formFor = (age: number): Form => (age < 60 ? form15G : form15H)
export const fieldId = ({ stem }: Form, field: FieldName): string => `${stem}_${field}`

/** The site shows a form whole, the phone on three pages. */
export const formPages = ({ name }: Form, onPhone: boolean): readonly string[] =>
  (onPhone ? ['Details', 'Income', 'Deposits'] : ['_page']).map((page) => `form${name}${page}_main_div`)

export const places = { form: 'selectDeposit_page_main_div', extra: { id: 'declaration_main_div', at: 1 } } as const
/** The case is filed, but the form is not attached to it. */
export const unlinkedStep = 'unlinked_page_main_div'

/** The running financial year and the four before it, oldest first. */
export const assessmentYears = (running: number): string[] => [4, 3, 2, 1, 0].map((back) => yearName(running - back))
