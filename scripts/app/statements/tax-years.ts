import { financialYear } from '../shared/controls/financial-year'

/** The last financial year and the running one, like "2024-2025". */
export function taxYears(today: Date): [last: string, running: string] {
  const start = financialYear(today)
  return [`${start - 1}-${start}`, `${start}-${start + 1}`]
}
