interface ContactDetailsOps {
  /** "I confirm" of the contact-details popup. */
  closeDemographic: () => void
  closeDemographicPopup: () => void
  updateDemographicStatus?: () => void
}

declare global {
  interface MorvaneApp extends ContactDetailsOps {}
}
export {}
