/*
 * Supplies the four-language wording for ordering cheque books, stopping cheques and showing a
 * cheque's status. Short labels, such as the status words and the reasons for stopping, sit in
 * `literals`; sentences with a `type` sit in `messages`. The messages of type 'C' are questions
 * put before an order or a stop, the 'E' ones tell what went wrong, and the single 'I' one reports
 * a new OTP. Some sentences contain `<#>` markers where values belong, so their wording and the
 * values given for them have to change together.
 */
import { feature } from '#page'

/**
 * Three codes lead to this one sentence, so the customer reads the same words whichever of them is
 * reported, and an edit here reaches all three. It says only that the status could not be told,
 * not that the cheque is unpaid or stopped; keep that difference, because the LIT_Chqsts texts are
 * the ones that state an actual status. `as const` keeps `type` as the literal 'E'; without it the
 * property would widen to string before the object reaches `feature`.
 */
const noStatus = {
  type: 'E',
  en: 'The bank could not tell the status of this cheque. Please try again later.',
  hi: 'बैंक इस चेक की स्थिति नहीं बता सका। कृपया बाद में फिर से प्रयास करें।',
  ka: 'ಬ್ಯಾಂಕ್‌ಗೆ ಈ ಚೆಕ್‌ನ ಸ್ಥಿತಿ ತಿಳಿಸಲು ಆಗಲಿಲ್ಲ. ದಯವಿಟ್ಟು ನಂತರ ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
  ta: 'இந்தக் காசோலையின் நிலையை வங்கியால் கூற முடியவில்லை. பிறகு மீண்டும் முயற்சிக்கவும்.',
} as const

/**
 * The `<#>` markers have no name or number, so only their position tells them apart, and each
 * translation keeps the same order. MSG_STOP_CHEQUES takes four values: how many, first number,
 * last number, account. Stopping 000101 to 000103 therefore needs 3, 000101, 000103 and then the
 * account. The Hindi text names the account in its second sentence to keep it last.
 * MSG_ORDER_BOOKS takes the count and then the account, MSG_STOP_CHEQUE the cheque number and then
 * the account. 'HLV-CHQSTSFAILED' is quoted because a hyphen cannot stand in a bare property name.
 */
