/*
 * Gathers the wording for debit cards in four languages, and borrows `unknown` from the texts of
 * requests.
 */
import { texts as requests } from '../requests/texts'

/**
 * `unknown` is the same object that the requests use, so a change of its wording there shows here
 * too.
 */
export const texts = {
  card: { en: 'Debit card', hi: 'डेबिट कार्ड', ka: 'ಡೆಬಿಟ್ ಕಾರ್ಡ್', ta: 'டெபிட் கார்டு' },
  cards: { en: 'Debit cards', hi: 'डेबिट कार्ड', ka: 'ಡೆಬಿಟ್ ಕಾರ್ಡ್‌ಗಳು', ta: 'டெபிட் கார்டுகள்' },
  pick: { en: 'Choose this card', hi: 'यह कार्ड चुनें', ka: 'ಈ ಕಾರ್ಡ್ ಆಯ್ಕೆಮಾಡಿ', ta: 'இந்தக் கார்டைத் தேர்ந்தெடு' },
  /** What a card may do. */
  allowed: { en: 'Allowed', hi: 'अनुमति है', ka: 'ಅನುಮತಿ', ta: 'அனுமதி' },
  restricted: { en: 'Restricted', hi: 'प्रतिबंधित', ka: 'ನಿರ್ಬಂಧ', ta: 'தடை' },
  unknown: requests.unknown,
  toCards: { en: 'Back to my cards', hi: 'मेरे कार्ड पर लौटें', ka: 'ನನ್ನ ಕಾರ್ಡ್‌ಗಳಿಗೆ ಹಿಂತಿರುಗಿ', ta: 'என் கார்டுகளுக்குத் திரும்பு' },
}
