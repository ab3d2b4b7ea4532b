interface DayOps {
  fnNoofdays: (date: string) => number
  fntotaldats: (from: string, to: string) => number
  getAgeInsurance: (dateOfBirth: string) => number
  getAge: (dateOfBirth: string) => number
  calculateAge: (dateOfBirth: Date) => number
  /** Days from a day as fields show it to the bank's own. */
  dayDiff: (date: string) => number
}
declare global {
  interface MorvaneApp extends DayOps {}
}
export {}
