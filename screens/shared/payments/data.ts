import { textFields } from '#page'

/** The list of a `PayingAccount`, for the page's `screenData`: a node of any name, and a container on it. */
export const payingLines = { list: true, fields: textFields('acctId', 'AccNo', 'avlBal') } as const
export const wholeList = { type: 'LIST', paginationstyle: 'NONE' } as const
