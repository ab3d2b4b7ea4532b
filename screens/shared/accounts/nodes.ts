import { textFields } from '#page'
import { writeToUs } from '../../fragments'

const transactionFields = textFields('description', 'bookingDateTime', 'transactionAmount', 'creditDebitIndicator')

/** What the lists of the home and of the dashboard have in common. Amounts arrive as the customer reads them. */
export const accountNodes = {
  DepositAc: {
    list: true,
    interface: 'DepositAc',
    fields: textFields('Accum', 'availbal', 'acctTp', 'mtrtyDt', 'numOfDays'),
  },
  account: { list: true, interface: 'getDigiAccStmtDummy_Res', fields: transactionFields },
  accountCA: { list: true, interface: 'getDigiAccStmtDummy_Res', fields: transactionFields },
  ...writeToUs.nodes,
} as const
