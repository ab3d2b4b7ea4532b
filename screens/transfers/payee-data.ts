import { field, screenData } from '#page'
import { debitCards, debitContainers, debitLine } from '../shared/transfers/debit-data'
import { minorLimitsNode, minorLimitsTable } from '../shared/transfers/minor-limits'

/** The lists of a transfer to a registered payee: who gets the money, who pays, and what a minor may send. */
export const payeeTransferData = screenData({
  nodes: {
    Account: {
      list: true,
      interface: 'AccountDtls',
      fields: {
        AccNum: field.text(),
        PayeeName: field.text(),
        BankName: field.text(),
        PayeeNickName: field.text(),
        Payeeifsc: field.text(),
        ...debitLine,
      },
    },
    accounts: debitCards,
    minor: minorLimitsNode,
  },
  containers: {
    benef_to_list: {
      type: 'LIST',
      nodes: ['Account'],
      elements: ['Account__PayeeName', 'Account__PayeeNickName', 'Account__BankName', 'Account__AccNum'],
      paginationstyle: 'NONE',
    },
    ...debitContainers,
    transLmts: minorLimitsTable,
    entry: { type: 'FORM', others: { amt: {}, desc: {}, searchPayee: {} } },
  },
})
