import { setShown } from '#core'
import { screenOps, type ServerCallback } from '#morvane'

/** The developers' bench of an interface that speaks ISO 8583: the screen's records beside the tags on the line. */
const { data, server, util } = morvane

const tagsOf = (message: unknown): string =>
  Object.entries(message ?? {})
    .flatMap(([tag, text]) => (typeof text === 'string' ? `${tag} “${text}”` : []))
    .join(', ')

const answered: ServerCallback = (_callId, _interface, status, _errors, body) => {
  setShown('plan', status === 'success')
  data.setElemValue('tagsReceived', tagsOf(body?.Message_Res))
  if (status !== 'success') util.displayMessage('MRV-SVR-ERR')
}

const app = screenOps({
  load_UIUX_IsoBench: (): void => {
    data.scrdata = { Message_Req: { F4: '1250.29', Plan: { shop: 'Book house', months: '3' } } }
    data.loadData()
  },
  askPlan: (): void => {
    server.callOperation('BenchInstalments', '', true, answered)
    data.setElemValue('tagsSent', tagsOf(data.scrinterfaceData.Message_Req))
  },
})
export type IsoBenchOps = typeof app
