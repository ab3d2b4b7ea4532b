/**
 * Remembers where a touch or press began and judges at its end whether it was a sideways swipe. A
 * swipe to the left opens the list item it happened on and folds the others; one to the right
 * folds that item.
 */
interface Point {
  readonly x: number
  readonly y: number
  readonly time: number
}
let start: Point | undefined

const pointOf = (event: TouchEvent | PointerEvent): Point => {
  const { pageX, pageY } = 'changedTouches' in event ? event.changedTouches[0]! : event
  return { x: pageX, y: pageY, time: Date.now() }
}

function unfold(item: Element, isOpen: boolean): void {
  item.classList.toggle('active-btn', isOpen)
  item.querySelector(':scope > [aria-expanded]')?.setAttribute('aria-expanded', String(isOpen))
}

export const swipeHandlers: Pick<PageGlobals, 'swipeStart' | 'swipeMove' | 'swipeEnd' | 'swipeCancel'> = {
  swipeStart: (event) => {
    start = pointOf(event)
  },
  swipeMove: () => {},
  swipeEnd: (event) => {
    const end = pointOf(event)
    const travel = end.x - (start?.x ?? end.x)
    // From x 200 to 140 the travel is -60, which opens the item if drift and time stay within
    // bounds.
    const isSwipe = start && Math.abs(travel) >= 50 && Math.abs(end.y - start.y) <= 30 && end.time - start.time <= 1000
    const item = isSwipe ? (event.target as Element).closest('li') : null
    if (!item) return
    if (travel < 0) for (const other of document.querySelectorAll('.listswipe li')) unfold(other, false)
    unfold(item, travel < 0)
  },
  swipeCancel: () => void window.dispatchEvent(new Event('scroll')),
}
