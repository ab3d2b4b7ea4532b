/*
 * Swaps one element for another, in motion or at once. For a sub-screen, setDivForSubScreenLoading
 * names the half to fill, and animateSubScreenLoading later pairs that half with its partner and
 * passes both to animateTwoDivs. Every route ends in endOfDivAnimation, straight away when there
 * is no code or an element is missing, otherwise once move has seen both at rest. Temporary
 * classes and styles go through one shared Changes, taken back before each set-up and at each end.
 */
import { Changes } from './changes'
import { move } from './movement'
import { closeSidebars } from './sidebars'
import { comeToRest } from './still'

/**
 * From one element of the page to another beside it. A sub-screen with a transition gets a host of two halves: one
 * shows the old content while the other takes the new.
 */
const changes = new Changes()
const hidden = 'dispnone'
const halvesOf = (host: string): HTMLElement[] =>
  [`${host}_mrv_1`, `${host}_mrv_2`].map((id) => document.getElementById(id)).filter((half) => half !== null)

function makeHalves(host: HTMLElement): HTMLElement[] {
  const halves = ['lcol12', `lcol12 ${hidden}`].map((className, at) =>
    Object.assign(document.createElement('div'), { id: `${host.id}_mrv_${at + 1}`, className }),
  )
  // The content moves into the first half before the host is refilled; after replaceChildren,
  // childNodes would be the halves themselves.
  halves[0]!.append(...host.childNodes)
  host.replaceChildren(...halves)
  return halves
}

const isHidden = (element: Element): boolean => element.classList.contains(hidden)

export const elementTransitions = {
  setDivForSubScreenLoading: (_screen, host, code) => {
    if (morvane.animation.hidesidebar) closeSidebars()
    if (!code) return host
    morvane.animation.isanimating = true
    const known = halvesOf(host)
    const halves = known.length === 2 ? known : makeHalves(document.getElementById(host)!)
    // The hidden half is the free one. When neither is hidden, the second is taken.
    return halves.find(isHidden)?.id ?? halves[1]!.id
  },

  animateSubScreenLoading: (screen, target, code, type) => {
    // Both suffixes are six characters long: "acc_mrv_2" gives host "acc", whose other half is
    // "acc_mrv_1".
    const other = code > 0 ? halvesOf(target.slice(0, -'_mrv_1'.length)).find(({ id }) => id !== target) : undefined
    morvane.animation.animateTwoDivs(screen, other?.id ?? `${target}_Dummy`, target, code, type)
  },

  animateTwoDivs: (screen, outgoing, incoming, code, type = 'DIV') => {
    const { animation } = morvane
    const [leaving, arriving] = [document.getElementById(outgoing), document.getElementById(incoming)]
    const parent = leaving?.parentElement?.id ?? ''
    const end = (): void => animation.endOfDivAnimation(screen, parent, outgoing, incoming, code, type)
    if (!code || !leaving || !arriving) return end()
    animation.isanimating = true
    // Measures the outgoing element while the incoming one is still hidden; shown earlier, a first
    // half would push the second out of place.
    animation.setDivsForAnimation(screen, parent, outgoing, incoming, code, type)
    for (const element of [leaving, arriving]) element.classList.remove(hidden)
    move(changes, leaving, arriving, code, end)
  },

  /** The outgoing element stays where it is, above the place that the incoming one takes. */
  setDivsForAnimation: (_screen, _parent, outgoing, incoming) => {
    changes.takeBack()
    const leaving = document.getElementById(outgoing)!
    const { offsetLeft, offsetTop, offsetWidth } = leaving
    // Offsets count from offsetParent. When that is not the parent, the parent's own offset comes
    // off: 130 in a parent at 120 gives 10px.
    const parentStarts =
      leaving.offsetParent === leaving.parentElement ? { left: 0, top: 0 } : placeOf(leaving.parentElement!)
    changes.addClass(leaving.parentElement, 'pt-sec-perspective')
    for (const element of [leaving, document.getElementById(incoming)])
      changes.addClass(element, 'pt-sec', 'pt-sec-current')
    // The width is pinned because an absolutely positioned box would otherwise shrink to its
    // content.
    changes.setStyle(leaving, {
      position: 'absolute',
      left: `${offsetLeft - parentStarts.left}px`,
      top: `${offsetTop - parentStarts.top}px`,
      width: `${offsetWidth}px`,
    })
  },

  endOfDivAnimation: (screen, parent, outgoing, incoming, code, type) => {
    const { animation } = morvane
    // Cleared before the loader is told, so that a transition it starts through animateDivs keeps
    // its code.
    animation.isanimating = false
    animation.resetDivs(screen, parent, outgoing, incoming, code, type)
    if (type !== 'DIV') loader.subScreenAnimated(type, screen, incoming, outgoing)
    comeToRest()
  },

  resetDivs: (_screen, _parent, outgoing, incoming, code, type) => {
    changes.takeBack()
    // A sub-screen without a code was loaded into the host itself, so there are no halves to swap.
    if (!code && type !== 'DIV') return
    document.getElementById(outgoing)?.classList.add(hidden)
    document.getElementById(incoming)?.classList.remove(hidden)
  },
} satisfies Partial<MorvaneAnimation>

const placeOf = ({ offsetLeft, offsetTop }: HTMLElement): { left: number; top: number } => ({
  left: offsetLeft,
  top: offsetTop,
})
