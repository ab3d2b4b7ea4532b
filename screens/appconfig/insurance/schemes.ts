/*
 * Provides the terms, titles and messages for joining the two insurance schemes PMJJBY and PMSBY.
 * Texts that hold for both schemes are constants, or a function where only an age differs, and the
 * export enters them under the keys of each scheme. The terms of both are made from the same two
 * paragraphs by termsFiles. Messages follow a customer's path: who may join and when, what is
 * wrong with the nominee or the name, and what can fail once the policy is active.
 */
import { feature, type Text } from '#page'
import { words } from '../../fragments/words'
import { schemeNames, texts } from '../../insurance/texts'
import { termsFiles } from '../../shared/requests/terms'

/**
 * First paragraph of the terms of both schemes. It carries two permissions, to debit the premium
 * each year and to pass on personal details, including those of the nominee. It names neither
 * scheme nor amount, which is what lets both share it; a detail true of one scheme only would need
 * a paragraph of its own.
 */
const premium: Text = {
  en: 'You allow the bank to take the yearly premium from the account that you have chosen, and to pass your details and those of your nominee to the insurer.',
  hi: 'आप बैंक को चुने हुए खाते से वार्षिक प्रीमियम लेने, और अपना तथा अपने नॉमिनी का विवरण बीमा कंपनी को देने की अनुमति देते हैं।',
  ka: 'ನೀವು ಆಯ್ಕೆಮಾಡಿದ ಖಾತೆಯಿಂದ ವಾರ್ಷಿಕ ಪ್ರೀಮಿಯಂ ಪಡೆಯಲು ಮತ್ತು ನಿಮ್ಮ ಹಾಗೂ ನಾಮಿನಿಯ ವಿವರಗಳನ್ನು ವಿಮಾ ಕಂಪನಿಗೆ ನೀಡಲು ಬ್ಯಾಂಕ್‌ಗೆ ಅನುಮತಿಸುತ್ತೀರಿ.',
  ta: 'நீங்கள் தேர்ந்தெடுத்த கணக்கிலிருந்து ஆண்டு பிரீமியத்தை எடுக்கவும், உங்கள் மற்றும் நாமினியின் விவரங்களைக் காப்பீட்டாளருக்கு வழங்கவும் வங்கியை அனுமதிக்கிறீர்கள்.',
}
/**
 * Second paragraph of the terms, a declaration by the customer and not a permission. "This scheme"
 * means whichever scheme the terms are shown for, so joining one does not speak against joining
 * the other.
 */
const once: Text = {
  en: 'You declare that you have not joined this scheme through any other account or bank. One person is covered only once.',
  hi: 'आप घोषणा करते हैं कि आप किसी अन्य खाते या बैंक से इस योजना में शामिल नहीं हुए हैं। एक व्यक्ति का बीमा केवल एक बार होता है।',
  ka: 'ಬೇರೆ ಯಾವುದೇ ಖಾತೆ ಅಥವಾ ಬ್ಯಾಂಕ್ ಮೂಲಕ ಈ ಯೋಜನೆಗೆ ಸೇರಿಲ್ಲ ಎಂದು ಘೋಷಿಸುತ್ತೀರಿ. ಒಬ್ಬರಿಗೆ ಒಮ್ಮೆ ಮಾತ್ರ ವಿಮೆ ಇರುತ್ತದೆ.',
  ta: 'வேறு எந்தக் கணக்கு அல்லது வங்கி மூலமும் இந்தத் திட்டத்தில் சேரவில்லை என்று உறுதியளிக்கிறீர்கள். ஒருவருக்கு ஒருமுறை மட்டுமே காப்பீடு உண்டு.',
}

/**
 * Puts the highest age into the sentence in all four languages: ages(50) gives "from 18 to 50
 * years of age" for PMJJBY, and ages(70) gives the same sentence ending at 70 for PMSBY. The
 * number only fills the text; nothing here compares a customer's age with it. The lower limit of
 * 18 is fixed in the wording and appears again in PMJJBYERR_NOACC, so a change has to reach both.
 * The declared return type keeps the type as the literal 'I', where the constants below use "as
 * const".
 */
