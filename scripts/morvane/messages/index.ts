import './contract'
import { guard } from '../names/guard'
import { provide } from '../names/provide'
import type { MessageCallback } from './contract'
import { type DialogContent, showDialog } from './dialog'

const titles: Record<string, readonly [literal: string, otherwise: string]> = {
  I: ['LIT_DISP_MSG_INFO', 'Information'],
  E: ['LIT_DISP_MSG_ERROR', 'Error'],
  P: ['LIT_DISP_MSG_PROMPT', 'Prompt'],
  W: ['LIT_DISP_MSG_WARNING', 'Warning'],
  C: ['LIT_DISP_MSG_CONFIRMATION', 'Confirmation'],
  S: ['LIT_DISP_MSG_SUCCESS', 'Success'],
}
const kinds: Record<string, 'confirm' | 'prompt'> = { C: 'confirm', P: 'prompt' }
const slot = '<#>'

export function displayMessage(code: string, second?: unknown, third?: MessageCallback): void {
  const callback = third ?? (typeof second === 'function' ? (second as MessageCallback) : undefined)
  const pieces = typeof second === 'string' && second ? second.split(slot) : []
  const { messages, lits } = morvane.data
  const entry = messages?.[code]
  const type = entry?.type ?? 'E'
  const [literal, otherwise] = titles[type] ?? ['', '']
  const title = lits?.[literal]?.Description || otherwise
  const words = entry ? filled(entry.Message, pieces) : [{ text: `Error Code ${code} is Missing. Please Contact Helpdesk.` }]
  showDialog({ kind: kinds[type] ?? 'alert', type, title, words }, (answer) => {
    if (callback) guard(`Answer to ${code}`, () => callback(answer))
  })
}

/** Pieces fill the slots in turn; a slot without a piece stays, a piece without a slot is dropped. */
const filled = (message: string, pieces: readonly string[]): DialogContent['words'] =>
  message.split(slot).flatMap((part, at) => (at === 0 ? [part] : [{ text: pieces[at - 1] ?? slot }, part]))

provide(morvane.util, { displayMessage, displayMessageCallBack: () => {} })
