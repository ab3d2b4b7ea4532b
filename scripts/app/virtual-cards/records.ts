/*
 * Turns card records and replies of the card system into what the pages show, and customer data
 * into the request for a new card. Each face goes through the same grouping of digits, on which
 * `masked` relies when it cuts by position. The judging functions reduce a reply to a verdict, and
 * treat an OK that lacks the expected content as something other than accepted.
 */
import { type CardRecord, type CustomerContext, readList, readRecord, readText, readVerdict } from '#core'
import type { ReplyBody, ReplyHeader, ReplyMessage, ReplyRecord, ReplyText } from '#core'
import { cardVerdict } from '../shared/cards/kit'
import type { Verdict } from '../shared/orders/kit'

/** What stands on a card. */
export interface Face {
  readonly number: string
  readonly name: string
  readonly expiry: string
  readonly cvv: string
}

/** The last of the cards that are linked to the account. */
export const cardOf = (account: string, cards: readonly CardRecord[]): CardRecord | undefined =>
  cards.findLast(({ outAccList }) => readList(outAccList).some(({ accNb }) => account && readText(accNb) === account))

/** Of "202909…": "09/29". */
const expiryOf = (date: ReplyText): string => readText(date).replace(/^\d\d(\d\d)(\d\d).*/, '$2/$1')
/**
 * Spaces are removed first, so a number that is already grouped comes out the same. The lookahead
 * keeps a space from being added at the end: '40001111' becomes '4000 1111'.
 */
const inGroups = (number: string): string => number.replaceAll(' ', '').replace(/.{4}(?=.)/g, '$& ')

/**
 * A number that arrives masked gets stars in its inner groups: '4000XXXXXXXX3333' becomes '4000
 * **** **** 3333'. An absent half of the name is filtered out, so no stray space remains.
 */
export const wholeFace = ({ cardNb, embssNm1, embssNm2, expDt, CVV2 }: CardRecord): Face => ({
  number: inGroups(readText(cardNb)).replace(/ XXXX(?= )/g, ' ****'),
  name: [embssNm1, embssNm2].map(readText).filter(Boolean).join(' '),
  expiry: expiryOf(expDt),
  cvv: readText(CVV2),
})

/**
 * Expects a grouped number of 16 digits, 19 characters with its spaces, whose last group stands at
 * 15 to 18. A shorter number would lose part or all of that group.
 */
export const masked = ({ number, name }: Face): Face => ({
  number: `${number.slice(0, 4)} XXXX XXXX ${number.slice(15, 19)}`,
  name,
  expiry: 'XXXX',
  cvv: 'XXX',
})

/** As the card system itself masks it. */
export const listedFace = (card: CardRecord): Face => ({
  ...wholeFace(card),
  number: inGroups(readText(card.mskCardNb)),
  name: readText(card.clntFstNm),
})

/**
 * At least one letter or space is needed, so an empty text fails, but a text of spaces alone
 * passes and callers have to test for it.
 */
export const checkNameRegex = (name: string): boolean => /^[a-z ]+$/i.test(name)

/** The card that is asked for, as the card system takes it. */
export function cardRequest(name: string, account: string, customer: Partial<CustomerContext>): object {
  const cut = (text: ReplyText, length: number): string => readText(text).slice(0, length)
  // Up to four characters are padded with zeros on the left, so '77' is sent as '0077'; a longer
  // code is sent as an empty text, since cutting it could name another branch.
  const branch = readText(customer.SelfAccBrch)
  return {
    inEmbName: name,
    inAccNum: account,
    inFName: name,
    inCIFkey: customer.customerno,
    inHPhone: readText(customer.mobile),
    inAddress1: cut(customer.addrLn1, 50),
    inAddress2: cut(customer.addrLn2, 50),
    inAddress3: cut(customer.addrLn3, 50),
    inAddress4: cut(customer.city, 50),
    inCity: cut(customer.city, 30),
    inState: cut(customer.state, 30),
    inCountry: cut(customer.cntry, 10),
    inZIPCode: cut(customer.pnCd, 15),
    inDOB: readText(customer.dob).replaceAll('-', ''),
    inAccBrch: branch && branch.length <= 4 ? branch.padStart(4, '0') : '',
  }
}

type Issued = Readonly<Partial<Record<'outCard' | 'outEmbName' | 'outCvv2' | 'outExpDt', ReplyText>>>
const issueIn = ({ virtualCardResp }: ReplyBody): ReplyMessage<Issued> =>
  readRecord(virtualCardResp as ReplyRecord<{ IssuanceCMSVirtualCardResponse?: ReplyMessage<Issued> }>)
    ?.IssuanceCMSVirtualCardResponse

export function issuedFace(reply: ReplyBody): Face {
  const { outCard, outEmbName, outCvv2, outExpDt } = readVerdict(issueIn(reply)).body ?? {}
  return {
    number: inGroups(readText(outCard)),
    name: readText(outEmbName),
    expiry: expiryOf(outExpDt),
    cvv: readText(outCvv2),
  }
}

export function judgeIssue(reply: ReplyBody): Verdict {
  const verdict = cardVerdict(issueIn(reply))
  // An accepted reply without a card number leaves nothing to show, so the outcome counts as
  // unknown.
  return verdict.outcome === 'accepted' && !issuedFace(reply).number ? { outcome: 'unknown' } : verdict
}

/** The letters of a channel code stand for cash machines, shops, online and contactless use. */
export const getCardFlagValue = (channels: ReplyText): 'Allowed' | 'Restricted' =>
  /^..[DB]/.test(readText(channels)) ? 'Allowed' : 'Restricted'
/** A virtual card has no other use than online. */
export const getSelectedValue = (choice: string): string => (choice === 'Allowed' ? 'NNDN' : 'NNNN')

type UsageReply = ReplyMessage<{ channelControlResponse?: ReplyRecord<{ specialOption6?: ReplyText }> }>
export function judgeUsage(asked: string, { controlCMSCardResponse }: ReplyBody): Verdict {
  const reply = controlCMSCardResponse as UsageReply
  const { result, body } = readVerdict(reply)
  if (result === 'unknown') return { outcome: 'unknown' }
  // OK alone is not enough: if 'NNNN' was asked and the reply holds 'NNDN', the change falls
  // through to a refusal.
  if (result === 'ok' && readRecord(body?.channelControlResponse)?.specialOption6 === asked)
    return { outcome: 'accepted', reference: '' }
  // The code is looked for in the second error entry alone; with fewer than two entries the
  // general error text is used.
  const [, second] = readList(readRecord<ReplyHeader>(readRecord(reply)?.msgHdr)?.error)
  const isSoAlready = result === 'error' && readText(second?.cd) === '22'
  const notice = isSoAlready
    ? { code: 'BA_COM_INFO', text: 'POPMSG_ID_46' }
    : { code: 'BA_COM_ERROR', text: 'POPMSG_ID_373' }
  // A card that is already set as asked is reported as refused too, with an information notice, so
  // `HeldCard` leaves the stored record alone.
  return { outcome: 'refused', notice }
}
