import { screenData, textFields } from '#page'
import { writeToUs } from '../fragments'

const accountFields = textFields('accNum', 'AvailBal', 'accBal', 'uncFunds', 'holdFunds', 'prodName')
const cardFields = textFields('mskCardNb', 'AtmLmtAstrix', 'clntSrchNm')
const transactionFields = textFields('description', 'bookingDateTime', 'transactionAmount', 'creditDebitIndicator')

/** All amounts arrive as the customer reads them: nothing here is a number. */
export const homeData = screenData({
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
      fields: textFields('loanAccNo', 'loanType', 'osBalance', 'nextInstAmt', 'odAmount', 'tenure'),
    },
    DebitCrd: { list: true, interface: 'DebitCrd', fields: cardFields },
    DebitCrdCurr: { list: true, interface: 'DebitCrdCurr', fields: cardFields },
    account: { list: true, interface: 'getDigiAccStmtDummy_Res', fields: transactionFields },
    accountCA: { list: true, interface: 'getDigiAccStmtDummy_Res', fields: transactionFields },
    ...writeToUs.nodes,
  },
  containers: {
    savings_AC_list: { type: 'LIST', nodes: ['SavingsAC'] },
    current_AC_list: { type: 'LIST', nodes: ['CurrentAC'] },
    deposit_AC_list: { type: 'LIST', nodes: ['DepositAc'] },
    loan_AC_list: { type: 'LIST', nodes: ['LoansAC'] },
    dbcard_AC_list: { type: 'LIST', nodes: ['DebitCrd'] },
    dbcardsav_AC_list: { type: 'LIST', nodes: ['DebitCrd'] },
    dbcardcurr_AC_list: { type: 'LIST', nodes: ['DebitCrdCurr'] },
    recent_trans: { type: 'LIST', nodes: ['account'] },
    recent_trans_CA: { type: 'LIST', nodes: ['accountCA'] },
    ...writeToUs.containers,
  },
})
