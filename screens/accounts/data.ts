/*
 * Declares the data behind the account screens: nodes name the fields of a record, and containers
 * say which node a list shows. The dashboard and its panels repeat these names in their ids, as
 * SavingsAC and prodName in SavingsAC__prodName_0, so a rename has to be made in both places.
 */
import { screenData, textFields } from '#page'
import { writeToUs } from '../fragments'
import { accountNodes } from '../shared/accounts/nodes'

/**
 * One set of fields for savings and current accounts, which lets a single pane builder draw both.
 */
const accountFields = textFields('accNum', 'AvailBal', 'prodName')

/**
 * The containers also name DepositAc, account and accountCA, which have to come from accountNodes.
 * That spread stands last among the nodes, so it wins where a name is repeated.
 */
export const accountsData = screenData({
  nodes: {
    SavingsAC: { list: true, interface: 'SavingsAC', fields: accountFields },
    CurrentAC: { list: true, interface: 'CurrentAC', fields: accountFields },
    LoansAC: {
      list: true,
      interface: 'LoansAC',
      fields: textFields('loanAccNo', 'loanType', 'osBalance', 'nextInstAmt'),
    },
    coborrowerBorrower: {
      list: true,
      interface: 'coborrowerBorrower',
      fields: textFields('coBorrower', 'coBorrowerMob'),
    },
    ...accountNodes,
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
