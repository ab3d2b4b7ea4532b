/*
 * Supplies the texts shown around confirming an operation with an OTP, MPIN or face, and around
 * its outcome. Several ids carry the same meaning, so a text is written once as a constant and
 * filed under each of them. Outcomes nobody can be sure of are put together from two parts: a
 * sentence that the request may have gone through, and advice on where to look. Two builders join
 * these parts, one for when no answer came and one for when the bank's answer settles nothing, and
 * each is called with the same three pieces of advice.
 */
import { carrier, feature } from '#page'

/**
 * Filed under four ids that share this one object, so an edit here changes all four. An id that
 * needs its own wording needs its own object. The length, six, is spelled out in each language and
 * has to follow any change in the OTP's length. The const assertion keeps type as the literal 'E'
 * instead of widening it to string.
 */
const tooShort = {
  type: 'E',
  en: 'Please enter all six digits of the OTP.',
  hi: 'कृपया OTP के सभी छह अंक दर्ज करें।',
  ka: 'ದಯವಿಟ್ಟು OTP ಯ ಆರು ಅಂಕಿಗಳನ್ನೂ ನಮೂದಿಸಿ.',
  ta: 'OTP-இன் ஆறு இலக்கங்களையும் உள்ளிடவும்.',
} as const
/**
 * Stands for five ids. FT-IMPS-OTPERR-001 is left out on purpose of its meaning: it can also
 * concern an OTP that was never sent, where asking the customer to check the digits would mislead.
 */
const wrong = {
  type: 'E',
  en: 'The OTP is not correct. Please check it and try again.',
  hi: 'OTP सही नहीं है। कृपया जाँचकर फिर से प्रयास करें।',
  ka: 'OTP ಸರಿಯಾಗಿಲ್ಲ. ದಯವಿಟ್ಟು ಪರಿಶೀಲಿಸಿ ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
  ta: 'இந்த OTP சரியில்லை. சரிபார்த்து மீண்டும் உள்ளிடவும்.',
} as const
/**
 * Kept apart from the wrong-OTP text because the remedy differs: typing the same digits again
 * cannot help here, so the customer is told to ask for a new OTP.
 */
const expired = {
  type: 'E',
  en: 'The OTP has expired. Please ask for a new one.',
  hi: 'OTP की समय-सीमा समाप्त हो गई है। कृपया नया OTP मँगाएँ।',
  ka: 'OTP ಅವಧಿ ಮುಗಿದಿದೆ. ದಯವಿಟ್ಟು ಹೊಸ OTP ಪಡೆಯಿರಿ.',
  ta: 'OTP காலாவதியாகிவிட்டது. புதிய OTP-ஐப் பெறவும்.',
} as const
/**
 * This is information, not an error, although one of its three ids is ERR_MOB_AND_EMAIL. That id
 * differs by only its ending from ERR_MOB_AND_EMAIL_ER, which carries the wrong-OTP text, so take
 * care not to swap them.
 */
const sent = {
  type: 'I',
  en: 'We have sent an OTP to your registered mobile number and e-mail address.',
  hi: 'हमने आपके पंजीकृत मोबाइल नंबर और ई-मेल पते पर OTP भेजा है।',
  ka: 'ನಿಮ್ಮ ನೋಂದಾಯಿತ ಮೊಬೈಲ್ ಸಂಖ್ಯೆ ಮತ್ತು ಇ-ಮೇಲ್ ವಿಳಾಸಕ್ಕೆ OTP ಕಳುಹಿಸಿದ್ದೇವೆ.',
  ta: 'உங்கள் பதிவுசெய்த மொபைல் எண்ணுக்கும் மின்னஞ்சல் முகவரிக்கும் OTP அனுப்பியுள்ளோம்.',
} as const
/**
 * Names no cause and asks the customer to try later, since nothing they typed is at fault.
 */
