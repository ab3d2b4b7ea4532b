/*
 * Supplies the four-language wording for requesting, withdrawing and cancelling cash without a
 * card. The terms are kept by language suffix and turned into named entries: the empty suffix
 * gives CardlessCashWithdrawalTC for English, and 'Hindi' gives CardlessCashWithdrawalTCHindi.
 * Values enter the texts in two ways, by words such as `valmin` in the terms and some labels, and
 * by `<#>` in messages. Kannada endings are joined straight onto those words, as in `valmul` in
 * its terms, so a replacement cannot count on a space after them. The word `valone`, the upper end
 * for one request, occurs only in LIT_CCW_LIMITS.
 */
import { feature, type MessageSource } from '#page'
import { texts } from '../cardless/texts'

/**
 * Both POPMSG_WithdrawalDayAmt and POPMSG_CCW_Max_limt_exceed use this object, so new wording
 * reaches both. The similar keys ending in _1 say something else: one gives the limit for a single
 * request, the other the amount already requested today. With 20000 put in, the English reads "You
 * can request up to 20000 a day." No currency sign is part of the text, so the value has to bring
 * it if one is to be shown. The marker stands at a different place in each sentence, but must stay
 * in all four.
 */
const dayLimit: MessageSource = {
  type: 'E',
  en: 'You can request up to <#> a day.',
  hi: 'आप एक दिन में अधिकतम <#> का अनुरोध कर सकते हैं।',
  ka: 'ದಿನಕ್ಕೆ ಗರಿಷ್ಠ <#> ವಿನಂತಿಸಬಹುದು.',
  ta: 'நாளொன்றுக்கு அதிகபட்சம் <#> கோரலாம்.',
}

/** The screen puts the bank's limits in place of the words that begin with "val". */
const terms = {
  '': [
    'The cash must be withdrawn at an ATM within valtime hours. Until it is withdrawn, you can cancel the request.',
    'You can request valmin or more, in multiples of valmul, up to valmax a day. A cancelled request still counts towards that day’s limit.',
    'If another person will withdraw the cash, check their mobile number: you cannot get the cash back once it is paid out.',
  ],
  Hindi: [
    'नकद valtime घंटे के भीतर एटीएम से निकालना होगा। तब तक आप अनुरोध रद्द कर सकते हैं।',
    'आप कम से कम valmin, valmul के गुणकों में, और एक दिन में valmax तक का अनुरोध कर सकते हैं। रद्द किया गया अनुरोध भी उस दिन की सीमा में गिना जाता है।',
    'अगर नकद कोई और निकालेगा, तो उनका मोबाइल नंबर जाँच लें: दिया जा चुका नकद वापस नहीं लिया जा सकता।',
  ],
  Kannada: [
    'ನಗದನ್ನು valtime ಗಂಟೆಗಳೊಳಗೆ ಎಟಿಎಂನಲ್ಲಿ ಪಡೆಯಬೇಕು. ಅಲ್ಲಿಯವರೆಗೆ ವಿನಂತಿಯನ್ನು ರದ್ದುಮಾಡಬಹುದು.',
    'ಕನಿಷ್ಠ valmin, valmulರ ಗುಣಕಗಳಲ್ಲಿ, ದಿನಕ್ಕೆ valmax ವರೆಗೆ ವಿನಂತಿಸಬಹುದು. ರದ್ದಾದ ವಿನಂತಿಯೂ ಆ ದಿನದ ಮಿತಿಗೆ ಸೇರುತ್ತದೆ.',
    'ಬೇರೊಬ್ಬರು ನಗದು ಪಡೆಯುವುದಾದರೆ ಅವರ ಮೊಬೈಲ್ ಸಂಖ್ಯೆ ಪರಿಶೀಲಿಸಿ: ನೀಡಿದ ನಗದನ್ನು ಹಿಂಪಡೆಯಲಾಗದು.',
  ],
  Tamil: [
    'பணத்தை valtime மணி நேரத்திற்குள் ஏடிஎம்மில் எடுக்க வேண்டும். அதுவரை கோரிக்கையை ரத்துசெய்யலாம்.',
    'குறைந்தது valmin, valmul மடங்குகளில், நாளொன்றுக்கு valmax வரை கோரலாம். ரத்தான கோரிக்கையும் அன்றைய வரம்பில் சேரும்.',
    'வேறொருவர் பணம் எடுத்தால் அவரது மொபைல் எண்ணைச் சரிபார்க்கவும்: வழங்கிய பணத்தைத் திரும்பப் பெற முடியாது.',
  ],
}

