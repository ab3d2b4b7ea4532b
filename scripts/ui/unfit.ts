import { showFieldError } from './marks'
import { faultOfDay } from './pickers/typed-days'
import { caption } from './texts'

type Typed = HTMLInputElement | HTMLTextAreaElement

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

/** Says at a field which of its signs it does not take. They stay, for the customer to correct. */
export function refuseSigns(field: Typed, signs: RegExp): void {
  untaken.set(field, signs)
  showFieldError(field.id, faultOfSigns(field))
}

/** The fields on show whose text is no entry, whatever the form would make of it: each says why. */
export function markUnfit(): string[] {
  const fields = [...document.querySelectorAll<Typed>('input, textarea')]
  return fields.flatMap((field) => {
    const isOpen = !field.readOnly && !field.matches(':disabled') && field.getClientRects().length > 0
    const fault = isOpen && (faultOfDay(field) || faultOfSigns(field))
    if (fault) showFieldError(field.id, fault)
    return fault ? field.id : []
  })
}
