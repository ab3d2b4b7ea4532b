interface ContactDetailsOps {
  /** "I confirm" of the contact-details popup. */
  closeDemographic: () => void
  closeDemographicPopup: () => void
  updateDemographicStatus?: () => void
  /** Looks up the name of the customer's country for `gProfileCountry`. */
  getCountryName: () => void
}

declare global {
  interface MorvaneApp extends ContactDetailsOps {}
}
export {}
