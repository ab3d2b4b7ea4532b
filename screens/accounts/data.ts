import { screenData, textFields } from '#page'
import { writeToUs } from '../fragments'

const accountFields = textFields('accNum', 'AvailBal', 'prodName')
const transactionFields = textFields('description', 'bookingDateTime', 'transactionAmount', 'creditDebitIndicator')

/** All amounts arrive as the customer reads them: nothing here is a number. */
export const accountsData = screenData({
  nodes: {
    SavingsAC: { list: true, interface: 'SavingsAC', fields: accountFields },
    CurrentAC: { list: true, interface: 'CurrentAC', fields: accountFields },
    DepositAc: {
      list: true,
      interface: 'DepositAc',
      fields: textFields('Accum', 'availbal', 'acctTp', 'mtrtyDt', 'numOfDays'),
    },
    LoansAC: {
      list: true,
      interface: 'LoansAC',
      fields: textFields('loanAccNo', 'loanType', 'osBalance', 'nextInstAmt'),
    },
    account: { list: true, interface: 'getDigiAccStmtDummy_Res', fields: transactionFields },
    accountCA: { list: true, interface: 'getDigiAccStmtDummy_Res', fields: transactionFields },
    coborrowerBorrower: {
      list: true,
      interface: 'coborrowerBorrower',
      fields: textFields('coBorrower', 'coBorrowerMob'),
    },
    ...writeToUs.nodes,
  },
  containers: {
    AccountListSavmain: { type: 'LIST', nodes: ['SavingsAC'] },
    AccountListCurrmain: { type: 'LIST', nodes: ['CurrentAC'] },
    AccountListDepmain: { type: 'LIST', nodes: ['DepositAc'] },
    AccountListLoanmain: { type: 'LIST', nodes: ['LoansAC'] },
    container_list_3: { type: 'LIST', nodes: ['account'] },
    container_list_5: { type: 'LIST', nodes: ['accountCA'] },
    coborrowers: { type: 'LIST', nodes: ['coborrowerBorrower'] },
    /** The panels show what their card was chosen for; scripts fill them in. */
    depcontainerlist: { type: 'FORM', others: { DepositAc__depCdNba: {}, DepositAc__acctOpngDt: {} } },
    loandetails: {
      type: 'FORM',
      others: {
        LoansAC__branch: {},
        LoansAC__borrower: {},
        LoansAC__mobileNo: {},
        LoansAC__ucic: {},
        LoansAC__nominName: {},
        LoansAC__nominRel: {},
      },
    },
    ...writeToUs.containers,
  },
})
