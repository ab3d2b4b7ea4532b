import { screenData, textFields } from '#page'

const lines = {
  list: true,
  fields: textFields(
    'bookingDateTime',
    'description',
    'instrumentNumber',
    'creditDebitIndicator',
    'transactionAmount',
    'withdrawal',
    'deposit',
    'balanceAmount',
  ),
} as const
const accounts = { list: true, fields: textFields('acctId', 'note') } as const
const choices = {
  TransactionTypeData: { list: true, fields: textFields('txnType') },
  month: { list: true, fields: textFields('monthName') },
} as const

const whole = <const Node extends string>(node: Node) =>
  ({ type: 'LIST', nodes: [node], paginationstyle: 'NONE' }) as const
const paged = <const Node extends string>(node: Node) =>
  ({ type: 'LIST', nodes: [node], paginationstyle: 'APPEND', pagesize: 20 }) as const
const chosenFrom = { txntypeList2: whole('TransactionTypeData'), monthcalcontainer: whole('month') }

export const webData = screenData({
  nodes: {
    ...choices,
    account: lines,
    accountCA: lines,
    AccntDatatwo: accounts,
    AccntDatathree: accounts,
  },
  containers: {
    ...chosenFrom,
    periodList: paged('account'),
    searchList: paged('accountCA'),
    acclisttwo: whole('AccntDatatwo'),
    acclistthree: whole('AccntDatathree'),
  },
})

export const phoneData = screenData({
  nodes: { ...choices, account: lines, accountCA: lines },
  containers: {
    ...chosenFrom,
    container_list_3: paged('account'),
    recentRowtransactionListconstainer: paged('accountCA'),
  },
})

export const taxData = screenData({
  nodes: { Datedet: { list: true, fields: textFields('reqyr') } },
  containers: { yearlist: whole('Datedet') },
})
