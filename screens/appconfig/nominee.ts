/*
 * Supplies the wording of the nominee and guardian form: labels, address lines, relations and the
 * messages for entries that are missing or not accepted. Fixed labels come from the shared texts,
 * lineOf composes the six address labels, and the relation labels get their keys computed from the
 * list of relations. Some messages are fragments that need words beside them: POPMSG_ID_7 starts
 * with "name." and POPMSG_ID_62 ends in a colon. Ages and lengths are just stated here, not
 * checked; the guardian's 19 years stand in both POPMSG_ID_64 and POPMSG_ID_Nominee_Gur, so a new
 * limit must go into both.
 */
import { feature, type Text } from '#page'
import { relations } from '../shared/nominee/relations'
import { texts } from '../shared/nominee/texts'

/**
 * Makes an address label that tells whose address it belongs to, so that the nominee's and the
 * guardian's lines can be told apart when both are on the form. The index counts from zero while
 * the keys count from one: LIT_LD_ELE_NOMIADD1 takes index 0 and LIT_LD_ELE_GAUADD3 takes index 2.
 * The six calls cover indexes 0 to 2 for both persons, so texts.lines needs at least three
 * entries, in the order in which the form numbers them. The shared entry is read and not altered;
 * each call returns a new object.
 */
const lineOf = (who: Text, at: number): Text => {
  // The exclamation mark silences the compiler about a missing entry and checks nothing at run
  // time. If texts.lines had just two entries, index 2 would give undefined, and unpacking that
  // throws a TypeError. Because lineOf is called while the exported object is being built, the
  // error would come up as the module loads and take every label and message here with it, not
  // just the one address line. Whoever shortens or reorders texts.lines has to adjust the six
  // calls as well.
  const { en, hi, ka, ta } = texts.lines[at]!
  // Each language joins its own line with its own name for the person, so the label never mixes
  // two languages. If the line's en were "Street" and the person's en "Nominee", the English label
  // would be "Street (Nominee)". The four fields are written out one by one: a fifth language
  // added to Text would have to be unpacked and joined here too. The relation labels below work
  // differently: their keys come from the English word in capitals, so "Son" would give
  // LIT_RELATION_SON. Rewording a relation in English thus renames its key, and two with the same
  // English word would leave the later one.
  return { en: `${en} (${who.en})`, hi: `${hi} (${who.hi})`, ka: `${ka} (${who.ka})`, ta: `${ta} (${who.ta})` }
}

