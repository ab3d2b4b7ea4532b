import type { MessageAnswer } from './contract'

export interface DialogContent {
  readonly kind: 'alert' | 'confirm' | 'prompt'
  readonly type: string
  readonly title: string
  /** Text of the catalogue, which may hold markup; the arguments in it are text. */
  readonly words: readonly (string | { readonly text: string })[]
}

/** One message at a time stands above everything. Its ids are fixed: screens look for them. */
export function showDialog({ kind, type, title, words }: DialogContent, answer: (answer: MessageAnswer) => void): void {
  document.getElementById('popup_container')?.remove()
  const dialog = document.createElement('dialog')
  dialog.id = 'popup_container'
  dialog.className = `message message-${type.toLowerCase()}`
  dialog.setAttribute('aria-labelledby', 'popup_title')
  dialog.setAttribute('aria-describedby', 'popup_message')
  dialog.innerHTML = `<div id="popup_content" class="${kind}">
    <h2 id="popup_title"></h2><div id="popup_message"></div>
    ${kind === 'prompt' ? '<input id="popup_prompt" type="text">' : ''}
    <div id="popup_panel">
      ${kind === 'alert' ? '' : '<button type="button" id="popup_cancel" class="button secondary"></button>'}
      <button type="button" id="popup_ok" class="button"></button>
    </div></div>`
  const part = <Element extends HTMLElement>(id: string): Element | null => dialog.querySelector<Element>(`#${id}`)
  part('popup_title')!.textContent = title
  fill(part('popup_message')!, words)
  part('popup_ok')!.textContent = caption('LIT_DISP_OK', 'OK')
  const cancel = part('popup_cancel')
  if (cancel) cancel.textContent = caption('LIT_DISP_CANCEL', 'Cancel')
  const prompt = part<HTMLInputElement>('popup_prompt')

  const close = (result: MessageAnswer): void => {
    dialog.close()
    dialog.remove()
    answer(result)
  }
  part('popup_ok')!.addEventListener('click', () => close(prompt ? prompt.value : true))
  cancel?.addEventListener('click', () => close(false))
  dialog.addEventListener('cancel', (event) => {
    event.preventDefault()
    close(kind === 'alert')
  })
  document.body.append(dialog)
  dialog.showModal()
  part('popup_ok')!.focus()
}

function fill(place: HTMLElement, words: DialogContent['words']): void {
  const slots: string[] = []
  place.innerHTML = words.map((piece) => (typeof piece === 'string' ? piece : `<span data-slot="${slots.push(piece.text) - 1}"></span>`)).join('')
  for (const slot of place.querySelectorAll<HTMLElement>('[data-slot]')) slot.replaceWith(slots[Number(slot.dataset.slot)] ?? '')
}

const caption = (code: string, otherwise: string): string => morvane.data.lits?.[code]?.Description || otherwise
