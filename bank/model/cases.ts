import type { Context } from '../bank'
import { ok, refused } from '../wire'
import { ownAccount } from './asking'
import type { Account, Customer } from './customer'
import { checkFields } from './form'

/** What customers ask the bank for: each request becomes a case with a number. */
export interface Case {
  readonly id: string
  /** Its subject. */
  readonly kind: string
  readonly opened: Date
  status: string
  /** As the profile's lists give them. */
  readonly details: {
    readonly srCategory: string
    readonly srCategoryID: string
    readonly srSubCategoryID: string
    readonly srSubSubCategoryID: string
    readonly associatedAccount: string
    readonly description: string
    readonly [more: string]: string
  }
}

export interface Asked {
  /** Category, sub-category and sub-sub-category: "1:305:901". */
  readonly codes: string
  readonly subject: string
  readonly account?: string | undefined
  readonly description: string
  /** Nobody has to work on it any more. */
  readonly isDone?: boolean
}
type Entry = Readonly<Record<string, string>>

/** What the case system knows of one kind of request. */
interface Kind {
  readonly codes: string
  /** The interface whose sign-off it needs: its own, or that of the order which it records. */
  readonly signedFor?: 'CreateMbSr' | 'MntCCAccountStatus' | 'updateCustomerDetails'
  /** Only one may be open at a time. */
  readonly oneFor?: 'account' | 'customer'
  /** The fields of a request that names its subject alone, and the description that is made of them. */
  readonly fields?: readonly string[]
  readonly describe?: (entry: Entry) => string
  /** Why the bank does not take it. */
  readonly refusal?: (
    asked: Asked,
    customer: Customer,
    account: Account | undefined,
  ) => string | Coded | false | undefined
}
type Coded = readonly [code: string, reason: string]
const kinds = new Map<string, Kind>()
/** Each feature gives its own kinds, by their subject. Any other is filed as it comes. */
export function caseKinds(more: Readonly<Record<string, Kind>>): void {
  for (const [subject, kind] of Object.entries(more)) kinds.set(subject, kind)
}
/** @public For the test that the status lists know each by its name and its codes. */
export const knownCases = (): readonly (readonly [subject: string, codes: string])[] =>
  [...kinds].map(([subject, { codes }]) => [subject, codes])

const kindOf = (codes: string): Kind | undefined => [...kinds.values()].find((kind) => kind.codes === codes)

export const isOpen = ({ status }: Pick<Case, 'status'>): boolean => !/closed|completed/i.test(status)

export const casesOf = ({ cases }: Customer, codes: string): Case[] =>
  cases.filter(
    ({ details }) => [details.srCategoryID, details.srSubCategoryID, details.srSubSubCategoryID].join(':') === codes,
  )

export const refusedCase = (reason: string | Coded): object => ({
  createDigiCaseResponse: { msgHdr: typeof reason === 'string' ? refused('CASE-REFUSED', reason) : refused(...reason) },
})

/** Opens a case unless the bank has a reason against it. Answers what stands in every reply that carries one. */
export function fileCase(asked: Asked, context: Context): object {
  const { customer } = context
  const { codes, subject, account = '', description, isDone } = asked
  const { oneFor, refusal } = kindOf(codes) ?? {}
  const isSame = (other: Case): boolean => oneFor === 'customer' || other.details.associatedAccount === account
  if (oneFor && casesOf(customer, codes).filter(isOpen).some(isSame))
    return refusedCase('The same request is open already.')
  const reason = refusal?.(asked, customer, account ? ownAccount(account, context) : undefined)
  if (reason) return refusedCase(reason)

  const id = `SR${26_000_001 + customer.cases.length}${customer.number.slice(-3)}`
  const [srCategoryID = '', srSubCategoryID = '', srSubSubCategoryID = ''] = codes.split(':')
  customer.cases.push({
    id,
    kind: subject,
    opened: new Date(),
    status: isDone ? 'Closed' : 'Open',
    details: {
      srCategory: subject,
      srCategoryID,
      srSubCategoryID,
      srSubSubCategoryID,
      associatedAccount: account,
      description,
    },
  })
  return { createDigiCaseResponse: { msgHdr: ok, msgBdy: { createcaseRes: { csId: id } } } }
}

export interface CaseByCodes {
  readonly sbjct: string
  readonly ctgry: string
  readonly sbCtgry: string
  readonly sbSbCtgry: string
  readonly cstmFlds?: { readonly cstmFld: readonly ({ readonly nm: string; readonly vlu: string } | null)[] }
}
const codesOf = ({ ctgry, sbCtgry, sbSbCtgry }: CaseByCodes): string => [ctgry, sbCtgry, sbSbCtgry].join(':')
export const signedFor = (request: CaseByCodes): Kind['signedFor'] => kindOf(codesOf(request))?.signedFor

export function fileByCodes(request: CaseByCodes, context: Context): object {
  const fields = Object.fromEntries(
    (request.cstmFlds?.cstmFld ?? []).flatMap((field) => (field ? [[field.nm, field.vlu]] : [])),
  )
  const description = fields['Additional Information'] || (kinds.get(request.sbjct)?.describe?.(fields) ?? '')
  return fileCase(
    { codes: codesOf(request), subject: request.sbjct, account: fields['Account Number'], description },
    context,
  )
}

export interface CaseBySubject {
  readonly createDigiCaseRequest: { readonly msgBdy: { readonly createdigicaseReq: readonly Entry[] } }
}
/** A case that travels beside something else names no codes: they follow from its subject. */
export function fileBySubject({ createDigiCaseRequest: { msgBdy } }: CaseBySubject, context: Context): object {
  const [entry = {}] = msgBdy.createdigicaseReq
  const subject = entry.sbjct ?? ''
  const kind = kinds.get(subject)
  if (!kind) return { errorMessage: `No kind of request has the subject "${subject}".` }
  checkFields(subject, entry, ['UCIC', ...(kind.fields ?? [])])
  const description = kind.describe?.(entry) ?? subject
  return fileCase({ codes: kind.codes, subject, account: entry.acctId ?? entry.accountId, description }, context)
}
