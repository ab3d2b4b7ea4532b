import { feature } from '#page'

export default feature({
  messages: {
    POPMSG_ID_463: {
      type: 'C',
      en: 'Do you want to make this request?',
      hi: 'क्या आप यह अनुरोध करना चाहते हैं?',
      ka: 'ಈ ವಿನಂತಿಯನ್ನು ಸಲ್ಲಿಸಬೇಕೇ?',
      ta: 'இந்தக் கோரிக்கையை அளிக்க வேண்டுமா?',
    },
  },
})
