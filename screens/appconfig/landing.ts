import { feature } from '#page'
import { screenNames } from '../landing/screen-names'

/** What the landing's scripts say. */
export default feature({
  messages: {
    'BA-COM-LOGOUT': {
      type: 'C', en: 'Do you want to sign out?', hi: 'क्या आप साइन आउट करना चाहते हैं?', ka: 'ಸೈನ್ ಔಟ್ ಮಾಡಬೇಕೇ?', ta: 'வெளியேற விரும்புகிறீர்களா?',
    },
    LANDING_NOT_AVAILABLE: { type: 'E', en: 'Feature not available', hi: 'यह सुविधा उपलब्ध नहीं है', ka: 'ಈ ಸೌಲಭ್ಯ ಲಭ್ಯವಿಲ್ಲ', ta: 'இந்த வசதி கிடைக்காது' },
    MSG_NOLOAN: { type: 'E', en: 'You have no loan with us.', hi: 'हमारे यहाँ आपका कोई ऋण नहीं है।', ka: 'ನಮ್ಮಲ್ಲಿ ನಿಮ್ಮ ಯಾವುದೇ ಸಾಲವಿಲ್ಲ.', ta: 'எங்களிடம் உங்களுக்குக் கடன் எதுவும் இல்லை.' },
    POPMSG_ID_173: { type: 'I', en: 'You have no deposit to redeem.', hi: 'आपके पास भुनाने के लिए कोई जमा खाता नहीं है।', ka: 'ಹಿಂಪಡೆಯಲು ನಿಮ್ಮಲ್ಲಿ ಯಾವುದೇ ಠೇವಣಿ ಇಲ್ಲ.', ta: 'திரும்பப் பெற உங்களிடம் வைப்பு எதுவும் இல்லை.' },
    POPMSG_ID_295: {
      type: 'E', en: 'Deposits of customers under 18 can be redeemed only at the branch.', hi: '18 वर्ष से कम उम्र के ग्राहकों के जमा खाते केवल शाखा में भुनाए जा सकते हैं।',
      ka: '18 ವರ್ಷದೊಳಗಿನ ಗ್ರಾಹಕರ ಠೇವಣಿಗಳನ್ನು ಶಾಖೆಯಲ್ಲಿ ಮಾತ್ರ ಹಿಂಪಡೆಯಬಹುದು.', ta: '18 வயதுக்குட்பட்ட வாடிக்கையாளர்களின் வைப்புகளைக் கிளையில் மட்டுமே திரும்பப் பெறலாம்.',
    },
    FORM15G15H_MINOR_ACC_NOT_SUBMIT: {
      type: 'E', en: 'Customers under 18 cannot submit Form 15G or 15H here. Please ask your branch.', hi: '18 वर्ष से कम उम्र के ग्राहक यहाँ फ़ॉर्म 15G या 15H जमा नहीं कर सकते। कृपया अपनी शाखा से संपर्क करें।',
      ka: '18 ವರ್ಷದೊಳಗಿನ ಗ್ರಾಹಕರು ಇಲ್ಲಿ ಫಾರ್ಮ್ 15G ಅಥವಾ 15H ಸಲ್ಲಿಸಲಾಗದು. ದಯವಿಟ್ಟು ನಿಮ್ಮ ಶಾಖೆಯನ್ನು ಸಂಪರ್ಕಿಸಿ.', ta: '18 வயதுக்குட்பட்ட வாடிக்கையாளர்கள் இங்கே படிவம் 15G அல்லது 15H சமர்ப்பிக்க முடியாது. உங்கள் கிளையைத் தொடர்புகொள்ளவும்.',
    },
    MSG_SR5DAYS: {
      type: 'E', en: 'You made the same request in the last five days. Please wait until it is completed.', hi: 'आपने पिछले पाँच दिनों में यही अनुरोध किया है। कृपया उसके पूरा होने तक प्रतीक्षा करें।',
      ka: 'ಕಳೆದ ಐದು ದಿನಗಳಲ್ಲಿ ನೀವು ಇದೇ ವಿನಂತಿ ಮಾಡಿದ್ದೀರಿ. ದಯವಿಟ್ಟು ಅದು ಪೂರ್ಣಗೊಳ್ಳುವವರೆಗೆ ಕಾಯಿರಿ.', ta: 'கடந்த ஐந்து நாட்களில் இதே கோரிக்கையை அனுப்பியுள்ளீர்கள். அது நிறைவடையும் வரை காத்திருக்கவும்.',
    },
    POPMSG_ID_462: {
      type: 'E', en: 'The same request is still in progress. Please wait until it is completed.', hi: 'इसी अनुरोध पर अभी काम चल रहा है। कृपया उसके पूरा होने तक प्रतीक्षा करें।', ka: 'ಇದೇ ವಿನಂತಿ ಇನ್ನೂ ಪ್ರಗತಿಯಲ್ಲಿದೆ. ದಯವಿಟ್ಟು ಅದು ಪೂರ್ಣಗೊಳ್ಳುವವರೆಗೆ ಕಾಯಿರಿ.', ta: 'இதே கோரிக்கை இன்னும் செயல்பாட்டில் உள்ளது. அது நிறைவடையும் வரை காத்திருக்கவும்.',
    },
    ERR_AccountConvertion_Validation: {
      type: 'E', en: 'The type of your account cannot be changed here. Your relationship manager will help you.', hi: 'आपके खाते का प्रकार यहाँ नहीं बदला जा सकता। आपके रिलेशनशिप मैनेजर आपकी मदद करेंगे।',
      ka: 'ನಿಮ್ಮ ಖಾತೆಯ ಪ್ರಕಾರವನ್ನು ಇಲ್ಲಿ ಬದಲಾಯಿಸಲಾಗದು. ನಿಮ್ಮ ರಿಲೇಶನ್‌ಶಿಪ್ ಮ್ಯಾನೇಜರ್ ಸಹಾಯ ಮಾಡುತ್ತಾರೆ.', ta: 'உங்கள் கணக்கு வகையை இங்கே மாற்ற முடியாது. உங்கள் உறவு மேலாளர் உதவுவார்.',
    },
    IPOPOPMSG_ID_21: {
      type: 'E', en: 'Your PAN is not linked with the bank. Please link it before you apply for an IPO.', hi: 'आपका पैन बैंक से जुड़ा नहीं है। आईपीओ के लिए आवेदन से पहले उसे जोड़ें।',
      ka: 'ನಿಮ್ಮ ಪ್ಯಾನ್ ಬ್ಯಾಂಕ್‌ಗೆ ಜೋಡಣೆಯಾಗಿಲ್ಲ. ಐಪಿಒ ಅರ್ಜಿಗೆ ಮುನ್ನ ಅದನ್ನು ಜೋಡಿಸಿ.', ta: 'உங்கள் பான் வங்கியுடன் இணைக்கப்படவில்லை. ஐபிஓ-வுக்கு விண்ணப்பிக்கும் முன் இணைக்கவும்.',
    },
    IPO_NOT_REGISTERED: {
      type: 'E', en: 'Registration details not available, kindly add the same before proceeding', hi: 'पंजीकरण का विवरण उपलब्ध नहीं है, कृपया आगे बढ़ने से पहले उसे जोड़ें',
      ka: 'ನೋಂದಣಿ ವಿವರಗಳು ಲಭ್ಯವಿಲ್ಲ, ಮುಂದುವರಿಯುವ ಮೊದಲು ದಯವಿಟ್ಟು ಸೇರಿಸಿ', ta: 'பதிவு விவரங்கள் இல்லை, தொடரும் முன் அவற்றைச் சேர்க்கவும்',
    },
    POPMSG_ID_356: {
      type: 'C', en: 'The page of our mutual-fund partner opens in a new window. Do you want to go on?', hi: 'हमारे म्यूचुअल फ़ंड पार्टनर का पेज नई विंडो में खुलेगा। क्या आप आगे बढ़ना चाहते हैं?',
      ka: 'ನಮ್ಮ ಮ್ಯೂಚುವಲ್ ಫಂಡ್ ಪಾಲುದಾರರ ಪುಟ ಹೊಸ ವಿಂಡೋದಲ್ಲಿ ತೆರೆಯುತ್ತದೆ. ಮುಂದುವರಿಯಬೇಕೇ?', ta: 'எங்கள் மியூச்சுவல் ஃபண்ட் கூட்டாளரின் பக்கம் புதிய சாளரத்தில் திறக்கும். தொடர விரும்புகிறீர்களா?',
    },
    'MRV-Demo-Edit': {
      type: 'C', en: 'Contact details are changed by a service request. Do you want to make one now?', hi: 'संपर्क विवरण सेवा अनुरोध से बदले जाते हैं। क्या आप अभी अनुरोध करना चाहते हैं?',
      ka: 'ಸಂಪರ್ಕ ವಿವರಗಳನ್ನು ಸೇವಾ ವಿನಂತಿಯ ಮೂಲಕ ಬದಲಾಯಿಸಲಾಗುತ್ತದೆ. ಈಗ ವಿನಂತಿ ಮಾಡಬೇಕೇ?', ta: 'தொடர்பு விவரங்கள் சேவைக் கோரிக்கை மூலம் மாற்றப்படும். இப்போது கோரிக்கை அனுப்ப விரும்புகிறீர்களா?',
    },
    ETAX_NO_PAN: { type: 'E', en: 'PAN Card not linked, cannot proceed further', hi: 'पैन कार्ड जुड़ा नहीं है, आगे नहीं बढ़ सकते', ka: 'ಪ್ಯಾನ್ ಕಾರ್ಡ್ ಜೋಡಣೆಯಾಗಿಲ್ಲ, ಮುಂದುವರಿಯಲಾಗದು', ta: 'பான் கார்டு இணைக்கப்படவில்லை, தொடர முடியாது' },
    ETAX_NO_ACCOUNT: { type: 'E', en: 'Please select an account to proceed further', hi: 'आगे बढ़ने के लिए कृपया एक खाता चुनें', ka: 'ಮುಂದುವರಿಯಲು ದಯವಿಟ್ಟು ಒಂದು ಖಾತೆ ಆಯ್ಕೆಮಾಡಿ', ta: 'தொடர ஒரு கணக்கைத் தேர்ந்தெடுக்கவும்' },
    ETAX_NO_DATA: { type: 'E', en: 'Unable to find data', hi: 'जानकारी नहीं मिली', ka: 'ಮಾಹಿತಿ ಸಿಗಲಿಲ್ಲ', ta: 'விவரங்கள் கிடைக்கவில்லை' },
    ETAX_SERVER_ERROR: { type: 'E', en: 'Server Error', hi: 'सर्वर त्रुटि', ka: 'ಸರ್ವರ್ ದೋಷ', ta: 'சேவையகப் பிழை' },
  },
  literals: {
    ...Object.fromEntries(Object.entries(screenNames).map(([screen, name]) => [`LIT_${screen}`, name])),
    LIT_MRV_LITCODE_15: { en: 'Payments and recharges', hi: 'भुगतान और रिचार्ज', ka: 'ಪಾವತಿಗಳು ಮತ್ತು ರೀಚಾರ್ಜ್', ta: 'பணம் செலுத்தலும் ரீசார்ஜும்' },
    LIT_IPO: { en: 'IPO', hi: 'आईपीओ', ka: 'ಐಪಿಒ', ta: 'ஐபிஓ' },
    LIT_MutualFund: { en: 'Mutual funds', hi: 'म्यूचुअल फ़ंड', ka: 'ಮ್ಯೂಚುವಲ್ ಫಂಡ್‌ಗಳು', ta: 'மியூச்சுவல் ஃபண்டுகள்' },
    LIT_digiLocker: { en: 'DigiLocker', hi: 'डिजिलॉकर', ka: 'ಡಿಜಿಲಾಕರ್', ta: 'டிஜிலாக்கர்' },
    LIT_LANDING_VIEW_ALL: { en: 'View All', hi: 'सभी देखें', ka: 'ಎಲ್ಲವನ್ನೂ ನೋಡಿ', ta: 'அனைத்தையும் காண்க' },
    LIT_LANDING_CLOSE: { en: 'Close', hi: 'बंद करें', ka: 'ಮುಚ್ಚಿ', ta: 'மூடு' },
    LIT_TOUR_MENU: { en: 'Manage your accounts, etc', hi: 'अपने खाते आदि संभालें', ka: 'ನಿಮ್ಮ ಖಾತೆಗಳು ಇತ್ಯಾದಿ ನಿರ್ವಹಿಸಿ', ta: 'உங்கள் கணக்குகள் போன்றவற்றை நிர்வகிக்கவும்' },
    LIT_TOUR_HOME: { en: 'Dashboard', hi: 'डैशबोर्ड', ka: 'ಡ್ಯಾಶ್‌ಬೋರ್ಡ್', ta: 'முகப்பு' },
    LIT_TOUR_TRANSFER: { en: 'Transfer', hi: 'ट्रांसफ़र', ka: 'ವರ್ಗಾವಣೆ', ta: 'பரிமாற்றம்' },
    LIT_TOUR_PAYMENTS: { en: 'Payments', hi: 'भुगतान', ka: 'ಪಾವತಿಗಳು', ta: 'பணம் செலுத்தல்' },
    LIT_TOUR_LINKS: { en: 'Useful Links', hi: 'उपयोगी लिंक', ka: 'ಉಪಯುಕ್ತ ಲಿಂಕ್‌ಗಳು', ta: 'பயனுள்ள இணைப்புகள்' },
    LIT_TOUR_SEARCH: { en: 'Search', hi: 'खोजें', ka: 'ಹುಡುಕಿ', ta: 'தேடல்' },
    LIT_TOUR_NEXT: { en: 'Next', hi: 'अगला', ka: 'ಮುಂದೆ', ta: 'அடுத்து' },
    LIT_TOUR_BACK: { en: 'Back', hi: 'पिछला', ka: 'ಹಿಂದೆ', ta: 'பின்' },
    LIT_TOUR_DONE: { en: 'Done', hi: 'हो गया', ka: 'ಆಯಿತು', ta: 'முடிந்தது' },
  },
})