/** What the form of a nominee and a guardian says. */
export default feature({
  literals: {
    LIT_NOMINEE: texts.nominee,
    LIT_GUARDIAN: texts.guardian,
    LIT_NOT_GIVEN: { en: 'N/A', hi: 'नहीं दिया', ka: 'ನೀಡಿಲ್ಲ', ta: 'தரப்படவில்லை' },
    LIT_LD_ELE_NOMIADD1: lineOf(texts.nominee, 0),
    LIT_LD_ELE_NOMIADD2: lineOf(texts.nominee, 1),
    LIT_LD_ELE_NOMIADD3: lineOf(texts.nominee, 2),
    LIT_LD_ELE_GAUADD1: lineOf(texts.guardian, 0),
    LIT_LD_ELE_GAUADD2: lineOf(texts.guardian, 1),
    LIT_LD_ELE_GAUADD3: lineOf(texts.guardian, 2),
    ...Object.fromEntries(relations.map((relation) => [`LIT_RELATION_${relation.en.toUpperCase()}`, relation])),
  },
  messages: {
    ERR_FIELDS_MISSING: {
      type: 'E',
      en: 'Please fill in the marked fields.',
      hi: 'कृपया चिह्नित फ़ील्ड भरें।',
      ka: 'ದಯವಿಟ್ಟು ಗುರುತಿಸಿದ ವಿವರಗಳನ್ನು ಭರ್ತಿ ಮಾಡಿ.',
      ta: 'குறிக்கப்பட்ட விவரங்களை நிரப்பவும்.',
    },
    POPMSG_ID_380: {
      type: 'E',
      en: 'Please enter a date of birth like 05-Mar-1990, not later than today.',
      hi: 'कृपया जन्म तिथि 05-Mar-1990 की तरह दर्ज करें, जो आज के बाद की न हो।',
      ka: 'ಜನ್ಮ ದಿನಾಂಕವನ್ನು 05-Mar-1990 ರಂತೆ ನಮೂದಿಸಿ; ಅದು ಇಂದಿನ ನಂತರದ್ದಾಗಿರಬಾರದು.',
      ta: 'பிறந்த தேதியை 05-Mar-1990 போல உள்ளிடவும்; அது இன்றைக்குப் பிந்தையதாக இருக்கக்கூடாது.',
    },
    POPMSG_ID_501: {
      type: 'E',
      en: 'The holder is a minor, so the nominee must be 18 or older.',
      hi: 'खाताधारक नाबालिग हैं, इसलिए नॉमिनी की उम्र 18 या अधिक होनी चाहिए।',
      ka: 'ಖಾತೆದಾರರು ಅಪ್ರಾಪ್ತರಾದ್ದರಿಂದ ನಾಮಿನಿಗೆ 18 ವರ್ಷ ತುಂಬಿರಬೇಕು.',
      ta: 'கணக்குதாரர் மைனர் என்பதால் நாமினிக்கு 18 வயது நிரம்பியிருக்க வேண்டும்.',
    },
    POPMSG_ID_64: {
      type: 'E',
      en: 'A guardian must be at least 19 by the end of this year.',
      hi: 'अभिभावक की उम्र इस वर्ष के अंत तक कम से कम 19 होनी चाहिए।',
      ka: 'ಈ ವರ್ಷದ ಅಂತ್ಯಕ್ಕೆ ಪಾಲಕರಿಗೆ ಕನಿಷ್ಠ 19 ವರ್ಷವಾಗಿರಬೇಕು.',
      ta: 'இந்த ஆண்டு இறுதிக்குள் பாதுகாவலருக்குக் குறைந்தது 19 வயதாக வேண்டும்.',
    },
    POPMSG_ID_62: { type: 'E', en: 'Please check:', hi: 'कृपया जाँचें:', ka: 'ದಯವಿಟ್ಟು ಪರಿಶೀಲಿಸಿ:', ta: 'சரிபார்க்கவும்:' },
    POPMSG_ID_7: {
      type: 'E',
      en: 'name. It can contain the letters A to Z, spaces and dots.',
      hi: 'का नाम। इसमें केवल A से Z तक के अक्षर, स्पेस और बिंदु हो सकते हैं।',
      ka: 'ಹೆಸರು. ಇದರಲ್ಲಿ A ಯಿಂದ Z ವರೆಗಿನ ಅಕ್ಷರಗಳು, ಖಾಲಿ ಜಾಗ ಮತ್ತು ಚುಕ್ಕೆ ಮಾತ್ರ ಇರಬಹುದು.',
      ta: 'பெயர். இதில் A முதல் Z எழுத்துகள், இடைவெளி, புள்ளி மட்டுமே இருக்கலாம்.',
    },
    NOMINEE_NAME_RULE: {
      type: 'E',
      en: "name. It can contain the letters A to Z, spaces, dots and '.",
      hi: "का नाम। इसमें केवल A से Z तक के अक्षर, स्पेस, बिंदु और ' हो सकते हैं।",
      ka: "ಹೆಸರು. ಇದರಲ್ಲಿ A ಯಿಂದ Z ವರೆಗಿನ ಅಕ್ಷರಗಳು, ಖಾಲಿ ಜಾಗ, ಚುಕ್ಕೆ ಮತ್ತು ' ಮಾತ್ರ ಇರಬಹುದು.",
      ta: "பெயர். இதில் A முதல் Z வரையிலான எழுத்துகள், இடைவெளி, புள்ளி, ' மட்டுமே இருக்கலாம்.",
    },
    POPMSG_ID_158: {
      type: 'E',
      en: 'Only letters, digits, spaces and . / , # - can be used here:',
      hi: 'यहाँ केवल अक्षर, अंक, स्पेस और . / , # - हो सकते हैं:',
      ka: 'ಇಲ್ಲಿ ಅಕ್ಷರ, ಅಂಕಿ, ಖಾಲಿ ಜಾಗ ಮತ್ತು . / , # - ಮಾತ್ರ ಇರಬಹುದು:',
      ta: 'இங்கு எழுத்துகள், எண்கள், இடைவெளி மற்றும் . / , # - மட்டுமே இருக்கலாம்:',
    },
    POPMSG_ID_167: {
      type: 'E',
      en: 'Please enter the area code in digits.',
      hi: 'कृपया एसटीडी कोड अंकों में दर्ज करें।',
      ka: 'ಎಸ್‌ಟಿಡಿ ಕೋಡ್ ಅನ್ನು ಅಂಕಿಗಳಲ್ಲಿ ನಮೂದಿಸಿ.',
      ta: 'எஸ்டிடி குறியீட்டை எண்களில் உள்ளிடவும்.',
    },
    POPMSG_ID_168: {
      type: 'E',
      en: 'Please enter the landline number in digits.',
      hi: 'कृपया लैंडलाइन नंबर अंकों में दर्ज करें।',
      ka: 'ಸ್ಥಿರ ದೂರವಾಣಿ ಸಂಖ್ಯೆಯನ್ನು ಅಂಕಿಗಳಲ್ಲಿ ನಮೂದಿಸಿ.',
      ta: 'தரைவழி எண்ணை எண்களில் உள்ளிடவும்.',
    },
    NOMINEE_LANDLINE_LEN: {
      type: 'E',
      en: 'Area code and number together have 8 to 15 digits.',
      hi: 'एसटीडी कोड और नंबर मिलाकर 8 से 15 अंक होने चाहिए।',
      ka: 'ಎಸ್‌ಟಿಡಿ ಕೋಡ್ ಮತ್ತು ಸಂಖ್ಯೆ ಸೇರಿ 8ರಿಂದ 15 ಅಂಕಿಗಳಿರಬೇಕು.',
      ta: 'எஸ்டிடி குறியீடும் எண்ணும் சேர்ந்து 8 முதல் 15 இலக்கங்கள் இருக்க வேண்டும்.',
    },
    NOMINEE_PIN_EMPTY: {
      type: 'E',
      en: 'Please enter the pincode.',
      hi: 'कृपया पिनकोड दर्ज करें।',
      ka: 'ದಯವಿಟ್ಟು ಪಿನ್‌ಕೋಡ್ ನಮೂದಿಸಿ.',
      ta: 'அஞ்சல் குறியீட்டை உள்ளிடவும்.',
    },
    NOMINEE_PIN_UNKNOWN: {
      type: 'E',
      en: 'We do not know this pincode. Please check it.',
      hi: 'यह पिनकोड हमें नहीं मिला। कृपया इसे जाँचें।',
      ka: 'ಈ ಪಿನ್‌ಕೋಡ್ ಕಂಡುಬಂದಿಲ್ಲ. ದಯವಿಟ್ಟು ಪರಿಶೀಲಿಸಿ.',
      ta: 'இப்படி ஓர் அஞ்சல் குறியீடு இல்லை. சரிபார்க்கவும்.',
    },
    POPMSG_ID_381: {
      type: 'E',
      en: 'e-mail address. It looks like name@example.in.',
      hi: 'का ई-मेल पता। यह name@example.in जैसा होता है।',
      ka: 'ಇ-ಮೇಲ್ ವಿಳಾಸ. ಅದು name@example.in ರೀತಿ ಇರುತ್ತದೆ.',
      ta: 'மின்னஞ்சல் முகவரி. அது name@example.in போல இருக்கும்.',
    },
    POPMSG_ID_Nominee_Gur: {
      type: 'E',
      en: 'The guardian is too young: they must be at least 19 by the end of this year.',
      hi: 'अभिभावक की उम्र कम है: इस वर्ष के अंत तक कम से कम 19 होनी चाहिए।',
      ka: 'ಪಾಲಕರ ವಯಸ್ಸು ಕಡಿಮೆ: ಈ ವರ್ಷದ ಕೊನೆಗೆ ಕನಿಷ್ಠ 19 ಆಗಿರಬೇಕು.',
      ta: 'பாதுகாவலரின் வயது குறைவு: இந்த ஆண்டின் இறுதிக்குள் குறைந்தது 19 ஆக வேண்டும்.',
    },
    POPMSG_ID_Gur_167: {
      type: 'E',
      en: 'Please enter the guardian’s area code in digits.',
      hi: 'कृपया अभिभावक का एसटीडी कोड अंकों में दर्ज करें।',
      ka: 'ಪಾಲಕರ ಎಸ್‌ಟಿಡಿ ಕೋಡ್ ಅನ್ನು ಅಂಕಿಗಳಲ್ಲಿ ನಮೂದಿಸಿ.',
      ta: 'பாதுகாவலரின் எஸ்டிடி குறியீட்டை இலக்கங்களில் உள்ளிடவும்.',
    },
    POPMSG_ID_Gur_168: {
      type: 'E',
      en: 'Please enter the guardian’s landline number in digits.',
      hi: 'कृपया अभिभावक का लैंडलाइन नंबर अंकों में दर्ज करें।',
      ka: 'ಪಾಲಕರ ಸ್ಥಿರ ದೂರವಾಣಿ ಸಂಖ್ಯೆಯನ್ನು ಅಂಕಿಗಳಲ್ಲಿ ನಮೂದಿಸಿ.',
      ta: 'பாதுகாவலரின் தரைவழி எண்ணை இலக்கங்களில் உள்ளிடவும்.',
    },
    NOMINEE_LANDLINE_LEN_Gur: {
      type: 'E',
      en: 'The guardian’s area code and number together have 8 to 15 digits.',
      hi: 'अभिभावक के एसटीडी कोड और नंबर में कुल 8 से 15 अंक होते हैं।',
      ka: 'ಪಾಲಕರ ಎಸ್‌ಟಿಡಿ ಕೋಡ್ ಮತ್ತು ಸಂಖ್ಯೆ ಸೇರಿ 8ರಿಂದ 15 ಅಂಕಿಗಳಿರುತ್ತವೆ.',
      ta: 'பாதுகாவலரின் எஸ்டிடி குறியீடும் எண்ணும் சேர்ந்து 8 முதல் 15 இலக்கங்கள் இருக்கும்.',
    },
    MSG_ComAddrZipcod: {
      type: 'E',
      en: 'Please enter the pincode of the address.',
      hi: 'कृपया पते का पिनकोड दर्ज करें।',
      ka: 'ದಯವಿಟ್ಟು ವಿಳಾಸದ ಪಿನ್‌ಕೋಡ್ ನಮೂದಿಸಿ.',
      ta: 'முகவரியின் அஞ்சல் குறியீட்டை உள்ளிடவும்.',
    },
    PINCODE_UNANSWERED: {
      type: 'E',
      en: 'The pincode could not be looked up right now. Please try again.',
      hi: 'पिनकोड अभी नहीं देखा जा सका। कृपया फिर से प्रयास करें।',
      ka: 'ಪಿನ್‌ಕೋಡ್ ಅನ್ನು ಈಗ ಪರಿಶೀಲಿಸಲು ಆಗಲಿಲ್ಲ. ದಯವಿಟ್ಟು ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
      ta: 'அஞ்சல் குறியீட்டை இப்போது சரிபார்க்க முடியவில்லை. மீண்டும் முயற்சிக்கவும்.',
    },
    PLACES_UNANSWERED: {
      type: 'E',
      en: 'This list could not be loaded right now. Please search for the pincode once more.',
      hi: 'यह सूची अभी नहीं मिल सकी। कृपया पिनकोड फिर से खोजें।',
      ka: 'ಈ ಪಟ್ಟಿಯನ್ನು ಈಗ ಪಡೆಯಲು ಆಗಲಿಲ್ಲ. ದಯವಿಟ್ಟು ಪಿನ್‌ಕೋಡ್ ಅನ್ನು ಮತ್ತೊಮ್ಮೆ ಹುಡುಕಿ.',
      ta: 'இந்தப் பட்டியலை இப்போது பெற முடியவில்லை. அஞ்சல் குறியீட்டை மீண்டும் தேடவும்.',
    },
    MSG_ZiptAvl: {
      type: 'E',
      en: 'We could not find the cities of this pincode. Please check it.',
      hi: 'हमें इस पिनकोड के शहर नहीं मिले। कृपया इसे जाँचें।',
      ka: 'ಈ ಪಿನ್‌ಕೋಡ್‌ನ ನಗರಗಳು ಸಿಗಲಿಲ್ಲ. ದಯವಿಟ್ಟು ಪರಿಶೀಲಿಸಿ.',
      ta: 'இந்த அஞ்சல் குறியீட்டின் நகரங்கள் கிடைக்கவில்லை. சரிபார்க்கவும்.',
    },
    MANAGENOMINEE_PIN_NOTAVAILABLE: {
      type: 'E',
      en: 'We cannot copy your address here. Type it instead.',
      hi: 'हम यहाँ आपका पता नहीं ले सकते। कृपया इसे लिखें।',
      ka: 'ನಿಮ್ಮ ವಿಳಾಸವನ್ನು ಇಲ್ಲಿ ತಾನಾಗಿ ಭರ್ತಿ ಮಾಡಲಾಗದು. ದಯವಿಟ್ಟು ಅದನ್ನು ಬರೆಯಿರಿ.',
      ta: 'இங்கு உங்கள் முகவரியை எடுக்க முடியவில்லை. அதை உள்ளிடவும்.',
    },
    MSG_NO_NOMINEE_AVAIL: {
      type: 'E',
      en: 'This account has no nominee. Please enter one.',
      hi: 'इस खाते में कोई नॉमिनी नहीं है। कृपया नॉमिनी दर्ज करें।',
      ka: 'ಈ ಖಾತೆಗೆ ನಾಮಿನಿ ಇಲ್ಲ. ದಯವಿಟ್ಟು ನಾಮಿನಿಯನ್ನು ನಮೂದಿಸಿ.',
      ta: 'இந்தக் கணக்கிற்கு நாமினி இல்லை. நாமினியை உள்ளிடவும்.',
    },
  },
})
