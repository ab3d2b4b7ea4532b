import { readTypedDay, showFieldError, writeDay } from '#morvane'
import { plainDigits } from '../formats/money'
import { messageText } from '../messages/kit'
import { isMobileNumber, isNoMobile, readMobile, readMobileOfAnyCountry, readTenDigits } from './mobile'
import { correct } from './typing'

/** Numbers and codes are often written in groups. */
const readCode = (typed: string): string => typed.replace(/[\s\p{Cf}\p{Pd}]/gu, '')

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

/**
 * What a field holds, by the word under `data-reads` of its page. Any other text goes in plain signs, without the
 * blanks around it.
 */
const readers: Readonly<Record<string, (typed: string) => string>> = {
  mobile: readMobile,
  'any mobile': readMobileOfAnyCountry,
  'ten digits': readTenDigits,
  code: readCode,
  'exact code': readText,
  pincode: readPincode,
  day: (typed) => {
    const day = readTypedDay(typed)
    return day ? writeDay(day) : typed.trim()
  },
}

type TextField = HTMLInputElement | HTMLTextAreaElement
const isTextField = (target: EventTarget | null): target is TextField =>
  target instanceof HTMLTextAreaElement ||
  (target instanceof HTMLInputElement && ['text', 'tel', 'email', 'search'].includes(target.type))

/** What the customer means by what stands in a field. */
export const entryIn = (field: TextField): string => (readers[field.dataset.reads ?? ''] ?? readText)(field.value)

/** A field that is left shows what it is understood to hold, before its page hears of the change. */
function settle({ target }: Event): void {
  if (!isTextField(target)) return
  const entry = entryIn(target)
  if (entry !== target.value) target.value = entry
  const isWrong = target.dataset.reads === 'mobile' && !isNoMobile(entry) && !isMobileNumber(entry)
  if (isWrong) showFieldError(target.id, messageText('POPMSG_ID_126'))
}

/** Fields for numbers, codes and days, and those that search for what the app shows. */
const numberFields =
  '[data-reads], [type="tel"], [type="search"], [inputmode="numeric"], [inputmode="decimal"], [inputmode="search"]'
const takesNumbers = (target: EventTarget | null): target is HTMLInputElement =>
  target instanceof HTMLInputElement && target.matches(numberFields)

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
  document.addEventListener('change', settle, { capture: true })
}

export const isSecret = (field: HTMLInputElement): boolean =>
  field.type === 'password' || field.autocomplete === 'one-time-code'
