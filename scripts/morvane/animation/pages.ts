/*
 * Carries the screen from one page slot to another. setPagesForAnimation comes first and stacks
 * both slots, then animateTwoPages reveals the incoming one and moves them, and endOfPageAnimation
 * resets the slots, tells the loader and releases the waiting steps. With code 0 nothing is
 * stacked or moved, but the end still runs.
 */
import { Changes } from './changes'
import { move } from './movement'
import { closeSidebars } from './sidebars'
import { comeToRest } from './still'

/** From the page that leaves to the one that arrives, each in its slot. */
const changes = new Changes()

/** Two pages in the document at once: the incoming one lies unseen behind the other. */
export function stackPages(outgoing: string, incoming: string): void {
  changes.addClass(document.getElementById(incoming), 'pt-page')
  changes.addClass(document.getElementById(outgoing), 'pt-page', 'pt-page-current')
  changes.setStyle(document.body, { overflow: 'hidden' })
}

export const pageTransitions = {
  setPagesForAnimation: (_screen, outgoing, incoming, code) => {
    const { animation } = morvane
    changes.takeBack()
    if (code > 0) {
      window.scrollTo(0, 0)
      animation.isanimating = true
      animation.fixFixedPortions()
      changes.addClass(document.getElementById('pt-main'), 'pt-perspective')
      stackPages(outgoing, incoming)
    }
    // Outside the condition, because sidebars are closed on request even when the pages change
    // without motion.
    if (animation.hidesidebar) closeSidebars()
  },

  animateTwoPages: (screen, outgoing, incoming, code) => {
    const { animation } = morvane
    const end = (): void => animation.endOfPageAnimation(screen, outgoing, incoming, code)
    if (!code) return end()
    const [leaving, arriving] = [document.getElementById(outgoing)!, document.getElementById(incoming)!]
    animation.isanimating = true
    // Marks the fixed areas again, so that those added since the set-up are caught too; a repeated
    // mark changes nothing.
    animation.fixFixedPortions()
    // Only now does the incoming page get the class that stackPages gave to the outgoing one
    // alone.
    changes.addClass(arriving, 'pt-page-current')
    guiutils.readjustHeight()
    move(changes, leaving, arriving, code, end)
  },

  endOfPageAnimation: (screen, outgoing, incoming, code) => {
    const { animation } = morvane
    animation.isanimating = false
    animation.resetPages(screen, outgoing, incoming, code)
    loader.pagesAnimated(screen, incoming, outgoing)
    comeToRest()
  },

  resetPages: (_screen, outgoing, incoming, code) => {
    const { animation } = morvane
    // The old page is emptied with code 0 as well, so its elements and their ids leave the
    // document in either case.
    document.getElementById(outgoing)?.replaceChildren()
    changes.takeBack()
    if (!code) return
    animation.freeFixedPortions()
    if (animation.newsidebarhidden) {
      for (const root of document.querySelectorAll(`#${incoming} .rolepage`)) root.classList.add('open-sidebar')
    }
    animation.newsidebarhidden = false
  },
} satisfies Partial<MorvaneAnimation>
