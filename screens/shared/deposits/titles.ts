import type { Text } from '#page'

/** What the menus and the search call the screen. */
export const changeMaturity: Text = {
  en: 'Change the maturity instruction',
  hi: 'परिपक्वता निर्देश बदलें',
  ka: 'ಮುಕ್ತಾಯ ಸೂಚನೆ ಬದಲಿಸಿ',
  ta: 'முதிர்வு அறிவுறுத்தலை மாற்று',
}
