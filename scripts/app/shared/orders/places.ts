/** A button for each way to sign off, by the ids of their bars. Its page part: `SignOffBars`. */
export const signOffBars = {
  otp: 'sendotprow_navbar_ul',
  mpin: 'sendmpinrow_navbar_ul',
  face: 'sendfrsrow_navbar_ul',
} as const
