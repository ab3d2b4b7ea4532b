import type { ServerCallback } from '#morvane'
import type { DropDownEntry } from '../../bank/lov/contract'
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

interface NonResidentOps {
  NRIvalidateMobile: (field: HTMLInputElement) => void
  getPurposeTransfer: () => void
  getPurposeTransferNRO: () => void
  getPurposeTransferCB: ServerCallback
  getPurposeTransferNROCB: ServerCallback
  formNROArray: (rows: readonly { readonly value: string }[]) => string[]
  /** Shows the row only to holders of an NRO product. */
  checkNROAcc: (rowId: string) => void
  /** Asks whether the account is an NRE or an NRO one: `accProdType` of the answer. */
  validatePrdType: (accountNo: string, callback: ServerCallback) => void
}

declare global {
  interface MorvaneApp extends MandateGateOps, NonResidentOps {}
  interface ContentKeys {
    /** "NRI", "other", or empty while the profile has not been read. */
    custType: string
  }
  interface BankInterfaces {
    PrdValWithinAccts: {
      request: { validatePrdFrAcc: { prdCode: string } }
      reply: { validatePrdFrAccResp?: { accProdType?: 'NRE' | 'NRO' | 'NA' } }
    }
  }
  var NreNroAccountDetails: Record<string, Holding>
  var NreNroFdRdDetails: Record<string, Holding>
  /** What the bank lets mandate holders do, by service. */
  var NreScreenStatus: ServiceMatrix
  var gPurposeTransfer: readonly DropDownEntry[]
  /** Product code, "-", name. */
  var gNroValues: readonly string[]
  var gNroProductCodes: readonly { readonly productCode: string }[]
  var NROFlag: boolean
}
