import { type Carousel, startCarousel } from '#morvane'

/** Cards of a painted list, one in view at a time, with its dots and arrows. */
export interface Deck {
  /** Number of the record in view. */
  readonly row: number
  readonly show: (row: number) => void
  /** Call it after the list was painted or has come into sight. */
  readonly refit: () => void
}
interface DeckOptions {
  /** Another card has come into view, whoever moved it. */
  readonly moved?: (row: number) => void
  /** How many cards stand side by side; the arrows turn as many at once. */
  readonly perPage?: () => number
  /** On the wide page the wheel turns the cards, too. Not where the card in view is a choice: scrolling makes none. */
  readonly wheel?: true
}

const rowOf = (slide: Element | undefined): number => Number(slide?.getAttribute('rowno') ?? 0)

export function startDeck(listId: string, { moved, perPage = () => 1, wheel }: DeckOptions = {}): Deck {
  const list = document.getElementById(listId)
  if (!list) throw new Error(`There is no list ${listId}`)
  const foot = list.closest('.deck')?.querySelector<HTMLElement>('.deck-foot')
  const carousel = startCarousel(list, {
    moved: (index, slide) => {
      markPlace(index)
      moved?.(rowOf(slide))
    },
  })
  const at = (row: number): number => carousel.slides.findIndex((slide) => rowOf(slide) === row)

  function markPlace(index: number): void {
    const count = carousel.slides.length
    const lastPage = Math.max(Math.ceil(count / perPage()) - 1, 0)
    const page = index + perPage() >= count ? lastPage : Math.floor(index / perPage())
    foot?.classList.toggle('dispnone', lastPage === 0)
    const dots = foot?.querySelector('.deck-dots')
    dots?.replaceChildren(
      ...Array.from({ length: lastPage + 1 }, (_, dot) =>
        Object.assign(document.createElement('span'), { className: dot === page ? 'on' : '' }),
      ),
    )
    setDisabled(foot, '.deck-previous', page === 0)
    setDisabled(foot, '.deck-next', page === lastPage)
  }
  const turn = (pages: number) => (): void =>
    carousel.show(Math.min(Math.max(carousel.index + pages * perPage(), 0), carousel.slides.length - 1))
  foot?.querySelector('.deck-previous')?.addEventListener('click', turn(-1))
  foot?.querySelector('.deck-next')?.addEventListener('click', turn(1))
  if (wheel && !lmobile) turnByWheel(list, carousel, perPage)
  markPlace(0)
  return {
    get row() {
      return rowOf(carousel.slides[carousel.index])
    },
    show: (row) => carousel.show(Math.max(at(row), 0)),
    refit: () => {
      carousel.refit()
      markPlace(Math.min(carousel.index, Math.max(carousel.slides.length - 1, 0)))
    },
  }
}

/** Up is forward. The wheel turns the cards while there are more of them; then it moves the page again. */
function turnByWheel(list: HTMLElement, carousel: Carousel, perPage: () => number): void {
  let turned = 0
  const turn = (event: WheelEvent): void => {
    if (Math.abs(event.deltaX) > Math.abs(event.deltaY)) return
    const isTurning = event.timeStamp - turned < 300
    const next = carousel.index + (event.deltaY < 0 ? perPage() : -perPage())
    const isThere = next > -perPage() && next < carousel.slides.length
    if (isTurning || isThere) event.preventDefault()
    if (isTurning || !isThere) return
    turned = event.timeStamp
    carousel.show(Math.max(next, 0))
  }
  list.addEventListener('wheel', turn, { passive: false })
}

function setDisabled(foot: HTMLElement | null | undefined, selector: string, isDisabled: boolean): void {
  const button = foot?.querySelector<HTMLButtonElement>(selector)
  if (button) button.disabled = isDisabled
}
