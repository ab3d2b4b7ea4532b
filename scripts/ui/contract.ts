interface PageGlobalsOfPanels {
  /** Opens a closed panel and closes an open one. Code that wants one of the two calls `openPanel` or `closePanel`. */
  toggleModal: (panel: string) => void
  /** The same for the window with a list of values. */
  toggleLov: () => void
}

/** Set-up of a page's furniture. Every step may run again over the same page. */
interface FurnitureOps {
  /** Sets up the widgets of the page that was just loaded. */
  init: () => void
  handleModal: () => void
  handleLov: () => void
}

interface GeometryOps {
  readjustHeight: () => void
}

declare global {
  interface UiBase extends FurnitureOps {}
  interface GuiUtils extends GeometryOps {}
  interface PageGlobals extends PageGlobalsOfPanels {}
  var toggleModal: PageGlobals['toggleModal']
  var toggleLov: PageGlobals['toggleLov']
}
export {}
