declare global {
  interface UiBase {
    /** Sets up the widgets of the page that was just loaded. */
    init: () => void
  }
  interface GuiUtils {
    readjustHeight: () => void
  }
  interface PageGlobals {
    /** Opens a closed panel and closes an open one. */
    toggleModal: (panel: string) => void
  }
  var toggleModal: PageGlobals['toggleModal']
}
export {}
