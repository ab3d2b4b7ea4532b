import './contract'
import { provide } from '#morvane'
import { invokeFloatingLabel } from './floating-labels'
import { listenForClicks, postChangePage, screenAndBackground, scrolled } from './furniture'
import { closePartnerPage, listenForKeys } from './keys'

provide(morvane.app, {
  screenAndBackground,
  postChangePage,
  invokeFloatingLabel,
  getMaskedAccountNo: (text, visible) => {
    const hidden = Math.max(0, text.length - visible)
    return 'X'.repeat(hidden) + text.slice(hidden)
  },
  setElemValueUndefinedChecked: (id, value) => morvane.data.setElemValue(id, value),
  changeMaxLengthValueTxn: (id) => morvane.app.changeMaxLengthValue(id),
  populateDropDown: (value, text, selectId) => {
    const select = document.getElementById(selectId)
    if (select instanceof HTMLSelectElement) select.add(new Option(text, value))
  },
})
globalThis.backPressed = closePartnerPage

listenForKeys()
listenForClicks()
window.addEventListener('scroll', scrolled, { passive: true })
for (const type of ['cut', 'copy', 'paste', 'contextmenu'])
  document.body.addEventListener(type, (event) => event.preventDefault())

/**
 * The caret of an amount stands at its end, where the next digit goes;
 * an amount that the tab key has selected stays selected.
 */
document.addEventListener('focusin', ({ target }) => {
  if (!(target instanceof HTMLInputElement) || !target.matches('.tamount') || target.type === 'number') return
  setTimeout(() => target.selectionStart === target.selectionEnd && target.setSelectionRange(10_000, 10_000))
})

/** A property, so that whoever sends the customer to another app for a moment can take the question away. */
// oxlint-disable-next-line unicorn/prefer-add-event-listener
window.onbeforeunload = (event) => {
  if (!glogoutRefresh && !openAcc) event.preventDefault()
}
