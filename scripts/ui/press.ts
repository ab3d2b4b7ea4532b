/** Links without an address act as buttons: they take the focus and answer to Enter and Space. */
export function makeButton(link: HTMLElement, name?: string): void {
  if (!link.matches('button, a[href]')) {
    if (!link.hasAttribute('role')) link.setAttribute('role', 'button')
    if (!link.hasAttribute('tabindex')) link.tabIndex = 0
  }
  if (name && !link.textContent?.trim() && !link.hasAttribute('aria-label')) link.setAttribute('aria-label', name)
}

export function listenForPressing(): void {
  document.addEventListener('keydown', (event) => {
    if (event.key !== 'Enter' && event.key !== ' ') return
    const link = event.target as HTMLElement
    if (
      !link.matches('a:not([href])[tabindex], [role=button][tabindex]:not(button, input, a[href])') ||
      event.defaultPrevented
    )
      return
    event.preventDefault()
    link.click()
  })
}
