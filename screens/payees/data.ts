import { screenData, textFields } from '#page'
import { ifscSearchData } from '../shared/payees/ifsc'

export const addPayeeData = screenData({
  nodes: {
    ...ifscSearchData.nodes,
    AccType: { list: true, interface: 'BenfAccType', fields: textFields('type') },
    PrefMode: { list: true, interface: 'BenfAccType', fields: textFields('mode') },
  },
  containers: {
    ...ifscSearchData.containers,
    AccPopList: { type: 'LIST', nodes: ['AccType'], paginationstyle: 'NONE' },
    PrefPopList: { type: 'LIST', nodes: ['PrefMode'], paginationstyle: 'NONE' },
  },
})

export const payeeListData = screenData({
  nodes: {
    beneficiaryDtls: {
      list: true,
      interface: 'manageBenfList',
      fields: textFields(
        'beneficiaryName',
        'nickName',
        'beneficiaryAccountNo',
        'beneficiaryIfsc',
        'beneficiaryBankName',
      ),
    },
  },
  containers: { manageBen_list: { type: 'LIST', nodes: ['beneficiaryDtls'], paginationstyle: 'NONE' } },
})
