/** Choices with a picture and a word each: the children of an element, one of which is chosen. */
const prepared = new WeakSet<Element>()

export function startPictureChoice(list: HTMLElement): void {
  if (!list.children.length || prepared.has(list)) return
  prepared.add(list)
  list.setAttribute('role', 'radiogroup')
  list.classList.add('picturechoice')
  list.addEventListener('click', ({ target }) => {
    const choice = [...list.children].find((child) => child.contains(target as Node))
    if (choice) choose(list, choice)
  })
  list.addEventListener('keydown', (event) => {
    const at = [...list.children].findIndex((child) => child.contains(event.target as Node))
    const steps: Record<string, number> = { ArrowDown: 1, ArrowRight: 1, ArrowUp: -1, ArrowLeft: -1, ' ': 0, Enter: 0 }
    if (at < 0 || !(event.key in steps)) return
    event.preventDefault()
    choose(list, [...list.children].at((at + steps[event.key]!) % list.children.length)!)
  })
  tell(list, list.querySelector(':scope > .selected') ?? undefined)
}

function choose(list: HTMLElement, choice: Element): void {
  tell(list, choice)
  ;(choice as HTMLElement).focus()
  list.setAttribute('value', choice.getAttribute('value') ?? choice.textContent?.trim() ?? '')
  list.dispatchEvent(new Event('change', { bubbles: true }))
}

function tell(list: HTMLElement, chosen: Element | undefined): void {
  for (const choice of list.children) {
    choice.setAttribute('role', 'radio')
    choice.classList.toggle('selected', choice === chosen)
    choice.setAttribute('aria-checked', String(choice === chosen))
    ;(choice as HTMLElement).tabIndex = choice === (chosen ?? list.children[0]) ? 0 : -1
  }
}
