/*
 * Supplies the terms for ordering a demand draft and the messages for the limits an order can run
 * into: the amount of one draft, the balance of the account, the day's total and the day's number
 * of drafts. The limits appear only as words and figures inside the sentences; nothing is
 * calculated from them here.
 */
import { feature } from '#page'
import { termsFiles } from '../../shared/requests/terms'

/**
 * The figure ₹5,00,000 stands in both POPMSG_ID_465 and DD_Day_Limit, in four languages each, so a
 * new limit means editing eight strings. The day limit speaks of more than that sum: after drafts
 * of ₹3,00,000, another ₹2,00,000 comes to exactly ₹5,00,000 and is within it, while ₹2,00,001 is
 * not. DD_SR_Day_Limit writes its limit of two as a word, which a search for digits will miss.
 */
export default feature({
  datafiles: termsFiles('DemandDraftTC', {
    en: 'The amount of the draft and the bank’s charges are taken from the chosen account. The draft is posted to your address on record only.',
    hi: 'ड्राफ़्ट की राशि और बैंक के शुल्क चुने गए खाते से लिए जाएँगे। ड्राफ़्ट केवल आपके दर्ज पते पर भेजा जाएगा।',
    ka: 'ಡ್ರಾಫ್ಟ್‌ನ ಮೊತ್ತ ಮತ್ತು ಬ್ಯಾಂಕ್ ಶುಲ್ಕಗಳನ್ನು ಆಯ್ಕೆಮಾಡಿದ ಖಾತೆಯಿಂದ ಪಡೆಯಲಾಗುತ್ತದೆ. ಡ್ರಾಫ್ಟ್ ಅನ್ನು ದಾಖಲಾದ ವಿಳಾಸಕ್ಕೆ ಮಾತ್ರ ಕಳುಹಿಸಲಾಗುತ್ತದೆ.',
    ta: 'வரைவோலைத் தொகையும் வங்கிக் கட்டணங்களும் தேர்ந்தெடுத்த கணக்கிலிருந்து எடுக்கப்படும். வரைவோலை பதிவான முகவரிக்கு மட்டுமே அனுப்பப்படும்.',
  }),
  messages: {
    POPMSG_ID_465: {
      type: 'E',
      en: 'A draft can be for ₹1 to ₹5,00,000.',
      hi: 'ड्राफ़्ट ₹1 से ₹5,00,000 तक का हो सकता है।',
      ka: 'ಡ್ರಾಫ್ಟ್ ₹1ರಿಂದ ₹5,00,000 ವರೆಗೆ ಇರಬಹುದು.',
      ta: 'வரைவோலை ₹1 முதல் ₹5,00,000 வரை இருக்கலாம்.',
    },
    POPMSG_Bal_Insuff: {
      type: 'E',
      en: 'The available balance of this account is not enough for the amount and any charges.',
      hi: 'इस खाते का उपलब्ध शेष इस राशि और शुल्क के लिए पर्याप्त नहीं है।',
      ka: 'ಈ ಖಾತೆಯ ಲಭ್ಯ ಬ್ಯಾಲೆನ್ಸ್ ಈ ಮೊತ್ತಕ್ಕೂ ಶುಲ್ಕಗಳಿಗೂ ಸಾಕಾಗುವುದಿಲ್ಲ.',
      ta: 'இந்தக் கணக்கில் கிடைக்கும் இருப்பு இந்தத் தொகைக்கும் கட்டணங்களுக்கும் போதாது.',
    },
    DD_Day_Limit: {
      type: 'E',
      en: 'With this draft, today’s drafts from this account would come to more than ₹5,00,000.',
      hi: 'इस ड्राफ़्ट के साथ इस खाते के आज के ड्राफ़्ट ₹5,00,000 से अधिक हो जाएँगे।',
      ka: 'ಈ ಡ್ರಾಫ್ಟ್ ಸೇರಿದರೆ ಈ ಖಾತೆಯ ಇಂದಿನ ಡ್ರಾಫ್ಟ್‌ಗಳು ₹5,00,000 ಮೀರುತ್ತವೆ.',
      ta: 'இதையும் சேர்த்தால் இந்தக் கணக்கின் இன்றைய வரைவோலைகள் ₹5,00,000-ஐத் தாண்டும்.',
    },
    DD_SR_Day_Limit: {
      type: 'E',
      en: 'You have ordered two drafts from this account today. You can order the next one tomorrow.',
      hi: 'आप आज इस खाते से दो ड्राफ़्ट का अनुरोध कर चुके हैं। अगला अनुरोध कल कर सकते हैं।',
      ka: 'ಇಂದು ಈ ಖಾತೆಯಿಂದ ಎರಡು ಡ್ರಾಫ್ಟ್‌ಗಳನ್ನು ವಿನಂತಿಸಿದ್ದೀರಿ. ಮುಂದಿನದನ್ನು ನಾಳೆ ವಿನಂತಿಸಬಹುದು.',
      ta: 'இன்று இந்தக் கணக்கிலிருந்து இரண்டு வரைவோலைகளைக் கோரிவிட்டீர்கள். அடுத்ததை நாளை கோரலாம்.',
    },
  },
})
