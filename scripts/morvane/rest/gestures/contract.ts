interface GestureOps {
  /** Lets an element be dragged onto the children of the containers of that class. */
  setDraggable: (
    element: string,
    containerClass: string,
    dropped?: (dragged: HTMLElement, target: HTMLElement) => unknown,
  ) => void
  handleCarousels: (slides: ArrayLike<Element>, shown: number) => void
  moveCarousels: (slides: ArrayLike<Element>, shown: number, forward: boolean) => void
}

/** For lists whose items are swiped: bind them to the touch events of a list of the class "listswipe". */
interface SwipeHandlers {
  swipeStart: (event: TouchEvent | PointerEvent) => void
  swipeMove: (event: Event) => void
  swipeEnd: (event: TouchEvent | PointerEvent) => void
  swipeCancel: (event: Event) => void
}

declare global {
  interface MorvaneUtil extends GestureOps {}
  interface PageGlobals extends SwipeHandlers {}
  var swipeStart: SwipeHandlers['swipeStart']
  var swipeMove: SwipeHandlers['swipeMove']
  var swipeEnd: SwipeHandlers['swipeEnd']
  var swipeCancel: SwipeHandlers['swipeCancel']
}
export {}
