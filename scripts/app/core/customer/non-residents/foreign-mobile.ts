/** Mobile numbers on the pages where customers who live abroad enrol: other countries' numbers are of other lengths. */
type MobileFault = 'POPMSG_ID_177' | 'POPMSG_ID_460' | 'POPMSG_ID_461'

/** The message that refuses a number. The customer's type is "NRI", "other", or empty when the bank has not told it. */
export function foreignMobileFault(value: string, customerType = ''): MobileFault | undefined {
  if (value === '') return undefined
  if (/\D|^0+$|^91[0-5]\d{9}$/.test(value)) return 'POPMSG_ID_177'
  if (customerType === 'NRI') return value.length < 10 ? 'POPMSG_ID_460' : undefined
  return customerType && value.length < 12 ? 'POPMSG_ID_461' : undefined
}
