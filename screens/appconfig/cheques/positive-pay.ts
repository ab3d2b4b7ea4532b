/*
 * Gathers the wording for positive pay, where a customer submits a cheque's details to the bank
 * ahead of payment. The terms pass through `termsFiles` under 'PositivePayTC' into `datafiles`,
 * two labels are taken from the cheque texts so that they match the wording used there, and the
 * other texts are written here in four languages. The messages fall into two groups: those that
 * correct what was typed, and those that report what the bank found about the account or the
 * cheque. Two sentences that serve more than one code are kept as constants.
 */
import { feature } from '#page'
import { texts } from '../../cheques/texts'
import { termsFiles } from '../../shared/requests/terms'

/**
 * Serves both the payee's name and the purpose of the cheque, which works because the sentence
 * says "here" and names no field. By its rule "A 1 Traders" fits, while "A-1 Traders" does not
 * because of the hyphen. Letters of Indian scripts are outside A to Z as well, which is why the
 * translations keep those two letters in Latin script.
 */
const plainWords = {
  type: 'E',
  en: 'Please use only the letters A to Z, digits and spaces here.',
  hi: 'यहाँ केवल A से Z तक के अक्षर, अंक और स्पेस लिखें।',
  ka: 'ಇಲ್ಲಿ A ಯಿಂದ Z ವರೆಗಿನ ಅಕ್ಷರಗಳು, ಅಂಕಿಗಳು ಮತ್ತು ಖಾಲಿ ಜಾಗವನ್ನು ಮಾತ್ರ ಬಳಸಿ.',
  ta: 'இங்கே A முதல் Z எழுத்துகள், இலக்கங்கள், இடைவெளிகளை மட்டும் பயன்படுத்தவும்.',
} as const
/**
 * Registered for two codes, so the customer sees one sentence whether the earlier details are
 * reported as confirmed or as an existing authorised record. ERR_CHEQUEALREADYPAID is kept
 * separate: there the cheque itself has been paid, while here only its details were given before.
 */
const announcedBefore = {
  type: 'E',
  en: 'You have already submitted the details of this cheque.',
  hi: 'इस चेक का विवरण पहले से दर्ज है।',
  ka: 'ಈ ಚೆಕ್‌ನ ವಿವರಗಳನ್ನು ಈಗಾಗಲೇ ನೀಡಲಾಗಿದೆ.',
  ta: 'இந்தக் காசோலையின் விவரங்கள் ஏற்கெனவே தெரிவிக்கப்பட்டுள்ளன.',
} as const

/**
 * BEN_NUMBER_ERR opens with its `<#>`, which stands for the name of the entry that must hold
 * digits. In ERR_CHEQUETOOSMALL the rupee sign is already in the text, so the value has to be the
 * bare amount: 50000 reads as "below ₹50000", and a value with its own sign would show it twice.
 * The limits in the other sentences include their ends: a name of 40 characters fits and 41 do
 * not; 1250.50 fits and 1250.505 does not. The sample date keeps its English month in all
 * languages because it shows the form to type.
 */