const ages = (oldest: number): Text & { type: 'I' } => ({
  type: 'I',
  en: `This scheme can be joined from 18 to ${oldest} years of age.`,
  hi: `इस योजना में 18 से ${oldest} वर्ष की उम्र तक शामिल हो सकते हैं।`,
  ka: `ಈ ಯೋಜನೆಗೆ 18ರಿಂದ ${oldest} ವರ್ಷದವರು ಸೇರಬಹುದು.`,
  ta: `இந்தத் திட்டத்தில் 18 முதல் ${oldest} வயது வரை சேரலாம்.`,
})
/**
 * Shared by both schemes, as both refuse new members in May. The month and the day of return are
 * written out in each language, so another renewal period means editing four sentences.
 * ERR_PMSBY_DATE is the wording without a month, for a refusal that should not promise a date.
 * Without "as const" the type would widen from 'I' to any string.
 */
const notInMay = {
  type: 'I',
  en: 'This scheme cannot be joined in May, when its policies are renewed. You can join from 1 June.',
  hi: 'मई में पॉलिसियों का नवीनीकरण होता है, इसलिए इस योजना में शामिल नहीं हो सकते। कृपया 1 जून से फिर आएँ।',
  ka: 'ಮೇ ತಿಂಗಳಲ್ಲಿ ಪಾಲಿಸಿಗಳ ನವೀಕರಣ ನಡೆಯುವುದರಿಂದ ಈ ಯೋಜನೆಗೆ ಸೇರಲಾಗದು. ಜೂನ್ 1ರಿಂದ ಸೇರಬಹುದು.',
  ta: 'மே மாதத்தில் பாலிசிகள் புதுப்பிக்கப்படுவதால் இந்தத் திட்டத்தில் சேர முடியாது. ஜூன் 1 முதல் சேரலாம்.',
} as const
/**
 * Being covered already is information and not a mistake of the customer, hence type I. Both
 * enrolment keys point to this one object, so a change made to it through one key would show under
 * the other as well; "as const" forbids such changes at compile time only.
 */
const covered = {
  type: 'I',
  en: 'You are already covered by this scheme.',
  hi: 'इस योजना में आपका बीमा पहले से है।',
  ka: 'ಈ ಯೋಜನೆಯಲ್ಲಿ ನಿಮಗೆ ಈಗಾಗಲೇ ವಿಮೆ ಇದೆ.',
  ta: 'இந்தத் திட்டத்தில் உங்களுக்கு ஏற்கெனவே காப்பீடு உள்ளது.',
} as const
/**
 * Entered under two keys, PMJJBYERR_DOB and ERRPMJJBY_DOB, so that both give the same advice. The
 * example date keeps its English month in every language, because it shows the form in which the
 * date is to be typed and must not be translated.
 */
const noBirthday = {
  type: 'E',
  en: 'The nominee’s date of birth must be in the past, for example 05-Mar-1990.',
  hi: 'नॉमिनी की जन्म तिथि आज से पहले की होनी चाहिए, जैसे 05-Mar-1990',
  ka: 'ನಾಮಿನಿಯ ಜನ್ಮ ದಿನಾಂಕ ಇಂದಿಗಿಂತ ಹಿಂದಿನದಾಗಿರಬೇಕು, ಉದಾಹರಣೆಗೆ 05-Mar-1990.',
  ta: 'நாமினியின் பிறந்த தேதி இன்றைக்கு முந்தையதாக இருக்க வேண்டும், எடுத்துக்காட்டாக 05-Mar-1990.',
} as const

