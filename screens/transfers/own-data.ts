import { field, screenData } from '#page'
import { debitCards, debitContainers, debitLine } from '../shared/transfers/debit-data'

/** The lists of a transfer between own accounts: where the money goes, and who pays. */
export const ownTransferData = screenData({
  nodes: {
    Account: {
      list: true,
      interface: 'AccountDtls',
      fields: {
        AccNum: field.text(),
        AvlBal: field.text(),
        AccType: field.text(),
        AccName: field.text(),
        ...debitLine,
      },
    },
    accounts: debitCards,
  },
  containers: {
    benef_list: {
      type: 'LIST',
      nodes: ['Account'],
      elements: ['Account__AccNum', 'Account__AvlBal', 'Account__AccName'],
      paginationstyle: 'NONE',
    },
    ...debitContainers,
    entry: { type: 'FORM', others: { amt: {}, desc: {}, toaccnum: {}, details_toaccNum: {}, details_toaccType: {} } },
  },
})
