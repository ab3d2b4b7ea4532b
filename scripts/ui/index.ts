/*
 * Joins the parts of the user interface to the names that pages call them by. Functions are handed
 * to `uibase`, `guiutils` and `loader` through `provide`, a few more become plain globals, and the
 * listeners start as soon as the module loads. The set-up of a page waits until `uibase.init` is
 * called, which runs the steps one after another under `guard`. The steps look their functions up
 * on those shared objects and among the globals at that moment, so both must have been filled
 * before.
 */
import './contract'
import { whenBuilt } from '../morvane/loader/building'
import { allowGlobals } from '../morvane/names/call-reader'
import { guard } from '../morvane/names/guard'
import { provide } from '../morvane/names/provide'
import { listenForHaste } from './arrival/finger'
import { addFilter, initDropdown } from './elements/drop-downs'
import { startPictureChoice } from './elements/picture-choice'
import { initContextMenu, setUpElement, setUpElements } from './elements/set-up'
import { initTags } from './elements/tags'
import { listenForBoxes, prepareAccordions, prepareBoxes } from './furniture/boxes'
import { listenForContextMenus, placeContextMenu } from './furniture/context-menu'
import { cover, uncover } from './furniture/cover'
import {
  listenForDropDownMenus,
  placePopupMenu,
  prepareDropDownMenus,
  prepareVerticalMenus,
  startMainMenu,
} from './furniture/menus'
import { listenForTabs, prepareTabs } from './furniture/tabs'
import { listenForToolTips, showToolTip } from './furniture/tooltip'
import { startCarousels } from './geometry/carousel'
import { makeDraggable } from './geometry/drag'
import { equalize } from './geometry/equal-heights'
import { fitPageBody } from './geometry/page-height'
import { scroll, validateLeftRight, validateTopDown } from './lists/grid'
import { markRowAndColumn, setUpContainers } from './lists/set-up'
import { prepareStage, swipeAction, undoSwipe } from './lists/stages'
import { listenForCorrections, listenForPresses } from './marks'
import { screenRoot } from './page'
import { listenForEscape, preparePanels } from './panels/closing'
import { closePanel, togglePanel } from './panels/panels'
import { closeCalendar, forgetOldRanges, initCalendar, showCalendar } from './pickers/fields'
import { dateNotation, dateTimeNotation, timeNotation } from './pickers/formats'
import { markStyledFields, preparePage } from './prepared-page'
import { listenForPressing } from './press'
import { listenForFaults } from './unfit'

/** In this order, and each on its own: one flaw of a page leaves the rest of it working. */
const steps: readonly [name: string, step: () => void][] = [
  ['boxes', () => uibase.handleCboxTools()],
  ['accordions', () => uibase.handleAccordions()],
  ['tabs', () => uibase.handleTabs()],
  ['menus', () => uibase.handleMenus()],
  ['panels', () => uibase.handleModal()],
  ['list of values', () => uibase.handleLov()],
  ['date formats', () => handleCalendar()],
  ['carousels', () => guiutils.initCarousels()],
  ['elements', () => guiutils.handleMorvaneElements()],
  ['containers', () => guiutils.handleMorvaneContainers()],
  ['header', () => document.getElementById('header')?.addEventListener('click', handleHeader)],
]

// What stands here is what the steps above reach through `uibase`; a name that is taken away or
// changed also breaks the step that calls it.
provide(uibase, {
  init: () => steps.forEach(([name, step]) => guard(`Set-up of ${name}`, step)),
  handleCboxTools: () => prepareBoxes(screenRoot()),
  handleAccordions: () => prepareAccordions(document),
  handleTabs: () => prepareTabs(screenRoot()),
  handleMenus: () => {
    // Only a loader of type PAGE makes the second argument true; every other type prepares the
    // vertical menus with false.
    prepareVerticalMenus(document, loader.type === 'PAGE')
    prepareDropDownMenus(document)
  },
  handleMainMenu: startMainMenu,
  handleModal: () => preparePanels(screenRoot()),
  handleLov: () => closePanel('lovModal'),
  blockUI: cover,
  unblockUI: uncover,
  showToolTip,
  tableScroll: scroll,
})

/**
 * Each call searches the document anew, so boxes and rows added since the last one are included.
 */
