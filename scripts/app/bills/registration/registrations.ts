import { messageText, publish, readList, readText, replaceContent, type ReplyList, say } from '#core'
import { ask } from '#morvane'
import type { Questions } from '../../shared/controls/kit'
import { yesOrNo } from '../../shared/controls/yes-or-no'
import { changeRegister } from './change'
import type { Fields } from '../contract'
import { hear, type NoYes, tellNoYes, whoAsks } from '../replies'

const places = [1, 2, 3, 4, 5] as const
const names = [
  'billerId',
  'billerFullName',
  'billerCateg',
  'billerType',
  'billerShortName',
  'billerNickName',
  'billerAccountId',
  ...places.map((place) => `auth${place}` as const),
  ...places.map((place) => `auth${place}LableName` as const),
  'partPayFlag',
] as const
/** A biller that the customer has registered. */
export type Registration = Readonly<Record<(typeof names)[number], string>>

export const readRegistration = (record: Fields): Registration =>
  Object.fromEntries(names.map((name) => [name, readText(record[name])])) as Registration

/** What the customer told the biller, a label and a value each. The value is empty where nothing was asked. */
export const answersOf = (registration: Registration): (readonly [label: string, value: string])[] =>
  places.map((place) => {
    const [label, value] = [registration[`auth${place}LableName`], registration[`auth${place}`]]
    return [label, label && value !== 'NA' ? value : '']
  })

/** The bill desk words an empty list as a refusal. */
const none = 'Invalid Customer Details - No Billers available for this customerId.'

/** The customer's billers, or why there is no list. Nothing comes back when they have gone on. */
export async function fetchRegistrations(questions: Questions): Promise<Registration[] | NoYes | undefined> {
  replaceContent('USERID', gCustomerContext.customerno)
  const Biller = { ...whoAsks(), status: 'ACTIVE' }
  const answer = await questions.askBeside(() => ask('ViewBiller', { Biller }, { callId: 'ViewBiller', async: true }))
  if (!answer) return undefined
  const heard = hear(answer, answer.body?.BillerResp)
  const list = heard.verdict === 'yes' ? readList(heard.block.BillerList).map(readRegistration) : []
  for (const key of ['VIEW_BILLER_BILLER_LIST', 'VIEW_PAY_LIST'] as const)
    replaceContent(key, list.length ? JSON.stringify(list) : '')
  if (heard.verdict !== 'yes' && heard.reason !== none) return heard
  morvane.app.storeContent('isTransactionCompleted', true)
  return list
}

/** Asks, deletes and tells. Answers whether the list may have changed. `ending` follows the number of what is gone. */
export async function deleteRegistration(
  { billerAccountId, billerNickName }: Registration,
  ending: string,
): Promise<boolean> {
  if (!(await yesOrNo('MRV-BP-DB', billerNickName))) return false
  publish({ deleteContent: billerAccountId })
  const change = await changeRegister('DeleteBiller', { ...whoAsks(), billerAccountId })
  publish({ deleteContent: '' })
  if (change.outcome === 'refused') await tellNoYes('BA_COM_ERROR', change)
  if (change.outcome === 'done') await say('BA_COM_INFO', messageText('POPMSG_ID_97') + change.id + ending)
  return change.outcome !== 'refused'
}

/** The bill of this registration. A single one that names none can be no other's. */
export function billFor({ billerAccountId }: Registration, given: ReplyList<Fields>): Fields | undefined {
  const bills = readList(given)
  const isUnnamed = bills.length === 1 && !readText(bills[0]!.billerAccountId)
  return isUnnamed ? bills[0] : bills.find((bill) => readText(bill.billerAccountId) === billerAccountId)
}
