/*
 * Shows the billers on offer and keeps each customer's registrations with them. `AddBiller`
 * appends to the customer's own list, `ViewBiller` joins every entry of it with its biller again,
 * and `DeleteBiller` removes one by the id that `AddBiller` gave out. What the bank turns down
 * here goes back as an ordinary reply with `valid` N and a message, not as a thrown `Refusal`.
 */
import type { Context, Interface } from '../../bank'
import { type Biller, billers, isUnknownConsumer, type Registration } from '../../model/billers'
import { checkFields } from '../../model/form'

const places = [1, 2, 3, 4, 5] as const
const refused = (errorMessage: string): object => ({ BillerResp: { valid: 'N', errorMessage } })

function masterRecord({ id, name, category, region = 'National', instant, asks }: Biller): object {
  // Six places are written for every biller; those beyond its questions hold null.
  const questions = [...places, 6].flatMap((place): [string, string | null][] => {
    const { label = null, rule = null, message = null } = asks[place - 1] ?? {}
    // A rule is either a pattern or a list of choices. Choices travel in the same field, joined as
    // in "A~B".
    const isList = typeof rule === 'object' && rule !== null
    return [
      [`auth${place}CableName`, label],
      [`auth${place}ValueType`, label && (isList ? 'List' : 'Text')],
      [`auth${place}RegexVal`, isList ? rule.join('~') : rule],
      [`auth${place}ValMsg`, message],
    ]
  })
  // Three questions, one of them optional, give "1#2#3" and "1#2". As this merely counts from 1,
  // optional questions have to stand last in `asks`.
  const numbered = (count: number): string => places.slice(0, count).join('#')
  return {
    tbUbpBillerMasterEntityPK: { billerId: id },
    billerFullName: name,
    billerCateg: category,
    billerFetchFlag: instant ? 'Y' : 'N',
    billerPresence: region,
    noOfAuth: numbered(asks.length),
    keyParam: numbered(asks.filter(({ optional }) => !optional).length),
    ...Object.fromEntries(questions),
  }
}

function listed({ id, billerId, nickname, answers }: Registration): object {
  // The biller of a registration must still be in the table: if it were taken out, viewing the
  // list would throw.
  const {
    name,
    category,
    type = 'Presentment and Payment',
    takesPart,
    asks,
  } = billers.find((one) => one.id === billerId)!
  return {
    billerId,
    billerFullName: name,
    billerCateg: category,
    billerType: type,
    billerShortName: name.split(' ')[0],
    billerNickName: nickname,
    billerAccountId: id,
    ...Object.fromEntries(places.map((place) => [`auth${place}`, answers[place - 1] ?? 'NA'])),
    ...Object.fromEntries(places.map((place) => [`auth${place}LableName`, asks[place - 1]?.label ?? ''])),
    partPayFlag: takesPart ? 'Y' : 'N',
  }
}

function register({ Biller: wish }: { Biller: Readonly<Record<string, string>> }, { customer }: Context): object {
  const { billers: registered, number } = customer
  checkFields('Biller', wish, ['billerId', 'shortName', ...places.map((place) => `AuthRef${place}`), 'userId', 'cat'])
  const { billerId = '', shortName: nickname = '', AuthRef1: consumer = '' } = wish
  // Instant billers are looked over here, so they are refused like an unknown id.
  const biller = billers.find(({ id, instant }) => id === billerId && !instant)
  if (!biller) return refused('This biller cannot be registered.')
  // There is one answer for each question of the biller. A missing one becomes empty text, which
  // the next line refuses.
  const answers = biller.asks.map((_question, at) => wish[`AuthRef${at + 1}`] ?? '')
  if (answers.includes('') || isUnknownConsumer(consumer)) return refused('The biller does not know this consumer.')
  if (registered.some((one) => one.nickname === nickname)) return refused('You already have a biller of this nickname.')
  // Only the first answer, the consumer, tells registrations with a biller apart; other answers
  // that differ do not make a new one.
  if (registered.some((one) => one.billerId === billerId && one.answers[0] === consumer))
    return refused('You have already registered this biller with these details.')
  // Ten digits: a customer number ending in 42 and a clock ending in 123456 give 7142123456.
  const id = `71${number.slice(-2)}${String(Date.now()).slice(-6)}`
  registered.push({ id, billerId, nickname, answers })
  // On success the message is the word "null" as text, not an empty value.
  return { BillerResp: { valid: 'Y', billerAccountId: id, errorMessage: 'null' } }
}

function remove(
  { Biller: { billerAccountId } }: { Biller: { billerAccountId: string } },
  { customer }: Context,
): object {
  const { billers: registered } = customer
  // Only the customer's own list is searched, so the id of somebody else's registration counts as
  // not registered.
  const at = registered.findIndex(({ id }) => id === billerAccountId)
  if (at < 0) return refused('This biller is not registered.')
  registered.splice(at, 1)
  return { BillerResp: { valid: 'Y', billerAccountId } }
}

export const billerRegister: Record<string, Interface> = {
  UbpBillPay: () => ({ fetchubpBillerResp: { ubpBillerResp: billers.map(masterRecord) } }),
  AddBiller: register,
  DeleteBiller: remove,
  ViewBiller: (_body, { customer }) => {
    const BillerList = customer.billers.map(listed)
    // A customer without billers gets a refusal in place of an empty list.
    return BillerList.length
      ? { BillerResp: { valid: 'Y', BillerList } }
      : refused('Invalid Customer Details - No Billers available for this customerId.')
  },
}
