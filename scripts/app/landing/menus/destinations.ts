/** Where the numbered items of the landing's menus lead. */
export interface Destination {
  readonly screen: ScreenId
  /** Tells the opened screen who opened it. Without one the landing's own parts stay beside the screen. */
  readonly module?: string
  /**
   * Counts only together with a module; without one `open` uses the slot and ignores it. Left out,
   * it becomes 'Front'.
   */
  readonly direction?: 'Back'
}
export type Menu = Readonly<Record<string, Destination>>

/**
 * Keeps the given codes in the type, unlike a plain `Menu`. That is why `mainMenu[3]` can be
 * handed to `open` without a check, and why a code that is not in the table fails to compile
 * there.
 */
const menu = <Screens extends Readonly<Record<string, ScreenId>>>(
  module: string,
  screens: Screens,
): { readonly [Code in keyof Screens]: Destination } =>
  Object.fromEntries(Object.entries(screens).map(([code, screen]) => [code, { module, screen }])) as {
    /**
     * `Object.fromEntries` forgets the keys in its type. The cast holds because each code of
     * `screens` yields exactly one entry under the same code.
     */
    [Code in keyof Screens]: Destination
  }

/** Accounts, deposits, transfers, payees, cheques, doorstep banking, tax forms and positive pay. */
export const mainMenu = {
  1: { screen: 'UIUX_AccountDashboard' },
  2: { screen: 'UIUX_AccountDashboard' },
  Loan: { screen: 'UIUX_AccountDashboard' },
  4: { screen: 'UIUX_OpenNewDeposit' },
  10: { screen: 'UIUX_FavouriteTransaction' },
  12: { screen: 'UIUX_AddBeneficiary' },
  13: { screen: 'UIUX_ManageBeneficiary' },
  ...menu('', { 3: 'UIUX_BankStatement' }),
  ...menu('Deposit', { 5: 'UIUX_RedeemDeposit', 25: 'UIUX_DepositSummary', 27: 'UIUX_RDepositSummary' }),
  ...menu('TDS', { 6: 'UIUX_TDSEnquiry' }),
  ...menu('Transfers', {
    7: 'UIUX_TransferOwn',
    8: 'UIUX_TransferWithin',
    9: 'UIUX_TransferOther',
    11: 'UIUX_ScheduledTransHistory',
    14: 'UIUX_CreateSI',
    15: 'UIUX_ViewSI',
    23: 'UIUX_TransferWithinQFT',
    24: 'UIUX_TransferOtherQFT',
  }),
  ...menu('cheque', { 16: 'UIUX_ChequeBookRequest', 17: 'UIUX_ChequeEnquiry', 18: 'UIUX_StopChequePay' }),
  ...menu('DSB', { 19: 'UIUX_DSBCashpickup', 20: 'UIUX_DSBCashdelivery', 30: 'UIUX_DSBChequePickUp' }),
  ...menu('Form15G/15H', { 21: 'UIUX_Form15G15H', 22: 'UIUX_ViewSubmittedForm15G15H' }),
  ...menu('TrackChqBkDebitCrd', { 26: 'UIUX_TrackChqBkDebitCrdStatus' }),
  ...menu('POSPAY', { 28: 'UIUX_AddPositivePay', 29: 'UIUX_ViewPositivePay' }),
} satisfies Menu

/**
 * Items 1 and 2 share this one object, so a change to it reaches both.
 */
const paymentsHub: Destination = { module: 'BillNest', screen: 'UIUX_PaymentsRecharge', direction: 'Back' }
/**
 * `isForCustomer` reads the screens of this table, too: whatever is added here is no longer
 * offered in the panel of all services to customers without a savings or current account. A
 * payment that needs no such account must be exempted there.
 */
export const paymentsMenu = {
  1: paymentsHub,
  2: paymentsHub,
  ...menu('AddBillers', { 3: 'UIUX_AddBiller' }),
  ...menu('ViewPayBills', { 4: 'UIUX_ViewPayBills' }),
  ...menu('InstantBillPayment', { 5: 'UIUX_InstantBillPayment' }),
  ...menu('TransferGST', { 6: 'UIUX_GSTTransfer' }),
  ...menu('UploadChallan', { 7: 'UIUX_GSTChallan' }),
  ...menu('ReportGST', { 8: 'UIUX_GSTReport' }),
  ...menu('DTHRecharge', { 9: 'UIUX_DTHRecharge' }),
  ...menu('MobileRecharge', { 10: 'UIUX_MobileRecharge' }),
  ...menu('DataCardRecharge', { 11: 'UIUX_DataCardRecharge' }),
} satisfies Menu

/**
 * Unlike the payments, these screens are not gathered into the set that `isForCustomer` checks, so
 * adding one here does not hide it from customers without a savings or current account.
 */
export const loanServices = menu('assetService', {
  1: 'UIUX_AssetNewProductRequest',
  2: 'UIUX_AssetTopupNewLoanRequest',
  3: 'UIUX_AssetAddressChange',
  4: 'UIUX_AssetRaiseLoanPreclosure',
  5: 'UIUX_AssetRaiseLoanNOCRequest',
  6: 'UIUX_AssetRaiseEMIDateChangeRequest',
  7: 'UIUX_AssetRaiseNomineeChangeRequest',
  8: 'UIUX_AssetRaiseGrievance',
  9: 'UIUX_AssetRepaymentHistory',
})