const notSent = {
  type: 'E',
  en: 'We could not send an OTP. Please try again later.',
  hi: 'हम OTP नहीं भेज सके। कृपया बाद में फिर से प्रयास करें।',
  ka: 'OTP ಕಳುಹಿಸಲು ಸಾಧ್ಯವಾಗಲಿಲ್ಲ. ದಯವಿಟ್ಟು ನಂತರ ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
  ta: 'OTP அனுப்ப முடியவில்லை. பிறகு மீண்டும் முயற்சிக்கவும்.',
} as const
/**
 * Separate from the OTP text because the length differs: four digits here, six there. Both ids
 * that use it share the object.
 */
const mpinTooShort = {
  type: 'E',
  en: 'Please enter all four digits of your MPIN.',
  hi: 'कृपया अपने MPIN के चारों अंक दर्ज करें।',
  ka: 'ದಯವಿಟ್ಟು ನಿಮ್ಮ MPIN ನ ನಾಲ್ಕೂ ಅಂಕಿಗಳನ್ನು ನಮೂದಿಸಿ.',
  ta: 'உங்கள் MPIN-இன் நான்கு இலக்கங்களையும் உள்ளிடவும்.',
} as const

/** Where to look when nobody knows whether the bank has carried something out. */
const seeOrders = {
  en: 'Check your transactions and requests before you try again.',
  hi: 'दोबारा प्रयास करने से पहले कृपया अपने लेन-देन और अनुरोध देख लें।',
  ka: 'ಮತ್ತೆ ಪ್ರಯತ್ನಿಸುವ ಮೊದಲು ದಯವಿಟ್ಟು ನಿಮ್ಮ ವಹಿವಾಟುಗಳು ಮತ್ತು ವಿನಂತಿಗಳನ್ನು ನೋಡಿ.',
  ta: 'மீண்டும் முயற்சிக்கும் முன் உங்கள் பரிவர்த்தனைகளையும் கோரிக்கைகளையும் பார்க்கவும்.',
}
/**
 * Used when a lock or unlock is in doubt. The card itself shows the result, so the customer is
 * sent there and not to the list of transactions.
 */
const seeCard = {
  en: 'Look at the card before you try again: it shows whether it is locked.',
  hi: 'दोबारा प्रयास करने से पहले कृपया कार्ड देख लें: वहाँ दिखेगा कि वह लॉक है या नहीं।',
  ka: 'ಮತ್ತೆ ಪ್ರಯತ್ನಿಸುವ ಮೊದಲು ದಯವಿಟ್ಟು ಕಾರ್ಡ್ ನೋಡಿ: ಅದು ಲಾಕ್ ಆಗಿದೆಯೇ ಎಂದು ಅಲ್ಲಿ ಕಾಣುತ್ತದೆ.',
  ta: 'மீண்டும் முயற்சிக்கும் முன் கார்டைப் பார்க்கவும்: அது பூட்டப்பட்டுள்ளதா என்பது அங்கே தெரியும்.',
}
/**
 * The general advice for a change that is neither an order nor a card lock. It leans on the
 * sentence before it: "it did" refers to the request that may have gone through, so it makes no
 * sense on its own.
 */
const seeChange = {
  en: 'See whether it did before you try again.',
  hi: 'दोबारा प्रयास करने से पहले कृपया देख लें कि वह पूरा हुआ या नहीं।',
  ka: 'ಮತ್ತೆ ಪ್ರಯತ್ನಿಸುವ ಮೊದಲು ದಯವಿಟ್ಟು ಅದು ಪೂರ್ಣಗೊಂಡಿದೆಯೇ ಎಂದು ನೋಡಿ.',
  ta: 'மீண்டும் முயற்சிக்கும் முன் அது நிறைவேறியதா என்று பார்க்கவும்.',
}
/**
 * Joins the fixed sentence and the advice language by language, with one space between them, so
 * the advice must be a full sentence. With seeChange the English reads "We got no answer, but your
 * request may have gone through. See whether it did before you try again." The type is W, not E,
 * because calling it a failure could lead the customer to pay twice. The parameter takes its type
 * from seeOrders, whose texts are plain strings; marking that constant as const would make the
 * other two advices fail to compile.
 */
