import { feature } from '#page'

/** What the service hub says. */
export default feature({
  literals: {
    LIT_FORM15H_SUBMISSION: {
      en: 'Form 15H Submission',
      hi: 'फ़ॉर्म 15H जमा करें',
      ka: 'ಫಾರ್ಮ್ 15H ಸಲ್ಲಿಕೆ',
      ta: 'படிவம் 15H சமர்ப்பிப்பு',
    },
  },
  messages: {
    POPMSG_ID_105: {
      type: 'I',
      en: 'This service is not available yet.',
      hi: 'यह सेवा अभी उपलब्ध नहीं है।',
      ka: 'ಈ ಸೇವೆ ಇನ್ನೂ ಲಭ್ಯವಿಲ್ಲ.',
      ta: 'இந்தச் சேவை இன்னும் கிடைக்கவில்லை.',
    },
    POPMSG_ID_296: {
      type: 'E',
      en: 'The tax services need a PAN of your own, a resident’s account and an age of 18 or more. Please ask your branch.',
      hi: 'कर सेवाओं के लिए आपका अपना PAN, निवासी खाता और कम से कम 18 वर्ष की उम्र चाहिए। कृपया अपनी शाखा से संपर्क करें।',
      ka: 'ತೆರಿಗೆ ಸೇವೆಗಳಿಗೆ ನಿಮ್ಮದೇ PAN, ನಿವಾಸಿ ಖಾತೆ ಮತ್ತು ಕನಿಷ್ಠ 18 ವರ್ಷ ವಯಸ್ಸು ಬೇಕು. ದಯವಿಟ್ಟು ನಿಮ್ಮ ಶಾಖೆಯನ್ನು ಸಂಪರ್ಕಿಸಿ.',
      ta: 'வரிச் சேவைகளுக்கு உங்கள் சொந்த PAN, இந்தியாவில் வசிப்போருக்கான கணக்கு, குறைந்தது 18 வயது தேவை. உங்கள் கிளையைத் தொடர்புகொள்ளவும்.',
    },
  },
})
