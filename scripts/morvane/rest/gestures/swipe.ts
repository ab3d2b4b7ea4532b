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

export const swipeHandlers: Pick<PageGlobals, 'swipeStart' | 'swipeMove' | 'swipeEnd' | 'swipeCancel'> = {
  swipeStart: (event) => {
    start = pointOf(event)
  },
  swipeMove: () => {},
  swipeEnd: (event) => {
    const end = pointOf(event)
    const travel = end.x - (start?.x ?? end.x)
    const isSwipe = start && Math.abs(travel) >= 50 && Math.abs(end.y - start.y) <= 30 && end.time - start.time <= 1000
    const item = isSwipe ? (event.target as Element).closest('li') : null
    if (!item) return
    if (travel < 0) for (const other of document.querySelectorAll('.listswipe li')) other.classList.remove('active-btn')
    item.classList.toggle('active-btn', travel < 0)
  },
  swipeCancel: () => void window.dispatchEvent(new Event('scroll')),
}
