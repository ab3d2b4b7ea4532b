/*
 * Gathers the labels and messages of a money transfer in four languages, plus one list definition,
 * `getFavouriteCount`. Some conditions have two codes that must stay apart: POPMSG_ID_117 says
 * both sides are the same account, while POPMSG_ID_54 says the bank refused for that reason, and
 * POPMSG_ID_93 and POPMSG_ID_403 divide a lack of money in the same way. POPMSG_ID_93 ends in "₹"
 * without a marker, so the missing amount has to follow the text. `FT-SENT-MEANWHILE` holds two
 * identical `<#>` markers, so only their order, amount before reference, tells them apart in each
 * language.
 */
import { feature, type MessageSource } from '#page'

/**
 * A message that is nothing but the marker, so what the customer reads is whatever is put in its
 * place. With "Daily limit reached" filled in, the whole message is "Daily limit reached", and it
 * is the same in all four languages because none adds words of its own. Three codes below share
 * this one object: a change to it, or to one of those entries in place, reaches all three. Words
 * added around the marker would appear around each text that comes through these codes.
 */
const carrier: MessageSource = { type: 'E', en: '<#>', hi: '<#>', ka: '<#>', ta: '<#>' }

/** What customers read while they move money. */
export default feature({
  lovs: {
    getFavouriteCount: {
      columns: ['FAVORITES_COUNT'], titles: ['FAVORITES_COUNT'], dtypes: ['String'], filters: ['N'], querybydefault: 'N', sessionRequired: 'Y',
    },
  },
  literals: {
    LIT_SELBENF: { en: 'Where should the money go?', hi: 'पैसे कहाँ भेजने हैं?', ka: 'ಹಣ ಎಲ್ಲಿಗೆ ಕಳುಹಿಸಬೇಕು?', ta: 'பணத்தை எங்கே அனுப்ப வேண்டும்?' },
    LIT_MRV_LITCODE_5: { en: 'Transfer details', hi: 'ट्रांसफ़र का विवरण', ka: 'ವರ್ಗಾವಣೆಯ ವಿವರಗಳು', ta: 'பரிமாற்ற விவரங்கள்' },
    LIT_Summary: { en: 'Check and confirm', hi: 'जाँचें और पुष्टि करें', ka: 'ಪರಿಶೀಲಿಸಿ ಮತ್ತು ದೃಢೀಕರಿಸಿ', ta: 'சரிபார்த்து உறுதிசெய்யவும்' },
    LIT_SEND_OTP: { en: 'Enter the OTP', hi: 'OTP दर्ज करें', ka: 'OTP ನಮೂದಿಸಿ', ta: 'OTP-ஐ உள்ளிடவும்' },
    LIT_TRANSFER_UNKNOWN: { en: 'Not confirmed yet', hi: 'अभी पुष्टि नहीं हुई', ka: 'ಇನ್ನೂ ದೃಢಪಟ್ಟಿಲ್ಲ', ta: 'இன்னும் உறுதியாகவில்லை' },
    LIT_SAVINGS_ACCOUNT: { en: 'Savings account', hi: 'बचत खाता', ka: 'ಉಳಿತಾಯ ಖಾತೆ', ta: 'சேமிப்புக் கணக்கு' },
    LIT_CURRENT_ACCOUNT: { en: 'Current account', hi: 'चालू खाता', ka: 'ಚಾಲ್ತಿ ಖಾತೆ', ta: 'நடப்புக் கணக்கு' },
  },
  messages: {
    POPMSG_ID_398: {
      type: 'E', en: 'You have no savings or current account to transfer money from.', hi: 'आपके पास ऐसा कोई बचत या चालू खाता नहीं है जिससे पैसे भेजे जा सकें।',
      ka: 'ಹಣ ವರ್ಗಾಯಿಸಲು ನಿಮ್ಮ ಬಳಿ ಉಳಿತಾಯ ಅಥವಾ ಚಾಲ್ತಿ ಖಾತೆ ಇಲ್ಲ.', ta: 'பணம் அனுப்ப உங்களிடம் சேமிப்பு அல்லது நடப்புக் கணக்கு இல்லை.',
    },
    POPMSG_ID_222: {
      type: 'E', en: 'You have only one account. A transfer between your own accounts needs two.', hi: 'आपके पास केवल एक खाता है। अपने खातों के बीच ट्रांसफ़र के लिए दो खाते चाहिए।',
      ka: 'ನಿಮ್ಮ ಬಳಿ ಒಂದೇ ಖಾತೆ ಇದೆ. ಸ್ವಂತ ಖಾತೆಗಳ ನಡುವಿನ ವರ್ಗಾವಣೆಗೆ ಎರಡು ಖಾತೆಗಳು ಬೇಕು.', ta: 'உங்களிடம் ஒரே ஒரு கணக்கு உள்ளது. சொந்தக் கணக்குகளுக்கு இடையே பரிமாற்ற இரண்டு கணக்குகள் தேவை.',
    },
    POPMSG_ID_262: {
      type: 'E', en: 'Please choose where the money should go.', hi: 'कृपया चुनें कि पैसे कहाँ भेजने हैं।',
      ka: 'ದಯವಿಟ್ಟು ಹಣ ಎಲ್ಲಿಗೆ ಕಳುಹಿಸಬೇಕು ಎಂದು ಆಯ್ಕೆಮಾಡಿ.', ta: 'பணத்தை எங்கே அனுப்ப வேண்டும் என்பதைத் தேர்ந்தெடுக்கவும்.',
    },
    POPMSG_ID_259: {
      type: 'E', en: 'Please choose the account to send the money from.', hi: 'कृपया वह खाता चुनें जिससे पैसे भेजने हैं।',
      ka: 'ದಯವಿಟ್ಟು ಹಣ ಕಳುಹಿಸುವ ಖಾತೆಯನ್ನು ಆಯ್ಕೆಮಾಡಿ.', ta: 'பணம் அனுப்பும் கணக்கைத் தேர்ந்தெடுக்கவும்.',
    },
    POPMSG_ID_117: {
      type: 'E', en: 'Both sides of the transfer are the same account. Please choose two different accounts.',
      hi: 'भेजने और पाने वाला खाता एक ही है। कृपया दो अलग-अलग खाते चुनें।',
      ka: 'ಕಳುಹಿಸುವ ಮತ್ತು ಪಡೆಯುವ ಖಾತೆ ಒಂದೇ ಆಗಿದೆ. ದಯವಿಟ್ಟು ಎರಡು ಬೇರೆ ಖಾತೆಗಳನ್ನು ಆಯ್ಕೆಮಾಡಿ.',
      ta: 'அனுப்பும் கணக்கும் பெறும் கணக்கும் ஒன்றே. இரண்டு வெவ்வேறு கணக்குகளைத் தேர்ந்தெடுக்கவும்.',
    },
    POPMSG_ID_54: {
      type: 'E', en: 'The bank refused the transfer: both sides are the same account. Please choose two different accounts.', hi: 'बैंक ने ट्रांसफ़र अस्वीकार किया: भेजने और पाने वाला खाता एक ही है। कृपया दो अलग-अलग खाते चुनें।',
      ka: 'ಬ್ಯಾಂಕ್ ವರ್ಗಾವಣೆಯನ್ನು ನಿರಾಕರಿಸಿದೆ: ಕಳುಹಿಸುವ ಮತ್ತು ಪಡೆಯುವ ಖಾತೆ ಒಂದೇ ಆಗಿದೆ. ದಯವಿಟ್ಟು ಎರಡು ಬೇರೆ ಖಾತೆಗಳನ್ನು ಆಯ್ಕೆಮಾಡಿ.', ta: 'வங்கி பரிமாற்றத்தை மறுத்தது: அனுப்பும் கணக்கும் பெறும் கணக்கும் ஒன்றே. இரண்டு வெவ்வேறு கணக்குகளைத் தேர்ந்தெடுக்கவும்.',
    },
    POPMSG_ID_147: {
      type: 'I', en: 'An NRE account can only receive money from another NRE account. Please choose other accounts.',
      hi: 'NRE खाते में पैसे केवल दूसरे NRE खाते से आ सकते हैं। कृपया दूसरे खाते चुनें।',
      ka: 'NRE ಖಾತೆಗೆ ಮತ್ತೊಂದು NRE ಖಾತೆಯಿಂದ ಮಾತ್ರ ಹಣ ಬರಬಹುದು. ದಯವಿಟ್ಟು ಬೇರೆ ಖಾತೆಗಳನ್ನು ಆಯ್ಕೆಮಾಡಿ.',
      ta: 'NRE கணக்கிற்கு மற்றொரு NRE கணக்கிலிருந்து மட்டுமே பணம் அனுப்ப முடியும். வேறு கணக்குகளைத் தேர்ந்தெடுக்கவும்.',
    },
    POPMSG_ID_252: {
      type: 'E', en: 'Please enter an amount of at least ₹1, with no more than two decimals.', hi: 'कृपया कम से कम ₹1 की राशि दर्ज करें, दशमलव के बाद दो से अधिक अंक नहीं।',
      ka: 'ದಯವಿಟ್ಟು ಕನಿಷ್ಠ ₹1 ಮೊತ್ತವನ್ನು ನಮೂದಿಸಿ, ದಶಮಾಂಶದ ನಂತರ ಎರಡಕ್ಕಿಂತ ಹೆಚ್ಚು ಅಂಕಿಗಳು ಬೇಡ.',
      ta: 'குறைந்தது ₹1 தொகையை உள்ளிடவும்; தசமத்திற்குப் பிறகு இரண்டு இலக்கங்களுக்கு மேல் வேண்டாம்.',
    },
    POPMSG_ID_93: {
      type: 'E', en: 'There is not enough money in this account. Missing: ₹', hi: 'इस खाते में पर्याप्त राशि नहीं है। कमी: ₹',
      ka: 'ಈ ಖಾತೆಯಲ್ಲಿ ಸಾಕಷ್ಟು ಹಣವಿಲ್ಲ. ಕೊರತೆ: ₹', ta: 'இந்தக் கணக்கில் போதுமான பணம் இல்லை. பற்றாக்குறை: ₹',
    },
    POPMSG_ID_402: {
      type: 'E', en: 'The bank does not allow payments from this account at present. Please ask your branch.', hi: 'बैंक अभी इस खाते से भुगतान की अनुमति नहीं देता। कृपया अपनी शाखा से संपर्क करें।',
      ka: 'ಸದ್ಯ ಈ ಖಾತೆಯಿಂದ ಪಾವತಿಗೆ ಬ್ಯಾಂಕ್ ಅನುಮತಿಸುವುದಿಲ್ಲ. ದಯವಿಟ್ಟು ನಿಮ್ಮ ಶಾಖೆಯನ್ನು ಸಂಪರ್ಕಿಸಿ.', ta: 'தற்போது இந்தக் கணக்கிலிருந்து பணம் செலுத்த வங்கி அனுமதிக்கவில்லை. உங்கள் கிளையைத் தொடர்புகொள்ளவும்.',
    },
    POPMSG_ID_403: {
      type: 'E', en: 'The money was not sent: there is no longer enough in the account. Please enter a smaller amount.', hi: 'पैसे नहीं भेजे गए: खाते में अब पर्याप्त राशि नहीं है। कृपया कम राशि दर्ज करें।',
      ka: 'ಹಣ ಕಳುಹಿಸಲಾಗಿಲ್ಲ: ಖಾತೆಯಲ್ಲಿ ಈಗ ಸಾಕಷ್ಟು ಹಣವಿಲ್ಲ. ದಯವಿಟ್ಟು ಕಡಿಮೆ ಮೊತ್ತವನ್ನು ನಮೂದಿಸಿ.', ta: 'பணம் அனுப்பப்படவில்லை: கணக்கில் இப்போது போதுமான பணம் இல்லை. குறைந்த தொகையை உள்ளிடவும்.',
    },
    POPMSG_ID_323: {
      type: 'E', en: 'The bank could not check this account just now. Please try again in a moment.', hi: 'बैंक अभी इस खाते की जाँच नहीं कर सका। कृपया थोड़ी देर में फिर से प्रयास करें।',
      ka: 'ಬ್ಯಾಂಕ್‌ಗೆ ಈಗ ಈ ಖಾತೆಯನ್ನು ಪರಿಶೀಲಿಸಲು ಸಾಧ್ಯವಾಗಲಿಲ್ಲ. ದಯವಿಟ್ಟು ಸ್ವಲ್ಪ ಸಮಯದ ನಂತರ ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.', ta: 'வங்கியால் இப்போது இந்தக் கணக்கைச் சரிபார்க்க முடியவில்லை. சிறிது நேரம் கழித்து மீண்டும் முயற்சிக்கவும்.',
    },
    POPMSG_ID_339: {
      type: 'E', en: 'Please enter a valid mobile number: 91 and ten digits that begin with 6, 7, 8 or 9.', hi: 'कृपया सही मोबाइल नंबर दर्ज करें: 91 और 6, 7, 8 या 9 से शुरू होने वाले दस अंक।',
      ka: 'ದಯವಿಟ್ಟು ಸರಿಯಾದ ಮೊಬೈಲ್ ಸಂಖ್ಯೆಯನ್ನು ನಮೂದಿಸಿ: 91 ಮತ್ತು 6, 7, 8 ಅಥವಾ 9 ರಿಂದ ಆರಂಭವಾಗುವ ಹತ್ತು ಅಂಕಿಗಳು.',
      ta: 'சரியான மொபைல் எண்ணை உள்ளிடவும்: 91 மற்றும் 6, 7, 8 அல்லது 9 இல் தொடங்கும் பத்து இலக்கங்கள்.',
    },
    ERR_TRANSREJ: {
      type: 'E', en: 'The bank has restricted this account for transfers. Please choose another one or ask your branch.',
      hi: 'बैंक ने इस खाते से ट्रांसफ़र पर रोक लगाई है। कृपया कोई दूसरा खाता चुनें या अपनी शाखा से संपर्क करें।',
      ka: 'ಈ ಖಾತೆಯಿಂದ ವರ್ಗಾವಣೆಯನ್ನು ಬ್ಯಾಂಕ್ ನಿರ್ಬಂಧಿಸಿದೆ. ದಯವಿಟ್ಟು ಬೇರೊಂದನ್ನು ಆಯ್ಕೆಮಾಡಿ ಅಥವಾ ನಿಮ್ಮ ಶಾಖೆಯನ್ನು ಸಂಪರ್ಕಿಸಿ.',
      ta: 'இந்தக் கணக்கிலிருந்து பரிமாற்றம் செய்ய வங்கி அனுமதிக்கவில்லை. வேறொன்றைத் தேர்ந்தெடுக்கவும் அல்லது உங்கள் கிளையைத் தொடர்புகொள்ளவும்.',
    },
    BA_UPS_ERR_MANDATORY_FLD_MISSING: {
      type: 'E', en: 'Something is missing. Please fill in the marked fields.', hi: 'कुछ जानकारी बाकी है। कृपया चिह्नित जानकारी भरें।',
      ka: 'ಕೆಲವು ಮಾಹಿತಿ ಬಾಕಿ ಇದೆ. ದಯವಿಟ್ಟು ಗುರುತಿಸಿದ ವಿವರಗಳನ್ನು ಭರ್ತಿ ಮಾಡಿ.', ta: 'சில விவரங்கள் விடுபட்டுள்ளன. குறிக்கப்பட்ட விவரங்களை நிரப்பவும்.',
    },
    'FT-INV-RMRKS': {
      type: 'E', en: 'Please use only letters, digits and spaces in the remarks.', hi: 'कृपया टिप्पणी में केवल अंग्रेज़ी अक्षर, अंक और स्पेस लिखें।',
      ka: 'ಟಿಪ್ಪಣಿಯಲ್ಲಿ ಇಂಗ್ಲಿಷ್ ಅಕ್ಷರಗಳು, ಅಂಕಿಗಳು ಮತ್ತು ಖಾಲಿ ಜಾಗ ಮಾತ್ರ ಬರೆಯಿರಿ.', ta: 'குறிப்பில் ஆங்கில எழுத்துகள், எண்கள், இடைவெளிகள் மட்டும் எழுதவும்.',
    },
    'FT_INTRA_ERR1-ERROR-GENERIC': carrier,
    'FT_OAT_ERR1-ERROR-001': carrier,
    'Halv-NEFT-Error-001': carrier,

    'FT-SENT-MEANWHILE': {
      type: 'S', en: 'The bank has carried out your transfer of ₹<#>. Reference: <#>', hi: 'बैंक ने ₹<#> का आपका ट्रांसफ़र पूरा कर दिया है। संदर्भ संख्या: <#>',
      ka: '₹<#> ಮೊತ್ತದ ನಿಮ್ಮ ವರ್ಗಾವಣೆಯನ್ನು ಬ್ಯಾಂಕ್ ಪೂರ್ಣಗೊಳಿಸಿದೆ. ಉಲ್ಲೇಖ ಸಂಖ್ಯೆ: <#>', ta: '₹<#> தொகைக்கான உங்கள் பரிமாற்றத்தை வங்கி நிறைவேற்றிவிட்டது. குறிப்பு எண்: <#>',
    },
    'FT-SHARE-EMAIL-SUBJECT': { type: 'I', en: 'Your transfer with Halvern Bank', hi: 'हैल्वर्न बैंक से आपका ट्रांसफ़र', ka: 'ಹ್ಯಾಲ್ವರ್ನ್ ಬ್ಯಾಂಕ್ ಮೂಲಕ ನಿಮ್ಮ ವರ್ಗಾವಣೆ', ta: 'ஹால்வர்ன் வங்கி மூலம் உங்கள் பரிமாற்றம்' },
    'INF-FT-NEFT-002': {
      type: 'I', en: 'You already keep five favourites. Please remove one before you add another.', hi: 'आपके पाँच पसंदीदा ट्रांसफ़र पहले से सहेजे हुए हैं। नया जोड़ने से पहले कृपया एक हटाएँ।',
      ka: 'ನೀವು ಈಗಾಗಲೇ ಐದು ಮೆಚ್ಚಿನ ವರ್ಗಾವಣೆಗಳನ್ನು ಉಳಿಸಿದ್ದೀರಿ. ಹೊಸದನ್ನು ಸೇರಿಸುವ ಮೊದಲು ದಯವಿಟ್ಟು ಒಂದನ್ನು ತೆಗೆದುಹಾಕಿ.', ta: 'ஏற்கெனவே ஐந்து விருப்பமான பரிமாற்றங்களைச் சேமித்துள்ளீர்கள். புதியதைச் சேர்க்கும் முன் ஒன்றை நீக்கவும்.',
    },
    'Halv-NEFT-EnterNickName-Error': {
      type: 'E', en: 'Please give the favourite a name.', hi: 'कृपया इस पसंदीदा ट्रांसफ़र को कोई नाम दें।', ka: 'ದಯವಿಟ್ಟು ಈ ಮೆಚ್ಚಿನ ವರ್ಗಾವಣೆಗೆ ಒಂದು ಹೆಸರು ನೀಡಿ.', ta: 'விருப்பமான பரிமாற்றத்திற்கு ஒரு பெயர் கொடுக்கவும்.',
    },
    'INF-FT-COMMON-FAVOURITE-SUCCESS': {
      type: 'S', en: 'Saved. You will find it among your favourite transfers.', hi: 'सहेज लिया गया। यह आपके पसंदीदा ट्रांसफ़र में मिलेगा।',
      ka: 'ಉಳಿಸಲಾಗಿದೆ. ಇದು ನಿಮ್ಮ ಮೆಚ್ಚಿನ ವರ್ಗಾವಣೆಗಳಲ್ಲಿ ಸಿಗುತ್ತದೆ.', ta: 'சேமிக்கப்பட்டது. உங்கள் விருப்பமான பரிமாற்றங்களில் இதைக் காணலாம்.',
    },
    'FT-COMMON-FAVOURITE-GENERIC': {
      type: 'E', en: 'The favourite was not saved. Please try again.', hi: 'पसंदीदा ट्रांसफ़र सहेजा नहीं जा सका। कृपया फिर से प्रयास करें।',
      ka: 'ಮೆಚ್ಚಿನ ವರ್ಗಾವಣೆಯನ್ನು ಉಳಿಸಲಾಗಲಿಲ್ಲ. ದಯವಿಟ್ಟು ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.', ta: 'விருப்பமான பரிமாற்றத்தைச் சேமிக்க முடியவில்லை. மீண்டும் முயற்சிக்கவும்.',
    },
    ALTLPOPMSG_ID_01: {
      type: 'I', en: 'You have no account whose transfer limits you could change.', hi: 'आपके पास ऐसा कोई खाता नहीं है जिसकी ट्रांसफ़र सीमा आप बदल सकें।',
      ka: 'ವರ್ಗಾವಣೆ ಮಿತಿಯನ್ನು ಬದಲಾಯಿಸಬಹುದಾದ ಖಾತೆ ನಿಮ್ಮಲ್ಲಿಲ್ಲ.', ta: 'பரிமாற்ற வரம்பை மாற்றக்கூடிய கணக்கு உங்களிடம் இல்லை.',
    },
  },
})
