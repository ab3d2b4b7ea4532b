const april = 3

/** The year in which the financial year of this day began, on 1 April. */
export const financialYear = (day: Date): number => day.getFullYear() - (day.getMonth() < april ? 1 : 0)
export const firstDayOf = (year: number): Date => new Date(year, april, 1)
export const lastDayOf = (year: number): Date => new Date(year + 1, april, 0)
/** "2024-25" */
export const yearName = (year: number): string => `${year}-${(year + 1) % 100}`
