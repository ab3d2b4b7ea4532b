import { feature } from '#page'

export default feature({
  messages: {
    POPMSG_ID_463: {
      type: 'C',
      en: 'Do you want to make this request?',
      hi: 'क्या आप यह अनुरोध करना चाहते हैं?',
      ka: 'ನೀವು ಈ ವಿನಂತಿಯನ್ನು ಮಾಡಲು ಬಯಸುತ್ತೀರಾ?',
      ta: 'இந்தக் கோரிக்கையை வைக்க விரும்புகிறீர்களா?',
    },
  },
})
