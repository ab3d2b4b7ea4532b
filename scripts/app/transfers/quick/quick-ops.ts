/*
 * Connects the handler names called by the quick transfer pages to one transfer, and prepares a
 * page when it is shown. The field handlers hand their input on to the transfer's form, which does
 * the checking.
 */
import { takeOnly } from '../../shared/controls/parts'
import { showMinorLimits } from '../../shared/transfers/kit'
import type { QuickTransfer } from './quick-transfer'

type FieldCheck = (field: HTMLInputElement) => void

/** The names that both quick transfer pages call, beside those of every transfer. */
export interface QuickOps {
  regexMask: typeof takeOnly
  checkOthAcc: FieldCheck
  benNameOnChange: FieldCheck
  NRIvalidateMobileOtherBank: FieldCheck
  addFilledBene: () => void
}

export const quickOps = (transfer: QuickTransfer): QuickOps => ({
  regexMask: takeOnly,
  checkOthAcc: (field) => transfer.form.againChanged(field),
  benNameOnChange: (field) => transfer.form.nameChanged(field),
  NRIvalidateMobileOtherBank: (field) => transfer.form.mobileChanged(field),
  addFilledBene: () => transfer.addFilledBene(),
})

export function showQuick(transfer: QuickTransfer): void {
  showMinorLimits({ minor: 'minor_note_main_div', usual: 'usual_note_main_div' })
  // Not awaited, so the page can be filled in while the bank is still answering.
  void transfer.verifyQFTAvailInitial()
}
