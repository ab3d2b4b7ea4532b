import type { Text } from '#page'
import type { IconName } from '../fragments'

/** The categories with a text and a picture of ours. The bill desk may spell them in other letters, and have more. */
export const categories: Readonly<Record<string, { readonly icon: IconName; readonly label: Text }>> = {
  Electricity: { icon: 'electricity', label: { en: 'Electricity', hi: 'बिजली', ka: 'ವಿದ್ಯುತ್', ta: 'மின்சாரம்' } },
  Utilities: {
    icon: 'water',
    label: { en: 'Water and utilities', hi: 'पानी और अन्य सेवाएँ', ka: 'ನೀರು ಮತ್ತು ಇತರ ಸೇವೆಗಳು', ta: 'குடிநீர், பிற சேவைகள்' },
  },
  'Utilities -Gas': { icon: 'flame', label: { en: 'Gas', hi: 'गैस', ka: 'ಗ್ಯಾಸ್', ta: 'எரிவாயு' } },
  Telecom: { icon: 'call', label: { en: 'Telephone', hi: 'टेलीफ़ोन', ka: 'ದೂರವಾಣಿ', ta: 'தொலைபேசி' } },
  'Credit Card': { icon: 'card', label: { en: 'Credit card', hi: 'क्रेडिट कार्ड', ka: 'ಕ್ರೆಡಿಟ್ ಕಾರ್ಡ್', ta: 'கிரெடிட் கார்டு' } },
  Insurance: { icon: 'insurance', label: { en: 'Insurance', hi: 'बीमा', ka: 'ವಿಮೆ', ta: 'காப்பீடு' } },
  'Mutual Funds': {
    icon: 'investment',
    label: { en: 'Mutual funds', hi: 'म्यूचुअल फ़ंड', ka: 'ಮ್ಯೂಚುವಲ್ ಫಂಡ್‌ಗಳು', ta: 'மியூச்சுவல் ஃபண்டுகள்' },
  },
  Subscriptions: { icon: 'statement', label: { en: 'Subscriptions', hi: 'सदस्यता', ka: 'ಚಂದಾಗಳು', ta: 'சந்தாக்கள்' } },
  Donations: { icon: 'heart', label: { en: 'Donations', hi: 'दान', ka: 'ದೇಣಿಗೆಗಳು', ta: 'நன்கொடைகள்' } },
}
