import { askTable, type Call, quietly, readBankTime, readList, type ReplyList } from '#core'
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
  readonly isComplete: boolean
}

/** Asks for the four lists, one after the other. Nothing comes back once the bank has disowned the customer. */
export async function askPayees(disowned: (errors: readonly ServerError[]) => void): Promise<Listing | undefined> {
  const payees: Payee[] = []
  let [isComplete, isDisowned] = [true, false]
  for (const { kind, name, reply, node, status } of queries) {
    const request = { [node]: { userId: gCustomerContext.customerno, status } }
    const send = (): Promise<Answer<unknown>> =>
      askTable(node, name, request, { reply, async: true, paint: reply !== '' })
    const answer: Answer<unknown> = await (isDisowned ? quietly(send) : send())
    const rows = (answer.body as Record<string, ReplyList<PayeeRow>> | undefined)?.[node]
    if (answer.status === 'success') payees.push(...readList(rows).map((row) => fromTableRow(row, kind)))
    else isComplete = false
    if (isDisowned || !isNoCustomer(answer.errors)) continue
    isDisowned = true
    disowned(answer.errors)
  }
  const since = ({ createdTs }: Payee): number => readBankTime(createdTs)?.getTime() ?? 0
  return isDisowned ? undefined : { payees: payees.sort((one, other) => since(other) - since(one)), isComplete }
}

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
