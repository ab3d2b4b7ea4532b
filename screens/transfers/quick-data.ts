/*
 * Describes the data of the two quick transfers. Both rest on the same nodes and containers: the
 * account that pays, the limits of a minor and the entry form, with no list of payees because the
 * payee is typed in.
 */
import { screenData } from '#page'
import { accountTypeData } from '../shared/payees/fields'
import { ifscSearchData } from '../shared/payees/ifsc'
import { debitCards, debitContainers, debitLine } from '../shared/transfers/debit-data'
import { minorLimitsNode, minorLimitsTable } from '../shared/transfers/minor-limits'

const nodes = {
  Account: { list: true, interface: 'AccountDtls', fields: debitLine },
  accounts: debitCards,
  minor: minorLimitsNode,
} as const
const containers = {
  ...debitContainers,
  transLmts: minorLimitsTable,
  entry: { type: 'FORM', others: { amt: {}, desc: {} } },
} as const

export const quickWithinData = screenData({ nodes, containers })
/**
 * The transfer to another bank also needs the IFSC search and the account type. Later spreads win,
 * so a node of theirs called `minor`, for instance, would replace the shared one.
 */
export const quickOtherData = screenData({
  nodes: { ...nodes, ...ifscSearchData.nodes, ...accountTypeData.nodes },
  containers: { ...containers, ...ifscSearchData.containers, ...accountTypeData.containers },
})
