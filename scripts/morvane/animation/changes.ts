/** Remembers what a transition changes in the page, so that its end takes back exactly that and nothing else. */
export class Changes {
  #undo: (() => void)[] = []

  addClass(element: Element | null, ...names: readonly string[]): void {
    const added = names.filter((name) => element && !element.classList.contains(name))
    element?.classList.add(...added)
    this.#undo.push(() => element?.classList.remove(...added))
  }

  setStyle(element: HTMLElement, styles: Readonly<Record<string, string>>): void {
    for (const [property, value] of Object.entries(styles)) {
      const before = element.style.getPropertyValue(property)
      element.style.setProperty(property, value)
      this.#undo.push(() => element.style.setProperty(property, before))
    }
  }

  takeBack(): void {
    for (const undo of this.#undo.splice(0).reverse()) undo()
  }
}
