/*
 * Derives both periods from one number, the year in which the running financial year starts, so
 * that the second begins the day after the first ends.
 */
import { startOfDay } from 'date-fns'
import { financialYear, firstDayOf, lastDayOf, yearName } from '../shared/controls/financial-year'
import type { Days } from '../shared/controls/kit'

export interface FinancialYear extends Days {
  /** "2024-25" */
  readonly nextYear: string
}

/** The last financial year, and the running one up to today. */
export function certificateYears(today: Date): [last: FinancialYear, running: FinancialYear] {
  const running = financialYear(today)
  const from = (start: number, to: Date): FinancialYear => ({
    nextYear: yearName(start),
    from: firstDayOf(start),
    to,
  })
  // On 1 April 2025 `running` is 2025: 2024-25 is given in full, and 2025-26 as that single day.
  return [from(running - 1, lastDayOf(running - 1)), from(running, startOfDay(today))]
}
