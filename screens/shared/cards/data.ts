import { textFields } from '#page'

/** The cards on the table. Their full numbers are no part of a screen's data. */
export const facesData = {
  nodes: {
    DebitCrd: { list: true, interface: 'DebitCardDtls', fields: textFields('mskCardNb', 'AtmLmtAstrix', 'clntSrchNm') },
  },
  containers: { debitcard_list: { type: 'LIST', nodes: ['DebitCrd'], paginationstyle: 'NONE' } },
} as const

/** The same, with the lines of a service's card field. */
export const serviceData = {
  nodes: { ...facesData.nodes, CardLine: { list: true, fields: textFields('mskCardNb') } },
  containers: { ...facesData.containers, cardnum_list: { type: 'LIST', nodes: ['CardLine'], paginationstyle: 'NONE' } },
} as const
