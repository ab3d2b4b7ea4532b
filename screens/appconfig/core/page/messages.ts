import { carrier, feature } from '#page'

/** Messages that every screen uses. */
export default feature({
  messages: {
    'BA-COM-ERROR': carrier('E'),
    BA_COM_ERROR: carrier('E'),
    'BA-COM-INFO': carrier('I'),
    BA_COM_INFO: carrier('I'),
    BA_COM_INFORM: carrier('I'),
    'BA-COM-CONFIRM': carrier('C'),
    BA_COM_SUCCESS: carrier('S'),
    STEP_BROKE_OFF: {
      type: 'W',
      en: 'Something went wrong. If you were paying or changing something, check whether it went through before you try again.',
      hi: 'कुछ गड़बड़ हो गई। यदि आप कोई भुगतान या बदलाव कर रहे थे, तो फिर से प्रयास करने से पहले देख लें कि वह हुआ है या नहीं।',
      ka: 'ಏನೋ ತಪ್ಪಾಗಿದೆ. ನೀವು ಪಾವತಿ ಅಥವಾ ಬದಲಾವಣೆ ಮಾಡುತ್ತಿದ್ದರೆ, ಮತ್ತೆ ಪ್ರಯತ್ನಿಸುವ ಮೊದಲು ಅದು ಆಗಿದೆಯೇ ಎಂದು ಪರಿಶೀಲಿಸಿ.',
      ta: 'ஏதோ தவறு நடந்துவிட்டது. பணம் செலுத்தவோ ஏதேனும் மாற்றவோ முயன்றிருந்தால், மீண்டும் முயற்சிக்கும் முன் அது நடந்ததா எனச் சரிபார்க்கவும்.',
    },
    BA_GENERIC_ERROR: {
      type: 'E',
      en: 'That did not work. Please try again in a moment.',
      hi: 'यह नहीं हो सका। कृपया थोड़ी देर में फिर से प्रयास करें।',
      ka: 'ಇದು ಸಾಧ್ಯವಾಗಲಿಲ್ಲ. ದಯವಿಟ್ಟು ಸ್ವಲ್ಪ ಸಮಯದ ನಂತರ ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
      ta: 'இதைச் செய்ய முடியவில்லை. சிறிது நேரம் கழித்து மீண்டும் முயற்சிக்கவும்.',
    },
    'FT_INTRA_ERR1-ERROR-GENERIC': carrier('E'),
    // Said of a card's limits and of a favourite transfer.
    POPMSG_ID_371: {
      type: 'E',
      en: 'We could not load these details. Please try again later, or ask your branch.',
      hi: 'हम ये विवरण लोड नहीं कर सके। कृपया बाद में फिर से प्रयास करें, या अपनी शाखा से संपर्क करें।',
      ka: 'ಈ ವಿವರಗಳನ್ನು ಲೋಡ್ ಮಾಡಲು ಸಾಧ್ಯವಾಗಲಿಲ್ಲ. ದಯವಿಟ್ಟು ನಂತರ ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ, ಅಥವಾ ನಿಮ್ಮ ಶಾಖೆಯನ್ನು ಸಂಪರ್ಕಿಸಿ.',
      ta: 'இந்த விவரங்களை ஏற்ற முடியவில்லை. பிறகு மீண்டும் முயற்சிக்கவும், அல்லது உங்கள் கிளையைத் தொடர்புகொள்ளவும்.',
    },
    SI_VIEW_GENERIC_ERROR: {
      type: 'E',
      en: 'The bank could not answer your request. Please try again later.',
      hi: 'बैंक आपके अनुरोध का उत्तर नहीं दे सका। कृपया बाद में फिर से प्रयास करें।',
      ka: 'ನಿಮ್ಮ ವಿನಂತಿಗೆ ಉತ್ತರಿಸಲು ಬ್ಯಾಂಕ್‌ಗೆ ಸಾಧ್ಯವಾಗಲಿಲ್ಲ. ದಯವಿಟ್ಟು ನಂತರ ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
      ta: 'வங்கியால் உங்கள் கோரிக்கைக்குப் பதிலளிக்க முடியவில்லை. பிறகு மீண்டும் முயற்சிக்கவும்.',
    },
    viewaccess_msg: {
      type: 'I',
      en: 'This service is not available for your account.',
      hi: 'यह सेवा आपके खाते के लिए उपलब्ध नहीं है।',
      ka: 'ನಿಮ್ಮ ಖಾತೆಗೆ ಈ ಸೇವೆ ಲಭ್ಯವಿಲ್ಲ.',
      ta: 'உங்கள் கணக்கிற்கு இந்தச் சேவை கிடையாது.',
    },
    MRV_SMS_EX_999: {
      type: 'I',
      en: 'Your session has ended. Please sign in again.',
      hi: 'आपका सत्र समाप्त हो गया है। कृपया फिर से साइन इन करें।',
      ka: 'ನಿಮ್ಮ ಸೆಷನ್ ಮುಗಿದಿದೆ. ದಯವಿಟ್ಟು ಮತ್ತೆ ಸೈನ್ ಇನ್ ಮಾಡಿ.',
      ta: 'உங்கள் அமர்வு முடிந்தது. மீண்டும் உள்நுழையவும்.',
    },
    POPMSG_ID_437: {
      type: 'E',
      en: 'The bank does not recognise this user ID or customer ID. Please start again.',
      hi: 'यह यूज़र आईडी या ग्राहक आईडी बैंक में दर्ज नहीं है। कृपया फिर से शुरू करें।',
      ka: 'ಈ ಬಳಕೆದಾರ ಐಡಿ ಅಥವಾ ಗ್ರಾಹಕ ಐಡಿ ಬ್ಯಾಂಕಿನಲ್ಲಿಲ್ಲ. ದಯವಿಟ್ಟು ಮತ್ತೆ ಆರಂಭಿಸಿ.',
      ta: 'இந்தப் பயனர் ஐடி அல்லது வாடிக்கையாளர் ஐடி வங்கியில் இல்லை. மீண்டும் தொடங்கவும்.',
    },
    'Halv-DWNLD-FAILED': {
      type: 'E',
      en: 'The file could not be saved. Please try again.',
      hi: 'फ़ाइल सहेजी नहीं जा सकी। कृपया फिर से प्रयास करें।',
      ka: 'ಫೈಲ್ ಅನ್ನು ಉಳಿಸಲಾಗಲಿಲ್ಲ. ದಯವಿಟ್ಟು ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
      ta: 'கோப்பைச் சேமிக்க முடியவில்லை. மீண்டும் முயற்சிக்கவும்.',
    },
  },
  literals: {
    LIT_BANK_IS_SLOW: {
      en: 'The bank is taking a while to answer.',
      hi: 'बैंक से जवाब आने में देर हो रही है।',
      ka: 'ಬ್ಯಾಂಕ್‌ನಿಂದ ಉತ್ತರ ಬರಲು ತಡವಾಗುತ್ತಿದೆ.',
      ta: 'வங்கியிடமிருந்து பதில் வரத் தாமதமாகிறது.',
    },
    LIT_STOP_WAITING: {
      en: 'Stop waiting',
      hi: 'इंतज़ार बंद करें',
      ka: 'ಕಾಯುವುದನ್ನು ನಿಲ್ಲಿಸಿ',
      ta: 'காத்திருப்பதை நிறுத்து',
    },
    LIT_Coming_Soon: { en: 'Coming soon', hi: 'जल्द आ रहा है', ka: 'ಶೀಘ್ರದಲ್ಲೇ ಬರಲಿದೆ', ta: 'விரைவில் வருகிறது' },
    LIT_REG_FRS: { en: 'Turn on face login', hi: 'फ़ेस लॉगिन चालू करें', ka: 'ಫೇಸ್ ಲಾಗಿನ್ ಆನ್ ಮಾಡಿ', ta: 'முக உள்நுழைவை இயக்கு' },
    LIT_MRV_LITCODE_19: {
      en: 'Turn off face login',
      hi: 'फ़ेस लॉगिन बंद करें',
      ka: 'ಫೇಸ್ ಲಾಗಿನ್ ಆಫ್ ಮಾಡಿ',
      ta: 'முக உள்நுழைவை நிறுத்து',
    },
    LIT_HI: { en: 'Hello', hi: 'नमस्ते', ka: 'ನಮಸ್ಕಾರ', ta: 'வணக்கம்' },
    LIT_QxEmailMsg: {
      en: 'Here are the details of the payment.',
      hi: 'भुगतान का विवरण नीचे है।',
      ka: 'ಪಾವತಿಯ ವಿವರಗಳು ಇಲ್ಲಿವೆ.',
      ta: 'பணம் செலுத்திய விவரங்கள் இதோ.',
    },
    LIT_REF_NO: { en: 'Reference number', hi: 'संदर्भ संख्या', ka: 'ಉಲ್ಲೇಖ ಸಂಖ್ಯೆ', ta: 'குறிப்பு எண்' },
    LIT_NO_DEBIT_CARD: {
      en: 'You have no debit card that can be used here.',
      hi: 'आपके पास ऐसा कोई डेबिट कार्ड नहीं है जिसका यहाँ उपयोग हो सके।',
      ka: 'ಇಲ್ಲಿ ಬಳಸಬಹುದಾದ ಡೆಬಿಟ್ ಕಾರ್ಡ್ ನಿಮ್ಮ ಬಳಿ ಇಲ್ಲ.',
      ta: 'இங்கே பயன்படுத்தக்கூடிய டெபிட் கார்டு உங்களிடம் இல்லை.',
    },
  },
})
