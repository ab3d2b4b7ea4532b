import { ask, screenOps } from '#morvane'

/** The developers' bench of the account gates: a customer of the sandbox, what they want to do, and the answer. */
const value = (id: string): string => (document.getElementById(id) as HTMLSelectElement).value
const tell = (allowed: boolean, message = ''): void => morvane.data.setElemValue('gateAnswer', allowed ? 'Goes on' : message)

async function loadServices(): Promise<void> {
  const { body } = await ask('NreNroCheckingAccounts', { Casa: '', Fd: '', Rd: '' })
  const { all_status: services } = body as { all_status: { serviceID: string; status: string }[] }
  NreScreenStatus = Object.fromEntries(services.map(({ serviceID, status }) => [serviceID, { status }]))
}

const showAccounts = (): void =>
  (document.getElementById('gateAccount') as HTMLSelectElement).replaceChildren(
    ...[...gCustomerContext.SavingsAccount, ...gCustomerContext.CurrentAccount].map(({ acctId, prdNm }) => new Option(`${prdNm} ${acctId}`, acctId)),
  )

const app = screenOps({
  signInForGates: (): void => {
    const { server, app } = morvane
    server.login(value('gateCustomer'), app.getPass('Sandbox@123'), () => {
      void loadServices()
      server.callServer('Customer360SummaryView_Req', 'Customer360SummaryView', 'N', '{}', 'N', '', true, (...reply) => {
        app.Customer360V_cb(...reply)
        showAccounts()
      })
    })
  },
  askServiceGate: (): void => morvane.app.getNreNroStatuFromAccountSelections(value('gateService'), value('gateAccount'), tell),
  askTransferGate: (): void => morvane.app.getNreNroStatusFromAccountSelectionsinTransferScreen(value('gateAccount'), tell),
})
export type GatesBenchOps = typeof app
