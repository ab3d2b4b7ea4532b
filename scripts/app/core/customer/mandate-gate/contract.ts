import type { Holding, Service, ServiceMatrix } from './gates'

/** Called once. On a refusal the message is the text to show. */
type GateCallback = (allowed: boolean, message?: string) => void

interface MandateGateOps {
  /** A mandate holder's first answer comes later, with the bank's matrix. Screens await `passesMandateGate`. */
  getNreNroStatuFromAccountSelections: (service: Service, accountNo: string, callback: GateCallback) => void
  getNreNroStatusFromAccountSelectionsinTransferScreen: (accountNo: string, callback: GateCallback) => void
  /** The key is the account's id, "-", and the deposit's number. */
  getNreNroStatusFromDepositSelections: (key: string, callback: GateCallback) => void
  loadNREAccountDetails: () => void
  loadFdDetails: () => void
}

declare global {
  interface MorvaneApp extends MandateGateOps {}
  var NreNroAccountDetails: Record<string, Holding>
  var NreNroFdRdDetails: Record<string, Holding>
  /** What the bank lets mandate holders do, by service. */
  var NreScreenStatus: ServiceMatrix
}
