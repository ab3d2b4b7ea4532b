import { isInApp } from '#core'
import { byId, partOf } from './parts'

/** A menu of groups. Where the entries stand beside the groups one is always open; elsewhere each can be closed. */
export class MenuGroups {
  private readonly root: HTMLElement

  /** `open` is the id of the group to which the customer returns. */
  constructor(id: string, open?: string) {
    this.root = byId(id)
    for (const button of this.buttons()) {
      button.addEventListener('click', () => {
        this.show(button.classList.contains('active') && !this.isBeside() ? undefined : button.id)
        // A long group above it may just have closed.
        button.scrollIntoView({ block: 'nearest' })
      })
    }
    this.show(open)
  }

  /** Opens that group alone. Without one that is on offer, the web opens its first. */
  show(group: string | undefined): void {
    const offered = this.buttons().filter(isOffered)
    const open = offered.find(({ id }) => id === group) ?? (this.isBeside() ? offered[0] : undefined)
    for (const button of this.buttons()) {
      button.classList.toggle('active', button === open)
      button.setAttribute('aria-expanded', String(button === open))
      partOf(button.closest('section')!, 'ul').classList.toggle('dispnone', button !== open)
    }
  }

  private buttons(): HTMLElement[] {
    return [...this.root.querySelectorAll<HTMLElement>('h2 > button')]
  }

  private isBeside(): boolean {
    return this.root.closest('[data-layout="IB"]') !== null
  }
}

/** Entries without a screen are still in the page while it loads. */
function isOffered(button: Element): boolean {
  const group = button.closest('section:not(.dispnone)')
  const entries = [...(group?.querySelectorAll<HTMLElement>('li:not(.dispnone)') ?? [])]
  return entries.some(({ dataset: { opens } }) => !opens || isInApp(opens as ScreenId))
}
