import { readRecord, readText } from '../../bank/replies'
import { ofAge } from '../../bank/days/days'
import type { Scheme, SchemeRecord } from './contract'
import { bankTime } from '../../page/formats/bank-time'

interface Applicant {
  readonly age: number
  readonly hasMinorProduct: boolean
}
export type Refusal = 'covered' | { readonly text: string } | { readonly words: string }

const ages = { PMJJBY: { oldest: 50, admitsMinors: true }, PMSBY: { oldest: 70, admitsMinors: false } }
/** The month in which all policies are renewed. */
const may = 4

/** Why the customer cannot enrol. The first rule that holds decides; an age that is not known passes none. */
export function refusalOf(
  scheme: Scheme,
  record: SchemeRecord,
  { age, hasMinorProduct }: Applicant,
  today = bankTime(),
): Refusal | undefined {
  const { status, ResponseMsg } = readRecord(record.Response) ?? {}
  if (scheme === 'PMSBY' && record.status === 'failed' && status === 'failed')
    return ResponseMsg === 'DATERANGE' ? { text: 'ERR_PMSBY_DATE' } : { words: readText(ResponseMsg) }
  if (record.status === 'success' && readText(record.ApplicationId) && record.PolicyStatus === 'Active')
    return 'covered'
  const { oldest, admitsMinors } = ages[scheme]
  const isOfAge = age <= oldest && (age >= ofAge || (admitsMinors && hasMinorProduct))
  if (!isOfAge) return { text: `${scheme}ERR_AGEPLAN` }
  return today.getMonth() === may ? { text: `${scheme}ERR_MONTHPLAN` } : undefined
}