/** What customers are told about cash without a card. */
export default feature({
  datafiles: Object.fromEntries(
    Object.entries(terms).map(([language, text]) => [`CardlessCashWithdrawalTC${language}`, text]),
  ),
  literals: {
    LIT_Last_Ten_Transactions: texts.requests,
    LIT_CCW_BY_SELF: texts.self,
    LIT_CCW_BY_OTHERS: texts.others,
    LIT_CCW_ORDER: texts.order,
    LIT_CCW_CANCELLATION: texts.cancel,
    LIT_CCW_ADDED: { en: 'Added', hi: 'दर्ज', ka: 'ದಾಖಲಾಗಿದೆ', ta: 'பதிவானது' },
    LIT_CCW_CANCELLED: { en: 'Cancelled', hi: 'रद्द', ka: 'ರದ್ದಾಗಿದೆ', ta: 'ரத்தானது' },
    LIT_CCW_LIMITS: {
      en: 'valmin to valone, in multiples of valmul. At most valmax a day.',
      hi: 'valmin से valone तक, valmul के गुणकों में। एक दिन में अधिकतम valmax तक।',
      ka: 'valminರಿಂದ valone ವರೆಗೆ, valmulರ ಗುಣಕಗಳಲ್ಲಿ. ದಿನಕ್ಕೆ ಗರಿಷ್ಠ valmax.',
      ta: 'valmin முதல் valone வரை, valmul மடங்குகளில். நாளொன்றுக்கு அதிகபட்சம் valmax.',
    },
    LIT_Success_BySelf: {
      en: 'Withdraw it at an ATM within valtime hours.',
      hi: 'आप इसे valtime घंटे के भीतर एटीएम से निकाल सकते हैं।',
      ka: 'ಇದನ್ನು valtime ಗಂಟೆಗಳೊಳಗೆ ಎಟಿಎಂನಲ್ಲಿ ಪಡೆಯಿರಿ.',
      ta: 'இதை valtime மணி நேரத்திற்குள் ஏடிஎம்மில் எடுக்கலாம்.',
    },
    LIT_Success_ByOthers: {
      en: 'The other person can withdraw it at an ATM within valtime hours.',
      hi: 'दूसरा व्यक्ति इसे valtime घंटे के भीतर एटीएम से निकाल सकता है।',
      ka: 'ಆ ವ್ಯಕ್ತಿ ಇದನ್ನು valtime ಗಂಟೆಗಳೊಳಗೆ ಎಟಿಎಂನಲ್ಲಿ ಪಡೆಯಬಹುದು.',
      ta: 'அந்த நபர் இதை valtime மணி நேரத்திற்குள் ஏடிஎம்மில் எடுக்கலாம்.',
    },
  },
  messages: {
    POPMSG_WithdrawalDayAmt: dayLimit,
    POPMSG_CCW_Max_limt_exceed: dayLimit,
    POPMSG_ID_40: {
      type: 'E',
      en: 'Please accept the terms and conditions.',
      hi: 'कृपया नियम और शर्तें स्वीकार करें।',
      ka: 'ದಯವಿಟ್ಟು ನಿಯಮಗಳು ಮತ್ತು ಷರತ್ತುಗಳನ್ನು ಒಪ್ಪಿಕೊಳ್ಳಿ.',
      ta: 'விதிமுறைகளையும் நிபந்தனைகளையும் ஏற்கவும்.',
    },
    SI_GENERIC_ERROR: {
      type: 'E',
      en: 'Something went wrong. Please try again later.',
      hi: 'कुछ गड़बड़ हो गई। कृपया बाद में फिर से प्रयास करें।',
      ka: 'ಏನೋ ತಪ್ಪಾಗಿದೆ. ದಯವಿಟ್ಟು ನಂತರ ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
      ta: 'ஏதோ தவறு நடந்தது. பிறகு மீண்டும் முயற்சிக்கவும்.',
    },
    POPMSG_ID_140: {
      type: 'E',
      en: 'We could not load your details. Please try again later.',
      hi: 'हम आपका विवरण लोड नहीं कर सके। कृपया बाद में फिर से प्रयास करें।',
      ka: 'ನಿಮ್ಮ ವಿವರಗಳನ್ನು ಲೋಡ್ ಮಾಡಲಾಗಲಿಲ್ಲ. ದಯವಿಟ್ಟು ನಂತರ ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
      ta: 'உங்கள் விவரங்களை ஏற்ற முடியவில்லை. பிறகு மீண்டும் முயற்சிக்கவும்.',
    },
    IPOPOPMSG_ID_01: {
      type: 'E',
      en: 'We could not load your requests or orders. Please try again.',
      hi: 'हम आपके अनुरोध या ऑर्डर लोड नहीं कर सके। कृपया फिर से प्रयास करें।',
      ka: 'ನಿಮ್ಮ ವಿನಂತಿಗಳನ್ನು ಲೋಡ್ ಮಾಡಲಾಗಲಿಲ್ಲ. ದಯವಿಟ್ಟು ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
      ta: 'உங்கள் கோரிக்கைகளையோ ஆர்டர்களையோ ஏற்ற முடியவில்லை. மீண்டும் முயற்சிக்கவும்.',
    },
    POPMSG_ID_Acc_NF: {
      type: 'I',
      en: 'None of your accounts can be used for this.',
      hi: 'आपके किसी भी खाते से यह नहीं किया जा सकता।',
      ka: 'ನಿಮ್ಮ ಯಾವ ಖಾತೆಯನ್ನೂ ಇದಕ್ಕೆ ಬಳಸಲಾಗದು.',
      ta: 'உங்கள் எந்தக் கணக்கையும் இதற்குப் பயன்படுத்த முடியாது.',
    },
    POPMSG_Mobnotfound: {
      type: 'E',
      en: 'We do not have your mobile number. Please ask your branch to add it.',
      hi: 'हमारे पास आपका मोबाइल नंबर नहीं है। कृपया अपनी शाखा में दर्ज कराएँ।',
      ka: 'ನಿಮ್ಮ ಮೊಬೈಲ್ ಸಂಖ್ಯೆ ನಮ್ಮಲ್ಲಿಲ್ಲ. ಅದನ್ನು ಸೇರಿಸಲು ದಯವಿಟ್ಟು ನಿಮ್ಮ ಶಾಖೆಯನ್ನು ಸಂಪರ್ಕಿಸಿ.',
      ta: 'உங்கள் மொபைல் எண் எங்களிடம் இல்லை. அதைச் சேர்க்க உங்கள் கிளையைத் தொடர்புகொள்ளவும்.',
    },
    DCRP_ERR_ACCNO: {
      type: 'E',
      en: 'Please choose the account first.',
      hi: 'कृपया पहले खाता चुनें।',
      ka: 'ದಯವಿಟ್ಟು ಮೊದಲು ಖಾತೆಯನ್ನು ಆಯ್ಕೆಮಾಡಿ.',
      ta: 'முதலில் கணக்கைத் தேர்ந்தெடுக்கவும்.',
    },
    POPMSG_Auth_Mob_No_Same: {
      type: 'E',
      en: 'This is your own number. Please enter the other person’s.',
      hi: 'यह आपका अपना नंबर है। कृपया दूसरे व्यक्ति का नंबर दर्ज करें।',
      ka: 'ಇದು ನಿಮ್ಮದೇ ಸಂಖ್ಯೆ. ದಯವಿಟ್ಟು ಆ ವ್ಯಕ್ತಿಯ ಸಂಖ್ಯೆ ನಮೂದಿಸಿ.',
      ta: 'இது உங்கள் சொந்த எண். அந்த நபரின் எண்ணை உள்ளிடவும்.',
    },
    POPMSG_CCW_MAX_AMT: {
      type: 'I',
      en: 'You have reached today’s limit of <#>.',
      hi: 'आप आज की <#> की सीमा तक पहुँच चुके हैं।',
      ka: 'ನೀವು ಇಂದಿನ <#> ಮಿತಿಯನ್ನು ತಲುಪಿದ್ದೀರಿ.',
      ta: 'இன்றைய வரம்பான <#>-ஐ அடைந்துவிட்டீர்கள்.',
    },
    POPMSG_WithdrawalDayAmt_1: {
      type: 'E',
      en: 'One request can be for up to <#>.',
      hi: 'एक अनुरोध अधिकतम <#> का हो सकता है।',
      ka: 'ಒಂದು ವಿನಂತಿಗೆ ಗರಿಷ್ಠ <#>.',
      ta: 'ஒரு கோரிக்கைக்கு அதிகபட்சம் <#>.',
    },
    POPMSG_CCW_Max_limt_exceed_1: {
      type: 'E',
      en: 'You have already requested <#> today.',
      hi: 'आज आप <#> का अनुरोध कर चुके हैं।',
      ka: 'ಇಂದು ನೀವು ಈಗಾಗಲೇ <#> ವಿನಂತಿಸಿದ್ದೀರಿ.',
      ta: 'இன்று ஏற்கெனவே <#> கோரியுள்ளீர்கள்.',
    },
    POPMSG_WithdrawalMinAmt: {
      type: 'E',
      en: 'The minimum for one request is <#>.',
      hi: 'न्यूनतम राशि <#> है।',
      ka: 'ಕನಿಷ್ಠ ಮೊತ್ತ <#>.',
      ta: 'குறைந்தபட்சத் தொகை <#>.',
    },
    POPMSG_WithdrawalMaxAmt: {
      type: 'E',
      en: 'The maximum for one request is <#>.',
      hi: 'एक बार में अधिकतम राशि <#> है।',
      ka: 'ಒಮ್ಮೆಗೆ ಗರಿಷ್ಠ ಮೊತ್ತ <#>.',
      ta: 'ஒரே முறையில் அதிகபட்சத் தொகை <#>.',
    },
    POPMSG_WithdrawalMulOfAmt: {
      type: 'E',
      en: 'The amount must be a multiple of <#>.',
      hi: 'राशि <#> के गुणकों में होनी चाहिए।',
      ka: 'ಮೊತ್ತವು <#>ರ ಗುಣಕವಾಗಿರಬೇಕು.',
      ta: 'தொகை <#>-இன் மடங்காக இருக்க வேண்டும்.',
    },
    POPMSG_CCW_NOBAL: {
      type: 'E',
      en: 'There is not enough money in this account.',
      hi: 'इस खाते में इतनी राशि नहीं है।',
      ka: 'ಈ ಖಾತೆಯಲ್ಲಿ ಸಾಕಷ್ಟು ಹಣವಿಲ್ಲ.',
      ta: 'இந்தக் கணக்கில் அவ்வளவு பணம் இல்லை.',
    },
    'FT-CANCEL-TRNS': {
      type: 'C',
      en: 'Do you want to cancel this request? <#>',
      hi: 'क्या आप यह अनुरोध रद्द करना चाहते हैं? <#>',
      ka: 'ಈ ವಿನಂತಿಯನ್ನು ರದ್ದುಮಾಡಬೇಕೇ? <#>',
      ta: 'இந்தக் கோரிக்கையை ரத்துசெய்ய வேண்டுமா? <#>',
    },
    MSGPOP_CCW_CUTOFFTIME: {
      type: 'E',
      en: 'A request can be cancelled only within <#> hours.',
      hi: 'अनुरोध केवल <#> घंटे के भीतर रद्द किया जा सकता है।',
      ka: 'ವಿನಂತಿಯನ್ನು <#> ಗಂಟೆಗಳೊಳಗೆ ಮಾತ್ರ ರದ್ದುಮಾಡಬಹುದು.',
      ta: 'கோரிக்கையை <#> மணி நேரத்திற்குள் மட்டுமே ரத்துசெய்ய முடியும்.',
    },
  },
})
