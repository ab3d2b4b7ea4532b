import './contract'
import { provide } from '../names/provide'
import { setDraggable } from './drag'
import { populateROSelect } from './read-only-select'
import { initRow } from './row-widgets'
import { selectAll, unSelectAll } from './select-all'
import { getTableParentColumnWidth, resizeTable, resizeTables, setTableWidthDetails } from './sizing'
import { handleCarousels, moveCarousels } from './slides'
import { swipeHandlers } from './swipe'
import { changeStyleTheme } from './theme'

provide(morvane.data, { tableWidthDetails: [], tableWidthDetailsMap: {} })
provide(morvane.util, {
  setTableWidthDetails,
  resizeTables,
  resizeTable,
  getTableParentColumnWidth,
  selectAll,
  unSelectAll,
  setDraggable,
  handleCarousels,
  moveCarousels,
  initRow,
  changeStyleTheme,
  populateROSelect,
})
Object.assign(globalThis, swipeHandlers)
