/**
 * Selects a sub-screen's inputs by its id, without the kinds excluded here, and turns their
 * captions into placeholders.
 */
const plain =
  ':not([type="radio" i], [type="checkbox" i], [type="range" i], [type="file" i], .pagination-input, .nofloat)'

/** Puts the captions of a phone sub-screen's fields into the fields. */
export function invokeFloatingLabel(): void {
  const inputs = `#scr_${CSS.escape(morvane.data.scrid)}_main input${plain}`
  for (const input of document.querySelectorAll<HTMLInputElement>(inputs)) {
    if (input.closest('tr.viewhidden')) continue
    input.classList.add('floatinginput', 'noswipe')
    // An existing placeholder stays; without a caption it ends up empty.
    input.placeholder ||= input.closest('li')?.previousElementSibling?.querySelector('label')?.textContent?.trim() ?? ''
  }
}
