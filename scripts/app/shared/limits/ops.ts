import { signing } from '#core'
import type { LimitsForm } from './form'

/** What `LimitSteps` and `LimitSignOff` call; for the table of their screen. */
export interface LimitOps {
  showmangaelmtAccountList: () => void
  populateAccNumber: () => void
  selectedAccNumber: (row: HTMLElement) => void
  showmangaelimt: () => void
  DropTransactionTypeClick: () => void
  TransactionTypeClick: (row: HTMLElement) => void
  submit: () => void
  sendOtp: () => void
  sendMpin: () => void
  sendfrs: () => void
  validateOTP: () => void
  confirmMpin: () => void
  reGenerate: () => void
  backClickEvent: () => void
}

export function limitOps(limits: () => LimitsForm): LimitOps {
  const confirm = (): void => void limits().confirm()
  return {
    showmangaelmtAccountList: () => void limits().fetchAccounts(),
    populateAccNumber: () => limits().account.open(),
    selectedAccNumber: (row) => limits().takeAccount(row),
    showmangaelimt: () => void limits().fetchLimits(),
    DropTransactionTypeClick: () => limits().mode.open(),
    TransactionTypeClick: (row) => limits().takeMode(row),
    submit: () => limits().submit(),
    sendOtp: confirm,
    sendMpin: confirm,
    sendfrs: confirm,
    validateOTP: signing.confirm,
    confirmMpin: signing.confirm,
    reGenerate: signing.resend,
    backClickEvent: () => limits().back(),
  }
}
