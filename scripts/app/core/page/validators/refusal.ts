import { judgeEntries, saysItself, showFieldError, tellFault, type Typed } from '#morvane'
import { messageText, refuse } from '../messages/kit'
import { entryIn, isSecret } from './entries'

/** What pages have refused. It holds for as long as the same entry stands there. */
const refused = new WeakMap<Element, { readonly entry: string; readonly fault: string }>()

export const listenToRefusals = (): void =>
  judgeEntries((field) => {
    const refusal = refused.get(field)
    return refusal?.entry === entryIn(field) ? refusal.fault : ''
  })

/**
 * Says at a field why its entry is refused, or in a message where it has no line for that. The entry stays, and holds
 * its form back until it is changed.
 */
export async function refuseEntry(field: Typed, text: string): Promise<void> {
  const fault = messageText(text)
  if (isSecret(field)) showFieldError(field.id, fault)
  else {
    refused.set(field, { entry: entryIn(field), fault })
    tellFault(field)
  }
  if (!saysItself(field.id)) await refuse(text)
}

export function acceptEntry(field: Element): void {
  refused.delete(field)
  showFieldError(field.id, '')
}
