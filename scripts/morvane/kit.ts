/*
 * Gathers what the bank app imports of the framework and defines no function of its own.
 * morvane/index.ts puts this module on the global object before it calls `start()`. Sharing the
 * one instance matters because several of these modules keep state, such as the files held by
 * `fetchFile`, the steps waiting in `whenBuilt` and the page noted by `keepLayout`. A second copy
 * of them would have its own, and the two would not know of each other.
 */
import './contract'

/** What the bank app imports of the framework as `#morvane`. Everything else it calls by name. */
export { alwaysAnswered, answeredSoon, ask, type Answer, type AskOptions } from './server/ask'
export { fetchFile } from './general/files'
export { joined } from './general/joined'
export { answeredInTime, LoneCalls, SharedQuestion, within } from './general/within'
export { isFilledIn, keepLayout, opensTurned } from './launch/turned'
export { whenBuilt } from './loader/building'
export { askBeforeLeaving, whenLeft } from './loader/leaving'
/** @public For whoever drives the app without opening a screen, as the journeys do. */
export { fetchRest } from './startup/rest'
export { tellNotFetched } from './startup/failure'
export { fetchLanguage } from './startup/start-up'
export { callHook, guard } from './names/guard'
export { allowGlobals, readName, runCall } from './names/call-reader'
export { provide } from './names/provide'
export { screenOps } from './names/screen-ops'
export { dropMessages } from './messages/dialog'
export { isWayOut } from '../ui/panels/closing'
export { closePanel, isPanelOpen, openPanel, panelClosed } from '../ui/panels/panels'
export { type Carousel, startCarousel } from '../ui/geometry/carousel'
export { makeDraggable } from '../ui/geometry/drag'
export { drawPdf, readPdfPage } from '../ui/elements/pdf'
export { startRangeSlider } from '../ui/elements/range-slider'
export { writeDate } from '../ui/pickers/formats'
export { dayIn, readTypedDay, writeDay } from '../ui/pickers/typed-days'
export {
  focusFirstRefused,
  isRefused,
  markStep,
  saysItself,
  showFieldError,
  showFieldMissing,
  tieErrors,
} from '../ui/marks'
export { faultOf, fillIn, isTyped, judgeEntries, markUnfit, refuseSigns, tellFault, type Typed } from '../ui/unfit'
export { screenView } from './screen-data/view'
export type { EnvelopeHeader, ServerCallback, ServerError, ServerStatus } from './server/contract'
export type { MessageCallback, MessageLook } from './messages/contract'
export type { PluginRequest } from '../container/contract'

/**
 * Taken from the module itself, so an export added or removed above changes this type too. The
 * import here is a type only and loads nothing; the value exists once morvane/index.ts has
 * assigned it.
 */
declare global {
  var morvaneKit: typeof import('./kit')
}
