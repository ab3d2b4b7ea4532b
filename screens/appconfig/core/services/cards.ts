import { feature } from '#page'

/** What customers are asked and told about their debit cards. */
export default feature({
  messages: {
    POPMSG_ID_325: {
      type: 'C',
      en: 'Do you want to lock this debit card? It will not work until you unlock it.',
      hi: 'क्या आप यह डेबिट कार्ड लॉक करना चाहते हैं? अनलॉक करने तक यह काम नहीं करेगा।',
      ka: 'ಈ ಡೆಬಿಟ್ ಕಾರ್ಡ್ ಅನ್ನು ಲಾಕ್ ಮಾಡಬೇಕೇ? ನೀವು ಅನ್‌ಲಾಕ್ ಮಾಡುವವರೆಗೆ ಅದು ಕೆಲಸ ಮಾಡುವುದಿಲ್ಲ.',
      ta: 'இந்த டெபிட் கார்டைப் பூட்ட வேண்டுமா? பூட்டை நீக்கும் வரை அது செயல்படாது.',
    },
    POPMSG_ID_326: {
      type: 'C',
      en: 'Do you want to unlock this debit card? It can then be used again.',
      hi: 'क्या आप यह डेबिट कार्ड अनलॉक करना चाहते हैं? इसके बाद इसका फिर से उपयोग हो सकेगा।',
      ka: 'ಈ ಡೆಬಿಟ್ ಕಾರ್ಡ್ ಅನ್ನು ಅನ್‌ಲಾಕ್ ಮಾಡಬೇಕೇ? ನಂತರ ಅದನ್ನು ಮತ್ತೆ ಬಳಸಬಹುದು.',
      ta: 'இந்த டெபிட் கார்டின் பூட்டை நீக்க வேண்டுமா? அதன் பிறகு அதை மீண்டும் பயன்படுத்தலாம்.',
    },
    POPMSG_ID_45: {
      type: 'S',
      en: 'Your debit card is locked.',
      hi: 'आपका डेबिट कार्ड लॉक हो गया है।',
      ka: 'ನಿಮ್ಮ ಡೆಬಿಟ್ ಕಾರ್ಡ್ ಲಾಕ್ ಆಗಿದೆ.',
      ta: 'உங்கள் டெபிட் கார்டு பூட்டப்பட்டது.',
    },
    POPMSG_ID_211: {
      type: 'E',
      en: 'The change was not made. Please try again later.',
      hi: 'बदलाव नहीं हो सका। कृपया बाद में फिर से प्रयास करें।',
      ka: 'ಬದಲಾವಣೆ ಮಾಡಲಾಗಲಿಲ್ಲ. ದಯವಿಟ್ಟು ನಂತರ ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
      ta: 'மாற்றம் செய்ய முடியவில்லை. பிறகு மீண்டும் முயற்சிக்கவும்.',
    },
  },
})
