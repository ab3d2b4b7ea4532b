import { endSettling, freeFields, holdBack, onceWritten, settle } from '../../ui/arrival/finger'
import { guardHandler } from '../names/guard'
import type { MessageAnswer, MessageCallback, MessageLook, Words } from './contract'

interface DialogContent extends MessageLook {
  readonly kind: 'alert' | 'confirm' | 'prompt'
  readonly type: string
  readonly title: string
  readonly words: Words
}
interface Standing {
  readonly dialog: HTMLDialogElement
  readonly content: string
  readonly answer: MessageCallback | undefined
}

/**
 * One message at a time stands above everything, under fixed ids. The latest is shown; an earlier one that nobody has
 * answered yet comes back after it.
 */
const unanswered: Standing[] = []

export function showDialog(content: DialogContent, answer: MessageCallback | undefined): void {
  const { kind, title, words } = content
  const before = unanswered.at(-1)
  const message: Standing = { dialog: frame(content), content: JSON.stringify(content), answer }
  // Requests that fail together say the same: once is enough.
  if (before && kind === 'alert' && before.content === message.content && before.answer === answer) return
  const part = <Element extends HTMLElement>(id: string): Element | null =>
    message.dialog.querySelector<Element>(`#${id}`)
  part('popup_title')!.textContent = title
  fill(part('popup_message')!, words)
  // A question to confirm is asked with "Yes" and "No": "Cancel" below "Do you want to cancel this?" could be either.
  const [yes, no] =
    kind === 'confirm'
      ? [caption('LIT_YES', 'Yes'), caption('LIT_NO', 'No')]
      : [caption('LIT_DISP_OK', 'OK'), caption('LIT_DISP_CANCEL', 'Cancel')]
  part('popup_ok')!.textContent = content.yes ?? yes
  part('popup_ok')!.addEventListener('click', () =>
    close(message, part<HTMLInputElement>('popup_prompt')?.value ?? true),
  )
  const cancel = part('popup_cancel')
  if (cancel) cancel.textContent = content.no ?? no
  cancel?.addEventListener('click', () => close(message, false))
  const closeUnread = (): void => close(message, kind === 'alert')
  // The Escape key and the device's own way back.
  message.dialog.addEventListener('close', () => {
    if (unanswered.at(-1) === message && !message.dialog.open) closeUnread()
  })
  unanswered.push(message)
  before?.dialog.close()
  before?.dialog.remove()
  const showLatest = (): void => {
    if (unanswered.at(-1) === message && !message.dialog.open) show(message)
  }
  // Who has gone on has settled what was refused or asked there. News, and what is in doubt, they hear anywhere.
  onceWritten(showLatest, ['E', 'C', 'P'].includes(content.type) ? closeUnread : showLatest)
}

function frame({ kind, type, look }: DialogContent): HTMLDialogElement {
  const dialog = document.createElement('dialog')
  dialog.id = 'popup_container'
  dialog.className = `message message-${type.toLowerCase()}`
  dialog.setAttribute('role', 'alertdialog')
  dialog.setAttribute('aria-labelledby', 'popup_title')
  dialog.setAttribute('aria-describedby', 'popup_message')
  dialog.innerHTML = `<div id="popup_content" class="${kind} ${look ?? ''}">
    <h2 id="popup_title"></h2><div id="popup_message"></div>
    ${kind === 'prompt' ? '<input id="popup_prompt" type="text" value=" " aria-labelledby="popup_message">' : ''}
    <div id="popup_panel">
      <button type="button" id="popup_ok" class="button"></button>
      ${kind === 'alert' ? '' : '<button type="button" id="popup_cancel" class="button secondary"></button>'}
    </div></div>`
  return dialog
}

function show({ dialog }: Standing): void {
  document.body.append(dialog)
  holdBack(dialog)
  dialog.showModal()
  const prompt = dialog.querySelector<HTMLInputElement>('#popup_prompt')
  if (prompt) prompt.select()
  else dialog.querySelector<HTMLElement>('#popup_ok')!.focus()
  freeFields(dialog)
}

function close(message: Standing, result: MessageAnswer): void {
  const at = unanswered.indexOf(message)
  if (at < 0) return
  unanswered.splice(at, 1)
  const hasStood = message.dialog.isConnected
  message.dialog.close()
  message.dialog.remove()
  if (hasStood) settle(document.body)
  guardHandler('Answer to a message', () => message.answer?.(result))
  const earlier = unanswered.at(-1)
  if (earlier && !earlier.dialog.open) show(earlier)
}

/** Takes back what nobody has answered: whoever ends a session leaves none of its messages behind. */
export function dropMessages(): void {
  for (const { dialog } of unanswered.splice(0)) dialog.remove()
  endSettling()
}

function fill(place: HTMLElement, words: Words): void {
  const slots: (string | Node)[] = []
  place.innerHTML = words
    .map((piece) => (typeof piece === 'string' ? piece : `<span data-slot="${slots.push(piece.text) - 1}"></span>`))
    .join('')
  for (const slot of place.querySelectorAll<HTMLElement>('[data-slot]'))
    slot.replaceWith(slots[Number(slot.dataset.slot)] ?? '')
}

const caption = (code: string, otherwise: string): string => morvane.data.lits?.[code]?.Description || otherwise
