/*
 * Builds the titles, success notes and error messages for submitting Forms 15G and 15H. Small
 * helpers take the form's code or a limit and return the text in four languages, so the two forms
 * cannot differ in wording by accident. Titles start from submission, which is imported from the
 * tax form texts; the error messages all pass through one helper that sets their type.
 */
import { feature, type Text } from '#page'
import { submission } from '../tax-forms/texts'

/**
 * The arguments go in the order English, Hindi, Kannada, Tamil. All four are plain strings, so the
 * compiler accepts two swapped languages without complaint.
 */
const error = (en: string, hi: string, ka: string, ta: string): Text & { type: 'E' } => ({ type: 'E', en, hi, ka, ta })

/**
 * The limit is a string because it is pasted in as it stands, Indian digit grouping included:
 * above('2,50,000') gives "more than ₹2,50,000", so a sum of exactly ₹2,50,000 is not what the
 * text describes. Passing '<#>' leaves that mark in the sentence after the rupee sign, for a limit
 * not known here.
 */
const above = (limit: string): ReturnType<typeof error> =>
  error(
    `The interest of these deposits and the income of your other forms come to more than ₹${limit}. This form cannot be used for that much.`,
    `इन जमा खातों का ब्याज और आपके अन्य फ़ॉर्म की आय मिलाकर ₹${limit} से अधिक है। इतनी आय के लिए यह फ़ॉर्म नहीं दिया जा सकता।`,
    `ಈ ಠೇವಣಿಗಳ ಬಡ್ಡಿ ಮತ್ತು ನಿಮ್ಮ ಇತರ ಫಾರ್ಮ್‌ಗಳ ಆದಾಯ ಸೇರಿ ₹${limit} ಮೀರಿದೆ. ಅಷ್ಟು ಆದಾಯಕ್ಕೆ ಈ ಫಾರ್ಮ್ ಬಳಸಲಾಗದು.`,
    `இந்த வைப்புகளின் வட்டியும் பிற படிவங்களின் வருமானமும் சேர்ந்து ₹${limit}-ஐத் தாண்டுகிறது. அவ்வளவு வருமானத்துக்கு இந்தப் படிவத்தைப் பயன்படுத்த முடியாது.`,
  )
/**
 * The spread has to come before en, as the later property wins: heading('15G') keeps the other
 * languages of submission('15G') but reads "FORM 15G Submission" in English.
 */
const heading = (form: string): Text => ({ ...submission(form), en: `FORM ${form} Submission` })
/**
 * Returns a text without a type, since it is used among the literals and not the messages.
 */
const submitted = (form: string): Text => ({
  en: `Form ${form} Submitted Successfully`,
  hi: `फ़ॉर्म ${form} जमा हो गया`,
  ka: `ಫಾರ್ಮ್ ${form} ಸಲ್ಲಿಕೆಯಾಗಿದೆ`,
  ta: `படிவம் ${form} சமர்ப்பிக்கப்பட்டது`,
})

/**
 * The digits that end three of the FORM15GH_AMT_EXCEED keys match the limit in their text, 250000
 * with 2,50,000 for instance, so key and argument have to change together. In FORM15GH_UNLINKED
 * the mark <#> holds the place of the request number the customer is told to give the branch; a
 * translation without it would ask for a number it does not show.
 */
