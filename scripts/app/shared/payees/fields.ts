import { messageText } from '#core'
import { focusFirstRefused, showFieldError } from '#morvane'
import { tell, tellRefusal, wordsOf } from '../orders/notice'
import type { Refusal } from './checks'

export const inputOf = (id: string): HTMLInputElement => document.getElementById(id) as HTMLInputElement

/** Says a refusal at its field and in a message, then leads back to the field. The entry comes to nothing. */
export async function refuseField(id: string, refusal: Refusal): Promise<undefined> {
  if (refusal.leaves !== undefined) inputOf(id).value = refusal.leaves
  showFieldError(
    id,
    messageText(refusal.code).replace('<#>', () => wordsOf(refusal)),
  )
  await (refusal.byBank ? tellRefusal : tell)(refusal)
  focusFirstRefused([id])
}

/** Whether the field has passed a check; if not, the customer has been told. */
export async function passes(id: string, refusal: Refusal | undefined): Promise<boolean> {
  if (refusal) await refuseField(id, refusal)
  return !refusal
}

/** A field also loses the focus when the customer looks something up in another app, and means to go on typing. */
export const isLeft = (field: HTMLElement): boolean => field.isConnected && document.activeElement !== field
