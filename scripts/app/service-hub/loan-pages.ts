/** Loans are described on the bank's public site. `literal` is the id of the row, and names the loan for minors. */
export const loanPages = {
  homeFinance: { literal: 'LIT_homeFinance', webId: 'homefinance', path: 'home-finance.php' },
  businessLoan: { literal: 'LIT_businessLoan', webId: 'businessLoan', path: 'loan-finance-business-loan.php' },
  msmeloan: { literal: 'LIT_msmeloan', webId: 'msmeLoan', path: 'loan-finance-msme-loan.php' },
  commVehFin: { literal: 'LIT_commVehfinMB', webId: 'commVehicleFin', path: 'commercial-vehicle-finance.php' },
} as const
export type LoanPage = keyof typeof loanPages
