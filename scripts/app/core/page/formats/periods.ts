/** The bank writes "48 Months" in English; customers read it in their language. Any other text stays as it is. */
export function shownPeriod(period: string, language = document.documentElement.lang): string {
  if (language === 'en') return period
  return period.replace(/(\d+) *(day|week|month|year)s?\b/gi, (_all, count: string, unit: string) =>
    new Intl.NumberFormat(`${language}-IN`, { style: 'unit', unit: unit.toLowerCase(), unitDisplay: 'long' }).format(
      Number(count),
    ),
  )
}
