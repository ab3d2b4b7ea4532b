/** Small steps on the page, by the ids of its elements; what the page does not have is passed over. */
export const setShown = (id: string, isShown: boolean): void =>
  void document.getElementById(id)?.classList.toggle('dispnone', !isShown)

export function setText(id: string, text: string): void {
  const element = document.getElementById(id)
  if (element) element.textContent = text
}

/** The number of the record whose row or card holds the element. */
export const rowOf = (element: Element): number => Number(element.closest('[rowno]')?.getAttribute('rowno') ?? 0)

/** Sends fields to an address as a form; what comes back goes to the named window or frame. */
export function sendForm(
  action: string,
  target: string,
  fields: Readonly<Record<string, string>>,
  method = 'post',
): void {
  const form = Object.assign(document.createElement('form'), { action, method, target, hidden: true })
  for (const [name, value] of Object.entries(fields))
    form.append(Object.assign(document.createElement('input'), { type: 'hidden', name, value }))
  document.body.append(form)
  form.submit()
  form.remove()
}
