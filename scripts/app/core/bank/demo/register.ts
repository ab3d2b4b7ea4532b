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
  getLastLoginTsCBDemo: (_callId, _interface, status, _errors, body) => {
    const { tbWexaLastLogin }: BankInterfaces['LastLoginTs_Query']['reply'] = body ?? {}
    lastLoginDetails = status === 'success' ? readList(tbWexaLastLogin) : {}
  },
})
