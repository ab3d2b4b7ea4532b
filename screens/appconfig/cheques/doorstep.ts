/*
 * Provides the terms, one note and the error texts for doorstep collection, in four languages. The
 * terms go through `termsFiles` under the name 'DoorStepBankingTC' and become the feature's
 * `datafiles`; the rest is registered directly by code. Several codes share one sentence, so the
 * constants come first and are then assigned to each code that needs them.
 */
import { feature } from '#page'
import { termsFiles } from '../../shared/requests/terms'

/**
 * Used as it stands for ERR_DSB_SERVICEAVAILNOTE and copied with type 'I' for
 * ERR_DSBNOTREGISTERED, so a change of wording reaches both while a change of `type` here reaches
 * only the first.
 */
const notRegistered = {
  type: 'E',
  en: 'This account is not registered for this doorstep service. Please ask your branch.',
  hi: 'यह खाता इस डोरस्टेप सेवा के लिए पंजीकृत नहीं है। कृपया अपनी शाखा से संपर्क करें।',
  ka: 'ಈ ಖಾತೆ ಈ ಮನೆಬಾಗಿಲ ಸೇವೆಗೆ ನೋಂದಣಿಯಾಗಿಲ್ಲ. ದಯವಿಟ್ಟು ನಿಮ್ಮ ಶಾಖೆಯನ್ನು ಸಂಪರ್ಕಿಸಿ.',
  ta: 'இந்தக் கணக்கு இந்த வீட்டுவாசல் சேவைக்குப் பதிவாகவில்லை. உங்கள் கிளையைத் தொடர்புகொள்ளவும்.',
} as const
/**
 * Shared by three codes. The zeros in front count as digits: cheque 123 has to be entered as
 * 000123, so a value that has passed through a number type no longer fits this rule.
 */
const sixDigits = {
  type: 'E',
  en: 'A cheque number has six digits. Please enter them all, also the zeros in front.',
  hi: 'चेक संख्या में छह अंक होते हैं। कृपया सभी अंक दर्ज करें, शुरू के शून्य भी।',
  ka: 'ಚೆಕ್ ಸಂಖ್ಯೆಯಲ್ಲಿ ಆರು ಅಂಕಿಗಳಿರುತ್ತವೆ. ಮೊದಲಿನ ಸೊನ್ನೆಗಳೂ ಸೇರಿದಂತೆ ಎಲ್ಲವನ್ನೂ ನಮೂದಿಸಿ.',
  ta: 'காசோலை எண்ணில் ஆறு இலக்கங்கள் உள்ளன. முன்னால் உள்ள பூஜ்ஜியங்கள் உட்பட அனைத்தையும் உள்ளிடவும்.',
} as const
/**
 * Names no limit on purpose of reuse: four codes share it, and a figure added here would be shown
 * for all four.
 */
const tooLarge = {
  type: 'E',
  en: 'This amount has too many digits.',
  hi: 'इस राशि में बहुत अधिक अंक हैं।',
  ka: 'ಈ ಮೊತ್ತದಲ್ಲಿ ಅಂಕಿಗಳು ತುಂಬಾ ಹೆಚ್ಚಿವೆ.',
  ta: 'இந்தத் தொகையில் இலக்கங்கள் மிக அதிகம்.',
} as const
/**
 * The range includes both ends: 1 and 999 fit, 0 and 1000 do not. The figures are part of the
 * sentence in every language, so a new range means editing all four strings.
 */
const howMany = {
  type: 'E',
  en: 'We can collect 1 to 999 cheques at a time.',
  hi: 'हम एक बार में 1 से 999 चेक ले जा सकते हैं।',
  ka: 'ಒಮ್ಮೆಗೆ 1ರಿಂದ 999 ಚೆಕ್‌ಗಳನ್ನು ಪಡೆಯಬಹುದು.',
  ta: 'ஒரே முறையில் 1 முதல் 999 காசோலைகளைப் பெற முடியும்.',
} as const

/**
 * POPMSG_ID_100 to POPMSG_ID_103 each give a different reason why a cheque cannot be used: in
 * process, paid, rejected or stopped. In ERR_DSBNOTREGISTERED the spread must come before `type:
 * 'I'`, since the later property wins; the other way round the shared 'E' would remain.
 */
