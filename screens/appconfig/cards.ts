/*
 * Registers, through one call of `feature`, the wording customers see around their debit cards, in
 * English (`en`), Hindi (`hi`), Kannada (`ka`) and Tamil (`ta`). The object has two tables keyed
 * by code: `literals` holds plain texts such as menu labels and the questions asked before locking
 * or unlocking, while each entry in `messages` also carries a `type`, here 'E' or 'I'. Menu labels
 * and the words for allowed and restricted come from shared text modules, so a change there shows
 * up under these codes too. Nothing is computed or checked here; limits such as the ₹500 balance
 * exist only as words inside the sentences.
 */
import { feature, type MessageSource } from '#page'
import { menu } from '../cards/texts'
import { texts as usage } from '../shared/cards/texts'

/**
 * One object registered under both POPMSG_ID_BLKUNBLK and POPMSG_ID_36, so an edit here changes
 * the wording and the type of both codes at once. If one of them ever needs its own text, give it
 * a separate object instead of changing this one. POPMSG_ID_37 stays apart because it speaks of a
 * card that is not active yet, which unlocking would not cure, and because its type is 'I'. The
 * `MessageSource` annotation has the compiler check the entry at this place; without it `type`
 * would be inferred as a plain string and not as the literal 'E'.
 */
const locked: MessageSource = {
  type: 'E',
  en: 'This card is locked. Please unlock it first.',
  hi: 'यह कार्ड लॉक है। कृपया पहले इसे अनलॉक करें।',
  ka: 'ಈ ಕಾರ್ಡ್ ಲಾಕ್ ಆಗಿದೆ. ದಯವಿಟ್ಟು ಮೊದಲು ಅನ್‌ಲಾಕ್ ಮಾಡಿ.',
  ta: 'இந்தக் கார்டு பூட்டப்பட்டுள்ளது. முதலில் பூட்டை நீக்கவும்.',
}