const all = (selector: string): NodeListOf<HTMLElement> => document.querySelectorAll<HTMLElement>(selector)
// The three functions that measure go through `whenBuilt`, because heights read from a page still
// under construction would be wrong a moment later.
provide(guiutils, {
  readjustHeight: () => whenBuilt(fitPageBody),
  equalizeColumns: () => whenBuilt(() => equalize(all('.lrow.equalize'), 'equal')),
  carouselSize: () => whenBuilt(() => equalize(all('.swipe-wrap'), 'cequal')),
  initCarousels: () => startCarousels(document),
  // May be called again after boxes were added: `makeDraggable` passes over a box it already
  // knows. A box without a title is its own handle.
  initDraggables: () =>
    all('.appdraggables').forEach((box) => makeDraggable(box, box.querySelector<HTMLElement>('.cbox-title') ?? box)),

  handleMorvaneElements: setUpElements,
  initMorvaneElement: setUpElement,
  initDropdown,
  autocomplete: addFilter,
  // The id must belong to an element of the page, as the lookup is asserted and not checked. The
  // first argument is not used.
  initImageAndText: (_definition, id) => startPictureChoice(document.getElementById(id)!),
  initTags,
  initContextMenu,
  handleContextMenu: placeContextMenu,
  handlePopupMenu: placePopupMenu,
  // Asks for the attribute and not the property, so that it also holds for elements such as links,
  // which have no `disabled` property.
  handleDisabled: (event, element) => element.hasAttribute('disabled') && event.preventDefault(),
  uniformLaf: () => markStyledFields(document),

  handleMorvaneContainers: setUpContainers,
  handleHover: markRowAndColumn,
  prepareStage,
  undofunction: undoSwipe,
  swipeAction,
  // The list is given the place after `index`: a row added at index 2 is handed on with 3.
  addRecord: (row, list, index) => list.add(row, index + 1),
  removeRecord: (row, list) => {
    list.remove(row)
    return false
  },
  validateLeftRight,
  validateTopDown,

  // The calendar takes its first day from here when a field has no date, and marks this day as the
  // current one. The empty formats below are filled by `handleCalendar`.
  today: () => new Date(),
  dateformat: '',
  datetimeformat: '',
  timeformat: '',
  ranges: [],
  rangesmap: {},
  initCalendar,
  showCalendar,
})
provide(loader, { closeCalendar, preparePage })

/**
 * The steps call `handleCalendar` and `handleHeader` as bare names, which resolve only after these
 * have been assigned to the global object.
 */
const bareNames: Partial<PageGlobals> = {
  toggleModal: togglePanel,
  toggleLov: () => togglePanel('lovModal'),
  tool: (_event, control) => uibase.showToolTip(control),
  toolout: () => {},
  /** Clicks on a header that holds something stay in it. */
  handleHeader: (event) => {
    // Looks at what the whole header contains, not at what was clicked.
    if (document.querySelector('#header :is(div, ul, li)')) event.stopPropagation()
  },
  handleSidebar: (control) => {
    // The control names what it opens by a selector in its `data-toggle`. Page height and tables
    // are fitted afterwards, since the side bar may have changed the room they have.
    all(control.dataset.toggle ?? '').forEach((element) => element.classList.toggle('open-sidebar'))
    guiutils.readjustHeight()
    morvane.util.resizeTables()
  },
  handleCalendar: () => {
    forgetOldRanges()
    // The three readers are called as globals, not as members of this object, so a page that puts
    // its own function under such a name decides the format.
    Object.assign(guiutils, {
      dateformat: handleDateFormat(),
      datetimeformat: handleDateTimeFormat(),
      timeformat: handleTimeFormat(),
    })
  },
  handleDateFormat: () => dateNotation(morvane.user.dateformat),
  handleDateTimeFormat: () => dateTimeNotation(morvane.user.datetimeformat),
  handleTimeFormat: () => timeNotation(morvane.user.timeformat),
}
Object.assign(globalThis, bareNames)
allowGlobals(['tool', 'toolout', 'handleSidebar'])

// These run once, when the module loads, and not again with each `init`.
listenForHaste()
listenForCorrections()
listenForPresses()
listenForFaults()
listenForPressing()
listenForEscape()
listenForBoxes()
listenForTabs()
listenForDropDownMenus()
listenForContextMenus()
listenForToolTips()
/** Captions take another width once the type of their script has arrived. */
document.fonts.addEventListener('loadingdone', () => loader.scrSize())
