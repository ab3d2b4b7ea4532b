/** The service under which mandate holders are checked. */
export const bookAndStatus = 'Cheque_Book_request_Cheque_Status_Inquiry'
