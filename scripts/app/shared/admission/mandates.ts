import type { MandateService } from '#core'

/** Under which mandate holders are checked: at the door of a screen, and for each account there. */
export const bookAndStatus = 'Cheque_Book_request_Cheque_Status_Inquiry' satisfies MandateService
export const stopping = 'Stop_Cheque_Pay_Inquiry' satisfies MandateService
export const cashDelivery = [
  'Door_Step_Banking',
  'Door_Step_Banking-Cash_Delivery_Request',
] as const satisfies MandateService
export const cashPickup = [
  'Door_Step_Banking',
  'Door_Step_Banking-Cash_Pick_up_Request',
] as const satisfies MandateService
export const gstReport = ['GST_PAYMENTS', 'GST_PAYMENTS-Reports'] as const satisfies MandateService
