/** Mobile numbers on the pages where customers who live abroad enrol: other countries' numbers are of other lengths. */
interface MobileFault {
  readonly message: 'POPMSG_ID_177' | 'POPMSG_ID_460' | 'POPMSG_ID_461'
  readonly empties?: boolean
  readonly refocuses?: boolean
}

/** The customer's type is "NRI", "other", or empty when the bank has not told it. */
export function foreignMobileFault(value: string, customerType = ''): MobileFault | undefined {
  if (value === '') return undefined
  if (/\D|^0+$/.test(value)) return { message: 'POPMSG_ID_177', empties: true, refocuses: true }
  if (/^91[0-5]\d{9}$/.test(value)) return { message: 'POPMSG_ID_177', refocuses: true }
  if (customerType === 'NRI') return value.length < 10 ? { message: 'POPMSG_ID_460' } : undefined
  return customerType && value.length < 12 ? { message: 'POPMSG_ID_461' } : undefined
}