const inDoubt = (see: typeof seeOrders) =>
  ({
    type: 'W',
    en: `We got no answer, but your request may have gone through. ${see.en}`,
    hi: `बैंक का उत्तर हम तक नहीं पहुँचा, इसलिए हो सकता है कि आपका अनुरोध पूरा हो चुका हो। ${see.hi}`,
    ka: `ಬ್ಯಾಂಕಿನ ಉತ್ತರ ನಮಗೆ ತಲುಪಲಿಲ್ಲ, ಆದ್ದರಿಂದ ನಿಮ್ಮ ವಿನಂತಿ ಈಗಾಗಲೇ ಪೂರ್ಣಗೊಂಡಿರಬಹುದು. ${see.ka}`,
    ta: `எங்களுக்குப் பதில் வரவில்லை, ஆனால் உங்கள் கோரிக்கை நிறைவேறியிருக்கலாம். ${see.ta}`,
  }) as const
/**
 * For the case where an answer did come but does not settle whether the request was carried out.
 * The mark <#> holds the place of the bank's words and stays as it is here, so each translation
 * has to keep it inside its quotation marks. The advice follows, as in inDoubt, so the customer
 * still learns where to look even if the bank's words are unclear.
 */
const inDoubtBecause = (see: typeof seeOrders) =>
  ({
    type: 'W',
    en: `The bank answered: “<#>” Your request may have gone through all the same. ${see.en}`,
    hi: `बैंक का उत्तर: “<#>” फिर भी हो सकता है कि आपका अनुरोध पूरा हो चुका हो। ${see.hi}`,
    ka: `ಬ್ಯಾಂಕಿನ ಉತ್ತರ: “<#>” ಆದರೂ ನಿಮ್ಮ ವಿನಂತಿ ಈಗಾಗಲೇ ಪೂರ್ಣಗೊಂಡಿರಬಹುದು. ${see.ka}`,
    ta: `வங்கியின் பதில்: “<#>” இருப்பினும் உங்கள் கோரிக்கை நிறைவேறியிருக்கலாம். ${see.ta}`,
  }) as const

