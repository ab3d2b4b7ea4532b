import { field, screenData } from '#page'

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
        AccNb: field.text(),
        AccNote: field.text(),
      },
    },
    accounts: {
      list: true,
      interface: 'AccountList',
      fields: { acctId: field.text(), avlBal: field.text(), clntSrchNm: field.text(), acctTp: field.text() },
    },
  },
  containers: {
    benef_list: {
      type: 'LIST',
      nodes: ['Account'],
      elements: ['Account__AccNum', 'Account__AvlBal', 'Account__AccName'],
      paginationstyle: 'NONE',
    },
    selaccnumberlist: {
      type: 'LIST',
      nodes: ['Account'],
      elements: ['Account__AccNb', 'Account__AccNote'],
      paginationstyle: 'NONE',
    },
    fromacc_list: {
      type: 'LIST',
      nodes: ['accounts'],
      elements: ['accounts__acctId', 'accounts__avlBal', 'accounts__acctTp'],
      paginationstyle: 'NONE',
    },
    entry: { type: 'FORM', others: { amt: {}, desc: {}, toaccnum: {}, details_toaccNum: {}, details_toaccType: {} } },
  },
})
