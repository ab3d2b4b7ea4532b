/*
 * Tells the bill screens which lists they hold. Each node gives the fields of one kind of line,
 * and each container names the node whose lines it repeats, so a string in `nodes` must equal a
 * key of the `nodes` object beside it. The markup builds its ids from the same names, as in
 * `ViewPayBills__billerNickName_0`.
 */
import { screenData, textFields } from '#page'
import { payingLines, wholeList } from '../shared/payments/data'

const BillerDropDown = {
  list: true,
  interface: 'BillerList',
  fields: textFields('BillerListVal', 'BillerListDesc', 'BillerListNote'),
} as const
const ViewPayBills = {
  list: true,
  interface: 'ViewBillService',
  fields: textFields('billerNickName', 'billerFullName', 'auth1'),
} as const
const selectbillerlist = { ...wholeList, nodes: ['BillerDropDown'] } as const
const billers = { ...wholeList, nodes: ['ViewPayBills'] } as const

export const addBillerData = screenData({ nodes: { BillerDropDown }, containers: { selectbillerlist } })
export const billMenuData = screenData({ nodes: { ViewPayBills }, containers: { billers } })
export const instantBillData = screenData({
  nodes: { BillerDropDown, AccountDtls: payingLines },
  containers: { selectbillerlist, selaccnumberlist: { ...wholeList, nodes: ['AccountDtls'] } },
})
export const registeredBillData = screenData({
  nodes: { ViewPayBills, ViewPayBillsAccNo: payingLines },
  containers: { billers, selaccnumberlist: { ...wholeList, nodes: ['ViewPayBillsAccNo'] } },
})
/**
 * The lists above take their paging from `wholeList`; this one is paged, 25 lines at a time.
 */
export const historyData = screenData({
  nodes: {
    HistoryList: { list: true, fields: textFields('transDt', 'transId', 'paymentAmount', 'billerId', 'transStatus') },
  },
  containers: { PaymentList: { type: 'LIST', paginationstyle: 'APPEND', pagesize: 25, nodes: ['HistoryList'] } },
})