export default feature({
  datafiles: termsFiles('PositivePayTC', {
    en: 'A cheque that differs from the details you submit may be returned unpaid. Submitting details does not set money aside for the cheque.',
    hi: 'जो चेक आपके दिए विवरण से अलग होगा, वह बिना भुगतान लौटाया जा सकता है। विवरण देने से चेक के लिए पैसा अलग नहीं रखा जाता।',
    ka: 'ನೀವು ನೀಡಿದ ವಿವರಗಳಿಗೆ ಹೊಂದದ ಚೆಕ್ ಪಾವತಿಯಾಗದೆ ಹಿಂತಿರುಗಬಹುದು. ವಿವರ ನೀಡಿದ ಮಾತ್ರಕ್ಕೆ ಚೆಕ್‌ಗಾಗಿ ಹಣ ಕಾಯ್ದಿರಿಸಲಾಗುವುದಿಲ್ಲ.',
    ta: 'நீங்கள் தெரிவித்த விவரங்களுடன் பொருந்தாத காசோலை பணம் வழங்கப்படாமல் திருப்பி அனுப்பப்படலாம். விவரங்களைத் தெரிவிப்பதால் அதற்குப் பணம் ஒதுக்கப்படாது.',
  }),
  literals: {
    LIT_DWNLDSAMCHQ: texts.sample,
    LIT_PAYEEPHNO: texts.phone,
    LIT_EDITPOSPAYTITLE: {
      en: 'Change submitted cheque details',
      hi: 'चेक का दर्ज विवरण बदलें',
      ka: 'ನೀಡಿದ ಚೆಕ್ ವಿವರ ಬದಲಾಯಿಸಿ',
      ta: 'தெரிவித்த காசோலை விவரங்களை மாற்று',
    },
  },
  messages: {
    ERR_VALIDCHEQUEDT: {
      type: 'E',
      en: 'Choose the date in the calendar, or write it like 05-Mar-2027.',
      hi: 'तारीख कैलेंडर से चुनें, या 05-Mar-2027 की तरह लिखें।',
      ka: 'ದಿನಾಂಕವನ್ನು ಕ್ಯಾಲೆಂಡರ್‌ನಲ್ಲಿ ಆಯ್ಕೆಮಾಡಿ ಅಥವಾ 05-Mar-2027 ರಂತೆ ಬರೆಯಿರಿ.',
      ta: 'தேதியை நாட்காட்டியில் தேர்ந்தெடுக்கவும் அல்லது 05-Mar-2027 போல எழுதவும்.',
    },
    ERR_VALIDCHEQUEAMT: {
      type: 'E',
      en: 'Enter the cheque’s amount in digits, with no more than two decimals.',
      hi: 'चेक की राशि अंकों में दर्ज करें, अधिकतम दो दशमलव के साथ।',
      ka: 'ಚೆಕ್‌ನ ಮೊತ್ತವನ್ನು ಅಂಕಿಗಳಲ್ಲಿ, ಗರಿಷ್ಠ ಎರಡು ದಶಮಾಂಶಗಳೊಂದಿಗೆ ನಮೂದಿಸಿ.',
      ta: 'காசோலைத் தொகையை இலக்கங்களில், அதிகபட்சம் இரண்டு தசமங்களுடன் உள்ளிடவும்.',
    },
    ERR_PAYEENAMELEN: {
      type: 'E',
      en: 'The payee’s name can have up to 40 characters.',
      hi: 'प्राप्तकर्ता का नाम अधिकतम 40 अक्षरों का हो सकता है।',
      ka: 'ಫಲಾನುಭವಿಯ ಹೆಸರಿನಲ್ಲಿ ಗರಿಷ್ಠ 40 ಅಕ್ಷರಗಳಿರಬಹುದು.',
      ta: 'பெறுநரின் பெயரில் அதிகபட்சம் 40 எழுத்துகள் இருக்கலாம்.',
    },
    BEN_NUMBER_ERR: {
      type: 'E',
      en: '<#>: please use digits only.',
      hi: '<#> में केवल अंक लिखें।',
      ka: '<#>: ಅಂಕಿಗಳನ್ನು ಮಾತ್ರ ನಮೂದಿಸಿ.',
      ta: '<#>: இலக்கங்களை மட்டும் உள்ளிடவும்.',
    },
    ERR_NOVALUESCHANGED: {
      type: 'E',
      en: 'You have not changed anything.',
      hi: 'आपने कुछ नहीं बदला है।',
      ka: 'ನೀವು ಏನನ್ನೂ ಬದಲಾಯಿಸಿಲ್ಲ.',
      ta: 'நீங்கள் எதையும் மாற்றவில்லை.',
    },
    ERR_CHEQUETOOSMALL: {
      type: 'E',
      en: 'You need not submit details of cheques below ₹<#>.',
      hi: '₹<#> से कम के चेक का विवरण देना ज़रूरी नहीं है।',
      ka: '₹<#>ಕ್ಕಿಂತ ಕಡಿಮೆ ಮೊತ್ತದ ಚೆಕ್‌ಗಳ ವಿವರ ನೀಡಬೇಕಿಲ್ಲ.',
      ta: '₹<#>-க்குக் குறைவான காசோலைகளின் விவரங்களைத் தெரிவிக்கத் தேவையில்லை.',
    },
    ERR_POSPAYFAILURE: {
      type: 'E',
      en: 'This service is not available right now. Please try again later.',
      hi: 'यह सेवा अभी उपलब्ध नहीं है। कृपया बाद में फिर से प्रयास करें।',
      ka: 'ಈ ಸೇವೆ ಈಗ ಲಭ್ಯವಿಲ್ಲ. ದಯವಿಟ್ಟು ನಂತರ ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
      ta: 'இந்தச் சேவை இப்போது கிடைக்கவில்லை. பிறகு மீண்டும் முயற்சிக்கவும்.',
    },
    ERR_ACCOUNTNOTVALID: {
      type: 'E',
      en: 'Positive pay cannot be used with this account. Please ask your branch.',
      hi: 'इस खाते में पॉज़िटिव पे इस्तेमाल नहीं हो सकता। कृपया अपनी शाखा से संपर्क करें।',
      ka: 'ಈ ಖಾತೆಗೆ ಪಾಸಿಟಿವ್ ಪೇ ಬಳಸಲಾಗದು. ದಯವಿಟ್ಟು ನಿಮ್ಮ ಶಾಖೆಯನ್ನು ಸಂಪರ್ಕಿಸಿ.',
      ta: 'இந்தக் கணக்கில் பாசிட்டிவ் பே பயன்படுத்த முடியாது. உங்கள் கிளையைத் தொடர்புகொள்ளவும்.',
    },
    ERR_CHEQUENUMNOTFOUND: {
      type: 'E',
      en: 'This account has no cheque with this number. Please check both.',
      hi: 'इस खाते में इस संख्या का कोई चेक नहीं है। कृपया दोनों जाँचें।',
      ka: 'ಈ ಖಾತೆಯಲ್ಲಿ ಈ ಸಂಖ್ಯೆಯ ಚೆಕ್ ಇಲ್ಲ. ದಯವಿಟ್ಟು ಎರಡನ್ನೂ ಪರಿಶೀಲಿಸಿ.',
      ta: 'இந்தக் கணக்கில் இந்த எண்ணுள்ள காசோலை இல்லை. இரண்டையும் சரிபார்க்கவும்.',
    },
    ERR_CHEQUEALREADYPAID: {
      type: 'E',
      en: 'This cheque has been paid already.',
      hi: 'इस चेक का भुगतान हो चुका है।',
      ka: 'ಈ ಚೆಕ್ ಈಗಾಗಲೇ ಪಾವತಿಯಾಗಿದೆ.',
      ta: 'இந்தக் காசோலைக்கு ஏற்கெனவே பணம் வழங்கப்பட்டது.',
    },
    ERR_EXTSYSTFAILURE: {
      type: 'E',
      en: 'The bank could not check this cheque. Please try again later.',
      hi: 'बैंक इस चेक की जाँच नहीं कर सका। कृपया बाद में फिर से प्रयास करें।',
      ka: 'ಬ್ಯಾಂಕ್‌ಗೆ ಈ ಚೆಕ್ ಪರಿಶೀಲಿಸಲು ಆಗಲಿಲ್ಲ. ದಯವಿಟ್ಟು ನಂತರ ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
      ta: 'வங்கியால் இந்தக் காசோலையைச் சரிபார்க்க முடியவில்லை. பிறகு மீண்டும் முயற்சிக்கவும்.',
    },
    ERR_CHEQUESTOPPED: {
      type: 'E',
      en: 'This cheque has been stopped.',
      hi: 'यह चेक रोका जा चुका है।',
      ka: 'ಈ ಚೆಕ್ ಅನ್ನು ತಡೆಯಲಾಗಿದೆ.',
      ta: 'இந்தக் காசோலை நிறுத்தப்பட்டது.',
    },
    'SAMPLE-CHEQUE-FAILED': {
      type: 'E',
      en: 'Unable to download file. Please try again later.',
      hi: 'फ़ाइल डाउनलोड नहीं हो सकी। कृपया बाद में फिर से प्रयास करें।',
      ka: 'ಫೈಲ್ ಡೌನ್‌ಲೋಡ್ ಆಗಲಿಲ್ಲ. ದಯವಿಟ್ಟು ನಂತರ ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
      ta: 'கோப்பைப் பதிவிறக்க முடியவில்லை. பிறகு மீண்டும் முயற்சிக்கவும்.',
    },
    ERR_VALIDPAYEENAME: plainWords,
    ERR_validPurposeOfCheque: plainWords,
    ERR_CHEQUEALREADYCONFIRMED: announcedBefore,
    ERR_AUTHORISEDRECORDEXISTS: announcedBefore,
  },
})
