import { signing } from '#core'
import type { BrandedAccount } from './account'
import { toLanding } from './look-up'

/** The names that the pages of both branded accounts call. */
export interface AccountOps {
  carddetails: () => void
  populateplimsyAcc: () => void
  choosePlimsyAcc: (row: HTMLElement) => void
  createVirtualCrd: () => void
  createVirtualDCMb: () => void
  plimsyAccOtp: () => void
  confirmMpin: () => void
  reGenOtp: () => void
  Cancel: () => void
  /** From the OTP or the MPIN back to what was to be signed off. */
  fn_Otpcancel: () => void
}

export function leave(): void {
  signing.giveUp()
  toLanding()
}

export const accountOps = (account: () => BrandedAccount): AccountOps => ({
  carddetails: () => void account().lookUp(),
  populateplimsyAcc: () => account().accounts.open(),
  choosePlimsyAcc: (row) => {
    account().accounts.take(row)
    void account().lookUp()
  },
  createVirtualCrd: () => account().issue.askName(),
  createVirtualDCMb: () => void account().issue.proceed(),
  plimsyAccOtp: signing.confirm,
  confirmMpin: signing.confirm,
  reGenOtp: signing.resend,
  Cancel: leave,
  fn_Otpcancel: signing.giveUp,
})