export default feature({
  literals: {
    LIT_FORM15GSUBMISSION: submission('15G'),
    LIT_FORM15HSUBMISSION: submission('15H'),
    LIT_FORM_15G_HEADING: heading('15G'),
    LIT_FORM_15H_HEADING: heading('15H'),
    LIT_FORM_15G_SUBMITTED: submitted('15G'),
    LIT_FORM_15H_SUBMITTED: submitted('15H'),
    LIT_AMOUNT_16_DIGITS: {
      en: 'Amount should not be more than 16 digit',
      hi: 'राशि 16 अंकों से अधिक की नहीं हो सकती।',
      ka: 'ಮೊತ್ತ 16 ಅಂಕಿಗಳನ್ನು ಮೀರಬಾರದು.',
      ta: 'தொகை 16 இலக்கங்களைத் தாண்டக்கூடாது.',
    },
  },
  messages: {
    FORM15GH_AMT_EXCEED: above('<#>'),
    FORM15GH_AMT_EXCEED250000: above('2,50,000'),
    FORM15GH_AMT_EXCEED300000: above('3,00,000'),
    FORM15GH_AMT_EXCEED500000: above('5,00,000'),
    FORM15GH_UNLINKED: error(
      'Your request <#> is filed, but your Form 15G/15H is not attached to it. Do not submit a new form: give your branch this number.',
      'आपका अनुरोध <#> दर्ज है, पर आपका फ़ॉर्म 15G/15H उससे नहीं जुड़ा। नया फ़ॉर्म जमा न करें: अपनी शाखा को यह संख्या बताएँ।',
      'ನಿಮ್ಮ ವಿನಂತಿ <#> ದಾಖಲಾಗಿದೆ, ಆದರೆ ನಿಮ್ಮ ಫಾರ್ಮ್ 15G/15H ಅದಕ್ಕೆ ಲಗತ್ತಾಗಿಲ್ಲ. ಹೊಸ ಫಾರ್ಮ್ ಸಲ್ಲಿಸಬೇಡಿ: ನಿಮ್ಮ ಶಾಖೆಗೆ ಈ ಸಂಖ್ಯೆ ತಿಳಿಸಿ.',
      'உங்கள் கோரிக்கை <#> பதிவானது, ஆனால் உங்கள் படிவம் 15G/15H அதனுடன் இணைக்கப்படவில்லை. புதிய படிவம் சமர்ப்பிக்க வேண்டாம்: கிளையில் இந்த எண்ணைத் தெரிவிக்கவும்.',
    ),
    FORM15G15H_PAN_MSG: error(
      'This form needs your PAN, and we do not have it. Add it under “Update PAN” first.',
      'इस फ़ॉर्म के लिए PAN चाहिए, और बैंक के पास आपका PAN नहीं है। कृपया पहले PAN अपडेट करें।',
      'ಈ ಫಾರ್ಮ್‌ಗೆ ನಿಮ್ಮ PAN ಬೇಕು, ಆದರೆ ಅದು ನಮ್ಮಲ್ಲಿಲ್ಲ. ಮೊದಲು ಅದನ್ನು “PAN ನವೀಕರಿಸಿ” ಅಡಿಯಲ್ಲಿ ಸೇರಿಸಿ.',
      'இந்தப் படிவத்துக்கு PAN தேவை; அது எங்களிடம் இல்லை. முதலில் “PAN-ஐப் புதுப்பி” பகுதியில் அதைச் சேர்க்கவும்.',
    ),
    FORM15G15H_ACC_NOT_EXIST: error(
      'You have no deposit for which a form can still be submitted in this financial year.',
      'आपका ऐसा कोई जमा खाता नहीं है जिसके लिए इस वित्त वर्ष में फ़ॉर्म जमा करना बाकी हो।',
      'ಈ ಹಣಕಾಸು ವರ್ಷದಲ್ಲಿ ಇನ್ನೂ ಫಾರ್ಮ್ ಸಲ್ಲಿಸಬಹುದಾದ ಯಾವುದೇ ಠೇವಣಿ ನಿಮ್ಮಲ್ಲಿಲ್ಲ.',
      'இந்த நிதியாண்டில் இன்னும் படிவம் சமர்ப்பிக்கக்கூடிய வைப்பு எதுவும் உங்களிடம் இல்லை.',
    ),
    FORM15G15H_NOT_MAIN_HOLDER: error(
      'Only the first holder of a deposit, or a guardian, can submit this form.',
      'यह फ़ॉर्म केवल जमा खाते के पहले खाताधारक या अभिभावक जमा कर सकते हैं।',
      'ಠೇವಣಿಯ ಮೊದಲ ಖಾತೆದಾರರು ಅಥವಾ ಪಾಲಕರು ಮಾತ್ರ ಈ ಫಾರ್ಮ್ ಸಲ್ಲಿಸಬಹುದು.',
      'வைப்பின் முதல் கணக்குதாரர் அல்லது பாதுகாவலர் மட்டுமே இந்தப் படிவத்தைச் சமர்ப்பிக்கலாம்.',
    ),
    FORM15G15H_SELECT_ACC: error(
      'Please choose at least one deposit.',
      'कृपया कम से कम एक जमा खाता चुनें।',
      'ದಯವಿಟ್ಟು ಕನಿಷ್ಠ ಒಂದು ಠೇವಣಿಯನ್ನು ಆಯ್ಕೆಮಾಡಿ.',
      'குறைந்தது ஒரு வைப்பைத் தேர்ந்தெடுக்கவும்.',
    ),
    FORM15G15H_FIELD_NOT_EMPTY: error(
      'Please fill in the marked field.',
      'कृपया चिह्नित फ़ील्ड भरें।',
      'ದಯವಿಟ್ಟು ಗುರುತಿಸಿದ ವಿವರವನ್ನು ಭರ್ತಿ ಮಾಡಿ.',
      'குறிக்கப்பட்ட விவரத்தை நிரப்பவும்.',
    ),
    IPOPOPMSG_ID_31: error(
      'You have entered zero. Both the number of other forms and their income are taken as 0.',
      'आपने शून्य दर्ज किया है। अन्य फ़ॉर्म की संख्या और उनकी आय, दोनों 0 मानी जाएँगी।',
      'ನೀವು ಸೊನ್ನೆ ನಮೂದಿಸಿದ್ದೀರಿ. ಇತರ ಫಾರ್ಮ್‌ಗಳ ಸಂಖ್ಯೆ ಮತ್ತು ಅವುಗಳ ಆದಾಯ ಎರಡನ್ನೂ 0 ಎಂದು ಪರಿಗಣಿಸಲಾಗುತ್ತದೆ.',
      'பூஜ்ஜியம் உள்ளிட்டுள்ளீர்கள். பிற படிவங்களின் எண்ணிக்கையும் அவற்றின் வருமானமும் 0 எனக் கொள்ளப்படும்.',
    ),
    SI_AC_GENERIC_ERROR: error(
      'The bank could not complete this right now. Please try again later.',
      'बैंक अभी इसे पूरा नहीं कर सका। कृपया बाद में फिर से प्रयास करें।',
      'ಬ್ಯಾಂಕ್‌ಗೆ ಈಗ ಇದನ್ನು ಪೂರ್ಣಗೊಳಿಸಲು ಸಾಧ್ಯವಾಗಲಿಲ್ಲ. ದಯವಿಟ್ಟು ನಂತರ ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
      'வங்கியால் இப்போது இதை முடிக்க முடியவில்லை. பிறகு மீண்டும் முயற்சிக்கவும்.',
    ),
  },
})
