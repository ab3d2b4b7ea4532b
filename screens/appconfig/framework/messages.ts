import { feature } from '#page'

/** Texts of the framework's own messages. */
export default feature({
  literals: {
    LIT_DISP_MSG_INFO: { en: 'Information', hi: 'जानकारी', ka: 'ಮಾಹಿತಿ', ta: 'தகவல்' },
    LIT_DISP_MSG_ERROR: { en: 'Please note', hi: 'कृपया ध्यान दें', ka: 'ದಯವಿಟ್ಟು ಗಮನಿಸಿ', ta: 'கவனிக்கவும்' },
    LIT_DISP_MSG_PROMPT: { en: 'Your answer', hi: 'आपका उत्तर', ka: 'ನಿಮ್ಮ ಉತ್ತರ', ta: 'உங்கள் பதில்' },
    LIT_DISP_MSG_WARNING: { en: 'Please note', hi: 'कृपया ध्यान दें', ka: 'ದಯವಿಟ್ಟು ಗಮನಿಸಿ', ta: 'கவனிக்கவும்' },
    LIT_DISP_MSG_CONFIRMATION: { en: 'Please confirm', hi: 'कृपया पुष्टि करें', ka: 'ದಯವಿಟ್ಟು ದೃಢೀಕರಿಸಿ', ta: 'உறுதிசெய்யவும்' },
    LIT_DISP_MSG_SUCCESS: { en: 'Done', hi: 'हो गया', ka: 'ಆಯಿತು', ta: 'முடிந்தது' },
    LIT_DISP_OK: { en: 'OK', hi: 'ठीक है', ka: 'ಸರಿ', ta: 'சரி' },
    LIT_DISP_CANCEL: { en: 'Cancel', hi: 'रहने दें', ka: 'ಬೇಡ', ta: 'வேண்டாம்' },
    LIT_YES: { en: 'Yes', hi: 'हाँ', ka: 'ಹೌದು', ta: 'ஆம்' },
    LIT_NO: { en: 'No', hi: 'नहीं', ka: 'ಇಲ್ಲ', ta: 'இல்லை' },
  },
  messages: {
    'E-001': {
      type: 'E',
      en: 'This page is not available on your device.',
      hi: 'यह पेज आपके डिवाइस पर उपलब्ध नहीं है।',
      ka: 'ಈ ಪುಟ ನಿಮ್ಮ ಸಾಧನದಲ್ಲಿ ಲಭ್ಯವಿಲ್ಲ.',
      ta: 'இந்தப் பக்கம் உங்கள் சாதனத்தில் கிடைக்கவில்லை.',
    },
    'MRV-VAL-009': {
      type: 'E',
      en: 'The page could not be opened. Please try again.',
      hi: 'पेज नहीं खुल सका। कृपया फिर से प्रयास करें।',
      ka: 'ಪುಟವನ್ನು ತೆರೆಯಲಾಗಲಿಲ್ಲ. ದಯವಿಟ್ಟು ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
      ta: 'பக்கத்தைத் திறக்க முடியவில்லை. மீண்டும் முயற்சிக்கவும்.',
    },
    'MRV-NEW-VERSION': {
      type: 'C',
      en: 'There is a new version of halvern. To open this page, reload and sign in again. Reload now?',
      hi: 'halvern अपडेट हो गया है। यह पेज खोलने के लिए इसे फिर से लोड करना होगा। आपको फिर से साइन इन करना होगा। अभी लोड करें?',
      ka: 'halvern ಹೊಸ ಆವೃತ್ತಿ ಬಂದಿದೆ. ಈ ಪುಟವನ್ನು ತೆರೆಯಲು ಮತ್ತೆ ಲೋಡ್ ಮಾಡಿ, ಮತ್ತೆ ಸೈನ್ ಇನ್ ಮಾಡಬೇಕು. ಈಗ ಲೋಡ್ ಮಾಡಬೇಕೇ?',
      ta: 'halvern-இன் புதிய பதிப்பு வந்துள்ளது. இந்தப் பக்கத்தைத் திறக்க, மீண்டும் ஏற்றி உள்நுழையவும். இப்போது ஏற்றவா?',
    },
    'MRV-SVR-ERR': {
      type: 'E',
      en: 'The bank could not be reached. Please check your connection and try again.',
      hi: 'बैंक से संपर्क नहीं हो सका। कृपया अपना इंटरनेट कनेक्शन जाँचें और फिर से प्रयास करें।',
      ka: 'ಬ್ಯಾಂಕ್ ಅನ್ನು ಸಂಪರ್ಕಿಸಲಾಗಲಿಲ್ಲ. ದಯವಿಟ್ಟು ಇಂಟರ್ನೆಟ್ ಸಂಪರ್ಕವನ್ನು ಪರಿಶೀಲಿಸಿ ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
      ta: 'வங்கியைத் தொடர்புகொள்ள முடியவில்லை. இணைய இணைப்பைச் சரிபார்த்து மீண்டும் முயற்சிக்கவும்.',
    },
    'MRV-SMS-EX-003': {
      type: 'I',
      en: 'Your session has ended. Please sign in again.',
      hi: 'आपका सत्र समाप्त हो गया है। कृपया फिर से साइन इन करें।',
      ka: 'ನಿಮ್ಮ ಸೆಷನ್ ಮುಗಿದಿದೆ. ದಯವಿಟ್ಟು ಮತ್ತೆ ಸೈನ್ ಇನ್ ಮಾಡಿ.',
      ta: 'உங்கள் அமர்வு முடிந்தது. மீண்டும் உள்நுழையவும்.',
    },
    'MRV-NOT-ALLOWED': {
      type: 'E',
      en: 'You do not have access to this page. Please ask your branch.',
      hi: 'आपको इस पेज की अनुमति नहीं है। कृपया अपनी शाखा से संपर्क करें।',
      ka: 'ಈ ಪುಟಕ್ಕೆ ನಿಮಗೆ ಅನುಮತಿ ಇಲ್ಲ. ದಯವಿಟ್ಟು ನಿಮ್ಮ ಶಾಖೆಯನ್ನು ಸಂಪರ್ಕಿಸಿ.',
      ta: 'இந்தப் பக்கத்திற்கு உங்களுக்கு அனுமதி இல்லை. உங்கள் கிளையைத் தொடர்புகொள்ளவும்.',
    },
  },
})
