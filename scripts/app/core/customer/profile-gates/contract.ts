import type { ServerCallback } from '#morvane'
import type { ListRow } from '../../bank/lov/contract'
import type { ReplyList } from '../../bank/replies'

export interface ServiceRequest {
  readonly srNumber: string
  readonly srCategoryID?: string
  readonly srSubCategoryID?: string
  readonly srSubSubCategoryID?: string
  readonly srCategory?: string
  readonly srSubCategory?: string
  readonly srSubSubCategory?: string
  readonly status?: string
  readonly reportedOn?: string
  readonly description?: string
  readonly associatedAccount?: string
  readonly associatedCustomer?: string
}
interface ProfileAddress {
  /** "6" or "1" the permanent address, "8" or "2" the current one. */
  readonly addressType: string
  readonly addressLine1?: string
  readonly addressLine2?: string
  readonly addressLine3?: string
  readonly city?: string
  readonly country?: string
  readonly pincode?: string
  readonly pobox?: string
  readonly landline?: string
}
/** The customer's profile as the bank keeps it; any part may be missing. */
export interface CustomerProfile {
  readonly customerDetailsRes?: {
    readonly aboutCustomerDetails?: {
      readonly entityFlag?: string | null
      readonly entityType?: string | null
      readonly homeBranch?: string | null
      readonly ucic?: string
    } | null
    readonly individualCustomerDetails?: {
      readonly firstName?: string
      readonly middleName?: string
      readonly lastName?: string
      readonly fatherName?: string
      readonly occuapation?: string
      readonly employeeNumber?: string
      readonly mobileNumber?: string
    }
    readonly addressDetails?: ReplyList<ProfileAddress>
    readonly isCurrentAddressSameAsPermanent?: boolean
    readonly srPendingList?: ReplyList<ServiceRequest>
    readonly srCompletedList?: ReplyList<ServiceRequest>
  }
}

interface ProfileOps {
  getOrvixFp: () => void
  getOrvixFpCB: ServerCallback
  /** Phone: a screen without the profile hands over its own opening and comes back when the profile is in. */
  getOrvixFpAsync: (screen: ScreenId) => void
  getOrvixFpAsyncReload: (screen: ScreenId) => void
}
interface ModeOps {
  /** Asks how each account is operated: alone or jointly. */
  mopvalidation: () => void
  mopvalidationCB: ServerCallback
  mopvalidationAsync: (screen: ScreenId) => void
  mopvalidationAsyncReload: (screen: ScreenId) => void
}
interface ProfileHelpOps {
  getProdMasterDetails: () => void
  callbackforProdMasterDetails: ServerCallback
  /** Asks whether the customer belongs to the premium tier, "VLM". */
  checkingVelmarCustomer: () => void
  checkingVelmarCustomerCB: ServerCallback
  /** Fills `maskedMobLength` and `maskedEmailLength`; who shows them empties them. */
  getMaskedMobEmail: () => void
}

declare global {
  interface MorvaneApp extends ProfileOps, ModeOps, ProfileHelpOps {}
  interface ContentKeys {
    /** Product code to its row, with `ISNRE` "NRE" and `ISNRO` "NRO". */
    NRTYPE_CHECK: Record<string, ListRow>
    CUSTOMERTYPE_FOR_VARIANT: string
  }
  var customerorvixResp: CustomerProfile
  var orvCustDetRep: CustomerProfile
  /** Account id to its mode of operation: only the first letter counts, "s" single, "e" and "a" joint. */
  var Mop_AccountList: Readonly<Record<string, string>> | undefined
  var maskedMobLength: string
  var maskedEmailLength: string
}
