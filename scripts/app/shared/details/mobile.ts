/** A number of India as customers read it. The country code stays on its line. */
export const shownMobile = (number: string): string => number.replace(/^\+?91(?=\d{10}$)/, '+91\u00A0')
