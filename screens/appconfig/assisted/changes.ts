/*
 * Supplies the wording, in English, Hindi, Kannada and Tamil, for requests to change a mobile
 * number, postal address, name or signature. It all goes to `feature` as one object: terms under
 * `datafiles`, labels under `literals`, and texts with a type letter under `messages`. The terms
 * pass through `termsFiles` first, together with the shared `texts.byCall`, while the address
 * labels are taken from `texts` as they are. Nothing here checks an entry or sends an OTP. A rule
 * quoted in a message, such as 10 digits for a mobile number or 6 for a pincode, therefore has to
 * agree with the code that enforces it.
 */
import { feature } from '#page'
import { texts } from '../../assisted/texts'
import { termsFiles } from '../../shared/requests/terms'

/**
 * The results of the four `termsFiles` calls are spread into one object, so if two gave the same
 * key, the later would silently win; each call needs its own name. Under `messages` a key's prefix
 * is no guide to its type: two LIT_ keys stand there as 'I', and so does ERR_NO_FD_FOUND.
 * POPMSG_New_mobile is the text for a wrong OTP, while GST_OTP_SENT_Mobile says that one was sent.
 * MRV_FIXACC_VAL sets its type before the spread, so a `type` inside `texts.chooseDeposit` would
 * replace the 'E'.
 */
