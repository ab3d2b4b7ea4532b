/** The customer's address on record, as the bank takes it. */
export function addressOnRecord(): string {
  const { addrLn1, addrLn2, addrLn3, city, state, pnCd, cntry } = gCustomerContext
  const lines = [addrLn1, addrLn2, addrLn3, city, state, pnCd].filter(Boolean)
  return lines.map((line) => `${line},`).join('') + (cntry ?? '')
}

export const shownAddress = (): string => addressOnRecord().replaceAll(',', ', ').replaceAll(/ +/g, ' ')
