import type { ServerCallback } from '#morvane'

interface DemoOps {
  /** Reads the canned answers and the demo customer of the offline demo. */
  loadOfflineData: () => void
  /** Keeps the customer's earlier logins; the first-login tour starts when there are none. */
  getLastLoginTsCBDemo: ServerCallback
}
interface TermsOps {
  rechargeTC: () => void
  rechargeOK: () => void
  loadRechargeTCData: () => void
}
interface InsuranceOps {
  /** Opens the accident insurance for the receipt of an enrolment that exists. */
  pmsbyDownload: () => void
  pmsbyAlertOkay: () => void
}
interface LoanOps {
  /** Asks for the instalments of an asset loan; the account dashboard shows them. */
  viewLOV: (loanAccount: string) => void
  viewLOVCB?: ServerCallback
  /** The asset loans are in: whoever asked for them goes on. */
  assetCC360Axtivities: () => void
  subloadloan?: () => void
  showhideAssetService?: () => void
  showhideAssetServiceHmenu?: () => void
}
interface ContactDetailsOps {
  /** "I confirm" of the contact-details popup. */
  closeDemographic: () => void
  closeDemographicPopup: () => void
  updateDemographicStatus?: () => void
}
interface FieldOps {
  /** The on-screen keyboard types into this field. */
  getIdValue: (field: HTMLInputElement) => void
  populateDropDown: (value: string, text: string, selectId: string) => void
}

declare global {
  interface MorvaneApp extends DemoOps, TermsOps, InsuranceOps, LoanOps, ContactDetailsOps, FieldOps {}
  interface LastLogin {
    readonly loginTime?: string
  }
  /** Canned answers by interface, while the app runs as an offline demo. */
  var gOfflineContent: { readonly offlineData?: Readonly<Record<string, unknown>> }
  var lastLoginDetails: readonly LastLogin[] | Readonly<Record<string, never>>
  var gRechargeTC: string | undefined
  /** The accident insurance is opened for the receipt of this enrolment only. */
  var PMSBYObj: { ApplicationId?: string }
  var ApplicationId: string
  var fromdashLanding: boolean
}