export default feature({
  literals: {
    LIT_MAIL_TO_ADDRESS: {
      en: 'Mail to correspondence address',
      hi: 'पत्राचार के पते पर डाक से',
      ka: 'ಪತ್ರವ್ಯವಹಾರದ ವಿಳಾಸಕ್ಕೆ ಅಂಚೆ ಮೂಲಕ',
      ta: 'தொடர்பு முகவரிக்கு அஞ்சல்',
    },
    LIT_LOST_CHEQUE: { en: 'Lost Cheque', hi: 'चेक खो गया', ka: 'ಚೆಕ್ ಕಳೆದುಹೋಗಿದೆ', ta: 'காசோலை தொலைந்தது' },
    LIT_PAID_BY_CASH: {
      en: 'Paid By Cash',
      hi: 'नकद भुगतान कर दिया',
      ka: 'ನಗದಿನಲ್ಲಿ ಪಾವತಿಸಲಾಗಿದೆ',
      ta: 'ரொக்கமாகச் செலுத்தப்பட்டது',
    },
    LIT_Chqsts_Inpogress: { en: 'In progress', hi: 'प्रक्रिया में', ka: 'ಪ್ರಕ್ರಿಯೆಯಲ್ಲಿದೆ', ta: 'செயலாக்கத்தில் உள்ளது' },
    LIT_Chqsts_Stop: { en: 'Stopped', hi: 'रोका गया', ka: 'ತಡೆಯಲಾಗಿದೆ', ta: 'நிறுத்தப்பட்டது' },
    LIT_Chqsts_Paid: { en: 'Paid', hi: 'भुगतान हो गया', ka: 'ಪಾವತಿಯಾಗಿದೆ', ta: 'பணம் வழங்கப்பட்டது' },
    LIT_Chqsts_Unpaid: {
      en: 'Not paid yet',
      hi: 'अभी भुगतान नहीं हुआ',
      ka: 'ಇನ್ನೂ ಪಾವತಿಯಾಗಿಲ್ಲ',
      ta: 'இன்னும் பணம் வழங்கப்படவில்லை',
    },
    LIT_Chqsts_Rejected: { en: 'Rejected', hi: 'अस्वीकृत', ka: 'ತಿರಸ್ಕರಿಸಲಾಗಿದೆ', ta: 'நிராகரிக்கப்பட்டது' },
  },
  messages: {
    MSG_ORDER_BOOKS: {
      type: 'C',
      en: 'Do you want to order <#> cheque books? Account: <#>.',
      hi: 'क्या आप <#> चेक बुक मँगाना चाहते हैं, खाते <#> के लिए?',
      ka: '<#> ಚೆಕ್ ಪುಸ್ತಕಗಳನ್ನು ಕೋರಲು ಬಯಸುತ್ತೀರಾ? ಖಾತೆ: <#>.',
      ta: '<#> காசோலைப் புத்தகங்களைக் கோர விரும்புகிறீர்களா? கணக்கு: <#>.',
    },
    MSG_STOP_CHEQUE: {
      type: 'C',
      en: 'Do you want to stop cheque <#>? Account: <#>. The bank will not pay it any more.',
      hi: 'क्या आप चेक <#> को रोकना चाहते हैं? बैंक अब खाते <#> से इसका भुगतान नहीं करेगा।',
      ka: 'ಚೆಕ್ <#> ಅನ್ನು ತಡೆಯಲು ಬಯಸುತ್ತೀರಾ? ಖಾತೆ: <#>. ಬ್ಯಾಂಕ್ ಇನ್ನು ಮುಂದೆ ಅದನ್ನು ಪಾವತಿಸುವುದಿಲ್ಲ.',
      ta: 'காசோலை <#>-ஐ நிறுத்த விரும்புகிறீர்களா? கணக்கு: <#>. வங்கி இனி அதற்குப் பணம் வழங்காது.',
    },
    MSG_STOP_CHEQUES: {
      type: 'C',
      en: 'Do you want to stop <#> cheques, from <#> to <#>? Account: <#>. The bank will not pay them any more.',
      hi: 'क्या आप <#> चेक रोकना चाहते हैं, <#> से <#> तक? बैंक अब खाते <#> से इनका भुगतान नहीं करेगा।',
      ka: '<#> ಚೆಕ್‌ಗಳನ್ನು ತಡೆಯಲು ಬಯಸುತ್ತೀರಾ, <#>ರಿಂದ <#> ವರೆಗೆ? ಖಾತೆ: <#>. ಬ್ಯಾಂಕ್ ಇನ್ನು ಮುಂದೆ ಅವುಗಳನ್ನು ಪಾವತಿಸುವುದಿಲ್ಲ.',
      ta: '<#> காசோலைகளை நிறுத்த விரும்புகிறீர்களா, <#> முதல் <#> வரை? கணக்கு: <#>. வங்கி இனி அவற்றிற்குப் பணம் வழங்காது.',
    },
    STOP_RUN_BACKWARDS: {
      type: 'E',
      en: 'The last cheque number is lower than the first.',
      hi: 'अंतिम चेक नंबर पहले से छोटा है।',
      ka: 'ಕೊನೆಯ ಚೆಕ್ ಸಂಖ್ಯೆ ಮೊದಲನೆಯದಕ್ಕಿಂತ ಚಿಕ್ಕದಾಗಿದೆ.',
      ta: 'கடைசிக் காசோலை எண் முதல் எண்ணை விடச் சிறியது.',
    },
    NO_CHEQUE_BOOK: {
      type: 'E',
      en: 'Please order at least one cheque book.',
      hi: 'कृपया कम से कम एक चेक बुक मँगवाएँ।',
      ka: 'ದಯವಿಟ್ಟು ಕನಿಷ್ಠ ಒಂದು ಚೆಕ್ ಪುಸ್ತಕವನ್ನು ಕೋರಿ.',
      ta: 'குறைந்தது ஒரு காசோலைப் புத்தகத்தையாவது கோரவும்.',
    },
    POPMSG_ID_104: {
      type: 'E',
      en: 'This type of account has no cheque book. Please choose another account.',
      hi: 'इस प्रकार के खाते में चेक बुक नहीं मिलती। कृपया दूसरा खाता चुनें।',
      ka: 'ಈ ಪ್ರಕಾರದ ಖಾತೆಗೆ ಚೆಕ್ ಪುಸ್ತಕವಿಲ್ಲ. ದಯವಿಟ್ಟು ಬೇರೆ ಖಾತೆಯನ್ನು ಆಯ್ಕೆಮಾಡಿ.',
      ta: 'இந்த வகைக் கணக்குக்குக் காசோலைப் புத்தகம் இல்லை. வேறு கணக்கைத் தேர்ந்தெடுக்கவும்.',
    },
    POPMSG_ID_152: {
      type: 'E',
      en: 'The details of this account could not be loaded. Please try again.',
      hi: 'इस खाते का विवरण नहीं मिल सका। कृपया फिर से प्रयास करें।',
      ka: 'ಈ ಖಾತೆಯ ವಿವರಗಳನ್ನು ಪಡೆಯಲಾಗಲಿಲ್ಲ. ದಯವಿಟ್ಟು ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
      ta: 'இந்தக் கணக்கின் விவரங்களைப் பெற முடியவில்லை. மீண்டும் முயற்சிக்கவும்.',
    },
    ERR_CHE_REQ_SIGN_VAL: {
      type: 'E',
      en: 'We have no signature on record for this account. Please ask your branch.',
      hi: 'इस खाते के लिए आपके हस्ताक्षर दर्ज नहीं हैं। कृपया अपनी शाखा से संपर्क करें।',
      ka: 'ಈ ಖಾತೆಗೆ ನಿಮ್ಮ ಸಹಿ ದಾಖಲಾಗಿಲ್ಲ. ದಯವಿಟ್ಟು ನಿಮ್ಮ ಶಾಖೆಯನ್ನು ಸಂಪರ್ಕಿಸಿ.',
      ta: 'இந்தக் கணக்குக்கு உங்கள் கையொப்பம் பதிவில் இல்லை. உங்கள் கிளையைத் தொடர்புகொள்ளவும்.',
    },
    POPMSG_ID_247: {
      type: 'E',
      en: 'The OTP is not correct. Please check it and try again.',
      hi: 'यह OTP सही नहीं है। कृपया फिर से दर्ज करें।',
      ka: 'OTP ಸರಿಯಾಗಿಲ್ಲ. ದಯವಿಟ್ಟು ಪರಿಶೀಲಿಸಿ ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
      ta: 'இந்த OTP சரியில்லை. சரிபார்த்து மீண்டும் உள்ளிடவும்.',
    },
    POPMSG_ID_213: {
      type: 'I',
      en: 'We have sent you a new OTP.',
      hi: 'हमने आपको नया OTP भेजा है।',
      ka: 'ನಾವು ನಿಮಗೆ ಹೊಸ OTP ಕಳುಹಿಸಿದ್ದೇವೆ.',
      ta: 'உங்களுக்குப் புதிய OTP அனுப்பியுள்ளோம்.',
    },
    CRSCPR_ERR_STOPCHQFAIL: {
      type: 'E',
      en: 'The payment was not stopped, so the cheque could still be paid. Please try again, or ask your branch.',
      hi: 'चेक का भुगतान रोका नहीं गया, इसलिए वह अब भी भुनाया जा सकता है। कृपया फिर से प्रयास करें या अपनी शाखा से संपर्क करें।',
      ka: 'ಪಾವತಿಯನ್ನು ತಡೆಯಲಾಗಿಲ್ಲ, ಆದ್ದರಿಂದ ಈ ಚೆಕ್‌ಗೆ ಇನ್ನೂ ಹಣ ಪಾವತಿಯಾಗಬಹುದು. ದಯವಿಟ್ಟು ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ ಅಥವಾ ನಿಮ್ಮ ಶಾಖೆಯನ್ನು ಸಂಪರ್ಕಿಸಿ.',
      ta: 'காசோலை நிறுத்தப்படவில்லை; அதற்கு இன்னும் பணம் வழங்கப்படலாம். மீண்டும் முயற்சிக்கவும் அல்லது உங்கள் கிளையைத் தொடர்புகொள்ளவும்.',
    },
    'HLV-CHQSTSFAILED': noStatus,
    CRCSI_ERR_CHQSTATUSFAIL: noStatus,
    POPMSG_ID_294: noStatus,
  },
})
