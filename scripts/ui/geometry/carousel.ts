import { whenBuilt } from '../../morvane/loader/building'

/**
 * A row of slides of which one is in view. The browser scrolls and snaps it, by touch, wheel and arrow keys; this tells
 * where it came to rest.
 */
export interface Carousel {
  readonly slides: readonly HTMLElement[]
  readonly index: number
  readonly show: (index: number) => void
  readonly next: () => void
  readonly previous: () => void
  /** Keeps the slide in view after the carousel was given another width or other slides. */
  readonly refit: () => void
}
interface CarouselOptions {
  /** Called when another slide has come into view, whoever moved it. */
  readonly moved?: (index: number, slide: HTMLElement) => void
}

const running = new WeakMap<Element, Carousel>()

/**
 * Starts the carousel of an element, or answers the one that runs there.
 * The slides are its children, or those of its `swipe-wrap`.
 */
export function startCarousel(element: HTMLElement, { moved }: CarouselOptions = {}): Carousel {
  const known = running.get(element)
  if (known) return known
  const track = element.querySelector<HTMLElement>(':scope > .swipe-wrap') ?? element
  const slides = (): HTMLElement[] =>
    [...track.children].filter(
      (slide): slide is HTMLElement => slide instanceof HTMLElement && !slide.matches('.dispnone, .viewhidden'),
    )
  let index = 0
  /** Until then it stands at its first slide, which takes no measuring to know. */
  let hasScrolled = false

  const placeOf = (slide: HTMLElement): number => slide.offsetLeft - slides()[0]!.offsetLeft
  const inView = (): number => {
    const distances = slides().map((slide) => Math.abs(placeOf(slide) - Math.abs(element.scrollLeft)))
    return Math.max(distances.indexOf(Math.min(...distances)), 0)
  }
  const mark = (): void => slides().forEach((slide, at) => slide.classList.toggle('active', at === index))
  const arrive = (at: number): void => {
    if (at === index) return
    index = at
    mark()
    moved?.(index, slides()[index]!)
  }
  const settle = (): void => {
    resting = undefined
    window.removeEventListener('click', stay, whileMoving)
    // Out of sight all slides measure the same, and the first would seem to be in view.
    if (element.clientWidth) arrive(inView())
  }
  const scrollTo = (at: number, behavior: ScrollBehavior): void => {
    if (at === 0 && !hasScrolled) return
    hasScrolled = true
    whenBuilt(() => {
      const slide = slides()[at]
      if (slide) element.scrollTo({ left: placeOf(slide), behavior })
    })
  }

  const whileMoving = { capture: true, once: true }
  /** Whoever presses something while it still moves under their finger means the slide in view, which then stays. */
  const stay = (): void => {
    if (element.clientWidth) carousel.show(inView())
  }

  const carousel: Carousel = {
    get slides() {
      return slides()
    },
    get index() {
      return index
    },
    /** The slide counts at once: whoever presses twice, or goes on while it still moves, means the new one. */
    show: (at) => {
      if (!slides()[at]) return
      window.removeEventListener('click', stay, whileMoving)
      scrollTo(at, matchMedia('(prefers-reduced-motion: reduce)').matches ? 'auto' : 'smooth')
      arrive(at)
    },
    next: () => carousel.show(index + 1),
    previous: () => carousel.show(index - 1),
    refit: () => {
      index = Math.max(Math.min(index, slides().length - 1), 0)
      mark()
      if (!resting) scrollTo(index, 'auto')
    },
  }
  element.classList.add('carousel')
  element.tabIndex = 0
  if (!element.hasAttribute('role')) element.setAttribute('role', 'group')
  let resting: ReturnType<typeof setTimeout> | undefined
  element.addEventListener('touchmove', () => window.addEventListener('click', stay, whileMoving), { passive: true })
  element.addEventListener(
    'scroll',
    () => {
      hasScrolled = true
      clearTimeout(resting)
      resting = setTimeout(settle, 80)
    },
    { passive: true },
  )
  mark()
  running.set(element, carousel)
  return carousel
}

/** The carousels of a page, each with the list of bullets that follows it, if one does. */
export function startCarousels(root: ParentNode): void {
  if (!root.querySelector('.swipe')) return
  const found: { element: HTMLElement; bullets: Element[] }[] = []
  for (const element of root.querySelectorAll<HTMLElement>('.swipe, .swipepos')) {
    if (element.classList.contains('swipe')) found.push({ element, bullets: [] })
    else found.at(-1)?.bullets.push(...element.querySelectorAll('li'))
  }
  for (const { element, bullets } of found) {
    const known = running.get(element)
    if (known) {
      known.refit()
      continue
    }
    const carousel = startCarousel(element, {
      moved: (index) => bullets.forEach((bullet, at) => (bullet.className = at === index ? 'on' : ' ')),
    })
    bullets.forEach((bullet, at) => bullet.addEventListener('click', () => carousel.show(at)))
    if (element.id) Object.assign(globalThis, { [element.id]: carousel })
  }
}
