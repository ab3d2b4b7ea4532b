/*
 * Declares the data behind the home screen: nodes with the text fields each one carries, and list
 * containers that name the node shown in them. Account nodes and the write-to-us containers are
 * spread in from shared modules.
 */
import { screenData, textFields } from '#page'
import { writeToUs } from '../fragments'
import { accountNodes } from '../shared/accounts/nodes'

const accountFields = textFields('accNum', 'AvailBal', 'accBal', 'uncFunds', 'holdFunds', 'prodName')
const cardFields = textFields('mskCardNb', 'AtmLmtAstrix', 'clntSrchNm')

/**
 * Field names return in element ids, as loanType of LoansAC does in LoansAC__loanType_0, so rename
 * both together. DepositAc, account and accountCA are not written out here and rest on the
 * accountNodes spread.
 */
export const homeData = screenData({
  nodes: {
    SavingsAC: { list: true, interface: 'SavingsAC', fields: accountFields },
    CurrentAC: { list: true, interface: 'CurrentAC', fields: accountFields },
    LoansAC: {
      list: true,
      interface: 'LoansAC',
      fields: textFields('loanAccNo', 'loanType', 'osBalance', 'nextInstAmt', 'odAmount', 'tenure'),
    },
    DebitCrd: { list: true, interface: 'DebitCrd', fields: cardFields },
    DebitCrdCurr: { list: true, interface: 'DebitCrdCurr', fields: cardFields },
    ...accountNodes,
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
