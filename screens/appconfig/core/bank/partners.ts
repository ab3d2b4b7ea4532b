import { feature } from '#page'

/** Requests in general, the partner pages, contacts and notifications. */
export default feature({
  messages: {
    POPMSG_ID_111: {
      type: 'E',
      en: 'A CPIN has 14 digits. Please enter it again.',
      hi: 'CPIN में 14 अंक होते हैं। कृपया फिर से दर्ज करें।',
      ka: 'CPIN ನಲ್ಲಿ 14 ಅಂಕಿಗಳಿರುತ್ತವೆ. ದಯವಿಟ್ಟು ಮತ್ತೆ ನಮೂದಿಸಿ.',
      ta: 'CPIN 14 இலக்கங்களைக் கொண்டது. மீண்டும் உள்ளிடவும்.',
    },
    POPMSG_ID_320: {
      type: 'E',
      en: 'This service is not available right now. Please try again later.',
      hi: 'यह सेवा अभी उपलब्ध नहीं है। कृपया बाद में फिर से प्रयास करें।',
      ka: 'ಈ ಸೇವೆ ಈಗ ಲಭ್ಯವಿಲ್ಲ. ದಯವಿಟ್ಟು ನಂತರ ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
      ta: 'இந்தச் சேவை இப்போது கிடைக்கவில்லை. பிறகு மீண்டும் முயற்சிக்கவும்.',
    },
    POPMSG_ID_364: {
      type: 'E',
      en: 'This page could not send your request. Open it again.',
      hi: 'यह पेज आपका अनुरोध नहीं भेज सका। कृपया इसे फिर से खोलें।',
      ka: 'ಈ ಪುಟದಿಂದ ನಿಮ್ಮ ವಿನಂತಿಯನ್ನು ಕಳುಹಿಸಲಾಗಲಿಲ್ಲ. ಪುಟವನ್ನು ಮತ್ತೆ ತೆರೆಯಿರಿ.',
      ta: 'இந்தப் பக்கத்தால் உங்கள் கோரிக்கையை அனுப்ப முடியவில்லை. பக்கத்தை மீண்டும் திறக்கவும்.',
    },
    POPMSG_ID_444: {
      type: 'E',
      en: 'The operator of this number is not known. Please choose operator and circle yourself.',
      hi: 'इस नंबर के ऑपरेटर का पता नहीं चला। कृपया ऑपरेटर और सर्कल स्वयं चुनें।',
      ka: 'ಈ ಸಂಖ್ಯೆಯ ಆಪರೇಟರ್ ತಿಳಿದಿಲ್ಲ. ದಯವಿಟ್ಟು ಆಪರೇಟರ್ ಮತ್ತು ವಲಯವನ್ನು ನೀವೇ ಆಯ್ಕೆಮಾಡಿ.',
      ta: 'இந்த எண்ணின் ஆபரேட்டர் தெரியவில்லை. ஆபரேட்டரையும் வட்டத்தையும் நீங்களே தேர்ந்தெடுக்கவும்.',
    },
    POPMSG_ID_471: {
      type: 'E',
      en: 'You do not have access to this partner service. Please ask your branch.',
      hi: 'आपको इस पार्टनर सेवा की अनुमति नहीं है। कृपया अपनी शाखा से संपर्क करें।',
      ka: 'ಈ ಪಾಲುದಾರ ಸೇವೆಗೆ ನಿಮಗೆ ಅನುಮತಿ ಇಲ್ಲ. ದಯವಿಟ್ಟು ನಿಮ್ಮ ಶಾಖೆಯನ್ನು ಸಂಪರ್ಕಿಸಿ.',
      ta: 'இந்தக் கூட்டாளர் சேவைக்கு உங்களுக்கு அனுமதி இல்லை. உங்கள் கிளையைத் தொடர்புகொள்ளவும்.',
    },
    POPMSG_ID_472: {
      type: 'E',
      en: 'The partner service could not read the request. Please try again.',
      hi: 'पार्टनर सेवा अनुरोध को पढ़ नहीं सकी। कृपया फिर से प्रयास करें।',
      ka: 'ಪಾಲುದಾರ ಸೇವೆಗೆ ವಿನಂತಿಯನ್ನು ಓದಲಾಗಲಿಲ್ಲ. ದಯವಿಟ್ಟು ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
      ta: 'கூட்டாளர் சேவையால் கோரிக்கையைப் படிக்க முடியவில்லை. மீண்டும் முயற்சிக்கவும்.',
    },
    // Said of a partner, and of the address master.
    POPMSG_ID_473: {
      type: 'E',
      en: 'The service could not be reached. Please try again later.',
      hi: 'सेवा से संपर्क नहीं हो सका। कृपया बाद में फिर से प्रयास करें।',
      ka: 'ಸೇವೆಯನ್ನು ತಲುಪಲು ಆಗಲಿಲ್ಲ. ದಯವಿಟ್ಟು ನಂತರ ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
      ta: 'சேவையை அணுக முடியவில்லை. பிறகு மீண்டும் முயற்சிக்கவும்.',
    },
    POPMSG_ID_474: {
      type: 'E',
      en: 'The partner service did not answer. Please try again later.',
      hi: 'पार्टनर सेवा ने उत्तर नहीं दिया। कृपया बाद में फिर से प्रयास करें।',
      ka: 'ಪಾಲುದಾರ ಸೇವೆ ಉತ್ತರಿಸಲಿಲ್ಲ. ದಯವಿಟ್ಟು ನಂತರ ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
      ta: 'கூட்டாளர் சேவை பதிலளிக்கவில்லை. பிறகு மீண்டும் முயற்சிக்கவும்.',
    },
    PARTNER_WINDOW: {
      type: 'I',
      en: 'The page of our partner is ready. It opens in a new window.',
      hi: 'हमारे पार्टनर का पेज तैयार है। यह नई विंडो में खुलेगा।',
      ka: 'ನಮ್ಮ ಪಾಲುದಾರರ ಪುಟ ಸಿದ್ಧವಾಗಿದೆ. ಅದು ಹೊಸ ವಿಂಡೋದಲ್ಲಿ ತೆರೆಯುತ್ತದೆ.',
      ta: 'எங்கள் கூட்டாளரின் பக்கம் தயாராக உள்ளது. அது புதிய சாளரத்தில் திறக்கும்.',
    },
  },
  literals: {
    LIT_UPI_REGISTER: {
      en: 'Please Register Yourself.',
      hi: 'कृपया अपना पंजीकरण करें।',
      ka: 'ದಯವಿಟ್ಟು ನೋಂದಾಯಿಸಿಕೊಳ್ಳಿ.',
      ta: 'உங்களைப் பதிவுசெய்துகொள்ளவும்.',
    },
    LIT_BACKEND_ERROR: { en: 'Backend error', hi: 'सर्वर में त्रुटि', ka: 'ಸರ್ವರ್ ದೋಷ', ta: 'சேவையகப் பிழை' },
    LIT_BBPS: { en: 'Bill payments', hi: 'बिल भुगतान', ka: 'ಬಿಲ್ ಪಾವತಿಗಳು', ta: 'பில் செலுத்துதல்' },
    LIT_NoNotifications: {
      en: 'No new notifications',
      hi: 'कोई नई सूचना नहीं',
      ka: 'ಹೊಸ ಅಧಿಸೂಚನೆಗಳಿಲ್ಲ',
      ta: 'புதிய அறிவிப்புகள் இல்லை',
    },
  },
})
