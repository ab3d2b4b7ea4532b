/*
 * Defines the lists that the two searches and their result pages are bound to. The search
 * definitions join the account and choice lists with a paged list of entries, while the result
 * definitions hold the paged list alone.
 */
import { screenData, textFields } from '#page'

const choices = {
  nodes: {
    AcctData: { list: true, fields: textFields('acctId', 'note') },
    benfdet: { list: true, fields: textFields('val', 'desc') },
  },
  accounts: { type: 'LIST', nodes: ['AcctData'], paginationstyle: 'NONE' },
  others: { type: 'LIST', nodes: ['benfdet'], paginationstyle: 'NONE' },
} as const
/**
 * Entries are added to the list in pages of 25, so 60 transfers make pages of 25, 25 and 10.
 */
const paged = { type: 'LIST', paginationstyle: 'APPEND', pagesize: 25 } as const
const txnDtls = { list: true, fields: textFields('txnDate', 'txAmt', 'txnRefNo', 'txnType', 'credit_account') } as const
const enquiryDtls = {
  list: true,
  fields: textFields('txnInidate', 'txnId', 'toAcc', 'txnAmt', 'txnStatus', 'txnRsn'),
} as const

export const historyData = screenData({
  nodes: { ...choices.nodes, txnDtls },
  containers: { acclist: choices.accounts, benflist: choices.others, txnDtls: { ...paged, nodes: ['txnDtls'] } },
})
/**
 * The node is the same as in historyData, but its container has another name, so a list bound to
 * `txnDtls` as container doesn't fit this definition.
 */
export const historyResultData = screenData({
  nodes: { txnDtls },
  containers: { transferBankContainerList: { ...paged, nodes: ['txnDtls'] } },
})

export const scheduledData = screenData({
  nodes: { ...choices.nodes, enquiryDtls },
  containers: {
    acclist: choices.accounts,
    Schedulerhislisttrasdts: choices.others,
    htmlinjectionlist: { ...paged, nodes: ['enquiryDtls'] },
  },
})
/**
 * Here the container keeps the name it has in scheduledData, so one list part can serve both
 * definitions.
 */
export const scheduledResultData = screenData({
  nodes: { enquiryDtls },
  containers: { htmlinjectionlist: { ...paged, nodes: ['enquiryDtls'] } },
})
