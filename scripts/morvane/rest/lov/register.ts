import './contract'
import { openPanel, provide, tellNotFetched } from '#morvane'
import type * as Lists from '../../../ui/later/value-lists'
import { provideAtFirstUse } from '../first-use/provide'
import type { PopupState } from './contract'
import { populateROSelect } from './read-only-select'
import { tableWidth } from './rules'

const { lov, util } = morvane

const atStart: PopupState = {
  pagesize: '25',
  currpage: '1',
  totalpages: '',
  isME: false,
  gclickedRow: -1,
  isSelectME: false,
  queryresult: undefined,
  isSession: '',
  returnFieldIDs: [],
  returnFieldColIDMap: {},
  filterFieldIDs: [],
  filterFieldValStr: '',
  bindVariableIDs: [],
  bindVariableValueStr: '',
  colclass: '',
  minwidth: '',
  lovrequest: undefined,
}

provide(lov, {
  ...atStart,
  getLovTableWidth: () => tableWidth(innerWidth, lov.colclass, lov.minwidth),
  appendHTML: (selector, markup) => document.querySelector(selector)?.insertAdjacentHTML('beforeend', markup),
})

const fetchLists = (): Promise<typeof Lists> => import('../../../ui/later/value-lists')
const waitingCall = provideAtFirstUse(lov, async () => (await fetchLists()).listOps, [
  'callLov',
  'validateLovData',
  'callSelectLov',
  'reQuery',
  'nextpage',
  'prevpage',
  'returnrow',
  'returnMEtablerow',
  'lovDetails',
  'populateReturnFieldDetails',
  'bindVariableDetails',
  'getBindValues',
  'populatefilterfields',
  'getLOVTitle',
  'getreQueryFilterValues',
  'prepareLOVrequest',
  'sendLOVRequest',
  'callLOVResult',
  'DisplayLov',
  'setvalues',
  'DisplaySelectLov',
  'onEscKeyPress',
])
provide(util, {
  populateROSelect,
  getStaticList: (list) => void fetchLists().then((lists) => lists.getStaticList(list), tellNotFetched),
})

// A control shows the popup right after `callLov`. While its file is on the way, there is none to show yet.
const toggleAtOnce = toggleLov
globalThis.toggleLov = () => {
  const call = waitingCall()
  if (call) void call.then(() => openPanel('lovModal'))
  else toggleAtOnce()
}
