import { readText } from '../../bank/replies'
import type { CardDisplay, CardRecord, CardRow } from './contract'

/** No reason counts as open; an empty one does not. */
const usable: readonly unknown[] = ['DC', 'NM', 'PE', undefined, null, 'null']
const limitOf = ({ dmsAtmLmt }: CardRecord): string => readText(dmsAtmLmt) || '0'

/** The cards that screens may act on: no virtual ones, none that the bank has blocked. */
export const usableCards = (cards: readonly CardRecord[]): CardRecord[] =>
  cards
    .filter(({ stsRsn, tknIndctr }) => usable.includes(stsRsn) && tknIndctr !== 'V')
    .map((card) => ({ ...card, dmsAtmLmt: limitOf(card) }))

/** Card numbers read in groups of four: 4000 0012 3456 7811 */
const inFours = (number: string): string =>
  readText(number)
    .replace(/[^A-Za-z0-9]/g, '')
    .replace(/(.{4})(?=.)/g, '$1 ')

/** A card without a mask of the bank's still has to be told from the others. */
const maskOf = ({ mskCardNb, cardNb }: CardRecord): string =>
  readText(mskCardNb) || digitsOf(cardNb).replace(/\d(?=\d{4})/g, (digit, at: number) => (at < 4 ? digit : 'X'))

export const cardRow = (card: CardRecord): CardRow => ({
  cardNb: inFours(card.cardNb),
  mskCardNb: inFours(maskOf(card)).replaceAll('X', '*'),
  dmsAtmLmt: limitOf(card),
  AtmLmtAstrix: '*'.repeat(limitOf(card).length),
  actvInactvFlg: card.actvInactvFlg,
  stsRsn: card.stsRsn,
  prmryAcctNb: card.prmryAcctNb,
  clntSrchNm: readText(card.clntSrchNm),
  tknIndctr: card.tknIndctr,
  cardstatus: isLocked(card) ? 'T' : 'U',
})

export const noCards: CardDisplay = {
  status: false,
  cardDtlsLs: [{ mskCardNb: '**** **** **** ****', AtmLmtAstrix: '****' }],
}
export const cardDisplay = (cards: readonly CardRecord[]): CardDisplay =>
  cards.length ? { status: true, cardDtlsLs: cards.map(cardRow) } : noCards

/** The customer's own lock, which the customer can take off again. */
export const isLocked = ({ stsRsn }: Pick<CardRecord, 'stsRsn'>): boolean => !['', 'NM'].includes(readText(stsRsn))

const digitsOf = (number: string | undefined): string => readText(number).replace(/\D/g, '')
/** Numbers of one card are written with and without blanks. */
export const sameCard = (one: string | undefined, other: string | undefined): boolean =>
  digitsOf(one) !== '' && digitsOf(one) === digitsOf(other)
