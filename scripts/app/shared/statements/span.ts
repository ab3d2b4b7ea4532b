/** An account and two days, as their fields show them. */
export interface Span {
  readonly account: string
  readonly from: string
  readonly to: string
}

/** The bank names both forms before the sign-in. Without that answer a day must still not go out as it is shown. */
const shownForm = (): string => gAppContext.AppDateFormat ?? 'dd-MMM-yyyy'
const bankForm = (): string => gAppContext.ESBDateFormat ?? 'yyyy-MM-dd'
export const bankDay = (day: string): string => morvane.util.formatDate(day, shownForm(), bankForm())
export const shownDay = (day: string): string => morvane.util.formatDate(day, bankForm(), shownForm())
