import { dayIn, faultOf, isTyped, judgeEntries, tellFault, type Typed, writeDay } from '#morvane'
import { faultOfAmount } from '../formats/amount-field'
import { plainDigits, shownAmount, typedPaise } from '../formats/money'
import { messageText } from '../messages/kit'
import {
  isMobileNumber,
  isNoMobile,
  readForeignMobile,
  readMobile,
  readMobileOfAnyCountry,
  readMobileWithoutCode,
  readTenDigits,
  showMobile,
} from './mobile'
import { correct } from './typing'

/** What stands before a number on paper, and comes along when it is copied: "A/c No. 5010…". */
const nameOfNumber = /^\s*(?:a\/c[\s.:#-]*|(?:acct?|account|card|ref|reference|no|number)[\s.:#-]+)+(?=\w*\d)/i
export const withoutName = (typed: string): string => typed.replace(nameOfNumber, '')

/** Numbers and codes are often written in groups. */
const readCode = (typed: string): string =>
  withoutName(typed)
    .replace(/[\s\p{Cf}\p{Pd}]/gu, '')
    .toUpperCase()

/** Many write an Indian pincode in two groups. Abroad a blank may belong to it. */
const readPincode = (typed: string): string => (/^\d{6}$/.test(readCode(typed)) ? readCode(typed) : readText(typed))

const typographic: readonly (readonly [signs: RegExp, plain: string])[] = [
  [/[‘’‚]/g, "'"],
  [/[“”„]/g, '"'],
  [/[‐‑‒–—]/g, '-'],
  [/…/g, '...'],
  [/\u00A0/g, ' '],
]
/** A phone's keyboard writes ’ for an apostrophe and – for a hyphen: the bank's rules know the plain signs alone. */
export const inPlainSigns = (typed: string): string =>
  typographic.reduce((text, [signs, plain]) => text.replace(signs, plain), typed)
const readText = (typed: string): string => inPlainSigns(typed).trim()

interface Kind {
  readonly read: (typed: string, field: Typed) => string
  /** The country's code stands in the field, before the number. */
  readonly isMobile?: true
  /** Words keep the digits of their own script. */
  readonly isWords?: true
}
const plainText: Kind = { read: readText, isWords: true }

/** What a field can hold: its page names the row under `data-reads`. Without one it takes plain text. */
const kinds = {
  mobile: { read: readMobile, isMobile: true },
  'any mobile': { read: readMobileOfAnyCountry, isMobile: true },
  'own mobile': { read: readMobileWithoutCode, isMobile: true },
  'foreign number': { read: readForeignMobile },
  'ten digits': { read: readTenDigits },
  code: { read: readCode },
  'exact code': { read: readText },
  pincode: { read: readPincode },
  day: {
    read: (typed, field) => {
      const day = dayIn(field as HTMLInputElement)
      return day ? writeDay(day) : readText(typed)
    },
  },
  month: { read: (typed) => readCode(typed).replace(/^\d$/, '0$&') },
  year: { read: (typed) => readCode(typed).replace(/^20(?=\d\d$)/, '') },
  amount: { read: (typed) => shownAmount(typed) || typed.trim() },
  'as typed': { read: (typed) => typed, isWords: true },
  'own words': { read: (typed) => typed.trim(), isWords: true },
} satisfies Record<string, Kind>

declare global {
  interface DOMStringMap {
    reads?: keyof typeof kinds
  }
}
export const kindOf = ({ dataset: { reads } }: Typed): Kind => (reads ? kinds[reads] : plainText)

const isTextField = (target: EventTarget | null): target is Typed =>
  isTyped(target) && ['textarea', 'text', 'tel', 'email', 'search'].includes(target.type)

/** What the customer means by what stands in a field. */
export const entryIn = (field: Typed): string => kindOf(field).read(field.value, field)

/** The field shows what it is understood to hold. */
export function showEntry(field: Typed): void {
  const entry = entryIn(field)
  const shown = kindOf(field).isMobile ? showMobile(field.value, entry) : entry
  if (shown === field.value) return
  const fault = faultOf(field)
  field.value = shown
  // What was wrong with it may have stood between its digits only.
  if (fault) tellFault(field)
}

/** So it does once it is left, before its page hears of the change. */
function settle({ target }: Event): void {
  if (isTextField(target)) showEntry(target)
}

/** What the bank's own records have put into a field may be longer than what it takes. */
const typedInto = new WeakMap<Element, number | undefined>()
/** An amount that the app has put there, whatever the customer had typed before. */
export const isPreset = (field: Typed): boolean => typedInto.get(field) !== typedPaise(field.value)

/** The bank's records have so much room. What groups the digits of a number takes none of it. */
function faultOfLength(field: Typed): string {
  const { most } = field.dataset
  if (!most || !typedInto.has(field)) return ''
  const entry = takesNumbers(field) ? readCode(field.value) : entryIn(field)
  return entry.length > Number(most) ? messageText('ENTRY-TOO-LONG').replace('<#>', most) : ''
}

function faultOfNumber(field: Typed): string {
  const { reads } = field.dataset
  if (reads === 'amount') return faultOfAmount(field.value)
  const entry = reads === 'mobile' ? entryIn(field) : ''
  return isNoMobile(entry) || isMobileNumber(entry) ? '' : messageText('POPMSG_ID_126')
}

/** Whoever goes on beyond the limit would have to take it all out again. */
function tellAtOnce({ target }: Event): void {
  if (!isTextField(target)) return
  typedInto.set(target, target.dataset.reads === 'amount' ? typedPaise(target.value) : undefined)
  if (faultOfLength(target)) tellFault(target)
}

/** Fields for numbers, codes and days, and those that search for what the app shows. */
const numberFields = '[type="tel"], [type="search"], [inputmode="numeric"], [inputmode="decimal"], [inputmode="search"]'
const takesNumbers = (target: EventTarget | null): target is HTMLInputElement =>
  target instanceof HTMLInputElement && (!kindOf(target).isWords || target.matches(numberFields))

const hasOtherDigits = (text: string | null): boolean => text !== null && plainDigits(text) !== text

/** They show 0 to 9 whatever script the digits are typed in, before their page hears of it. */
function showPlainDigits(event: InputEvent): void {
  const { target, data, isComposing } = event
  // What a keyboard composes is its own until it is done: digits that a page turned meanwhile would come twice.
  if (isComposing && hasOtherDigits(data)) event.stopImmediatePropagation()
  else if (!isComposing && takesNumbers(target)) correct(target, plainDigits)
}

/** The page hears of them now: no other event follows. */
function takeComposed({ target, data }: CompositionEvent): void {
  if (hasOtherDigits(data))
    target?.dispatchEvent(new InputEvent('input', { bubbles: true, inputType: 'insertText', data }))
}

export function listenToEntries(): void {
  document.addEventListener('input', showPlainDigits, { capture: true })
  document.addEventListener('compositionend', takeComposed, { capture: true })
  document.addEventListener('input', tellAtOnce, { capture: true })
  document.addEventListener('change', settle, { capture: true })
  judgeEntries(faultOfNumber)
  judgeEntries(faultOfLength)
}

export const isSecret = (field: Typed): boolean => field.type === 'password' || field.autocomplete === 'one-time-code'
