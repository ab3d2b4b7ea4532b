/** The two lists of papers that a request can have, by the ids of their fields. */
export const paperFields = {
  proof: { picker: 'BCC_IDProof', input: 'uploadIDProof' },
  certificate: { picker: 'BCC_fileType', input: 'uploadCertificate' },
} as const
export type PaperKind = keyof typeof paperFields

export const callOffer = 'callButton_ctrl_div'
export const acceptance = 'closureAcceptance'
const papersStep = 'IDProofSection_main_div'
const numbered = { reference: 'BCC_ReferenceNumber', time: 'BCC_reqDate' }

/** Where the pages depart from the ids of every request. */
export const places = {
  mobile: { form: 'dormantAccPage_main_div' },
  name: numbered,
  address: { ...numbered, form: 'Address_main_div', extra: { id: papersStep, at: 1 } },
  dormant: { form: 'dormantAccPage_main_div' },
  closure: { form: 'accClosurePage_main_div' },
  email: { extra: { id: papersStep, at: 2 } },
  unsigned: {
    ...numbered,
    form: 'BCC_DetailsRow_main_div',
    done: 'BCC_SuccessRow_main_div',
    formBar: 'BCC_ButtonRow1_navbar_ul',
    doneBar: 'BCC_ButtonRow2_navbar_ul',
  },
} as const
