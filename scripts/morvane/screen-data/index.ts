/*
 * Puts this folder's functions on `morvane.data` and `morvane.util`, together with the empty state
 * they share: the current definition, its records and the store of definitions already read. All
 * of it happens on import, so `morvane` must exist before, and callers must come after.
 */
import './contract'
import './validation'
import { provide } from '../names/provide'
import {
  buildData,
  clearData,
  getContainerData,
  getData,
  goToRecord,
  loadData,
  setContainerData,
  setData,
} from './containers'
import { copyScrmetadata, getScreenDefFromStore, initScreenDetails, loadScreenDetails } from './definitions'
import { getElemValue, getObjValue, setElemValue, setObjValue } from './elements'
import { emptyMetadata } from './metadata'
import { changePage, changeRow, followFocus, rowClicked, setContainerCounters, showPageStyle2Controls } from './moves'
import { createContainerRecord, createRow, deleteContainerRecord, removeRows } from './records'
import {
  addRow,
  appendnestList,
  clearMRMV,
  clearRow,
  deleteRow,
  getDataRec,
  getPage,
  getRow,
  getSelectedRows,
  isRowSelected,
  removenestlist,
  selectRow,
  unselectRow,
} from './rows'
import {
  filterRecords,
  getAllRecords,
  searchNodeRecords,
  searchRecords,
  sortNode,
  sortRecords,
  sortRows,
} from './search'
import { countRecords, createRecord, findRecord } from './tree'
import { getID, getValue, setMask, setValue } from './values'
import { loadJsonData, loadOfflineData } from './without-bank'

const { data, util } = morvane

provide(data, {
  scrid: '',
  prevscrid: '',
  scrloid: '',
  scrdiv: '',
  scrmetadata: emptyMetadata(),
  scrdata: {},
  scrdatabackup: {},
  scrresp: {},
  scrinterfaceData: {},
  store: {},
  loadScreenDetails,
  getScreenDefFromStore,
  initScreenDetails,
  copyScrmetadata,

  // The definition and the records are looked up at each call, so a change of screen takes effect
  // at once.
  getDataPointer: (node, record) => findRecord(data.scrmetadata.nodesmap, data.scrdata, node, record),
  createDataPointer: (node, record, force) =>
    createRecord(data.scrmetadata.nodesmap, data.scrdata, node, record, force),
  getNoOfRecs: (node) => countRecords(data.scrmetadata.nodesmap, data.scrdata, node),
  loadData,
  buildData,
  clearData,
  getContainerData,
  setContainerData,
  getData,
  setData,
  goToRecord,
  // `scrdata` is read after `buildData` has run; the caller gets the shared tree itself, not a
  // copy.
  buildScreen: () => {
    data.buildData()
    return data.scrdata
  },

  getID,
  getElemValue,
  setElemValue,
  getObjValue,
  setObjValue,
  getValue,
  setValue,
  setMask,

  getRow,
  getDataRec,
  getPage,
  addRow,
  deleteRow,
  clearRow,
  clearMRMV,
  isRowSelected,
  unselectRow,
  selectRow,
  getSelectedRows,
  appendnestList,
  removenestlist,
  createRow,
  createContainerRecord,
  removeRows,
  deleteContainerRecord,
  // Looks `deleteContainerRecord` up at the call, so a replacement put on `data` is used here too.
  removeRow: (container, record) => data.deleteContainerRecord(container, record),
  changePage,
  changeRow,
  rowClicked,
  setContainerCounters,
  showPageStyle2Controls,
  searchNodeRecords,
})
provide(util, {
  searchRecords,
  filterRecords,
  sortRecords,
  sortRows,
  sortNode,
  getAllRecords,
  loadJsonData,
  loadOfflineData,
})
// Focus events do not bubble, so one listener for the whole page has to capture them. Where there
// is no `addEventListener`, as outside a browser, nothing is registered.
globalThis.addEventListener?.('focus', followFocus, { capture: true })