/**
 * The two termsFiles calls differ only in the file name, so an edit to either paragraph changes
 * the terms of both schemes. PMJJBYERR_NOACC covers three conditions at once: the age, having a
 * savings account, and holding it alone. Both certificate messages begin by saying that the policy
 * is active, so that a customer does not take a failed dispatch or filing for a failed enrolment
 * and try to join again. The missing premium, by contrast, asks for another try before going on,
 * since the customer would otherwise agree to an unknown amount.
 */
export default feature({
  literals: {
    LIT_UIUX_PMJJBYInsurance: schemeNames.PMJJBY,
    LIT_DOWNLOADRECPT: texts.certificate,
    /** Beside the certificate of a cover, which nobody wants to cancel. */
    LIT_CANCEL: words.close,
  },
  datafiles: { ...termsFiles('PMJJBYTC', premium, once), ...termsFiles('PMSBYTC', premium, once) },
  messages: {
    PMJJBYERR_ENROLPLAN: covered,
    PMSBYERR_ENROLPLAN: covered,
    PMJJBYERR_AGEPLAN: ages(50),
    PMSBYERR_AGEPLAN: ages(70),
    PMJJBYERR_MONTHPLAN: notInMay,
    PMSBYERR_MONTHPLAN: notInMay,
    PMJJBYERR_DOB: noBirthday,
    ERRPMJJBY_DOB: noBirthday,
    ERR_PMSBY_DATE: {
      type: 'I',
      en: 'This scheme cannot be joined at this time of the year. Please try again later.',
      hi: 'साल के इस समय इस योजना में शामिल नहीं हो सकते। कृपया बाद में फिर से प्रयास करें।',
      ka: 'ವರ್ಷದ ಈ ಸಮಯದಲ್ಲಿ ಈ ಯೋಜನೆಗೆ ಸೇರಲಾಗದು. ದಯವಿಟ್ಟು ನಂತರ ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
      ta: 'ஆண்டின் இந்தக் காலத்தில் இந்தத் திட்டத்தில் சேர முடியாது. பிறகு மீண்டும் முயற்சிக்கவும்.',
    },
    PMJJBYERR_NOACC: {
      type: 'E',
      en: 'To join this scheme you must be 18 or older and have a savings account in your name only.',
      hi: 'इस योजना के लिए ज़रूरी है कि आपकी उम्र कम से कम 18 वर्ष हो और आपका बचत खाता केवल आपके नाम पर हो।',
      ka: 'ಈ ಯೋಜನೆಗೆ ಸೇರಲು ನಿಮಗೆ 18 ವರ್ಷ ತುಂಬಿರಬೇಕು ಮತ್ತು ನಿಮ್ಮೊಬ್ಬರ ಹೆಸರಿನಲ್ಲಿ ಉಳಿತಾಯ ಖಾತೆ ಇರಬೇಕು.',
      ta: 'இந்தத் திட்டத்தில் சேர 18 வயது நிரம்பியிருக்க வேண்டும்; உங்கள் பெயரில் மட்டும் ஒரு சேமிப்புக் கணக்கும் வேண்டும்.',
    },
    PMJJBYERR_VALIDNAME: {
      type: 'E',
      en: 'Please write the name with English letters and spaces only.',
      hi: 'कृपया नाम में केवल अंग्रेज़ी अक्षर और स्पेस लिखें।',
      ka: 'ದಯವಿಟ್ಟು ಹೆಸರನ್ನು ಇಂಗ್ಲಿಷ್ ಅಕ್ಷರಗಳು ಮತ್ತು ಖಾಲಿ ಜಾಗಗಳಿಂದ ಮಾತ್ರ ಬರೆಯಿರಿ.',
      ta: 'பெயரில் ஆங்கில எழுத்துகளும் இடைவெளியும் மட்டுமே இருக்கலாம்.',
    },
    MSG_NOM_NOT_AVAILABLE_PMJJBY: {
      type: 'E',
      en: 'No nominee is recorded for this account. Please enter one for the policy.',
      hi: 'इस खाते में कोई नॉमिनी दर्ज नहीं है। कृपया पॉलिसी के लिए नॉमिनी दर्ज करें।',
      ka: 'ಈ ಖಾತೆಗೆ ನಾಮಿನಿ ದಾಖಲಾಗಿಲ್ಲ. ದಯವಿಟ್ಟು ಪಾಲಿಸಿಗಾಗಿ ನಾಮಿನಿಯನ್ನು ನಮೂದಿಸಿ.',
      ta: 'இந்தக் கணக்குக்கு நாமினி பதிவுசெய்யப்படவில்லை. பாலிசிக்காக ஒருவரை உள்ளிடவும்.',
    },
    SCHEME_NO_PREMIUM: {
      type: 'E',
      en: 'We could not load the premium. Try again before you continue.',
      hi: 'प्रीमियम की जानकारी नहीं मिल सकी। आगे बढ़ने से पहले फिर से प्रयास करें।',
      ka: 'ಪ್ರೀಮಿಯಂ ಮೊತ್ತವನ್ನು ಲೋಡ್ ಮಾಡಲಾಗಲಿಲ್ಲ. ಮುಂದುವರಿಯುವ ಮೊದಲು ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
      ta: 'பிரீமியம் விவரத்தைப் பெற முடியவில்லை. தொடரும் முன் மீண்டும் முயற்சிக்கவும்.',
    },
    SCHEME_RETRIES_SPENT: {
      type: 'E',
      en: 'Retry Time Exceeded.',
      hi: 'फिर से प्रयास करने की सीमा पूरी हो गई है।',
      ka: 'ಮತ್ತೆ ಪ್ರಯತ್ನಿಸುವ ಮಿತಿ ಮೀರಿದೆ.',
      ta: 'மீண்டும் முயல்வதற்கான வரம்பு முடிந்தது.',
    },
    CERTIFICATE_NOT_SENT: {
      type: 'E',
      en: 'Your policy is active, but we could not send its certificate. Please download it here.',
      hi: 'आपकी पॉलिसी सक्रिय है, पर हम उसका प्रमाणपत्र नहीं भेज सके। कृपया उसे यहाँ डाउनलोड करें।',
      ka: 'ನಿಮ್ಮ ಪಾಲಿಸಿ ಸಕ್ರಿಯವಾಗಿದೆ, ಆದರೆ ಪ್ರಮಾಣಪತ್ರ ಕಳುಹಿಸಲು ಆಗಲಿಲ್ಲ. ದಯವಿಟ್ಟು ಇಲ್ಲಿ ಡೌನ್‌ಲೋಡ್ ಮಾಡಿ.',
      ta: 'உங்கள் பாலிசி செயலில் உள்ளது, ஆனால் சான்றிதழை அனுப்ப முடியவில்லை. அதை இங்கே பதிவிறக்கவும்.',
    },
    CERTIFICATE_NOT_FILED: {
      type: 'E',
      en: 'Your policy is active, but we could not file the bank’s copy of the certificate. Keep yours safe.',
      hi: 'आपकी पॉलिसी सक्रिय है, पर प्रमाणपत्र की बैंक वाली प्रति सहेजी नहीं जा सकी। अपनी प्रति सुरक्षित रखें।',
      ka: 'ನಿಮ್ಮ ಪಾಲಿಸಿ ಸಕ್ರಿಯವಾಗಿದೆ, ಆದರೆ ಪ್ರಮಾಣಪತ್ರದ ಬ್ಯಾಂಕಿನ ಪ್ರತಿಯನ್ನು ದಾಖಲಿಸಲು ಆಗಲಿಲ್ಲ. ನಿಮ್ಮ ಪ್ರತಿಯನ್ನು ಸುರಕ್ಷಿತವಾಗಿಡಿ.',
      ta: 'உங்கள் பாலிசி செயலில் உள்ளது, ஆனால் வங்கிக்கான சான்றிதழ் நகலைச் சேமிக்க முடியவில்லை. உங்கள் சான்றிதழைப் பத்திரமாக வைத்திருங்கள்.',
    },
  },
})
