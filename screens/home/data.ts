import { field, screenData } from '#page'
import { writeToUs } from '../fragments'

const texts = <const Names extends readonly string[]>(...names: Names): Record<Names[number], ReturnType<typeof field.text>> =>
  Object.fromEntries(names.map((name) => [name, field.text()])) as never

const accountFields = texts('accNum', 'AvailBal', 'accBal', 'uncFunds', 'holdFunds', 'prodName')
const cardFields = texts('mskCardNb', 'AtmLmtAstrix', 'clntSrchNm')
const transactionFields = texts('description', 'bookingDateTime', 'transactionAmount', 'creditDebitIndicator')

/** All amounts arrive as the customer reads them: nothing here is a number. */
export const homeData = screenData({
  nodes: {
    SavingsAC: { list: true, interface: 'SavingsAC', fields: accountFields },
    CurrentAC: { list: true, interface: 'CurrentAC', fields: accountFields },
    DepositAc: { list: true, interface: 'DepositAc', fields: texts('Accum', 'availbal', 'acctTp', 'mtrtyDt', 'numOfDays') },
    LoansAC: { list: true, interface: 'LoansAC', fields: texts('loanAccNo', 'loanType', 'osBalance', 'nextInstAmt', 'odAmount', 'tenure') },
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
