/** What a new payee can get in one transfer, in rupees, until they have been one for so long. The bank holds to it. */
export const firstLimits = [
  { minutes: 30, most: 5_000 },
  { minutes: 24 * 60, most: 25_000 },
  { minutes: 48 * 60, most: 50_000 },
] as const
