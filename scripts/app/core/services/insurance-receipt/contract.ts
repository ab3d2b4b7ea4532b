interface InsuranceOps {
  /** Opens the accident insurance for the receipt of an enrolment that exists. */
  pmsbyDownload: () => void
  pmsbyAlertOkay: () => void
}

declare global {
  interface MorvaneApp extends InsuranceOps {}
  /** The accident insurance is opened for the receipt of this enrolment only. */
  var PMSBYObj: { ApplicationId?: string }
  var ApplicationId: string
}
export {}
