import type { ScreenContainer, ScreenElement } from '../morvane/screen-data/contract'
import type { ListWidget, RowAction, RowHooks, Stage, StageDefinition } from './lists/contract'
import type { TableScroll } from './lists/grid'
import type { CalendarOptions } from './pickers/contract'

/** Set-up of a page's furniture. Every step may run again over the same page. */
interface FurnitureOps {
  /** Sets up the widgets of the page that was just loaded. A step that fails leaves the others working. */
  init: () => void
  handleCboxTools: () => void
  handleAccordions: () => void
  handleTabs: () => void
  handleMenus: () => void
  /** The side bar's main menu; screens that have one call it. */
  handleMainMenu: () => void
  handleModal: () => void
  handleLov: () => void
  /** Covers an element while something in it is being fetched. */
  blockUI: (element: Element | string) => void
  unblockUI: (element: Element | string) => void
  showToolTip: (control: HTMLElement) => void
  tableScroll: TableScroll
}

/** Fits the page to the window. */
interface GeometryOps {
  /** Stretches the page body between header and footer; answers false when there is no room to speak of. */
  readjustHeight: () => false | void
  equalizeColumns: () => void
  carouselSize: () => void
  initCarousels: () => void
  initDraggables: () => void
}

type SetUp = (definitionId: string, elementId: string, options?: object) => void
interface ElementOps {
  handleMorvaneElements: () => void
  initMorvaneElement: (element: ScreenElement, inRows?: boolean, pageSize?: number) => void
  initDropdown: SetUp
  autocomplete: (element: ScreenElement, elementId: string, options?: object) => void
  initImageAndText: SetUp
  initTags: SetUp
  initContextMenu: SetUp
  handleContextMenu: (panel: string, event: MouseEvent) => void
  handlePopupMenu: (trigger: HTMLElement) => void
  handleDisabled: (event: Event, element: Element) => void
  uniformLaf: () => void
}

interface ContainerOps {
  handleMorvaneContainers: () => void
  handleHover: (container: ScreenContainer) => void
  prepareStage: (stage: StageDefinition) => Stage
  undofunction: NonNullable<Stage['undo']>
  swipeAction: (row: HTMLElement, list: ListWidget, index: number, operation: string) => void
  /** Stage actions that definitions may name. */
  addRecord: RowAction
  removeRecord: RowAction
  validateLeftRight: (table: HTMLTableElement, column: number, frozen: number) => void
  validateTopDown: (table: HTMLTableElement, row: number, frozen: number) => void
}

interface CalendarOps {
  /** The customer's formats in the calendar's own notation. */
  dateformat: string
  datetimeformat: string
  timeformat: string
  /** The fields that hold the end of a range, and the definition of the field that holds its start. */
  ranges: string[]
  rangesmap: Record<string, string>
  /** Makes a field a date, time or range field. The options override its definition. */
  initCalendar: (definitionId: string, elementId: string, options?: CalendarOptions) => void
  /** The day that calendars mark and open at. An app that counts its days elsewhere has its own. */
  today: () => Date
  /** Opens the calendar of a field; only this opens it. */
  showCalendar: (elementId: string) => void
}

interface BareNames {
  /** Opens a closed panel and closes an open one. Code that wants one of the two calls `openPanel` or `closePanel`. */
  toggleModal: (panel: string) => void
  /** The same for the window with a list of values. */
  toggleLov: () => void
  tool: (event: Event, control: HTMLElement) => void
  toolout: (event: Event, control: HTMLElement) => void
  handleHeader: (event: Event) => void
  handleSidebar: (control: HTMLElement) => void
  handleCalendar: () => void
  handleDateFormat: () => string
  handleDateTimeFormat: () => string
  handleTimeFormat: () => string
}

declare global {
  interface UiBase extends FurnitureOps {}
  interface GuiUtils extends GeometryOps, ElementOps, ContainerOps, CalendarOps {}
  interface MorvaneApp extends RowHooks {}
  interface PageGlobals extends BareNames {}
  var toggleModal: PageGlobals['toggleModal']
  var toggleLov: PageGlobals['toggleLov']
  var tool: PageGlobals['tool']
  var toolout: PageGlobals['toolout']
  var handleHeader: PageGlobals['handleHeader']
  var handleSidebar: PageGlobals['handleSidebar']
  var handleCalendar: PageGlobals['handleCalendar']
  var handleDateFormat: PageGlobals['handleDateFormat']
  var handleDateTimeFormat: PageGlobals['handleDateTimeFormat']
  var handleTimeFormat: PageGlobals['handleTimeFormat']
}
