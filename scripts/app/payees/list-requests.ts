/*
 * Asks the bank for the customer's payees and builds the request that deletes one. askPayees sends
 * its queries side by side, active and inactive payees for each kind, and folds the answers into
 * one Listing. A query that fails takes nothing from the others; it only makes the listing
 * incomplete. deletionOf sends nothing itself but returns a Call for its caller to send.
 */
import { askTable, type Call, readBankTime, readList, type ReplyList } from '#core'
import { type Answer, ask, type ServerError } from '#morvane'
import { isNoCustomer } from '../shared/accounts/no-customer'
import { fromTableRow, type Payee, type PayeeRow } from '../shared/payees/kit'

const active = { other: 'tbZolpBeneficiaryDetails', same: 'tbZolpIntrabankBeneficiary' }
const queries = [
  { kind: 'other', name: 'viewBenfDetails_Query', reply: 'viewBenfDetails_Res', node: active.other, status: 'A' },
  { kind: 'same', name: 'viewbenfIntrabank1_Query', reply: '', node: active.same, status: 'A' },
  {
    kind: 'other',
    name: 'viewInactiveBenfList_Query',
    reply: 'viewInactiveBenfList_Res',
    node: 'tbZolpInactiveBeneficiaryDetails',
    status: 'U',
  },
  {
    kind: 'same',
    name: 'viewInactiveBenfIntrabank1_Query',
    reply: '',
    node: 'tbZolpInactiveIntrabankBeneficiary',
    status: 'U',
  },
] as const

interface Listing {
  /** The newest first. */
  readonly payees: readonly Payee[]
  /**
   * False as soon as one query has failed. A query that succeeds without rows still counts, since
   * an empty array is truthy.
   */
  readonly isComplete: boolean
  /** The refusal of a bank that knows the customer no more. */
  readonly disowned?: readonly ServerError[]
}

export async function askPayees(): Promise<Listing> {
  // The answers are awaited together and keep the order of the queries; the sort below decides the
  // order on the page.
  const answers = await Promise.all(queries.map(askOne))
  const payees = answers.flatMap(({ listed }) => listed ?? [])
  // A time that cannot be read counts as 0 and so sorts as 1970, behind payees with a later time.
  // Without the fallback the subtraction would give NaN and the order would be unreliable.
  const since = ({ createdTs }: Payee): number => readBankTime(createdTs)?.getTime() ?? 0
  return {
    payees: payees.sort((one, other) => since(other) - since(one)),
    isComplete: answers.every(({ listed }) => listed),
    disowned: answers.map(({ errors }) => errors).find(isNoCustomer),
  }
}

type Query = (typeof queries)[number]
interface OneList {
  readonly errors: readonly ServerError[]
  /**
   * Absent when the query failed, an empty array when the bank has none.
   */
  readonly listed?: readonly Payee[]
}

async function askOne({ kind, name, reply, node, status }: Query): Promise<OneList> {
  const request = { [node]: { userId: gCustomerContext.customerno, status } }
  const answer: Answer<unknown> = await askTable(node, name, request, { reply, async: true, paint: reply !== '' })
  // The rows come back under the same table name that the request was keyed by.
  const rows = (answer.body as Record<string, ReplyList<PayeeRow>> | undefined)?.[node]
  // The kind is taken from the query, not from the row.
  const listed = answer.status === 'success' ? readList(rows).map((row) => fromTableRow(row, kind)) : undefined
  return { errors: answer.errors, listed }
}

/**
 * Besides the account, a payee of kind 'other' is named by its IFSC and one of kind 'same' by its
 * nickname, so that member must still be the one the bank listed.
 */
export function deletionOf({ kind, account, ifsc, nick }: Payee): Call {
  const [name, key] =
    kind === 'other'
      ? ['deleteBenfDetails_Delete', { beneficiaryIfsc: ifsc }]
      : ['deleteBenfIntrabank_Delete', { nickName: nick }]
  const body = { [active[kind]]: { userId: gCustomerContext.customerno, beneficiaryAccountNo: account, ...key } }
  return { name, reply: 'deleteBenfIntrabank_Res', paint: true, body }
}

/** The bank lets the customer know. Nothing depends on its answer. */
export const announceDeletion = ({ nick }: Payee): void =>
  void ask('DeleteBeneMessage', { MSG: { nickname: nick } }, { callId: 'BeneDel', async: true })
