/*
 * Tells where each member of a payee is written, once for the summary before signing and once for
 * the result. The writer picks the entry by the payee's kind, shows its block and fills the ids
 * listed there; a member without an id is simply not shown.
 */
import type { Payee, PayeeKind } from '../shared/payees/payee'

/** Where the members of a payee stand: the block of each kind, and the ids in it. */
export type Sheet = Readonly<Record<PayeeKind, readonly [block: string, ids: Partial<Record<keyof Payee, string>>]>>
/**
 * Kind 'same' has no ids for ifsc, bank, branch, accountType and mode, so these appear only for
 * 'other'.
 */
export const summary: Sheet = {
  same: [
    'SameBankConfirm_main_div',
    { account: 'QVMAccNo1', name: 'QVMName1', nick: 'QVMNikName1', mobile: 'mobileconfirm', email: 'emailconfirm' },
  ],
  other: [
    'OtherBankConfirm_main_div',
    {
      account: 'AccPreview',
      name: 'NamePreview',
      nick: 'NikPreview',
      mobile: 'oconfmobilenum',
      email: 'oconfiremail',
      ifsc: 'IFSCPreview',
      bank: 'BankPreview',
      branch: 'BranchPreview',
      accountType: 'BenAccPreview',
      mode: 'TransferModeConfirm',
    },
  ],
}
/**
 * The key decides the kind, not the wording of the ids: InterSuccessRow_main_div belongs to 'same'
 * and IntraSuccessRow_main_div to 'other'.
 */
export const result: Sheet = {
  same: [
    'InterSuccessRow_main_div',
    {
      account: 'add_success_accno',
      name: 'add_success_name',
      nick: 'success_benNickname',
      mobile: 'add_success_InterMobile',
      email: 'add_success_Interemail',
    },
  ],
  other: [
    'IntraSuccessRow_main_div',
    {
      account: 'add_success_Intraaccno',
      name: 'add_success_Intraname',
      nick: 'success_IntrabenNickname',
      mobile: 'add_success_IntraMobile',
      email: 'add_success_Intraemail',
      ifsc: 'add_success_IFSC',
      bank: 'add_success_IntaBnk',
      branch: 'add_success_Branch',
      accountType: 'add_success_acctype',
      mode: 'add_success_mode',
    },
  ],
}
