import { startOfDay } from 'date-fns'
import type { Days } from '../shared/controls/kit'

export interface FinancialYear extends Days {
  /** "2024-25" */
  readonly nextYear: string
}

const april = 3

/** The last financial year, and the running one up to today. */
export function certificateYears(today: Date): [last: FinancialYear, running: FinancialYear] {
  const running = today.getFullYear() - (today.getMonth() < april ? 1 : 0)
  const from = (start: number, to: Date): FinancialYear => ({
    nextYear: `${start}-${(start + 1) % 100}`,
    from: new Date(start, april, 1),
    to,
  })
  return [from(running - 1, new Date(running, april, 0)), from(running, startOfDay(today))]
}
