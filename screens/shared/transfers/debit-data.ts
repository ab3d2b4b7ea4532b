import { field } from '#page'

/** Who pays, in the data of every transfer page: the web's list shares the node `Account` with the page's own. */
export const debitLine = { AccNb: field.text(), AccNote: field.text() }
export const debitCards = {
  list: true,
  interface: 'AccountList',
  fields: { acctId: field.text(), avlBal: field.text(), clntSrchNm: field.text(), acctTp: field.text() },
} as const
export const debitContainers = {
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
} as const
