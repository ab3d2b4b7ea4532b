/** Small steps on the page, by the ids of its elements; what the page does not have is passed over. */
export const setShown = (id: string, isShown: boolean): void => void document.getElementById(id)?.classList.toggle('dispnone', !isShown)

export function setText(id: string, text: string): void {
  const element = document.getElementById(id)
  if (element) element.textContent = text
}

/** The number of the record whose row or card holds the element. */
export const rowOf = (element: Element): number => Number(element.closest('[rowno]')?.getAttribute('rowno') ?? 0)
