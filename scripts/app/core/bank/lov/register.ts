/*
 * Asks the bank for lists of values and turns the list of searchable features into
 * `searchArrayObj`. A request looks up the list's definition, leaves it and its column strings in
 * shared state, builds the query and posts it with the caller's callback. The search goes the same
 * road, with `plovgetSearchback` as its callback.
 */
import './contract'
import { joined, provide } from '#morvane'
import type { ListRow } from './contract'
import { gatedLaunch, rowsOf } from './query'

const interfaceId = 'LOVQueryDetail'

provide(morvane.lov, {
  lovInterfaceID: 'morvaneLOVReq',
  resultFieldColumns: [],
  resultFieldLabels: [],
  resultFieldDatatypes: [],
  resultFieldColumnstr: '',
  resultFieldDatatypestr: '',

  populateResultSetFieldDetails: ({ columns, titles = [], dtypes }) =>
    provide(morvane.lov, {
      resultFieldColumns: columns,
      resultFieldLabels: titles,
      resultFieldDatatypes: dtypes,
      resultFieldColumnstr: joined(columns),
      resultFieldDatatypestr: joined(dtypes),
    }),

  prepareLOVrequestC: (lovId, callback, bindValues = '') => {
    const { lov, server, plugin, data } = morvane
    const definition = data.lovs[lovId]
    // An unknown name throws before shared state changes or a request is sent, so the callback is
    // not called.
    if (!definition) throw new Error(`No list of values is named ${lovId}`)
    globalThis.lovobj = definition
    lov.lovInterfaceID = interfaceId
    // Has to come before `query` is built, which reads the joined column strings back from `lov`.
    lov.populateResultSetFieldDetails(definition)
    const header = { ...server.getHeader(interfaceId, data.scrid), async: 'true' }
    const query = {
      elementid: '',
      lovid: lovId,
      interfaceid: interfaceId,
      userid: morvane.app.retrieveContent('USERID'),
      appid: plugin.appId(),
      resultfieldcolumnstr: lov.resultFieldColumnstr,
      resultfielddatatypestr: lov.resultFieldDatatypestr,
      // The whole list in one page, whatever another list on the screen was filtered by or leafed to.
      filterfieldvalstr: '',
      bindvariablevaluestr: bindValues,
      pagesize: gLovPageSize,
      currpage: '1',
    }
    lov.sendLOVRequestC({ morvaneHeader: header, morvaneBody: { morvaneLOVReqRequest: query } }, callback)
  },
  sendLOVRequestC: (request, callback) =>
    morvane.server.postRequest(interfaceId, '', request, 'N', '', false, callback),
})

const launchOf = (row: ListRow): string | undefined => (lmobile ? row.MODULE_LAUNCH_MB : row.MODULE_LAUNCH)

provide(morvane.app, {
  getSerachDtls: () => morvane.lov.prepareLOVrequestC('getSearchCategory', morvane.app.plovgetSearchback, ''),
  plovgetSearchback: (_callId, _interface, _status, _errors, body) => {
    const rows = rowsOf(body)
    // An answer without a list leaves the earlier `searchArrayObj` as it was.
    if (!rows) return
    globalThis.searchArrayObj = rows.map((row) => {
      const launch = launchOf(row)
      // The web call is searched first, then the phone's: `launchScreen('UIUX_A')` gives `UIUX_A`.
      // An absent column reads "undefined" here, which the pattern does not match.
      const screen = /UIUX_\w+/.exec(`${row.MODULE_LAUNCH} ${row.MODULE_LAUNCH_MB}`)?.[0] as ScreenId | undefined
      return { name: row.MODULE_NAME ?? '', ...(screen && { screen }), ...(launch && { launch: gatedLaunch(launch) }) }
    })
  },
  // The entry with the empty value comes first, so even no records give one choice.
  formLOVArray: (records) => [
    { val: '', desc: 'Please Select' },
    ...records.map(({ value }) => ({ val: value, desc: value })),
  ],
})
