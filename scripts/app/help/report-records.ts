import { type CardRecord, cardRow, readList, readText, type ReplyText, type ReportedTransaction } from '#core'
import { customFields } from '../shared/cases/case'
import { forBank } from '../shared/cases/reported-transaction'
import type { Option } from '../shared/controls/kit'

export interface ReportEntry {
  readonly category: Option
  readonly description: string
  readonly blocksAccount: boolean
  /** Those that are to be blocked. */
  readonly cards: readonly CardRecord[]
  /** Those of the account that the bank has blocked before. */
  readonly blockedBefore: readonly CardRecord[]
}
export interface Report extends ReportEntry {
  readonly line: ReportedTransaction
  readonly account: string
  readonly branch: string
  readonly customer: { readonly number: string; readonly name: string }
  readonly today: string
}

export const isByCard = ({ RefNum }: ReportedTransaction): boolean => RefNum.trim().length === 12

/** The customer's own lock can be taken off again: such a card can still be blocked. */
const notBlocked = ['', 'NM', 'DC', 'PE']

/** A statement line does not say which card paid: it may be any of its account. */
export function cardsOf(account: string, all: readonly CardRecord[]): Record<'open' | 'blocked', CardRecord[]> {
  const own = all.filter(
    ({ prmryAcctNb, outAccList }) =>
      prmryAcctNb === account || readList(outAccList).some(({ accNb }) => readText(accNb) === account),
  )
  const isOpen = ({ stsRsn }: CardRecord): boolean => notBlocked.includes(readText(stsRsn))
  return { open: own.filter(isOpen), blocked: own.filter((card) => !isOpen(card)) }
}

const information = ({ line, category, description }: Report): string =>
  forBank({
    'Account NO': line.AccNum,
    'Reference No': line.RefNum.trim(),
    'Transaction Amount': line.transamt,
    Narration: line.narration,
    'Transaction date': line.transdate,
    queryCat: category.value,
    Description: description.replace(/\s+/g, ' ').trim(),
  })

const numbersOf = (cards: readonly CardRecord[]): string[] => cards.map(({ cardNb }) => cardNb.replace(/\s/g, ''))

/** The case and the blocks in one body; the slip in its subject is the case system's. */
export function reportBody(report: Report): Record<string, unknown> {
  const { line, account: accNum, branch: assgnToBrnchId, customer, today } = report
  const [crdNum, blockedCards] = [numbersOf(report.cards), numbersOf(report.blockedBefore)]
  return {
    isBlockDbtCrd: crdNum.length > 0,
    ...(!isByCard(line) && { isBlockAcc: report.blocksAccount }),
    accNum,
    crdNum,
    blockedCards,
    assgnToBrnchId,
    createcaseReq: {
      sbCtgry: '44',
      ctgry: '14',
      assgnToBrnchId,
      sbSbCtgry: '1434',
      sbjct: 'Report for fradulent transaction',
      ucic: customer.number,
      accNum,
      crdNum,
      blockedCards,
      refNum: line.RefNum.trim(),
      cstmFlds: customFields({
        'Logging Branch Name': assgnToBrnchId,
        'Additional Information': information(report),
        'Customer ID': customer.number,
        'Complainant Name': customer.name,
        'Reported On ': today,
        Channel: 'Self Service',
        'Customer Band': 'Silver',
        'Service Type': 'Request',
        'Account Number': accNum,
        UCIC: customer.number,
      }),
    },
  }
}

/** In a list of them, no line ends inside a number. */
export const masksOf = (cards: readonly CardRecord[]): string[] =>
  cards.map((card) => cardRow(card).mskCardNb.replaceAll(' ', '\u00a0'))

/** The numbers, by the notice that names them. */
type Blocks = Record<'cardsBlocked' | 'cardsNotBlocked' | 'accountBlocked' | 'accountNotBlocked', string[]>
export interface BlockReply {
  readonly blockedAccNum?: ReplyText
  readonly blockedDebitCards?: ReplyText
}

/** A text with numbers confirms those alone, masked or not; one without confirms all, unless it says no. */
function confirms(reply: ReplyText, number: string): boolean {
  const text = readText(reply)
  if (!/\d/.test(text)) return /[a-z]/i.test(text) && !/^(n|no|none|false)$/i.test(text.trim())
  const named = text.match(/\d+/g)!
  return named.some((digits) => digits.length >= 4 && number.replace(/\s/g, '').endsWith(digits))
}

/** A case can be open without a block that was asked for, or with some of them: only the bank's word says which. */
export function blocksOf(reply: BlockReply, report: Pick<Report, 'account' | 'blocksAccount' | 'cards'>): Blocks {
  const { account, blocksAccount, cards } = report
  const isBlocked = ({ cardNb }: CardRecord): boolean => confirms(reply.blockedDebitCards, cardNb)
  const asked = blocksAccount ? [account] : []
  const hasAccount = confirms(reply.blockedAccNum, account)
  return {
    cardsBlocked: masksOf(cards.filter(isBlocked)),
    cardsNotBlocked: masksOf(cards.filter((card) => !isBlocked(card))),
    accountBlocked: hasAccount ? asked : [],
    accountNotBlocked: hasAccount ? [] : asked,
  }
}
