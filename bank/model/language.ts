import type { Customer } from './customer'
import { customersHave } from './records'

export const languages = ['en', 'hi', 'ka', 'ta'] as const
type Language = (typeof languages)[number]
declare global {
  interface CustomerRecords {
    /** What `LanguagePref` has told last. */
    language: Language
  }
}
customersHave('language', () => 'en')

/** A text in the language that this customer reads, or in English for whoever is unknown. */
export const inWordsOf = (customer: Customer | undefined, texts: Readonly<Record<Language, string>>): string =>
  texts[customer?.language ?? 'en']
