/** Covers an element while something in it is being fetched: it stays readable and takes no clicks. */
const find = (element: Element | string): Element[] =>
  typeof element === 'string' ? [...document.querySelectorAll(element)] : [element]

export function cover(target: Element | string): void {
  for (const element of find(target)) {
    if (element.querySelector(':scope > .cover')) continue
    const veil = document.createElement('div')
    veil.className = 'cover'
    veil.innerHTML = '<span class="spinner"></span>'
    element.classList.add('covered')
    element.setAttribute('aria-busy', 'true')
    element.append(veil)
  }
}

export function uncover(target: Element | string): void {
  for (const element of find(target)) {
    element.querySelector(':scope > .cover')?.remove()
    element.classList.remove('covered')
    element.removeAttribute('aria-busy')
  }
}
