import { type CardRecord, readPaise, readText, type ReplyText } from '#core'

/** Cash and payments, at home and abroad. Amounts are whole rupees, as texts: the card system knows them so. */
export const limitKinds = ['domAtm', 'domPos', 'intAtm', 'intPos'] as const
export type LimitKind = (typeof limitKinds)[number]
export type Limits = Readonly<Record<LimitKind, string>>

export const byKind = <Value>(of: (kind: LimitKind) => Value): Record<LimitKind, Value> =>
  Object.fromEntries(limitKinds.map((kind) => [kind, of(kind)])) as Record<LimitKind, Value>

const limitFields = { domAtm: 'dmsAtmLmt', domPos: 'dmsPosLmt', intAtm: 'osAtmLmt', intPos: 'osPosLmt' } as const
/** 40000.00 is 40000, too. */
export const asAmount = (limit: ReplyText): string => String(Math.trunc((readPaise(readText(limit)) ?? 0) / 100))
export const currentLimits = (card: CardRecord): Limits => byKind((kind) => asAmount(card[limitFields[kind]]))

/** Where the card may be used. Cash and shops at home are always allowed. */
export type Channel = 'intAtm' | 'intPos' | 'intEcom' | 'intCless' | 'domEcom' | 'domCless'
export type Channels = Readonly<Record<Channel, boolean>>

/** A letter each for cash, shops, online and contactless: "B"oth, "D"omestic, "I"nternational, "N"one. */
export function getCardFlagValue(code: string | null | undefined): Channels {
  const isAbroad = (at: number): boolean => /[BI]/.test(code?.[at] ?? '')
  const isAtHome = (at: number): boolean => !/[IN]/.test(code?.[at] ?? '')
  return {
    intAtm: isAbroad(0),
    intPos: isAbroad(1),
    intEcom: isAbroad(2),
    intCless: isAbroad(3),
    domEcom: isAtHome(2),
    domCless: isAtHome(3),
  }
}

export function getSelectedValue(channels: Channels, goesAbroad: boolean): string {
  const letter = (atHome: boolean, abroad: boolean): string => {
    if (goesAbroad && abroad) return atHome ? 'B' : 'I'
    return atHome ? 'D' : 'N'
  }
  const { intAtm, intPos, intEcom, intCless, domEcom, domCless } = channels
  return letter(true, intAtm) + letter(true, intPos) + letter(domEcom, intEcom) + letter(domCless, intCless)
}

/** Whether a limit has any use. Shops and online share one. */
export const isInUse = (kind: LimitKind, { intAtm, intPos, intEcom }: Channels): boolean =>
  ({ domAtm: true, domPos: true, intAtm, intPos: intPos || intEcom })[kind]

/** What the bank lets this kind of card do. */
export interface CardTerms {
  readonly isInternational: boolean
  /** In the bank's order. */
  readonly allowed: Readonly<Record<LimitKind, readonly string[]>>
  /** "none": the card has no such function. "off": it has, but it may not be allowed. */
  readonly contactless: 'none' | 'off' | 'free'
}

export function checkIsContactless(rows: readonly (readonly string[])[], number: string): CardTerms['contactless'] {
  const row = rows.findLast(([start]) => start === number.slice(0, 6))
  if (!row) return 'none'
  return row[2] === 'Y' ? 'free' : 'off'
}

/** The form as the customer left it. */
export interface LimitWish {
  readonly terms: CardTerms
  readonly goesAbroad: boolean
  readonly channels: Channels
  readonly limits: Limits
}

/** A card that stays at home keeps its limits abroad. One that travels gets the first allowed where it has no use. */
export function newLimits({ terms, goesAbroad, channels, limits }: LimitWish, current: Limits): Limits {
  return byKind((kind) => {
    if (kind.startsWith('int') && !goesAbroad) return current[kind]
    return isInUse(kind, channels) ? limits[kind] : (terms.allowed[kind][0] ?? current[kind])
  })
}
