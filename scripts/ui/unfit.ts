import { showFieldError } from './marks'
import { faultOfDay, isDay } from './pickers/typed-days'
import { caption } from './texts'

export type Typed = HTMLInputElement | HTMLTextAreaElement

export const isTyped = (target: EventTarget | null): target is Typed =>
  target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement

/** Why a field's entry is none, whatever its form would make of it; an empty text where it can be taken. */
type Judge = (field: Typed) => string

/** The signs that fields do not take, once something was typed there. */
const untaken = new WeakMap<Element, RegExp>()

function faultOfSigns(field: Typed): string {
  const signs = untaken.get(field)
  const odd = signs ? [...new Set(field.value.match(signs))] : []
  if (!odd.length) return ''
  const isOtherScript = odd.some((sign) => /[^\p{Script=Latin}\p{Script=Common}]/u.test(sign))
  const takesLetters = signs && 'a'.search(signs) < 0
  return isOtherScript && takesLetters
    ? caption('LIT_UI_ENGLISH_LETTERS')
    : caption('LIT_UI_SIGNS').replace('<#>', () => odd.join(' '))
}

const judges: Judge[] = [faultOfSigns, faultOfDay]
/** Adds what else can be wrong with an entry. */
export const judgeEntries = (judge: Judge): void => void judges.push(judge)

/** What was last filled in for the customer. */
const filledIn = new WeakMap<Element, string>()

export const faultOf = (field: Typed): string =>
  filledIn.get(field) === field.value ? '' : judges.reduce((fault, judge) => fault || judge(field), '')

/** Fills a field in for the customer. That text is taken as it stands, whatever the field takes from a keyboard. */
export function fillIn(field: Typed, text: string): void {
  field.value = text
  filledIn.set(field, field.value)
  showFieldError(field.id, '')
}

/**
 * Says at a field what is wrong with its entry, or that nothing is. The entry stays, for the customer to correct. True
 * when there is something.
 */
export function tellFault(field: Typed): boolean {
  const fault = faultOf(field)
  showFieldError(field.id, fault)
  return fault !== ''
}

/** Says which of its signs a field does not take. */
export function refuseSigns(field: Typed, signs: RegExp): void {
  untaken.set(field, signs)
  tellFault(field)
}

/** The fields on show whose text is no entry, whatever the form would make of it: each says why. */
export function markUnfit(): string[] {
  const fields = [...document.querySelectorAll<Typed>('input, textarea')]
  return fields.flatMap((field) => {
    const isOpen = !field.readOnly && !field.matches(':disabled') && field.getClientRects().length > 0
    return isOpen && faultOf(field) && tellFault(field) ? field.id : []
  })
}

/** A field that was left says at once what is wrong with its entry. */
export const listenForFaults = (): void =>
  document.addEventListener(
    'change',
    ({ target }) => {
      if (isTyped(target) && (isDay(target) || faultOf(target))) tellFault(target)
    },
    { capture: true },
  )
