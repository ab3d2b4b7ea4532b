/** Says at the field itself what is wrong with it; an empty text takes that back. */
export function showFieldError(id: string, text: string): void {
  const field = document.getElementById(id)
  field?.classList.toggle('input-error', text !== '')
  if (text) field?.setAttribute('aria-invalid', 'true')
  else field?.removeAttribute('aria-invalid')
  const place = document.getElementById(`${id}_error`)
  if (place) place.textContent = text
}

/** Moves the marks of a task to a step, counted from 0. */
export function markStep(id: string, at: number): void {
  for (const [step, mark] of [...(document.getElementById(id)?.children ?? [])].entries()) {
    mark.classList.toggle('done', step < at)
    mark.classList.toggle('current', step === at)
    if (step === at) mark.setAttribute('aria-current', 'step')
    else mark.removeAttribute('aria-current')
  }
}