/** What customers are told by the services for their debit cards. */
export default feature({
  literals: {
    // The search finds them in the customer's language by these.
    LIT_UIUX_CardHotlist: menu.hotlist,
    LIT_UIUX_CardLimit: menu.limits,
    LIT_UIUX_InstantPin: menu.setPin,
    LIT_UIUX_ModifyPin: menu.changePin,
    LIT_UIUX_CardUpgrade: menu.upgrade,
    LIT_E_MANDATE: menu.mandates,
    LIT_CARD_ALLOWED: usage.allowed,
    LIT_CARD_SHUT_ABROAD: {
      en: 'Allowed, but no way to pay there is open: the card will not work abroad',
      hi: 'अनुमति है, पर वहाँ भुगतान का कोई तरीका चालू नहीं: कार्ड विदेश में काम नहीं करेगा',
      ka: 'ಅನುಮತಿ ಇದೆ, ಆದರೆ ಅಲ್ಲಿ ಪಾವತಿಸುವ ಯಾವ ಮಾರ್ಗವೂ ತೆರೆದಿಲ್ಲ: ಕಾರ್ಡ್ ವಿದೇಶದಲ್ಲಿ ಕೆಲಸ ಮಾಡುವುದಿಲ್ಲ',
      ta: 'அனுமதி உண்டு, ஆனால் அங்கே பணம் செலுத்தும் எல்லா வழிகளுக்கும் தடை உள்ளது: கார்டு வெளிநாட்டில் இயங்காது',
    },
    LIT_CARD_RESTRICTED: usage.restricted,
    LIT_TempLocking: {
      en: 'Do you want to lock this card for now? You can unlock it at any time.',
      hi: 'क्या आप यह कार्ड अभी के लिए लॉक करना चाहते हैं? आप इसे कभी भी अनलॉक कर सकते हैं।',
      ka: 'ಈ ಕಾರ್ಡ್ ಅನ್ನು ಸದ್ಯಕ್ಕೆ ಲಾಕ್ ಮಾಡಬೇಕೇ? ಯಾವಾಗ ಬೇಕಾದರೂ ಅನ್‌ಲಾಕ್ ಮಾಡಬಹುದು.',
      ta: 'இந்தக் கார்டைத் தற்போதைக்குப் பூட்ட வேண்டுமா? எப்போது வேண்டுமானாலும் பூட்டை நீக்கலாம்.',
    },
    LIT_MRV_LITCODE_20: {
      en: 'Do you want to unlock this card?',
      hi: 'क्या आप यह कार्ड अनलॉक करना चाहते हैं?',
      ka: 'ಈ ಕಾರ್ಡ್ ಅನ್ನು ಅನ್‌ಲಾಕ್ ಮಾಡಬೇಕೇ?',
      ta: 'இந்தக் கார்டின் பூட்டை நீக்க வேண்டுமா?',
    },
  },
  messages: {
    POPMSG_ID_258: {
      type: 'E',
      en: 'Please choose a card first.',
      hi: 'कृपया पहले एक कार्ड चुनें।',
      ka: 'ದಯವಿಟ್ಟು ಮೊದಲು ಒಂದು ಕಾರ್ಡ್ ಆಯ್ಕೆಮಾಡಿ.',
      ta: 'முதலில் ஒரு கார்டைத் தேர்ந்தெடுக்கவும்.',
    },
    POPMSG_ID_BLKUNBLK: locked,
    POPMSG_ID_36: locked,
    POPMSG_ID_37: {
      type: 'I',
      en: 'This card is not active yet, so its limits cannot be changed.',
      hi: 'यह कार्ड अभी सक्रिय नहीं है, इसलिए इसकी सीमाएँ नहीं बदली जा सकतीं।',
      ka: 'ಈ ಕಾರ್ಡ್ ಇನ್ನೂ ಸಕ್ರಿಯವಾಗಿಲ್ಲ, ಆದ್ದರಿಂದ ಅದರ ಮಿತಿಗಳನ್ನು ಬದಲಾಯಿಸಲು ಸಾಧ್ಯವಿಲ್ಲ.',
      ta: 'இந்தக் கார்டு இன்னும் செயல்படுத்தப்படவில்லை; எனவே அதன் வரம்புகளை மாற்ற முடியாது.',
    },
    POPMSG_ID_265: {
      type: 'E',
      en: 'Please choose a reason.',
      hi: 'कृपया कारण चुनें।',
      ka: 'ದಯವಿಟ್ಟು ಕಾರಣವನ್ನು ಆಯ್ಕೆಮಾಡಿ.',
      ta: 'காரணத்தைத் தேர்ந்தெடுக்கவும்.',
    },
    POPMSG_ID_347: {
      type: 'E',
      en: 'Please fill in the marked field.',
      hi: 'कृपया चिह्नित जानकारी भरें।',
      ka: 'ದಯವಿಟ್ಟು ಗುರುತಿಸಿದ ವಿವರವನ್ನು ಭರ್ತಿ ಮಾಡಿ.',
      ta: 'குறிக்கப்பட்ட விவரத்தை நிரப்பவும்.',
    },
    POPMSG_ID_151: {
      type: 'E',
      en: 'This kind of card works in India only.',
      hi: 'इस प्रकार का कार्ड केवल भारत में चलता है।',
      ka: 'ಈ ಬಗೆಯ ಕಾರ್ಡ್ ಭಾರತದಲ್ಲಿ ಮಾತ್ರ ಕೆಲಸ ಮಾಡುತ್ತದೆ.',
      ta: 'இந்த வகைக் கார்டு இந்தியாவில் மட்டுமே செயல்படும்.',
    },
    CARDLIMIT_PAN_VALIDATION: {
      type: 'I',
      en: 'To use your card abroad, add your PAN under “Update PAN” first.',
      hi: 'विदेश में कार्ड का उपयोग करने के लिए पहले “PAN अपडेट करें” में अपना PAN जोड़ें।',
      ka: 'ವಿದೇಶದಲ್ಲಿ ಕಾರ್ಡ್ ಬಳಸಲು ಮೊದಲು “PAN ನವೀಕರಿಸಿ” ಅಡಿಯಲ್ಲಿ ನಿಮ್ಮ PAN ಸೇರಿಸಿ.',
      ta: 'வெளிநாட்டில் கார்டைப் பயன்படுத்த, முதலில் “PAN-ஐப் புதுப்பி” பகுதியில் உங்கள் PAN-ஐச் சேர்க்கவும்.',
    },
    POPMSG_ID_174: {
      type: 'E',
      en: 'We cannot set these limits right now. Please try again, or choose other amounts.',
      hi: 'हम अभी ये सीमाएँ लागू नहीं कर सकते। कृपया फिर से प्रयास करें या दूसरी राशि चुनें।',
      ka: 'ಈಗ ಈ ಮಿತಿಗಳನ್ನು ಹೊಂದಿಸಲು ಸಾಧ್ಯವಿಲ್ಲ. ದಯವಿಟ್ಟು ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ ಅಥವಾ ಬೇರೆ ಮೊತ್ತ ಆಯ್ಕೆಮಾಡಿ.',
      ta: 'இப்போது இந்த வரம்புகளை அமைக்க முடியவில்லை. மீண்டும் முயற்சிக்கவும் அல்லது வேறு தொகையைத் தேர்ந்தெடுக்கவும்.',
    },
    POPMSG_ID_372: {
      type: 'I',
      en: 'Payments abroad are allowed, but their limit is ₹0: none will go through.',
      hi: 'विदेश में भुगतान चालू हैं, पर उनकी सीमा ₹0 है: कोई भुगतान नहीं हो पाएगा।',
      ka: 'ವಿದೇಶದಲ್ಲಿ ಪಾವತಿಗೆ ಅನುಮತಿ ಇದೆ, ಆದರೆ ಮಿತಿ ₹0: ಯಾವ ಪಾವತಿಯೂ ಆಗುವುದಿಲ್ಲ.',
      ta: 'வெளிநாட்டில் பணம் செலுத்த அனுமதி உள்ளது, ஆனால் வரம்பு ₹0: எதுவும் செலுத்த முடியாது.',
    },
    POPMSG_ID_373: {
      type: 'E',
      en: 'The settings of your card were not changed. Please try again later.',
      hi: 'आपके कार्ड की सेटिंग नहीं बदली। कृपया बाद में फिर से प्रयास करें।',
      ka: 'ನಿಮ್ಮ ಕಾರ್ಡ್‌ನ ಸೆಟ್ಟಿಂಗ್‌ಗಳು ಬದಲಾಗಿಲ್ಲ. ದಯವಿಟ್ಟು ನಂತರ ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
      ta: 'உங்கள் கார்டின் அமைப்புகள் மாற்றப்படவில்லை. பிறகு மீண்டும் முயற்சிக்கவும்.',
    },
    POPMSG_ID_451: {
      type: 'E',
      en: 'Please choose the kind of card that you want.',
      hi: 'कृपया वह कार्ड चुनें जो आप चाहते हैं।',
      ka: 'ದಯವಿಟ್ಟು ನಿಮಗೆ ಬೇಕಾದ ಕಾರ್ಡ್‌ನ ಬಗೆಯನ್ನು ಆಯ್ಕೆಮಾಡಿ.',
      ta: 'உங்களுக்கு வேண்டிய கார்டு வகையைத் தேர்ந்தெடுக்கவும்.',
    },
    POPMSG_ID_452: {
      type: 'E',
      en: 'Please agree to the charges to continue.',
      hi: 'आगे बढ़ने के लिए कृपया शुल्क पर सहमति दें।',
      ka: 'ಮುಂದುವರಿಯಲು ದಯವಿಟ್ಟು ಶುಲ್ಕಗಳಿಗೆ ಒಪ್ಪಿಗೆ ನೀಡಿ.',
      ta: 'தொடர, கட்டணங்களை ஒப்புக்கொள்ளவும்.',
    },
    POPMSG_ID_453: {
      type: 'E',
      en: 'For a new card there must be more than ₹500 in its account. Please add money first.',
      hi: 'नए कार्ड के लिए उसके खाते में ₹500 से अधिक होने चाहिए। कृपया पहले पैसे जमा करें।',
      ka: 'ಹೊಸ ಕಾರ್ಡ್‌ಗಾಗಿ ಅದರ ಖಾತೆಯಲ್ಲಿ ₹500ಕ್ಕಿಂತ ಹೆಚ್ಚು ಇರಬೇಕು. ದಯವಿಟ್ಟು ಮೊದಲು ಹಣ ಜಮೆ ಮಾಡಿ.',
      ta: 'புதிய கார்டுக்கு அதன் கணக்கில் ₹500-க்கு மேல் இருக்க வேண்டும். முதலில் பணம் சேர்க்கவும்.',
    },
    POPMSG_ID_454: {
      type: 'E',
      en: 'We could not find out which cards this account can have. Please try again later, or ask your branch.',
      hi: 'हम पता नहीं कर सके कि इस खाते पर कौन-से कार्ड मिल सकते हैं। कृपया बाद में फिर से प्रयास करें या अपनी शाखा से संपर्क करें।',
      ka: 'ಈ ಖಾತೆಗೆ ಯಾವ ಕಾರ್ಡ್‌ಗಳು ಲಭ್ಯವೆಂದು ತಿಳಿಯಲಾಗಲಿಲ್ಲ. ದಯವಿಟ್ಟು ನಂತರ ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ ಅಥವಾ ಶಾಖೆಯನ್ನು ಸಂಪರ್ಕಿಸಿ.',
      ta: 'இந்தக் கணக்குக்கு எந்தக் கார்டுகள் கிடைக்கும் என அறிய முடியவில்லை. பிறகு மீண்டும் முயற்சிக்கவும் அல்லது கிளையைத் தொடர்புகொள்ளவும்.',
    },
    POPMSG_ID_214: {
      type: 'E',
      en: 'We could not send you an OTP, and nothing was changed. Please try again.',
      hi: 'हम आपको OTP नहीं भेज सके, और कुछ नहीं बदला है। कृपया फिर से प्रयास करें।',
      ka: 'ನಿಮಗೆ OTP ಕಳುಹಿಸಲು ಸಾಧ್ಯವಾಗಲಿಲ್ಲ, ಏನೂ ಬದಲಾಗಿಲ್ಲ. ದಯವಿಟ್ಟು ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
      ta: 'உங்களுக்கு OTP அனுப்ப முடியவில்லை; எதுவும் மாற்றப்படவில்லை. மீண்டும் முயற்சிக்கவும்.',
    },
  },
})
