/** What the phone's menu, its bottom bar and their panels call, on whichever page they stand. The landing answers. */
export interface MenuOps {
  funAccount: () => void
  dep_summary: () => void
  RDep_summary: () => void
  investToggFun: () => void
  fnLaunchInvestment: () => void
  applyInsuranceIB: () => void
  funServices: () => void
  funAssistedServices: () => void
  funCardlessCash: () => void
  digiLocker: () => void
  funContactUs: () => void
  funprofSet: () => void
  funFRS: () => void
  funFingerprint: () => void
  logOut_fn: () => void
  sendRating: () => void
  skipRating: () => void
  rateusCancel: () => void
  setImage: () => void
  homeClick: () => void
  funTransferlist: () => void
  funpayment: () => void
  fnContinueInvestment: () => void
  submitDemographic: () => void
  bankSelectModal: () => void
  bankSelectYes: () => void
  eFilingYes: () => void
  takeProfilePhoto: () => void
  getConsumerNotificationlov: (channel: 'MB' | 'IB') => void
}

export interface SearchOps {
  searchModal: () => void
  searchTyped: (field: HTMLInputElement) => void
  searchChosen: (row: HTMLElement) => void
}

export type BottomPlace = 'homeBtn' | 'menuBtn' | 'transferbtn' | 'paymentBtn'
