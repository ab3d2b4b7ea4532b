import { judgeEntries, saysItself, showFieldError, tellFault, type Typed } from '#morvane'
import { messageText, refuse } from '../messages/kit'
import { entryIn, isSecret } from './entries'

interface Refusal {
  readonly entry: string
  readonly fault: string
  /** It may be about the very signs: the next ones are judged anew, though they mean the same. */
  readonly isOfTyping: boolean
}
/** What pages have refused. It holds for as long as the same entry stands there. */
const refused = new WeakMap<EventTarget, Refusal>()
/** Until it is left. */
let typedInto: EventTarget | null = null

export function listenToRefusals(): void {
  judgeEntries((field) => {
    const refusal = refused.get(field)
    return refusal?.entry === entryIn(field) ? refusal.fault : ''
  })
  document.addEventListener(
    'input',
    ({ target }) => {
      typedInto = target
      if (target && refused.get(target)?.isOfTyping) refused.delete(target)
    },
    { capture: true },
  )
  document.addEventListener('change', () => (typedInto = null), { capture: true })
}

/**
 * Says at a field why its entry is refused, or in a message where it has no line for that. The entry stays, and holds
 * its form back until it is changed.
 */
export async function refuseEntry(field: Typed, text: string): Promise<void> {
  const fault = messageText(text)
  if (isSecret(field)) showFieldError(field.id, fault)
  else {
    refused.set(field, { entry: entryIn(field), fault, isOfTyping: field === typedInto })
    tellFault(field)
  }
  if (!saysItself(field.id)) await refuse(text)
}

export function acceptEntry(field: Element): void {
  refused.delete(field)
  showFieldError(field.id, '')
}