export default feature({
  datafiles: termsFiles('DoorStepBankingTC', {
    en: 'Our agent comes to your address on record only, on working days. The bank’s charges for the visit are taken from the chosen account.',
    hi: 'हमारा एजेंट केवल आपके दर्ज पते पर, कामकाजी दिनों में आता है। इसका शुल्क चुने गए खाते से लिया जाता है।',
    ka: 'ನಮ್ಮ ಪ್ರತಿನಿಧಿ ಕೆಲಸದ ದಿನಗಳಲ್ಲಿ, ನಿಮ್ಮ ದಾಖಲಾದ ವಿಳಾಸಕ್ಕೆ ಮಾತ್ರ ಬರುತ್ತಾರೆ. ಭೇಟಿಯ ಶುಲ್ಕವನ್ನು ಆಯ್ಕೆಮಾಡಿದ ಖಾತೆಯಿಂದ ಪಡೆಯಲಾಗುತ್ತದೆ.',
    ta: 'எங்கள் முகவர் வேலை நாட்களில், உங்கள் பதிவான முகவரிக்கு மட்டுமே வருவார். அதற்கான கட்டணம் தேர்ந்தெடுத்த கணக்கிலிருந்து எடுக்கப்படும்.',
  }),
  literals: {
    LIT_DSBNOTE: {
      en: 'Doorstep banking is for accounts that are registered for it. We come to your address on record.',
      hi: 'डोरस्टेप बैंकिंग उन्हीं खातों के लिए है जो इसके लिए पंजीकृत हैं। हम आपके दर्ज पते पर आते हैं।',
      ka: 'ಮನೆಬಾಗಿಲ ಬ್ಯಾಂಕಿಂಗ್ ಅದಕ್ಕೆ ನೋಂದಾಯಿಸಿದ ಖಾತೆಗಳಿಗೆ ಮಾತ್ರ. ನಿಮ್ಮ ದಾಖಲಾದ ವಿಳಾಸಕ್ಕೆ ಬರುತ್ತೇವೆ.',
      ta: 'வீட்டுவாசல் வங்கிச் சேவை அதற்குப் பதிவுசெய்த கணக்குகளுக்கு மட்டுமே. உங்கள் பதிவான முகவரிக்கு வருவோம்.',
    },
  },
  messages: {
    POPMSG_ID_100: {
      type: 'E',
      en: 'This cheque is being processed already. Please use another one.',
      hi: 'यह चेक पहले से प्रक्रिया में है। कृपया दूसरा चेक लें।',
      ka: 'ಈ ಚೆಕ್ ಈಗಾಗಲೇ ಪ್ರಕ್ರಿಯೆಯಲ್ಲಿದೆ. ದಯವಿಟ್ಟು ಬೇರೆ ಚೆಕ್ ಬಳಸಿ.',
      ta: 'இந்தக் காசோலை ஏற்கெனவே செயலாக்கத்தில் உள்ளது. வேறொன்றைப் பயன்படுத்தவும்.',
    },
    POPMSG_ID_101: {
      type: 'E',
      en: 'This cheque has been paid already. Please use another one.',
      hi: 'इस चेक का भुगतान हो चुका है। कृपया दूसरा चेक लें।',
      ka: 'ಈ ಚೆಕ್ ಈಗಾಗಲೇ ಪಾವತಿಯಾಗಿದೆ. ದಯವಿಟ್ಟು ಬೇರೆ ಚೆಕ್ ಬಳಸಿ.',
      ta: 'இந்தக் காசோலைக்கு ஏற்கெனவே பணம் வழங்கப்பட்டது. வேறொன்றைப் பயன்படுத்தவும்.',
    },
    POPMSG_ID_102: {
      type: 'E',
      en: 'This cheque has been rejected. Please use another one.',
      hi: 'यह चेक अस्वीकृत हो चुका है। कृपया दूसरा चेक लें।',
      ka: 'ಈ ಚೆಕ್ ತಿರಸ್ಕೃತವಾಗಿದೆ. ದಯವಿಟ್ಟು ಬೇರೆ ಚೆಕ್ ಬಳಸಿ.',
      ta: 'இந்தக் காசோலை நிராகரிக்கப்பட்டது. வேறொன்றைப் பயன்படுத்தவும்.',
    },
    POPMSG_ID_103: {
      type: 'E',
      en: 'This cheque has been stopped. Please use another one.',
      hi: 'यह चेक रोका जा चुका है। कृपया दूसरा चेक लें।',
      ka: 'ಈ ಚೆಕ್ ಅನ್ನು ತಡೆಯಲಾಗಿದೆ. ದಯವಿಟ್ಟು ಬೇರೆ ಚೆಕ್ ಬಳಸಿ.',
      ta: 'இந்தக் காசோலை நிறுத்தப்பட்டது. வேறொன்றைப் பயன்படுத்தவும்.',
    },
    POPMSG_ID_87: {
      type: 'E',
      en: 'Please enter no more than 10 characters here.',
      hi: 'इसमें 10 से अधिक अक्षर नहीं आ सकते।',
      ka: 'ಇಲ್ಲಿ 10ಕ್ಕಿಂತ ಹೆಚ್ಚು ಅಕ್ಷರಗಳನ್ನು ನಮೂದಿಸಲಾಗದು.',
      ta: 'இங்கே 10 எழுத்துகளுக்கு மேல் உள்ளிட முடியாது.',
    },
    ERR_DSB_SERVICEAVAILNOTE: notRegistered,
    ERR_DSBNOTREGISTERED: { ...notRegistered, type: 'I' },
    ERR_DSB_VALIDSPL: sixDigits,
    ERR_DSB_CHQNUMVALID: sixDigits,
    ERR_VALIDCHEQUENO: sixDigits,
    POPMSG_ID_90: tooLarge,
    POPMSG_ID_229: tooLarge,
    POPMSG_ID_230: tooLarge,
    ERR_CHEQUEAMTLEN: tooLarge,
    POPMSG_ID_191: howMany,
    POPMSG_ID_199: howMany,
  },
})
