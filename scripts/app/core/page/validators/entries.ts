import { readTypedDay, showFieldError, writeDay } from '#morvane'
import { plainDigits } from '../formats/money'
import { messageText } from '../messages/kit'
import { isMobileNumber, isNoMobile, readMobile, readMobileOfAnyCountry, readTenDigits } from './mobile'

/** Numbers and codes are often written in groups. */
const readCode = (typed: string): string => plainDigits(typed).replace(/[\s\p{Cf}\p{Pd}]/gu, '')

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

/**
 * What a field holds, by the word under `data-reads` of its page. Any other text goes in plain signs, without the
 * blanks around it.
 */
const readers: Readonly<Record<string, (typed: string) => string>> = {
  mobile: readMobile,
  'any mobile': readMobileOfAnyCountry,
  'ten digits': readTenDigits,
  code: readCode,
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

const readText = (typed: string): string => inPlainSigns(typed).trim()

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
export const listenToEntries = (): void => document.addEventListener('change', settle, { capture: true })

export const isSecret = (field: HTMLInputElement): boolean =>
  field.type === 'password' || field.autocomplete === 'one-time-code'
