/*
 * Shows a catalogue message by its code: the entry gives the type, the type picks title and kind
 * of dialog, and the arguments fill the words before showDialog takes over.
 */
import './contract'
import { provide } from '../names/provide'
import type { MessageCallback, MessageLook } from './contract'
import { showDialog } from './dialog'
import { filled, readArguments } from './text'

const titles: Record<string, readonly [literal: string, otherwise: string]> = {
  I: ['LIT_DISP_MSG_INFO', 'Information'],
  E: ['LIT_DISP_MSG_ERROR', 'Error'],
  P: ['LIT_DISP_MSG_PROMPT', 'Prompt'],
  W: ['LIT_DISP_MSG_WARNING', 'Warning'],
  C: ['LIT_DISP_MSG_CONFIRMATION', 'Confirmation'],
  S: ['LIT_DISP_MSG_SUCCESS', 'Success'],
}
const kinds: Record<string, 'confirm' | 'prompt'> = { C: 'confirm', P: 'prompt' }

function displayMessage(code: string, second?: unknown, third?: MessageCallback, look?: MessageLook): void {
  const { callback, pieces } = readArguments(second, third)
  const { messages, lits } = morvane.data
  // An entry whose text is empty counts as missing, so it becomes an alert of type E that names
  // the code.
  const entry = messages?.[code]?.Message ? messages[code] : undefined
  const type = entry?.type ?? 'E'
  const [literal, otherwise] = titles[type] ?? ['', '']
  const title = lits?.[literal]?.Description || otherwise
  const words = entry
    ? filled(entry.Message, pieces)
    : [{ text: `Error Code ${code} is Missing. Please Contact Helpdesk.` }]
  if (!entry) console.error(`No message has the code ${code}`)
  // Spread last, so a title or words given in look replace those worked out above.
  showDialog({ kind: kinds[type] ?? 'alert', type, title, words, ...look }, callback)
}

provide(morvane.util, { displayMessage, displayMessageCallBack: () => {} })
