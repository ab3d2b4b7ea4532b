const april = 3

/** The last financial year and the running one, like "2024-2025". A financial year begins on 1 April. */
export function taxYears(today: Date): [last: string, running: string] {
  const start = today.getFullYear() - (today.getMonth() < april ? 1 : 0)
  return [`${start - 1}-${start}`, `${start}-${start + 1}`]
}
