import type { ServerCallback } from '#morvane'
import type { DropDownEntry } from '../../bank/lov/contract'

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
  interface MorvaneApp extends NonResidentOps {}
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
  var gPurposeTransfer: readonly DropDownEntry[]
  /** Product code, "-", name. */
  var gNroValues: readonly string[]
  var gNroProductCodes: readonly { readonly productCode: string }[]
  var NROFlag: boolean
}
