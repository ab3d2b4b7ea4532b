import './contract'
import { callHook, openPanel, provide } from '#morvane'
import { remove } from '../dialogs/elements'
import { bind, boundTo, fillFields, getBindValues, populateReturnFieldDetails } from './binding'
import type { PopupState } from './contract'
import { callSelectLov, DisplaySelectLov } from './drop-downs'
import {
  buildPopup,
  filterInput,
  getLOVTitle,
  getreQueryFilterValues,
  onEscKeyPress,
  populatefilterfields,
} from './popup'
import {
  callLOVResult,
  dropQuestions,
  getStaticList,
  ifLatest,
  prepareLOVrequest,
  sendLOVRequest,
  turnTo,
} from './queries'
import { DisplayLov, setvalues } from './results'
import { pageAfter, rowsOf, tableWidth } from './rules'

const { data, lov, util } = morvane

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

function lovDetails(element: string, container: string): void {
  const bound = boundTo(element, container)
  if (!bound) return
  const { lovwidthclass: colclass = '', lovminwidth: minwidth = '' } = bound.element
  dropQuestions()
  provide(lov, { colclass, minwidth, queryresult: undefined, lovrequest: undefined })
  bind(bound)
  buildPopup()
  lov.populatefilterfields(bound.definition, bound.lovId, element)
  lov.getLOVTitle(element)
}

function callLov(element: string, container: string): void {
  // Where nothing is set up, the control must not find another element's popup to show.
  remove('lovModal')
  if (callHook('preCallLov', element, container) !== false) {
    lov.lovDetails(element, container)
    const bound = boundTo(element, container)
    if (bound?.definition.querybydefault === 'Y') lov.prepareLOVrequest(bound.lovId, element)
  }
  callHook('postCallLov', element, container)
  lov.onEscKeyPress()
}

function validateLovData(element: string, container: string): void {
  const bound = boundTo(element, container)
  if (!bound) return
  const typed = data.getElemValue(element)
  lov.lovDetails(element, container)
  lov.onEscKeyPress()
  lov.filterFieldValStr = typed
  const judge = ifLatest((_callId, _interface, status, _errors, body) => {
    if (data.getElemValue(element) !== typed) return
    lov.queryresult = status === 'success' ? (body ?? undefined) : undefined
    if (rowsOf(lov.queryresult).length === 1) return fillFields(0)
    lov.DisplayLov()
    const filter = filterInput(lov.filterFieldIDs[0])
    if (filter) filter.value = typed
    openPanel('lovModal')
  })
  lov.prepareLOVrequest(bound.lovId, element, judge)
}

provide(util, { getStaticList })
provide(lov, {
  ...atStart,
  callLov,
  validateLovData,
  callSelectLov,
  reQuery: (lovId, element) => {
    lov.currpage = '1'
    lov.getreQueryFilterValues(lovId, element)
    lov.prepareLOVrequest(lovId, element)
    callHook('postReQuery', lovId, element)
  },
  nextpage: (control) => {
    const typed = control.id === 'nextpage' ? undefined : data.getElemValue('pageno')
    turnTo(pageAfter(Number(lov.currpage), Number(lov.totalpages), typed))
    callHook('postNextpage')
  },
  prevpage: () => {
    if (Number(lov.currpage) > 1) turnTo(Number(lov.currpage) - 1)
    callHook('postPrevpage')
  },
  returnrow: (row) => {
    fillFields(row)
    callHook('postReturnrow', row)
  },
  returnMEtablerow: fillFields,

  lovDetails,
  populateReturnFieldDetails,
  bindVariableDetails: ({ bindvariables = [] }) => provide(lov, { bindVariableIDs: bindvariables }),
  getBindValues,
  populatefilterfields,
  getLOVTitle,
  getreQueryFilterValues,
  prepareLOVrequest,
  sendLOVRequest,
  callLOVResult,
  DisplayLov,
  setvalues,
  getLovTableWidth: () => tableWidth(innerWidth, lov.colclass, lov.minwidth),
  DisplaySelectLov,
  onEscKeyPress,
  appendHTML: (selector, markup) => document.querySelector(selector)?.insertAdjacentHTML('beforeend', markup),
})
