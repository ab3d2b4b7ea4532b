import { payingAccounts } from '#core'
import { ask, screenOps } from '#morvane'

/** The developers' bench of the account gates: a customer of the sandbox, what they want to do, and the answer. */
const value = (id: string): string => (document.getElementById(id) as HTMLSelectElement).value
const tell = (allowed: boolean, message = ''): void =>
  morvane.data.setElemValue('gateAnswer', allowed ? 'Goes on' : message)

async function loadServices(): Promise<void> {
  const { body } = await ask('NreNroCheckingAccounts', { Casa: '', Fd: '', Rd: '' })
  const { all_status: services } = body as { all_status: { serviceID: string; status: string }[] }
  NreScreenStatus = Object.fromEntries(services.map(({ serviceID, status }) => [serviceID, { status }]))
}

const showAccounts = (): void =>
  (document.getElementById('gateAccount') as HTMLSelectElement).replaceChildren(
    ...payingAccounts().map(({ acctId, prdNm }) => new Option(`${prdNm} ${acctId}`, acctId)),
  )

/** A phone signs in its owner, whoever is chosen. */
async function signIn(): Promise<void> {
  const { server, plugin, app } = morvane
  const { body } = await ask('LoginCaptcha', {})
  app.storeContent('random_key', String(body?.random_key))
  document.querySelector<HTMLInputElement>('#captcha_input_text')!.value = 'halvern'
  const [id, secret] =
    plugin.deviceType() === 'WEBCONTAINER' ? [value('gateCustomer'), 'Sandbox@123'] : [plugin.deviceId(), '2580']
  server.login(id, app.getPass(secret), () => {
    void loadServices()
    server.callServer('Customer360SummaryView_Req', 'Customer360SummaryView', 'N', '{}', 'N', '', true, (...reply) => {
      app.Customer360V_cb(...reply)
      showAccounts()
    })
  })
}

const app = screenOps({
  signInForGates: (): void => void signIn(),
  askServiceGate: (): void =>
    morvane.app.getNreNroStatuFromAccountSelections(value('gateService'), value('gateAccount'), tell),
  askTransferGate: (): void =>
    morvane.app.getNreNroStatusFromAccountSelectionsinTransferScreen(value('gateAccount'), tell),
})
export type GatesBenchOps = typeof app
