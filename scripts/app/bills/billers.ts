import { literal, readList, readRecord, readText } from '#core'
import type { MasterRecord, MasterReply } from './contract'

/** One thing that a biller wants to know of its customer. */
export interface Authenticator {
  readonly label: string
  /** The biller's regular expression; empty where any value will do. */
  readonly pattern: string
  /** What the biller says to a value that it cannot take. */
  readonly message: string
  readonly options?: readonly string[]
  readonly isNeeded: boolean
  readonly isNumber: boolean
  /** Takes none of the signs that the bank's plain fields refuse. */
  readonly isPlain?: boolean
  readonly preset?: string
}
export interface Biller {
  readonly id: string
  readonly name: string
  readonly category: string
  /** Empty for one that serves the whole country. */
  readonly region: string
  readonly asks: readonly Authenticator[]
}

const nameOf = (record: MasterRecord): string => readText(record.billerFullName)
const idOf = (record: MasterRecord): string => readText(readRecord(record.tbUbpBillerMasterEntityPK)?.billerId)

/** What a customer calls the billers that the bank knows by codes. */
export const namesOf = (master: readonly MasterRecord[]): ReadonlyMap<string, string> =>
  new Map(master.map((record) => [idOf(record), nameOf(record)]))

/** By character code, as the bank's other channels list them; equal names keep their order. */
export const sortedBillers = ({ fetchubpBillerResp }: MasterReply): MasterRecord[] =>
  readList(readRecord(fetchubpBillerResp)?.ubpBillerResp).sort(
    (one, other) => Number(nameOf(one) > nameOf(other)) - Number(nameOf(one) < nameOf(other)),
  )

const categoryOf = (record: MasterRecord): string => readText(record.billerCateg).trim()
export const isSameCategory = (one: string, other: string): boolean => one.toLowerCase() === other.toLowerCase()

/** Recharges have screens of their own. */
const isRecharge = (record: MasterRecord): boolean => /^(DTH|Mobile) Recharge$/i.test(categoryOf(record))

/** In our words where we have some, else in the bill desk's. */
function categoryName(category: string): string {
  const key = category.toLowerCase()
  const name = literal(key)
  return name === key ? category : name
}

/** What tells a biller from others of its name. */
export const noteOn = ({ category, region }: Biller): string =>
  [categoryName(category), region].filter(Boolean).join(' · ')

/** The categories that have a biller to register or to pay, each once. */
export const categoriesIn = (master: readonly MasterRecord[]): string[] =>
  master
    .filter((record) => /^[YN]$/.test(readText(record.billerFetchFlag)) && !isRecharge(record))
    .map(categoryOf)
    .filter((category, at, all) => category && all.findIndex((other) => isSameCategory(other, category)) === at)

const billersWith =
  (fetchFlag: 'Y' | 'N', asks: (record: MasterRecord, id: string) => Authenticator[]) =>
  (master: readonly MasterRecord[]): Biller[] =>
    master
      .filter((record) => record.billerFetchFlag === fetchFlag && !isRecharge(record))
      .map((record) => {
        const id = idOf(record)
        const region = readText(record.billerPresence).replace(/^National$/, '')
        return { id, name: nameOf(record), category: categoryOf(record), region, asks: asks(record, id) }
      })

function authenticator(record: MasterRecord, place: number, mayBeList = true): Authenticator {
  const rule = readText(record[`auth${place}RegexVal`])
  const isList = mayBeList && record[`auth${place}ValueType`] === 'List'
  return {
    label: readText(record[`auth${place}CableName`]),
    message: readText(record[`auth${place}ValMsg`]),
    ...(isList ? { pattern: '', options: rule.split('~') } : { pattern: rule }),
    isNeeded: true,
    isNumber: rule.includes('[0-9]') && !/a/i.test(rule),
  }
}
const partsOf = (text: MasterRecord['keyParam']): number => readText(text).split('#').length

/** Billers whose bill is fetched on the spot. What has no label is not asked, and the later fields move up. */
export const instantBillers = billersWith('Y', (record) =>
  [1, 2, 3, 4, 5, 6]
    .map((place) => ({ ...authenticator(record, place), isNeeded: place <= partsOf(record.keyParam) }))
    .filter(({ label }) => label),
)

/** Billers that are registered first. Each field keeps its place, also behind one without a label. */
export const registrableBillers = billersWith('N', (record, id) =>
  [1, 2, 3, 4, 5].slice(0, partsOf(record.noOfAuth)).map((place) => {
    const asked = authenticator(record, place, place === 4)
    if (id === 'LIFIND' && place === 4) return { ...asked, pattern: '', preset: 'P' }
    if (asked.options) return { ...asked, preset: asked.options[0]! }
    if (place > 1 && !asked.label) return { ...asked, isNeeded: false }
    if (/Address|Name/.test(asked.label)) return { ...asked, pattern: '' }
    return { ...asked, isPlain: !asked.label.includes('Email') }
  }),
)

/** A pattern is a rule from outside: one that is no regular expression lets nothing pass. */
function matches(pattern: string, value: string): boolean {
  try {
    return new RegExp(pattern).test(value)
  } catch {
    return false
  }
}

export function faultOf(
  { isNeeded, isPlain, pattern }: Authenticator,
  value: string,
): 'missing' | 'refused' | undefined {
  if (!value) return isNeeded ? 'missing' : undefined
  return !matches(pattern, value) || (isPlain && /[!#$%&()*+,:;=>?^@]/.test(value)) ? 'refused' : undefined
}

/** Bills print a number in groups. They are left out where the biller wants it without them. */
export function fittingValue(asked: Authenticator, typed: string): string {
  const bare = typed.replace(/[\s\p{Cf}\p{Pd}]/gu, '')
  return faultOf(asked, typed) && !faultOf(asked, bare) ? bare : typed
}
