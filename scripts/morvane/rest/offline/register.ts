/*
 * Puts the offline operations on morvane.offline and ties them to the course of a server call.
 * requestLeaves notes where a kept request came from; replyCame or takesUnanswered takes that note
 * back and, where a row is due, has it written. Requests of a replay are told by their callback
 * and are not stored anew. The SQL entries pass statements to the device and report the outcome to
 * the statements object.
 */
import './contract'
import { provide } from '#morvane'
import { execute, outcomeOf } from '../database/statements'
import { multiSelected } from '../dialogs/elements'
import { noteOrigin, takeOrigin } from './origin'
import { isReplay, resubmitOfflineData, submitTransactions, takeReply } from './replay'
import { deleteOfflineData, leaveSummary, loadOfflineData, showRequestData, showResponseData } from './summary'
import { deleteSql, statements } from './table'
import { persistOfflineData } from './write'

const { offline, plugin, server } = morvane
const isKept = (requestName: string): boolean => server.getOfflineSupportFlag(requestName) === 'Y'

provide(offline, {
  requestLeaves: ([requestName, , request, , , , callback]) => {
    if (!isReplay(callback) && isKept(requestName)) noteOrigin(requestName, request)
  },
  replyCame: (status, reply, [requestName, , request, , callId, , callback]) => {
    // Had the callback got this reply, nobody would wait any more.
    if (isReplay(callback)) return takeReply({ status, isLast: true }, callback)
    if (!isKept(requestName)) return
    // Taken before the status is looked at, so that the note goes even when nothing is written. A
    // note left behind would keep its row counted as under way.
    const origin = takeOrigin(requestName, request)
    // A row is marked when it goes through at last; a refused request becomes one.
    if (!reply || status !== (origin.reference ? 'success' : 'failure')) return
    // A request from a kept row gets here on success and updates that row; one without a row gets
    // here on failure and is inserted.
    const [text, outcome] = [JSON.stringify(request), origin.reference ? 'SUCCESS' : 'FAILURE'] as const
    void offline.persistOfflineData(requestName, text, reply, outcome, callId, status, undefined, origin)
  },
  takesUnanswered: ([requestName, , request, , callId, , callback]) => {
    if (isReplay(callback) || !isKept(requestName)) return false
    const [text, origin] = [JSON.stringify(request), takeOrigin(requestName, request)]
    // The callback goes along here, so the caller hears the code once the writing has been tried.
    void offline.persistOfflineData(requestName, text, null, 'FAILURE', callId, 'servererror', callback, origin)
    return true
  },

  persistOfflineData,
  loadOfflineData,
  leaveSummary,
  showRequestData,
  showResponseData,
  deleteOfflineData,
  resubmitOfflineData,
  submitTransactions,
  // Without a callback argument, takeReply assumes the request that is out at the moment.
  postservercallback: (_callId, _interface, status) => takeReply({ status }),

  // "S" and "F" are outcomes already; anything else is parsed as JSON and judged as a result.
  executeSqlCallBack: (answer) =>
    statements.complete(answer === 'S' || answer === 'F' ? answer : outcomeOf({ sqlResult: JSON.parse(answer) })),
  // The two entries below are passed by name, as texts, so renaming one means changing it here
  // too.
  offlineData: (statement) => execute(statement, 'morvane.offline.Success', 'morvane.offline.Failure'),
  Success: (answer) => statements.complete(outcomeOf(answer)),
  Failure: () => statements.complete('F'),
  deleteSql,
  updateSql: (table, assignments, condition) => `UPDATE ${table} SET ${assignments} WHERE ${condition}`,
  setofflineaction: (action) => plugin.store('OFFLINEACTION', action),
  getofflineaction: () => plugin.retrieve('OFFLINEACTION') ?? '',
  multiSelected,
  initializeOfflinestore: () => {
    plugin.store('SERVER.OFFLINEREFNO', '')
    plugin.store('SERVER.OFFLINESCRNAME', '')
  },
  getOfflineArray: (rows) => [...rows],
  // Cuts a trailing fraction: "10:15:30.250" becomes "10:15:30".
  sysDateTime: () => plugin.sysDateTime().replace(/\.\d+$/, ''),
})
