/*
 * Puts the table functions on `morvane.util` and starts both width collections empty, so a resize
 * before the first measuring finds no table to size.
 */
import './contract'
import { provide } from '../names/provide'
import { initRow } from './row-widgets'
import { selectAll, unSelectAll } from './select-all'
import { getTableParentColumnWidth, resizeTable, resizeTables, setTableWidthDetails } from './sizing'

provide(morvane.data, { tableWidthDetails: [], tableWidthDetailsMap: {} })
provide(morvane.util, {
  setTableWidthDetails,
  resizeTables,
  resizeTable,
  getTableParentColumnWidth,
  selectAll,
  unSelectAll,
  initRow,
})
