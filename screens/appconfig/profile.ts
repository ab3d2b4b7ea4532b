/*
 * Supplies the thanks for a rating and three notices on signing in by face. The thanks has type
 * 'S', as it confirms something done, while the notices have type 'I'.
 */
import { feature } from '#page'

/**
 * The three face notices cover separate cases and should not be merged: 440 asks for a face to be
 * set up first, 441 says the phone cannot recognise faces at all, and 442 explains which face is
 * used.
 */
export default feature({
  messages: {
    BA_SuccessfullySubmitFeedback: {
      type: 'S',
      en: 'Thank you for your rating.',
      hi: 'आपकी रेटिंग के लिए धन्यवाद।',
      ka: 'ನಿಮ್ಮ ರೇಟಿಂಗ್‌ಗೆ ಧನ್ಯವಾದಗಳು.',
      ta: 'உங்கள் மதிப்பீட்டுக்கு நன்றி.',
    },
    POPMSG_ID_440: {
      type: 'I',
      en: 'To sign in by face, first set up face recognition in the settings of this phone.',
      hi: 'चेहरे से साइन इन करने के लिए पहले इस फ़ोन की सेटिंग में चेहरे की पहचान चालू करें।',
      ka: 'ಮುಖದಿಂದ ಸೈನ್ ಇನ್ ಮಾಡಲು ಮೊದಲು ಈ ಫೋನ್‌ನ ಸೆಟ್ಟಿಂಗ್‌ಗಳಲ್ಲಿ ಮುಖ ಗುರುತಿಸುವಿಕೆಯನ್ನು ಹೊಂದಿಸಿ.',
      ta: 'முகத்தால் உள்நுழைய, முதலில் இந்தக் கைபேசியின் அமைப்புகளில் முக அடையாளத்தை அமைக்கவும்.',
    },
    POPMSG_ID_441: {
      type: 'I',
      en: 'This phone cannot recognise faces, so it has no face login.',
      hi: 'यह फ़ोन चेहरा नहीं पहचान सकता, इसलिए इसमें फ़ेस लॉगिन नहीं है।',
      ka: 'ಈ ಫೋನ್ ಮುಖ ಗುರುತಿಸಲಾರದು, ಆದ್ದರಿಂದ ಇದರಲ್ಲಿ ಫೇಸ್ ಲಾಗಿನ್ ಇಲ್ಲ.',
      ta: 'இந்தக் கைபேசியால் முகத்தை அடையாளம் காண முடியாது; எனவே முக உள்நுழைவு இல்லை.',
    },
    POPMSG_ID_442: {
      type: 'I',
      en: 'Face login uses the face that is set up in the settings of this phone.',
      hi: 'फ़ेस लॉगिन इस फ़ोन की सेटिंग में दर्ज चेहरे का उपयोग करता है।',
      ka: 'ಫೇಸ್ ಲಾಗಿನ್ ಈ ಫೋನ್‌ನ ಸೆಟ್ಟಿಂಗ್‌ಗಳಲ್ಲಿ ಹೊಂದಿಸಿದ ಮುಖವನ್ನು ಬಳಸುತ್ತದೆ.',
      ta: 'முக உள்நுழைவு இந்தக் கைபேசியின் அமைப்புகளில் பதிவான முகத்தைப் பயன்படுத்தும்.',
    },
  },
})
