/*
 * Registers one error text in four languages, which tells customers that the bank did not accept
 * their request and to retry later.
 */
import { feature } from '#page'

export default feature({
  messages: {
    POPMSG_ID_302: {
      type: 'E',
      en: 'The bank could not accept your request. Please try again later.',
      hi: 'बैंक आपका अनुरोध दर्ज नहीं कर सका। कृपया बाद में फिर से प्रयास करें।',
      ka: 'ನಿಮ್ಮ ವಿನಂತಿಯನ್ನು ಸ್ವೀಕರಿಸಲು ಬ್ಯಾಂಕ್‌ಗೆ ಸಾಧ್ಯವಾಗಲಿಲ್ಲ. ದಯವಿಟ್ಟು ನಂತರ ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
      ta: 'வங்கியால் உங்கள் கோரிக்கையை ஏற்க முடியவில்லை. பிறகு மீண்டும் முயற்சிக்கவும்.',
    },
  },
})
