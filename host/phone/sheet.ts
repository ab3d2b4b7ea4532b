/** A sheet of the phone above the app; the way out is at its top. */
export function sheet(title: string, content: readonly HTMLElement[], closed: () => void): HTMLDialogElement {
  const dialog = document.createElement('dialog')
  dialog.className = 'phone-sheet'
  dialog.setAttribute('aria-label', title)
  Object.assign(dialog.style, {
    inset: '0',
    width: '100%',
    height: '100%',
    maxWidth: 'none',
    maxHeight: 'none',
    border: '0',
    padding: '16px',
    background: '#fff',
    color: '#14262b',
  })
  dialog.append(
    button('Close', () => dialog.close()),
    ...content,
  )
  // The event comes for the button, the Escape key and a `close()` from code alike, so removal and
  // `closed` belong here and not in the button.
  dialog.addEventListener('close', () => {
    dialog.remove()
    closed()
  })
  // `showModal` throws for a dialog that is not in the document, so it has to be appended first.
  document.body.append(dialog)
  dialog.showModal()
  return dialog
}

export function button(text: string, press: () => void): HTMLButtonElement {
  // A button's default type is `submit`, which would send a form around it.
  const made = Object.assign(document.createElement('button'), { type: 'button', textContent: text })
  Object.assign(made.style, {
    display: 'block',
    width: '100%',
    minHeight: '48px',
    margin: '0 0 8px',
    padding: '0 16px',
    border: '1px solid #d8e2e4',
    borderRadius: '8px',
    textAlign: 'start',
  })
  made.addEventListener('click', press)
  return made
}

/**
 * Set as text, so markup in it is not interpreted.
 */
export const line = (text: string): HTMLElement => Object.assign(document.createElement('p'), { textContent: text })

/** Asks the phone's owner to choose; undefined when the sheet is closed instead. */
export function choose<Choice>(
  title: string,
  choices: readonly (readonly [text: string, choice: Choice])[],
  content: readonly HTMLElement[] = [],
): Promise<Choice | undefined> {
  return new Promise((resolve) => {
    // The handlers use `dialog`, which is declared below; that works because a press can come only
    // after the sheet exists.
    const buttons = choices.map(([text, choice]) =>
      button(text, () => {
        // Closing then calls `resolve(undefined)` as well, without effect, since the promise has
        // already taken the choice.
        resolve(choice)
        dialog.close()
      }),
    )
    const dialog = sheet(title, [...content, ...buttons], () => resolve(undefined))
  })
}
