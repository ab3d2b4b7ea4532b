/*
 * Declares the shape of the data for IPO registration, application and order history. Each
 * declaration gives its nodes with their text fields, then the containers that list those nodes by
 * name.
 */
import { screenData, textFields } from '#page'

const whole = { type: 'LIST', paginationstyle: 'NONE' } as const
const Account = { list: true, fields: textFields('AccNb', 'balance') } as const
/**
 * Refers to `Account` by name, so a screen that takes this container must declare that node as
 * well, as registration and application do.
 */
const selaccnumberlist = { ...whole, nodes: ['Account'] } as const

export const registrationData = screenData({
  nodes: {
    Account,
    DepositoryName: { list: true, fields: textFields('name') },
    BenefDetails: {
      list: true,
      fields: textFields('AccNumber', 'DpName', 'NickName', 'RegDate', 'DpId', 'ClientId', 'InvestorName'),
    },
  },
  containers: {
    selaccnumberlist,
    depositories: { ...whole, nodes: ['DepositoryName'] },
    ipobenDtls_list: { ...whole, nodes: ['BenefDetails'] },
  },
})

/**
 * `BenefDetails` has two fields here and seven in the registration. They are separate declarations
 * under one name, so a field added to one does not reach the other.
 */
export const applicationData = screenData({
  nodes: {
    Account,
    BenefDetails: { list: true, fields: textFields('NickName', 'note') },
    IssueDetails: { list: true, fields: textFields('IssueName') },
    InvestCategory: { list: true, fields: textFields('InvestCategory', 'note') },
  },
  containers: {
    selaccnumberlist,
    IPObdList: { ...whole, nodes: ['BenefDetails'] },
    IPOnameList: { ...whole, nodes: ['IssueDetails'] },
    IPOinvestorcategorychangeList: { ...whole, nodes: ['InvestCategory'] },
  },
})

export const historyData = screenData({
  nodes: {
    OrderDtlsList: {
      list: true,
      fields: textFields('ApplicationId', 'ApplicationDate', 'DpName', 'Status', 'CutOffTime', 'DpId'),
    },
  },
  containers: { orders: { ...whole, nodes: ['OrderDtlsList'] } },
})
