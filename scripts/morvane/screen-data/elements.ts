/** Reads and writes one element of the page by its id, as the customer sees it. */
type Field = HTMLInputElement | HTMLSelectElement | HTMLTextAreaElement
const isField = (element: Element): element is Field => 'value' in element && element.tagName !== 'LI'

export function getElemValue(id: string): string {
  const element = document.getElementById(id)
  if (!element) return ''
  return isField(element) ? element.value : (element.textContent ?? '')
}

export function setElemValue(id: string, value: unknown): void {
  const element = document.getElementById(id)
  const text = value === null || value === undefined ? '' : String(value)
  if (!element) return
  if (isField(element)) element.value = text
  else element.textContent = text
}
