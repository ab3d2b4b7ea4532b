/** Where the numbered items of the landing's menus lead. The module word tells the opened screen who opened it. */
export interface Destination {
  /**
   * The one part an entry cannot do without; `module` and `direction` may be missing, as in item
   * 10 of the main menu, which names just its screen.
   */
  readonly screen: ScreenId
  /** Without a module the screen opens beside the landing's own parts, which stay. */
  readonly module?: string
  /**
   * Set in this table for payment items 1 and 2 alone. The `menu` helper never fills it in, so an
   * entry that needs a direction has to be written out in full.
   */
  readonly direction?: 'Back'
}
/**
 * Codes are strings at run time, also where the table writes a number: the entry `3` is found
 * under '3'. The type promises a destination for whatever string is asked, so a look-up with an
 * unknown code has to be checked by the caller.
 */
type Menu = Readonly<Record<string, Destination>>

/**
 * Gives a group of screens the same module: `menu('Deposit', { 5: 'UIUX_RedeemDeposit' })` becomes
 * `{ 5: { module: 'Deposit', screen: 'UIUX_RedeemDeposit' } }`. An empty module stays in the entry
 * as '' and is not the same as none. Groups are spread into one table, where a code that is used
 * twice keeps its last entry without a warning, so a new code must be free in the whole menu.
 */
const menu = (module: string, screens: Readonly<Record<string, ScreenId>>): Menu =>
  Object.fromEntries(Object.entries(screens).map(([code, screen]) => [code, { module, screen }]))

/** Accounts, deposits, transfers, payees, cheques, doorstep banking, tax forms and positive pay. */
export const mainMenu = {
  ...menu('', { 3: 'UIUX_BankStatement' }),
  ...menu('Deposit', { 5: 'UIUX_RedeemDeposit', 25: 'UIUX_DepositSummary', 27: 'UIUX_RDepositSummary' }),
  ...menu('TDS', { 6: 'UIUX_TDSEnquiry' }),
  ...menu('Transfers', {
    7: 'UIUX_TransferOwn', 8: 'UIUX_TransferWithin', 9: 'UIUX_TransferOther', 11: 'UIUX_ScheduledTransHistory', 14: 'UIUX_CreateSI', 15: 'UIUX_ViewSI',
    23: 'UIUX_TransferWithinQFT', 24: 'UIUX_TransferOtherQFT',
  }),
  10: { screen: 'UIUX_FavouriteTransaction' },
  13: { screen: 'UIUX_ManageBeneficiary' },
  ...menu('cheque', { 16: 'UIUX_ChequeBookRequest', 17: 'UIUX_ChequeEnquiry', 18: 'UIUX_StopChequePay' }),
  ...menu('DSB', { 19: 'UIUX_DSBCashpickup', 20: 'UIUX_DSBCashdelivery' }),
  ...menu('Form15G/15H', { 22: 'UIUX_ViewSubmittedForm15G15H' }),
  ...menu('TrackChqBkDebitCrd', { 26: 'UIUX_TrackChqBkDebitCrdStatus' }),
  ...menu('POSPAY', { 28: 'UIUX_AddPositivePay', 29: 'UIUX_ViewPositivePay' }),
} satisfies Menu

/**
 * Codes are counted afresh in each menu: 3 is `UIUX_AddBiller` here but `UIUX_BankStatement` in
 * `mainMenu`, so a code means nothing without its menu. Entries are written out because nearly
 * each has its own module.
 */
export const paymentsMenu: Menu = {
  1: { module: 'BillNest', screen: 'UIUX_PaymentsRecharge', direction: 'Back' },
  2: { module: 'BillNest', screen: 'UIUX_PaymentsRecharge', direction: 'Back' },
  3: { module: 'AddBillers', screen: 'UIUX_AddBiller' },
  4: { module: 'ViewPayBills', screen: 'UIUX_ViewPayBills' },
  5: { module: 'InstantBillPayment', screen: 'UIUX_InstantBillPayment' },
  6: { module: 'TransferGST', screen: 'UIUX_GSTTransfer' },
  7: { module: 'UploadChallan', screen: 'UIUX_GSTChallan' },
  8: { module: 'ReportGST', screen: 'UIUX_GSTReport' },
  9: { module: 'DTHRecharge', screen: 'UIUX_DTHRecharge' },
  10: { module: 'MobileRecharge', screen: 'UIUX_MobileRecharge' },
  11: { module: 'DataCardRecharge', screen: 'UIUX_DataCardRecharge' },
}

/** Requests that customers complete by themselves. */
export const ownServices: Menu = {
  1: { module: 'InterestCertificate', screen: 'UIUX_InterestCertificate' },
  2: { module: 'BalConCert', screen: 'UIUX_BalanceConfirmationCertificate' },
  3: { module: 'DemandDraft', screen: 'UIUX_DemandDraft' },
  4: { module: 'UpdatePAN', screen: 'UIUX_UpdatePAN' },
  5: { module: 'ChangeAccountVariant', screen: 'UIUX_ChangeAccountVariant' },
  6: { module: 'UnblockAccount', screen: 'UIUX_UnblockAccount' },
  7: { module: 'BlockAccount', screen: 'UIUX_BlockAccount' },
  8: { module: 'DIY_ServiceReqStatus', screen: 'UIUX_DIYServiceReqStatus' },
  9: { module: 'updateEmailID', screen: 'UIUX_UpdateEmailID' },
  10: { module: 'ChangeCommAddr', screen: 'UIUX_ChangeCommunicationAddr' },
}

/** Requests that the bank's staff complete with the customer. */
export const assistedServices: Menu = menu('Assist', {
  1: 'UIUX_AssistedUpdateMobileNUm', 2: 'UIUX_AssistedUpdateEmailID', 3: 'UIUX_DormantAccountActivationRequest', 4: 'UIUX_Assisted_NameChangeRequest',
  5: 'UIUX_Assisted_SignatureChangeRequest', 6: 'UIUX_AccountClosureRequest', 7: 'UIUX_Assisted_ODagainstFD', 8: 'UIUX_Assisted_ChangeCommunicationAddr',
  9: 'UIUX_AssistedODAgainstFDClosure', 10: 'UIUX_AssistedServiceReqStatus',
})

/**
 * One module serves the whole group, so the opened screens cannot tell the nine items apart by the
 * module word.
 */
export const loanServices: Menu = menu('assetService', {
  1: 'UIUX_AssetNewProductRequest', 2: 'UIUX_AssetTopupNewLoanRequest', 3: 'UIUX_AssetAddressChange', 4: 'UIUX_AssetRaiseLoanPreclosure',
  5: 'UIUX_AssetRaiseLoanNOCRequest', 6: 'UIUX_AssetRaiseEMIDateChangeRequest', 7: 'UIUX_AssetRaiseNomineeChangeRequest', 8: 'UIUX_AssetRaiseGrievance',
  9: 'UIUX_AssetRepaymentHistory',
})
