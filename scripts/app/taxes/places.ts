/** The step in which an OTP is typed, without its `_main_div`. Both payment pages have it. */
export const otpStep = (onPhone: boolean): string => (onPhone ? 'otp_row' : 'otpmainrowgst')

/** The steps of the page that pays one challan. Only the web has an `offer`. */
export const singlePlaces = (onPhone: boolean): Record<'details' | 'summary' | 'offer' | 'receipt', string> => ({
  details: onPhone ? 'detailsgstrow_main_div' : 'detailsrowtransfer_main_div',
  summary: 'summarygstrow_main_div',
  offer: 'details_confirmgst_otp_main_div',
  receipt: onPhone ? 'successrowgst_main_div' : 'successrow_main_div',
})
