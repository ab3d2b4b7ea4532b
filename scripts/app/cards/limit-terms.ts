import { askList, type CardRecord, productCode, publish, readPaise, replaceContent } from '#core'
import { ownAccount } from '../shared/accounts/own'
import { plainNumber } from '../shared/cards/kit'
import { asAmount, byKind, type CardTerms, checkIsContactless, type Limits } from './limit-model'

declare global {
  interface PublishedKeys {
    FENLO_PROD_CODES: readonly string[]
  }
  interface ContentKeys {
    /** Kinds of card that can pay contactless: the first six digits, a name, and "Y" where that may be allowed. */
    ContactCardList: readonly (readonly string[])[]
  }
}

/** The bank's lists know a kind of card by the beginning of its number. */
const binOf = (card: CardRecord): string => plainNumber(card).slice(0, 8)

const limitTypes = {
  domAtm: 'CARD_DOM_ATM_LIMIT',
  domPos: 'CARD_DOM_POS_LIMIT',
  intAtm: 'CARD_INT_ATM_LIMIT',
  intPos: 'CARD_INT_POS_LIMIT',
}

/** Nothing when any part is missing: a guess would switch off what the customer never touched. */
export async function fetchTerms(card: CardRecord): Promise<CardTerms | undefined> {
  const bin = binOf(card)
  const [flag, values, contactless] = await Promise.all([
    askList('FlagDbCard', [bin]),
    askList('debitcardlimit', [bin, bin, bin, bin]),
    getContactLessList(),
    lmobile || getFenloProd(card),
  ])
  if (flag.status !== 'success' || values.status !== 'success' || !contactless) return undefined
  return {
    isInternational: flag.rows[0]?.INT_FLG === '1',
    allowed: byKind((kind) =>
      values.rows.flatMap(({ LIMIT_TYPE, ALLOWED_VALUES = '' }) =>
        LIMIT_TYPE === limitTypes[kind] && readPaise(ALLOWED_VALUES) !== undefined ? [asAmount(ALLOWED_VALUES)] : [],
      ),
    ),
    contactless: checkIsContactless(contactless, plainNumber(card)),
  }
}

async function getContactLessList(): Promise<ContentKeys['ContactCardList'] | undefined> {
  const known = morvane.app.retrieveContent('ContactCardList')
  if (known) return known
  const { status, rows } = await askList('getSystemParam', ['VISA_CONTACTLESS_%'])
  if (status !== 'success') return undefined
  const list = rows.map(({ SYSTEM_VAR_VALUE = '' }) => SYSTEM_VAR_VALUE.split('|'))
  replaceContent('ContactCardList', list)
  return list
}

/** A partner's customers choose their limits from lists. Without an answer they get the sliders, which do the same. */
async function getFenloProd({ prmryAcctNb }: CardRecord): Promise<void> {
  const { rows } = await askList('getSystemParam', ['RIB_OTHER_CUSTOMERS_PRODUCTCODE'])
  const codes = rows[0]?.SYSTEM_VAR_VALUE?.replaceAll(' ', '').split(',') ?? []
  const account = ownAccount(prmryAcctNb)
  publish({ FENLO_PROD_CODES: codes })
  if (account && codes.includes(productCode(account).trim())) FENLOCust = true
}

/** The name under which the card system knows a set of limits; empty when it has none or does not say. */
export async function fetchProfile(card: CardRecord, limits: Limits, withAbroad: boolean): Promise<string> {
  const atHome = [limits.domAtm, limits.domPos, binOf(card)]
  const { rows } = await (withAbroad
    ? askList('profilenameint', [limits.intAtm, limits.intPos, ...atHome])
    : askList('profilename', atHome))
  return rows[0]?.PROFILE_NAME ?? ''
}
