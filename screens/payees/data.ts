/*
 * Declares the data nodes and list containers for adding a payee and for listing saved payees. The
 * first definition joins the shared IFSC search and account type pieces to one list of its own;
 * the second stands alone.
 */
import { screenData, textFields } from '#page'
import { accountTypeData } from '../shared/payees/fields'
import { ifscSearchData } from '../shared/payees/ifsc'

/**
 * The own entries come after the spreads, so PrefMode and PrefPopList would replace shared entries
 * of the same name.
 */
export const addPayeeData = screenData({
  nodes: {
    ...ifscSearchData.nodes,
    ...accountTypeData.nodes,
    PrefMode: { list: true, interface: 'BenfAccType', fields: textFields('mode') },
  },
  containers: {
    ...ifscSearchData.containers,
    ...accountTypeData.containers,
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
