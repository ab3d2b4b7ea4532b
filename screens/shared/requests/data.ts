import { textFields } from '#page'

/** The accounts of an `AccountField`. */
export const accountData = {
  nodes: { AcctData: { list: true, interface: 'AccountListIface', fields: textFields('acctId', 'note') } },
  containers: { accountlist: { type: 'LIST', nodes: ['AcctData'], paginationstyle: 'NONE' } },
} as const
