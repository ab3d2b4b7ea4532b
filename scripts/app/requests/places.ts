/** The ids in which some requests differ from the others. */
export const variantPlaces = { form: 'CAV_DetailsRow_main_div' }
export const balancePlaces = {
  form: 'BCC_DetailsRow_main_div',
  done: 'BCC_SuccessRow_main_div',
  reference: 'BCC_ReferenceNumber',
  time: 'BCC_reqDate',
}
export const notBlockedStep = 'failure_page_main_div'
/** The case is open, but the certificate could not be made. */
export const withoutFileStep = 'without_file_main_div'
