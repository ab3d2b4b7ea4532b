/**
 * Holds the panel ids that cancelling closes, and the id of the list whose ticked rows are read.
 */
export const dialogIds = { save: 'savetemplate', list: 'showtemplates' } as const
export const listTable = 'fgp_templatetbl_table'
