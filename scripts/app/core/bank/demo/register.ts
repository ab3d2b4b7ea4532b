/*
 * Feeds the app from its own data files in place of bank answers, and keeps the logins that a
 * server callback brings.
 */
import './contract'
import { provide } from '#morvane'
import { readList } from '../replies'

provide(morvane.app, {
  loadOfflineData: () => {
    const { app } = morvane
    gOfflineContent = app.getJSONfileData('DEMO_DATA') || {}
    const customer = app.getJSONfileData('CONTEXT_DATA') as typeof gCustomerContext | false
    if (customer) gCustomerContext = { ...customer, available: true }
  },
  loadJsonData: (fileName, interfaceId) => {
    const content = morvane.app.getJSONfileData(fileName)
    if (!content) return
    // The two calls below are handed no content, so the reply has to be in place first.
    morvane.data.scrresp = content as typeof morvane.data.scrresp
    morvane.server.updateResponse()
    morvane.data.loadData(interfaceId)
  },
  getLastLoginTsCBDemo: (_callId, _interface, status, _errors, body) => {
    const { tbWexaLastLogin }: BankInterfaces['LastLoginTs_Query']['reply'] = body ?? {}
    lastLoginDetails = status === 'success' ? readList(tbWexaLastLogin) : {}
  },
})