export default feature({
  datafiles: {
    ...termsFiles(
      'UpdateMobileNumberTC',
      {
        en: 'The new number is yours. Once it is recorded, OTPs and alerts for all your accounts go to this number only.',
        hi: 'नया नंबर आपका है। दर्ज होने के बाद आपके सभी खातों के OTP और अलर्ट केवल उसी पर आएँगे।',
        ka: 'ಹೊಸ ಸಂಖ್ಯೆ ನಿಮ್ಮದು. ದಾಖಲಾದ ನಂತರ ನಿಮ್ಮ ಎಲ್ಲ ಖಾತೆಗಳ OTP ಮತ್ತು ಅಲರ್ಟ್‌ಗಳು ಅದಕ್ಕೆ ಮಾತ್ರ ಬರುತ್ತವೆ.',
        ta: 'புதிய எண் உங்களுடையது. பதிவான பிறகு உங்கள் எல்லாக் கணக்குகளின் OTP-களும் அறிவிப்புகளும் அதற்கு மட்டுமே வரும்.',
      },
      texts.byCall,
    ),
    ...termsFiles(
      'AssChangeCommAddrTC',
      {
        en: 'You can be reached at the new address. The bank may check this by letter or by a visit.',
        hi: 'नए पते पर आपसे संपर्क किया जा सकता है। बैंक पत्र भेजकर या आकर इसकी जाँच कर सकता है।',
        ka: 'ಹೊಸ ವಿಳಾಸದಲ್ಲಿ ನಿಮ್ಮನ್ನು ಸಂಪರ್ಕಿಸಬಹುದು. ಬ್ಯಾಂಕ್ ಪತ್ರ ಅಥವಾ ಭೇಟಿಯ ಮೂಲಕ ಇದನ್ನು ಪರಿಶೀಲಿಸಬಹುದು.',
        ta: 'புதிய முகவரியில் உங்களைத் தொடர்புகொள்ள முடியும். வங்கி இதைக் கடிதம் மூலமோ நேரிலோ சரிபார்க்கலாம்.',
      },
      texts.byCall,
    ),
    ...termsFiles(
      'AssNameChangeReqTC',
      {
        en: 'You have legally changed your name. The new name will be used on all your accounts.',
        hi: 'आपका नाम कानूनी रूप से बदला गया है। नया नाम आपके सभी खातों पर दर्ज होगा।',
        ka: 'ನಿಮ್ಮ ಹೆಸರು ಕಾನೂನುಬದ್ಧವಾಗಿ ಬದಲಾಗಿದೆ. ಹೊಸ ಹೆಸರು ನಿಮ್ಮ ಎಲ್ಲ ಖಾತೆಗಳಲ್ಲಿ ದಾಖಲಾಗುತ್ತದೆ.',
        ta: 'உங்கள் பெயர் சட்டப்படி மாற்றப்பட்டுள்ளது. புதிய பெயர் உங்கள் எல்லாக் கணக்குகளிலும் பதிவாகும்.',
      },
      texts.byCall,
    ),
    ...termsFiles(
      'AssSigChangeReqTC',
      {
        en: 'Once the new signature is recorded, cheques that bear the old one may be returned.',
        hi: 'नए हस्ताक्षर दर्ज होने के बाद पुराने हस्ताक्षर वाले चेक लौटाए जा सकते हैं।',
        ka: 'ಹೊಸ ಸಹಿ ದಾಖಲಾದ ನಂತರ ಹಳೆಯ ಸಹಿಯ ಚೆಕ್‌ಗಳು ಹಿಂತಿರುಗಬಹುದು.',
        ta: 'புதிய கையொப்பம் பதிவான பிறகு பழைய கையொப்பமுள்ள காசோலைகள் பணம் வழங்கப்படாமல் திருப்பி அனுப்பப்படலாம்.',
      },
      texts.byCall,
    ),
  },
  literals: {
    LIT_BA_ELE_ADDRESSLINE1: texts.line1,
    LIT_BA_ELE_ADDRESSLINE2: texts.line2,
    LIT_BA_ELE_ADDRESSLINE3: texts.line3,
  },
  messages: {
    POPMSG_ASST_ID_004: {
      type: 'E',
      en: 'A mobile number has 10 digits.',
      hi: 'मोबाइल नंबर में 10 अंक होते हैं।',
      ka: 'ಮೊಬೈಲ್ ಸಂಖ್ಯೆಯಲ್ಲಿ 10 ಅಂಕಿಗಳಿರುತ್ತವೆ.',
      ta: 'மொபைல் எண்ணில் 10 இலக்கங்கள் இருக்கும்.',
    },
    MRV_EXISTING_MOBILE: {
      type: 'E',
      en: 'This is the number that we have already. Please enter the new one.',
      hi: 'यह नंबर हमारे पास पहले से दर्ज है। कृपया नया नंबर दर्ज करें।',
      ka: 'ಈ ಸಂಖ್ಯೆ ಈಗಾಗಲೇ ದಾಖಲಾಗಿದೆ. ದಯವಿಟ್ಟು ಹೊಸದನ್ನು ನಮೂದಿಸಿ.',
      ta: 'இந்த எண் ஏற்கெனவே பதிவாகியுள்ளது. புதிய எண்ணை உள்ளிடவும்.',
    },
    GST_OTP_SENT_Mobile: {
      type: 'I',
      en: 'We have sent an OTP to your new mobile number.',
      hi: 'हमने आपके नए मोबाइल नंबर पर OTP भेजा है।',
      ka: 'ನಿಮ್ಮ ಹೊಸ ಮೊಬೈಲ್ ಸಂಖ್ಯೆಗೆ OTP ಕಳುಹಿಸಿದ್ದೇವೆ.',
      ta: 'உங்கள் புதிய மொபைல் எண்ணுக்கு OTP அனுப்பியுள்ளோம்.',
    },
    POPMSG_New_mobile: {
      type: 'E',
      en: 'That is not the OTP that we sent to your new number. Please try again.',
      hi: 'यह वह OTP नहीं है जो हमने आपके नए नंबर पर भेजा था। कृपया फिर से प्रयास करें।',
      ka: 'ಇದು ನಿಮ್ಮ ಹೊಸ ಸಂಖ್ಯೆಗೆ ಕಳುಹಿಸಿದ OTP ಅಲ್ಲ. ದಯವಿಟ್ಟು ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
      ta: 'இது உங்கள் புதிய எண்ணுக்கு அனுப்பிய OTP அல்ல. மீண்டும் முயற்சிக்கவும்.',
    },
    POPMSG_NEW_NAME: {
      type: 'E',
      en: 'Please enter your new name.',
      hi: 'कृपया अपना नया नाम दर्ज करें।',
      ka: 'ದಯವಿಟ್ಟು ನಿಮ್ಮ ಹೊಸ ಹೆಸರನ್ನು ನಮೂದಿಸಿ.',
      ta: 'உங்கள் புதிய பெயரை உள்ளிடவும்.',
    },
    MSG_ComAddrPincod: {
      type: 'E',
      en: 'A pincode has 6 digits.',
      hi: 'पिनकोड में 6 अंक होते हैं।',
      ka: 'ಪಿನ್‌ಕೋಡ್‌ನಲ್ಲಿ 6 ಅಂಕಿಗಳಿರುತ್ತವೆ.',
      ta: 'அஞ்சல் குறியீட்டில் 6 இலக்கங்கள் இருக்கும்.',
    },
    MSG_pnNtAvl: {
      type: 'E',
      en: 'We could not look up this pincode. Please check it and enter it again.',
      hi: 'हम यह पिनकोड नहीं ढूँढ सके। कृपया जाँचकर फिर से दर्ज करें।',
      ka: 'ಈ ಪಿನ್‌ಕೋಡ್ ಹುಡುಕಲು ಆಗಲಿಲ್ಲ. ದಯವಿಟ್ಟು ಪರಿಶೀಲಿಸಿ ಮತ್ತೆ ನಮೂದಿಸಿ.',
      ta: 'இந்த அஞ்சல் குறியீட்டைக் கண்டறிய முடியவில்லை. சரிபார்த்து மீண்டும் உள்ளிடவும்.',
    },
    LIT_Assisted_Commu_Addr: {
      type: 'I',
      en: 'Enter the new address and attach proof of it. An officer then completes the change with you.',
      hi: 'नया पता दर्ज करें और उसका प्रमाण संलग्न करें। फिर एक अधिकारी आपके साथ बदलाव पूरा करेंगे।',
      ka: 'ಹೊಸ ವಿಳಾಸ ನಮೂದಿಸಿ ಅದರ ಪುರಾವೆ ಲಗತ್ತಿಸಿ. ನಂತರ ಅಧಿಕಾರಿ ನಿಮ್ಮೊಂದಿಗೆ ಬದಲಾವಣೆ ಪೂರ್ಣಗೊಳಿಸುತ್ತಾರೆ.',
      ta: 'புதிய முகவரியை உள்ளிட்டு அதன் சான்றை இணைக்கவும். பிறகு ஓர் அலுவலர் உங்களுடன் மாற்றத்தை நிறைவுசெய்வார்.',
    },
    LIT_Assisted_Diy_msg_comm: {
      type: 'I',
      en: 'To change the address by yourself with Aadhaar, choose it among the self-service requests.',
      hi: 'आधार से स्वयं पता बदलने के लिए स्वयं-सेवा अनुरोधों में यह विकल्प चुनें।',
      ka: 'ಆಧಾರ್ ಮೂಲಕ ನೀವೇ ವಿಳಾಸ ಬದಲಿಸಲು ಸ್ವಯಂ ಸೇವಾ ವಿನಂತಿಗಳಲ್ಲಿ ಅದನ್ನು ಆಯ್ಕೆಮಾಡಿ.',
      ta: 'ஆதார் மூலம் நீங்களே முகவரியை மாற்ற, சுயசேவைக் கோரிக்கைகளில் அதைத் தேர்ந்தெடுக்கவும்.',
    },
    MRV_SAVINGACC_VAL: {
      type: 'E',
      en: 'Please choose the account.',
      hi: 'कृपया खाता चुनें।',
      ka: 'ದಯವಿಟ್ಟು ಖಾತೆಯನ್ನು ಆಯ್ಕೆಮಾಡಿ.',
      ta: 'கணக்கைத் தேர்ந்தெடுக்கவும்.',
    },
    MRV_FIXACC_VAL: { type: 'E', ...texts.chooseDeposit },
    ERR_NO_FD_FOUND: {
      type: 'I',
      en: 'This needs a fixed deposit, and you have none with us.',
      hi: 'इसके लिए सावधि जमा चाहिए, और हमारे पास आपकी कोई सावधि जमा नहीं है।',
      ka: 'ಇದಕ್ಕೆ ನಿಶ್ಚಿತ ಠೇವಣಿ ಬೇಕು; ನಮ್ಮಲ್ಲಿ ನಿಮ್ಮದು ಯಾವುದೂ ಇಲ್ಲ.',
      ta: 'இதற்கு நிலையான வைப்பு தேவை; எங்களிடம் உங்களுக்கு அத்தகைய வைப்பு இல்லை.',
    },
  },
})
