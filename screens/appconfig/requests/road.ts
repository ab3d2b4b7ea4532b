import { feature } from '#page'

export default feature({
  literals: {
    LIT_ACCOUNT_BLOCKED: { en: 'Blocked', hi: 'ब्लॉक', ka: 'ನಿರ್ಬಂಧಿತ', ta: 'முடக்கப்பட்டது' },
    LIT_ACCOUNT_DORMANT: { en: 'Dormant', hi: 'निष्क्रिय', ka: 'ನಿಷ್ಕ್ರಿಯ', ta: 'செயலற்றது' },
  },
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
