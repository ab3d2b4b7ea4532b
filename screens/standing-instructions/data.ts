import { screenData, textFields } from '#page'
import { wholeList } from '../shared/payments/data'

const accounts = {
  DebitCrd: { list: true, interface: 'DebitCardDtls', fields: textFields('cardNb', 'note') },
  transfertypeval: { list: true, interface: 'TransferTypeDtls', fields: textFields('transfertype') },
} as const
const accountLists = {
  fromAccountList: { ...wholeList, nodes: ['DebitCrd'] },
  fromTransferList: { ...wholeList, nodes: ['transfertypeval'] },
} as const
const paymode = { list: true, interface: 'PaymentMode', fields: textFields('modetype') } as const
const paymentmodeList = { ...wholeList, nodes: ['paymode'] } as const

export const createData = screenData({
  nodes: {
    ...accounts,
    paymode,
    purposetypeval: { list: true, interface: 'PurposeTypeDtls', fields: textFields('purposetype') },
    sepcificDtls: { list: true, interface: 'AccountDetails', fields: textFields('name', 'note') },
  },
  containers: {
    ...accountLists,
    paymentmodeList,
    purposeList: { ...wholeList, nodes: ['purposetypeval'] },
    toAccountList: { ...wholeList, nodes: ['sepcificDtls'] },
  },
})

export const viewData = screenData({
  nodes: {
    ...accounts,
    enquiretStdInstrRes: {
      list: true,
      interface: 'QueryStandingInstructions',
      fields: textFields(
        'id',
        'counterpartyIban',
        'instructedAmount',
        'instructedCurrency',
        'startDate',
        'endDate',
        'priority',
      ),
    },
  },
  containers: { ...accountLists, QueryStandingInstructions: { ...wholeList, nodes: ['enquiretStdInstrRes'] } },
})

export const amendData = screenData({ nodes: { paymode }, containers: { paymentmodeList } })
