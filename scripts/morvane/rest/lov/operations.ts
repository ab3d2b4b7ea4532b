import { callHook, openPanel, provide } from '#morvane'
import { remove } from '../dialogs/elements'
import { bind, boundTo, fillFields, getBindValues, populateReturnFieldDetails } from './binding'
import { callSelectLov, DisplaySelectLov } from './drop-downs'
import {
  buildPopup,
  filterInput,
  getLOVTitle,
  getreQueryFilterValues,
  onEscKeyPress,
  populatefilterfields,
} from './popup'
import { callLOVResult, dropQuestions, ifLatest, prepareLOVrequest, sendLOVRequest, turnTo } from './queries'
import { DisplayLov, setvalues } from './results'
import { pageAfter, rowsOf } from './rules'

const { data, lov } = morvane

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

export const listOps = {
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
  DisplaySelectLov,
  onEscKeyPress,
} satisfies Partial<MorvaneLov>
