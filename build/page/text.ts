/** The languages of the bank. `ka` is the file code of Kannada. */
export const languages = ['en', 'hi', 'ka', 'ta'] as const
export type Language = (typeof languages)[number]

/** What a browser and a screen reader call them: "ka" would be Georgian. */
export const languageTag: Record<Language, string> = { en: 'en', hi: 'hi', ka: 'kn', ta: 'ta' }

/** One text in the four languages, side by side. */
export type Text = Readonly<Record<Language, string>>

/** A text that reads the same everywhere: names, numbers, signs. */
export const same = (text: string): Text => ({ en: text, hi: text, ka: text, ta: text })

export const isText = (value: unknown): value is Text =>
  typeof value === 'object' && value !== null && 'en' in value && 'ta' in value
