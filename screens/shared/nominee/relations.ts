import type { Text } from '#page'

/** The bank keeps them under their English names. */
export const relations: readonly Text[] = [
  { en: 'Spouse', hi: 'जीवनसाथी', ka: 'ಸಂಗಾತಿ', ta: 'வாழ்க்கைத் துணை' },
  { en: 'Son', hi: 'बेटा', ka: 'ಮಗ', ta: 'மகன்' },
  { en: 'Daughter', hi: 'बेटी', ka: 'ಮಗಳು', ta: 'மகள்' },
  { en: 'Father', hi: 'पिता', ka: 'ತಂದೆ', ta: 'தந்தை' },
  { en: 'Mother', hi: 'माता', ka: 'ತಾಯಿ', ta: 'தாய்' },
  { en: 'Brother', hi: 'भाई', ka: 'ಸಹೋದರ', ta: 'சகோதரர்' },
  { en: 'Sister', hi: 'बहन', ka: 'ಸಹೋದರಿ', ta: 'சகோதரி' },
  { en: 'Other', hi: 'अन्य', ka: 'ಇತರೆ', ta: 'மற்றவர்' },
]
