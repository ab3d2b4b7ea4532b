import { feature } from '#page'

/** Documents that the bank makes for the customer, and those of its site. */
export default feature({
  messages: {
    'Halv-VIEW-DOC-FAILED': {
      type: 'E',
      en: 'The document could not be opened. Please try again.',
      hi: 'दस्तावेज़ नहीं खुल सका। कृपया फिर से प्रयास करें।',
      ka: 'ದಾಖಲೆಯನ್ನು ತೆರೆಯಲಾಗಲಿಲ್ಲ. ದಯವಿಟ್ಟು ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
      ta: 'ஆவணத்தைத் திறக்க முடியவில்லை. மீண்டும் முயற்சிக்கவும்.',
    },
    ACC_DWNLD_FAIL: {
      type: 'E',
      en: 'The document could not be downloaded. Please try again.',
      hi: 'दस्तावेज़ डाउनलोड नहीं हो सका। कृपया फिर से प्रयास करें।',
      ka: 'ದಾಖಲೆಯನ್ನು ಡೌನ್‌ಲೋಡ್ ಮಾಡಲಾಗಲಿಲ್ಲ. ದಯವಿಟ್ಟು ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
      ta: 'ஆவணத்தைப் பதிவிறக்க முடியவில்லை. மீண்டும் முயற்சிக்கவும்.',
    },
    POPMSG_ID_383: {
      type: 'E',
      en: 'The schedule of charges for this account is not available right now. Please ask your branch.',
      hi: 'इस खाते की शुल्क सूची अभी उपलब्ध नहीं है। कृपया अपनी शाखा से संपर्क करें।',
      ka: 'ಈ ಖಾತೆಯ ಶುಲ್ಕಗಳ ಪಟ್ಟಿ ಈಗ ಲಭ್ಯವಿಲ್ಲ. ದಯವಿಟ್ಟು ನಿಮ್ಮ ಶಾಖೆಯನ್ನು ಸಂಪರ್ಕಿಸಿ.',
      ta: 'இந்தக் கணக்கின் கட்டணப் பட்டியல் இப்போது கிடைக்கவில்லை. உங்கள் கிளையைத் தொடர்புகொள்ளவும்.',
    },
  },
  literals: {
    LIT_Download_Advice: {
      en: 'Download advice',
      hi: 'जमा रसीद डाउनलोड करें',
      ka: 'ಠೇವಣಿ ರಸೀದಿ ಡೌನ್‌ಲೋಡ್ ಮಾಡಿ',
      ta: 'வைப்பு ரசீதைப் பதிவிறக்கு',
    },
    LIT_SOC_NORMAL: { en: 'Schedule of charges', hi: 'शुल्क सूची', ka: 'ಶುಲ್ಕಗಳ ಪಟ್ಟಿ', ta: 'கட்டணப் பட்டியல்' },
    LIT_SOC_VELMAR: {
      en: 'Charges and benefits',
      hi: 'शुल्क और लाभ',
      ka: 'ಶುಲ್ಕಗಳು ಮತ್ತು ಪ್ರಯೋಜನಗಳು',
      ta: 'கட்டணங்களும் பலன்களும்',
    },
    LIT_ALLOW_POPUPS: {
      en: 'You must allow popups for functionality to work.',
      hi: 'यह सुविधा तभी काम करेगी जब आप पॉप-अप की अनुमति देंगे।',
      ka: 'ಈ ಸೌಲಭ್ಯ ಕೆಲಸ ಮಾಡಲು ನೀವು ಪಾಪ್-ಅಪ್‌ಗಳನ್ನು ಅನುಮತಿಸಬೇಕು.',
      ta: 'இந்த வசதி செயல்பட பாப்-அப்களை நீங்கள் அனுமதிக்க வேண்டும்.',
    },
  },
})
