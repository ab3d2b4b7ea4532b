/** The fourth letter of a PAN tells what kind of holder it has: P is a person. */
export const isPersonsPan = (pan: string): boolean => /^[a-z]{3}p[a-z]\d{4}[a-z]$/i.test(pan)
