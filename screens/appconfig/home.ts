import { carrier, feature } from '#page'

/** What the home tells its customers. */
export default feature({
  messages: {
    POPMSG_ID_312: {
      type: 'I',
      en: 'We found no transactions to show.',
      hi: 'इस खाते में दिखाने के लिए कोई लेन-देन नहीं मिला।',
      ka: 'ಈ ಖಾತೆಯಲ್ಲಿ ತೋರಿಸಲು ಯಾವುದೇ ವಹಿವಾಟು ಸಿಗಲಿಲ್ಲ.',
      ta: 'இந்தக் கணக்கில் காட்டுவதற்குப் பரிவர்த்தனைகள் எதுவும் கிடைக்கவில்லை.',
    },
    NO_CASA_ALERT: {
      type: 'I',
      en: 'To open a deposit you need a savings or current account.',
      hi: 'जमा खाता खोलने के लिए आपके पास बचत या चालू खाता होना चाहिए।',
      ka: 'ಠೇವಣಿ ತೆರೆಯಲು ನಿಮಗೆ ಉಳಿತಾಯ ಅಥವಾ ಚಾಲ್ತಿ ಖಾತೆ ಬೇಕು.',
      ta: 'வைப்பு தொடங்க உங்களுக்குச் சேமிப்பு அல்லது நடப்புக் கணக்கு தேவை.',
    },
    PLIMSY_INFO_ALERT: {
      type: 'I',
      en: 'A deposit cannot be opened from this kind of account.',
      hi: 'इस प्रकार के खाते से जमा खाता नहीं खोला जा सकता।',
      ka: 'ಈ ಬಗೆಯ ಖಾತೆಯಿಂದ ಠೇವಣಿ ತೆರೆಯಲು ಸಾಧ್ಯವಿಲ್ಲ.',
      ta: 'இந்த வகைக் கணக்கிலிருந்து வைப்பு தொடங்க முடியாது.',
    },
    NPS_ELIGIBLEERR: {
      type: 'I',
      en: 'The pension scheme (NPS) is open to customers who live in India and are 18 to 70 years old.',
      hi: 'पेंशन योजना (NPS) भारत में रहने वाले 18 से 70 वर्ष के ग्राहकों के लिए है।',
      ka: 'ಪಿಂಚಣಿ ಯೋಜನೆ (NPS) ಭಾರತದಲ್ಲಿ ವಾಸಿಸುವ 18ರಿಂದ 70 ವರ್ಷದ ಗ್ರಾಹಕರಿಗೆ ಲಭ್ಯ.',
      ta: 'ஓய்வூதியத் திட்டம் (NPS) இந்தியாவில் வசிக்கும் 18 முதல் 70 வயதுள்ள வாடிக்கையாளர்களுக்கானது.',
    },
    'BA-COM-PLIMSY-NOTIFI': carrier('C'),
    MSG_PLIMSY_POPUP: {
      type: 'I',
      en: 'Complete your video KYC to use your account in full.',
      hi: 'अपने खाते का पूरा उपयोग करने के लिए वीडियो KYC पूरा करें।',
      ka: 'ನಿಮ್ಮ ಖಾತೆಯನ್ನು ಪೂರ್ಣವಾಗಿ ಬಳಸಲು ವೀಡಿಯೊ KYC ಪೂರ್ಣಗೊಳಿಸಿ.',
      ta: 'உங்கள் கணக்கை முழுமையாகப் பயன்படுத்த வீடியோ KYC-ஐ முடிக்கவும்.',
    },
    MSG_PLIMSY_TRANS_LIMIT: {
      type: 'I',
      en: 'Until then your payments are limited:',
      hi: 'तब तक आपके भुगतान की सीमा है:',
      ka: 'ಅಲ್ಲಿಯವರೆಗೆ ನಿಮ್ಮ ಪಾವತಿಗಳಿಗೆ ಮಿತಿ ಇದೆ:',
      ta: 'அதுவரை நீங்கள் செலுத்தும் தொகைக்கு வரம்பு உண்டு:',
    },
    MSG_FST_72_HRS: {
      type: 'I',
      en: 'in the first 72 hours, small amounts only',
      hi: 'पहले 72 घंटों में केवल छोटी राशि',
      ka: 'ಮೊದಲ 72 ಗಂಟೆಗಳಲ್ಲಿ ಸಣ್ಣ ಮೊತ್ತಗಳು ಮಾತ್ರ',
      ta: 'முதல் 72 மணி நேரத்தில் சிறிய தொகைகள் மட்டும்',
    },
    MSG_AFT_72_HRS: {
      type: 'I',
      en: 'after 72 hours, a higher daily limit',
      hi: '72 घंटों के बाद एक दिन की सीमा अधिक होगी',
      ka: '72 ಗಂಟೆಗಳ ನಂತರ ಹೆಚ್ಚಿನ ದೈನಂದಿನ ಮಿತಿ',
      ta: '72 மணி நேரத்திற்குப் பிறகு தினசரி வரம்பு அதிகமாகும்',
    },
    MSG_FOR_MONTH: {
      type: 'I',
      en: 'a monthly limit for all payments together',
      hi: 'एक महीने के सभी भुगतानों की कुल सीमा',
      ka: 'ಎಲ್ಲ ಪಾವತಿಗಳಿಗೆ ಸೇರಿ ಒಂದು ಮಾಸಿಕ ಮಿತಿ',
      ta: 'ஒரு மாதத்தில் செலுத்தும் மொத்தத் தொகைக்கு வரம்பு',
    },
  },
  literals: {
    LIT_KYC_SIGNS_OUT: {
      en: 'Sign out and start',
      hi: 'साइन आउट करके शुरू करें',
      ka: 'ಸೈನ್ ಔಟ್ ಆಗಿ ಪ್ರಾರಂಭಿಸಿ',
      ta: 'வெளியேறித் தொடங்கு',
    },
    LIT_NOT_NOW: { en: 'Not now', hi: 'अभी नहीं', ka: 'ಈಗ ಬೇಡ', ta: 'இப்போது வேண்டாம்' },
    LIT_HOME_MORE: { en: '<#> more', hi: '<#> और', ka: 'ಇನ್ನೂ <#>', ta: 'மேலும் <#>' },
    LIT_notapplicable: { en: 'Not applicable', hi: 'लागू नहीं', ka: 'ಅನ್ವಯಿಸುವುದಿಲ್ಲ', ta: 'பொருந்தாது' },
  },
})