/** What customers are told while they sign an operation off. */
export default feature({
  messages: {
    'DONE-MEANWHILE': {
      type: 'S',
      en: 'Your last request has been accepted. Do not send it again.',
      hi: 'आपने जिस अनुरोध की पिछली बार पुष्टि की थी, बैंक ने उसे स्वीकार कर लिया है। कृपया उसे दोबारा न करें।',
      ka: 'ನೀವು ಕೊನೆಯದಾಗಿ ದೃಢೀಕರಿಸಿದ ವಿನಂತಿಯನ್ನು ಬ್ಯಾಂಕ್ ಸ್ವೀಕರಿಸಿದೆ. ದಯವಿಟ್ಟು ಅದನ್ನು ಮತ್ತೆ ಸಲ್ಲಿಸಬೇಡಿ.',
      ta: 'உங்கள் கடைசிக் கோரிக்கை ஏற்கப்பட்டது. அதை மீண்டும் அனுப்ப வேண்டாம்.',
    },
    'ORDERED-BEFORE': {
      type: 'C',
      en: 'You have sent this request before, and it is not confirmed yet. Do you want to send it again? <#>',
      hi: 'यही अनुरोध आप पहले भी भेज चुके हैं, पर उसकी पुष्टि अभी नहीं मिली है। क्या आप इसे दोबारा भेजना चाहते हैं? <#>',
      ka: 'ಇದೇ ವಿನಂತಿಯನ್ನು ನೀವು ಮೊದಲೇ ಕಳುಹಿಸಿದ್ದೀರಿ, ಆದರೆ ಅದು ಇನ್ನೂ ದೃಢೀಕರಣವಾಗಿಲ್ಲ. ಅದನ್ನು ಮತ್ತೆ ಕಳುಹಿಸಬೇಕೇ? <#>',
      ta: 'இதே கோரிக்கையை ஏற்கெனவே அனுப்பியுள்ளீர்கள், ஆனால் அது இன்னும் உறுதியாகவில்லை. அதை மீண்டும் அனுப்ப வேண்டுமா? <#>',
    },
    BA_LESS_THAN_SIX_DIGIT: tooShort,
    DCRP_ERR_OTP: tooShort,
    POPMSG_ID_242: tooShort,
    POPMSG_ID_248: tooShort,
    /** Of an OTP that is wrong, and of one that could not be sent: the text says which. */
    'FT-IMPS-OTPERR-001': carrier('E'),
    'FT-IMPS-OTPERR-002': wrong,
    'FT-BenfAdd-EnterCorrectOtp': wrong,
    BA_FGTPWD_ENTERCORRECTOTP: wrong,
    ERR_MOB_AND_EMAIL_ER: wrong,
    POPMSG_ID_367: wrong,
    'FT-OTP-EXP': expired,
    POPMSG_ID_368: expired,
    ERR_MOB_AND_EMAIL: sent,
    DCRP_OTP_SENT: sent,
    GST_OTP_SENT: sent,
    'FT-GEN-OTP-FAIL': notSent,
    POPMSG_ID_215: notSent,
    POPMSG_ID_233: mpinTooShort,
    POPMSG_ID_346: mpinTooShort,
    'QPLD-ERROR-001': carrier('E'),
    QGMMID_QUERY_INFO: carrier('I'),
    POPMSG_ID_21: {
      type: 'E',
      en: 'You are not connected to the internet. Please check your connection and try again.',
      hi: 'आप इंटरनेट से जुड़े नहीं हैं। कृपया अपना कनेक्शन जाँचें और फिर से प्रयास करें।',
      ka: 'ನೀವು ಇಂಟರ್ನೆಟ್‌ಗೆ ಸಂಪರ್ಕಗೊಂಡಿಲ್ಲ. ದಯವಿಟ್ಟು ಸಂಪರ್ಕವನ್ನು ಪರಿಶೀಲಿಸಿ ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
      ta: 'நீங்கள் இணையத்துடன் இணைக்கப்படவில்லை. இணைப்பைச் சரிபார்த்து மீண்டும் முயற்சிக்கவும்.',
    },
    'SIGNOFF-NOT-SENT': {
      type: 'E',
      en: 'Your request was not sent, and no money has left your account.',
      hi: 'आपका अनुरोध नहीं भेजा गया है और आपके खाते से कोई पैसा नहीं कटा है।',
      ka: 'ನಿಮ್ಮ ವಿನಂತಿಯನ್ನು ಕಳುಹಿಸಿಲ್ಲ ಮತ್ತು ನಿಮ್ಮ ಖಾತೆಯಿಂದ ಹಣ ಹೋಗಿಲ್ಲ.',
      ta: 'உங்கள் கோரிக்கை அனுப்பப்படவில்லை; உங்கள் கணக்கிலிருந்து பணம் எதுவும் எடுக்கப்படவில்லை.',
    },
    POPMSG_ID_145: {
      type: 'E',
      en: 'The camera is not available. Please allow the app to use it and try again.',
      hi: 'कैमरा उपलब्ध नहीं है। कृपया ऐप को कैमरे की अनुमति दें और फिर से प्रयास करें।',
      ka: 'ಕ್ಯಾಮೆರಾ ಲಭ್ಯವಿಲ್ಲ. ದಯವಿಟ್ಟು ಆ್ಯಪ್‌ಗೆ ಕ್ಯಾಮೆರಾ ಬಳಸಲು ಅನುಮತಿ ನೀಡಿ ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
      ta: 'கேமரா கிடைக்கவில்லை. செயலிக்கு கேமரா அனுமதி அளித்து மீண்டும் முயற்சிக்கவும்.',
    },
    POPMSG_ID_297: {
      type: 'E',
      en: 'Face ID did not recognise you. Please try again.',
      hi: 'Face ID आपको पहचान नहीं सका। कृपया फिर से प्रयास करें।',
      ka: 'Face ID ನಿಮ್ಮನ್ನು ಗುರುತಿಸಲಿಲ್ಲ. ದಯವಿಟ್ಟು ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
      ta: 'Face ID உங்களை அடையாளம் காணவில்லை. மீண்டும் முயற்சிக்கவும்.',
    },
    POPMSG_ID_53: {
      type: 'I',
      en: 'Your card is unlocked and can be used again.',
      hi: 'आपका कार्ड अनलॉक हो गया है और इसका फिर से उपयोग किया जा सकता है।',
      ka: 'ನಿಮ್ಮ ಕಾರ್ಡ್ ಅನ್‌ಲಾಕ್ ಆಗಿದೆ, ಮತ್ತೆ ಬಳಸಬಹುದು.',
      ta: 'உங்கள் கார்டின் பூட்டு நீக்கப்பட்டது; மீண்டும் பயன்படுத்தலாம்.',
    },
    POPMSG_ID_448: {
      type: 'I',
      en: 'Your card is locked for now. You can unlock it at any time.',
      hi: 'आपका कार्ड अभी लॉक है। आप इसे कभी भी अनलॉक कर सकते हैं।',
      ka: 'ನಿಮ್ಮ ಕಾರ್ಡ್ ತಾತ್ಕಾಲಿಕವಾಗಿ ಲಾಕ್ ಆಗಿದೆ. ನೀವು ಯಾವಾಗ ಬೇಕಾದರೂ ಅನ್‌ಲಾಕ್ ಮಾಡಬಹುದು.',
      ta: 'உங்கள் கார்டு தற்காலிகமாகப் பூட்டப்பட்டுள்ளது. எப்போது வேண்டுமானாலும் பூட்டை நீக்கலாம்.',
    },
    'SIGNOFF-NOT-ACCEPTED': {
      type: 'E',
      en: 'We could not confirm that it is you. Please try again.',
      hi: 'हम आपकी पहचान की पुष्टि नहीं कर सके। कृपया फिर से प्रयास करें।',
      ka: 'ನಿಮ್ಮ ಗುರುತನ್ನು ದೃಢೀಕರಿಸಲು ಸಾಧ್ಯವಾಗಲಿಲ್ಲ. ದಯವಿಟ್ಟು ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
      ta: 'உங்கள் அடையாளத்தை உறுதிப்படுத்த முடியவில்லை. மீண்டும் முயற்சிக்கவும்.',
    },
    'SIGNOFF-UNKNOWN-BECAUSE': inDoubtBecause(seeOrders),
    'CARD-LOCK-UNKNOWN-BECAUSE': inDoubtBecause(seeCard),
    'CHANGE-UNKNOWN-BECAUSE': inDoubtBecause(seeChange),
    'DECLINED-FOR-SECURITY': {
      type: 'E',
      en: 'Transaction declined by bank due to security reason',
      hi: 'बैंक ने सुरक्षा कारणों से यह लेन-देन अस्वीकार कर दिया',
      ka: 'ಭದ್ರತಾ ಕಾರಣದಿಂದ ಬ್ಯಾಂಕ್ ಈ ವಹಿವಾಟನ್ನು ನಿರಾಕರಿಸಿದೆ',
      ta: 'பாதுகாப்புக் காரணத்தால் வங்கி இந்தப் பரிவர்த்தனையை நிராகரித்தது',
    },
    'SIGNOFF-UNKNOWN': inDoubt(seeOrders),
    'CARD-LOCK-UNKNOWN': inDoubt(seeCard),
    'CHANGE-UNKNOWN': inDoubt(seeChange),
  },
  literals: {
    LIT_FACE_CANCELLED: { en: 'User Cancelled', hi: 'आपने रद्द कर दिया', ka: 'ನೀವು ರದ್ದುಮಾಡಿದ್ದೀರಿ', ta: 'நீங்கள் ரத்துசெய்தீர்கள்' },
    LIT_OTP_WAIT: {
      en: 'Please wait. You can generate OTP after <#> seconds.',
      hi: 'कृपया प्रतीक्षा करें। आप <#> सेकंड के बाद OTP मँगा सकते हैं।',
      ka: 'ದಯವಿಟ್ಟು ಕಾಯಿರಿ. <#> ಸೆಕೆಂಡುಗಳ ನಂತರ ನೀವು OTP ಪಡೆಯಬಹುದು.',
      ta: 'காத்திருக்கவும். <#> விநாடிகளுக்குப் பிறகு நீங்கள் OTP பெறலாம்.',
    },
  },
})
