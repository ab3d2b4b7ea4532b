import { texts as menus } from '../shared/menus/texts'

/** Captions of the landing itself. */
export const texts = {
  ...menus,
  ipo: { en: 'IPO', hi: 'आईपीओ', ka: 'ಐಪಿಒ', ta: 'ஐபிஓ' },
  instantAccount: { en: 'Plimsy account', hi: 'प्लिम्सी खाता', ka: 'ಪ್ಲಿಮ್ಸಿ ಖಾತೆ', ta: 'பிளிம்சி கணக்கு' },
  coBrandedAccount: { en: 'Ochrelan account', hi: 'ओक्रेलन खाता', ka: 'ಓಕ್ರೆಲನ್ ಖಾತೆ', ta: 'ஓக்ரெலன் கணக்கு' },
  closePartner: {
    en: 'Close the partner’s page',
    hi: 'पार्टनर का पेज बंद करें',
    ka: 'ಪಾಲುದಾರರ ಪುಟವನ್ನು ಮುಚ್ಚಿ',
    ta: 'கூட்டாளரின் பக்கத்தை மூடு',
  },
  news: { en: 'News from the bank', hi: 'बैंक की ख़बरें', ka: 'ಬ್ಯಾಂಕಿನ ಸುದ್ದಿ', ta: 'வங்கியின் செய்திகள்' },
  allServices: { en: 'All services', hi: 'सभी सेवाएँ', ka: 'ಎಲ್ಲ ಸೇವೆಗಳು', ta: 'அனைத்துச் சேவைகள்' },
}
