/*
 * Builds the data of a request's terms as a record that maps a file name to its paragraphs, one
 * entry for each language.
 */
import type { Text } from '#page'

/**
 * The key picks the language of each paragraph and the value ends the file name: `loan` gives
 * `loanHindi`, filled from the `hi` texts.
 */
const languages = { en: '', hi: 'Hindi', ka: 'Kannada', ta: 'Tamil' } as const

/**
 * Goes last in each file, so even a call without paragraphs gives one.
 */
const ofEveryRequest: Text = {
  en: 'You confirm that what you have entered is correct. The bank may refuse a request that does not agree with its records.',
  hi: 'आप पुष्टि करते हैं कि आपने जो दर्ज किया है वह सही है। जो अनुरोध बैंक के रिकॉर्ड से मेल नहीं खाता, उसे बैंक अस्वीकार कर सकता है।',
  ka: 'ನೀವು ನಮೂದಿಸಿರುವುದು ಸರಿಯಾಗಿದೆ ಎಂದು ದೃಢೀಕರಿಸುತ್ತೀರಿ. ತನ್ನ ದಾಖಲೆಗಳಿಗೆ ಹೊಂದದ ವಿನಂತಿಯನ್ನು ಬ್ಯಾಂಕ್ ತಿರಸ್ಕರಿಸಬಹುದು.',
  ta: 'நீங்கள் உள்ளிட்டவை சரியானவை என்று உறுதிசெய்கிறீர்கள். தன் பதிவுகளுடன் பொருந்தாத கோரிக்கையை வங்கி மறுக்கலாம்.',
}

/** The four data files of a request's terms: its own paragraphs, then the one that all have. */
export const termsFiles = (name: string, ...paragraphs: readonly Text[]): Record<string, string[]> =>
  Object.fromEntries(
    Object.entries(languages).map(([language, suffix]) => [
      name + suffix,
      [...paragraphs, ofEveryRequest].map((text) => text[language as keyof typeof languages]),
    ]),
  )
