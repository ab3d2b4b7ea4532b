import { screenData, textFields } from '#page'

/** The lists that the pickers, the entries and the attachments of the developers' page paint. */
export const controlsData = screenData({
  nodes: {
    Search: {
      nodes: {
        Bank: { list: true, fields: textFields('name') },
        Branch: { list: true, fields: textFields('name', 'ifsc') },
      },
    },
    SoughtBank: { list: true, fields: textFields('name') },
    Operator: { list: true, fields: textFields('name') },
    Booking: { list: true, fields: textFields('day', 'text', 'amount', 'reference', 'balance') },
    Paper: { list: true, fields: textFields('DocName') },
  },
  containers: {
    banks: { type: 'LIST', nodes: ['Bank'], paginationstyle: 'NONE' },
    branches: { type: 'LIST', nodes: ['Branch'], paginationstyle: 'NONE' },
    soughtBanks: { type: 'LIST', nodes: ['SoughtBank'], paginationstyle: 'NONE' },
    operators: { type: 'LIST', nodes: ['Operator'], paginationstyle: 'NONE' },
    bookings: { type: 'LIST', nodes: ['Booking'], paginationstyle: 'APPEND', pagesize: 6 },
    fields: { type: 'FORM', others: { fixedChoices: { type: 'DROPDOWN', lookandfeel: 'GENERIC', autocomplete: 'Y' } } },
    papers: { type: 'LIST', nodes: ['Paper'], paginationstyle: 'NONE' },
  },
})
