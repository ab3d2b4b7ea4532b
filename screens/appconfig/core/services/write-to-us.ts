import { feature } from '#page'

/** The form in which customers write to the bank. */
export default feature({
  messages: {
    ERR_VALID: {
      type: 'E',
      en: 'Please check this entry: <#>',
      hi: 'कृपया यह जानकारी जाँचें: <#>',
      ka: 'ದಯವಿಟ್ಟು ಈ ವಿವರವನ್ನು ಪರಿಶೀಲಿಸಿ: <#>',
      ta: 'இந்த விவரத்தைச் சரிபார்க்கவும்: <#>',
    },
    ERR_VALIDCOMMENTS: {
      type: 'E',
      en: 'Please write in English letters, without these characters: <#>',
      hi: 'कृपया अंग्रेज़ी अक्षरों में लिखें, इन वर्णों के बिना: <#>',
      ka: 'ದಯವಿಟ್ಟು ಇಂಗ್ಲಿಷ್ ಅಕ್ಷರಗಳಲ್ಲಿ ಬರೆಯಿರಿ, ಈ ಅಕ್ಷರಗಳಿಲ್ಲದೆ: <#>',
      ta: 'ஆங்கில எழுத்துகளில் எழுதவும்; இந்தக் குறிகளைத் தவிர்க்கவும்: <#>',
    },
    POPMSG_ID_305: {
      type: 'I',
      en: 'Thank you. We will get back to you. Your reference number is ',
      hi: 'धन्यवाद। हम आपसे संपर्क करेंगे। आपकी संदर्भ संख्या है ',
      ka: 'ಧನ್ಯವಾದಗಳು. ನಾವು ನಿಮ್ಮನ್ನು ಸಂಪರ್ಕಿಸುತ್ತೇವೆ. ನಿಮ್ಮ ಉಲ್ಲೇಖ ಸಂಖ್ಯೆ ',
      ta: 'நன்றி. நாங்கள் உங்களைத் தொடர்புகொள்வோம். உங்கள் குறிப்பு எண் ',
    },
  },
  literals: {},
})
