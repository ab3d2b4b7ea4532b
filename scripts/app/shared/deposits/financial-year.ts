/** The calendar year in which the running financial year began, on 1 April. */
export const financialYear = (today: Date): number => today.getFullYear() - (today.getMonth() < 3 ? 1 : 0)
