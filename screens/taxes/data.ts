/*
 * Declares the lists that the GST screens work with: nodes name the fields of a record, and
 * containers name the nodes they show. The screens for one challan and for several share the
 * paying accounts, while the report has a shorter account list of its own.
 */
import { screenData, textFields } from '#page'
import { payingLines, wholeList } from '../shared/payments/data'

/**
 * The name of this constant becomes the container's key below, and `AccountAndMode` asks for that
 * key, so renaming it here breaks the link.
 */
const AccountListIface = { ...wholeList, nodes: ['AcctData'] } as const

export const singleData = screenData({ nodes: { AcctData: payingLines }, containers: { AccountListIface } })

/**
 * The three challan lists differ in their fields: the address is `EmailID` in the first but
 * `Email` in the second, and only the third has a status and a reason.
 */
export const challansData = screenData({
  nodes: {
    AcctData: payingLines,
    GSTUploadChallan: { list: true, fields: textFields('CPIN', 'Amount', 'MobileNumber', 'EmailID') },
    GSTUploadChallanConfirm: { list: true, fields: textFields('CPIN', 'Amount', 'MobileNumber', 'Email') },
    GSTUploadChallanSuccess: {
      list: true,
      fields: textFields('Amount', 'CPIN', 'DateTime', 'TxnRefNo', 'TxnStatus', 'Reason'),
    },
  },
  containers: {
    AccountListIface,
    container_table_1: { ...wholeList, nodes: ['GSTUploadChallan'] },
    challansToConfirm: { ...wholeList, nodes: ['GSTUploadChallanConfirm'] },
    challanResults: { ...wholeList, nodes: ['GSTUploadChallanSuccess'] },
  },
})

/**
 * Here `AcctData` has just `acctId` and `note`, not the fields of `payingLines`. The report rows
 * are appended by pages of 25, so 60 rows make pages of 25, 25 and 10.
 */
export const reportData = screenData({
  nodes: {
    AcctData: { list: true, fields: textFields('acctId', 'note') },
    DateFlag: { list: true, fields: textFields('DPeriod') },
    Report: {
      list: true,
      fields: textFields(
        'bookingDateTime',
        'description',
        'transactionAmount',
        'instrumentNumber',
        'mode',
        'cpin',
        'mobileNo',
        'emailID',
      ),
    },
  },
  containers: {
    acclisttwo: { ...wholeList, nodes: ['AcctData'] },
    acclistthreedate: { ...wholeList, nodes: ['DateFlag'] },
    recentRowtransactionListconstainer: { type: 'LIST', paginationstyle: 'APPEND', pagesize: 25, nodes: ['Report'] },
  },
})
