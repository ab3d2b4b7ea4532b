/*
 * Holds the wording of the 15G/15H screens in four languages. The text helper turns four strings
 * into one Text, and the labels and texts tables, along with two functions that insert a form's
 * name, are read by the menu, the form, its steps and the list of submitted forms. Several entries
 * appear on more than one screen, so a change of wording should be read in each place.
 */
import type { Text } from '#page'

/**
 * The languages go by position: English, Hindi, Kannada, Tamil. The compiler notices a missing
 * string but not two that are swapped, because all four are plain strings.
 */
const text = (en: string, hi: string, ka: string, ta: string): Text => ({ en, hi, ka, ta })

/**
 * The form's name goes into each language unchanged, so '15G' gives "Form 15G Submission" in
 * English. The phone menu uses it as the first title of its submit row.
 */
export const submission = (form: string): Text =>
  text(`Form ${form} Submission`, `फ़ॉर्म ${form} जमा करना`, `ಫಾರ್ಮ್ ${form} ಸಲ್ಲಿಕೆ`, `படிவம் ${form} சமர்ப்பிப்பு`)
/**
 * Heads the card of personal details. The argument is the form's name, so '15H' gives "Form 15H
 * details".
 */
export const details = (form: string): Text =>
  text(`Form ${form} details`, `फ़ॉर्म ${form} का विवरण`, `ಫಾರ್ಮ್ ${form} ವಿವರಗಳು`, `படிவம் ${form} விவரங்கள்`)

/**
 * The keys are the field names of the form, since the steps look a label up as labels[field].
 * Renaming a key here means renaming the field too, and a new field needs its label here before
 * that lookup compiles. Three are also used as facts in the summary before signing: name, pan and
 * prev_year. The last one labels the year picker of the submitted forms as well. The label of
 * tot_form_filled asks for a 0 when there are no other forms, so that an empty field is not
 * mistaken for an answer.
 */
export const labels = {
  name: text('Name', 'नाम', 'ಹೆಸರು', 'பெயர்'),
  pan: text('PAN', 'PAN', 'PAN', 'PAN'),
  dob: text('Date of birth', 'जन्म तिथि', 'ಜನ್ಮ ದಿನಾಂಕ', 'பிறந்த தேதி'),
  status: text('Status', 'हैसियत', 'ಸ್ಥಾನಮಾನ', 'நிலை'),
  prev_year: text('Financial year', 'वित्त वर्ष', 'ಹಣಕಾಸು ವರ್ಷ', 'நிதியாண்டு'),
  res_status: text('Resident in India', 'भारत के निवासी', 'ಭಾರತದ ನಿವಾಸಿ', 'இந்தியாவில் வசிப்பவர்'),
  flat_no: text('Flat or door number', 'फ़्लैट या मकान नंबर', 'ಫ್ಲ್ಯಾಟ್ ಅಥವಾ ಮನೆ ಸಂಖ್ಯೆ', 'வீடு அல்லது கதவு எண்'),
  premises: text('Name of the premises', 'भवन का नाम', 'ಕಟ್ಟಡದ ಹೆಸರು', 'கட்டிடத்தின் பெயர்'),
  road: text('Road or street', 'सड़क या गली', 'ರಸ್ತೆ ಅಥವಾ ಬೀದಿ', 'சாலை அல்லது தெரு'),
  area: text('Area or locality', 'क्षेत्र या मोहल्ला', 'ಪ್ರದೇಶ ಅಥವಾ ಬಡಾವಣೆ', 'பகுதி அல்லது வட்டாரம்'),
  town: text('Town or city', 'कस्बा या शहर', 'ಪಟ್ಟಣ ಅಥವಾ ನಗರ', 'ஊர் அல்லது நகரம்'),
  state: text('State', 'राज्य', 'ರಾಜ್ಯ', 'மாநிலம்'),
  pin: text('Pincode', 'पिनकोड', 'ಪಿನ್‌ಕೋಡ್', 'அஞ்சல் குறியீடு'),
  email: text('E-mail', 'ई-मेल', 'ಇ-ಮೇಲ್', 'மின்னஞ்சல்'),
  mobile: text('Mobile number', 'मोबाइल नंबर', 'ಮೊಬೈಲ್ ಸಂಖ್ಯೆ', 'மொபைல் எண்'),
  assessment_year: text('Latest assessment year', 'पिछला निर्धारण वर्ष', 'ಇತ್ತೀಚಿನ ಮೌಲ್ಯಮಾಪನ ವರ್ಷ', 'கடைசி மதிப்பீட்டு ஆண்டு'),
  est_income: text(
    'Estimated income that this form is for',
    'अनुमानित आय जिसके लिए यह फ़ॉर्म है',
    'ಈ ಫಾರ್ಮ್‌ಗೆ ಸಂಬಂಧಿಸಿದ ಅಂದಾಜು ಆದಾಯ',
    'இந்தப் படிவத்துக்கான உத்தேச வருமானம்',
  ),
  est_tot_income: text(
    'Estimated total income of the year',
    'वर्ष की अनुमानित कुल आय',
    'ವರ್ಷದ ಅಂದಾಜು ಒಟ್ಟು ಆದಾಯ',
    'ஆண்டின் உத்தேச மொத்த வருமானம்',
  ),
  tot_form_filled: text(
    'Other forms filed this year (0 if none)',
    'इस वर्ष जमा किए अन्य फ़ॉर्म (न हों तो 0)',
    'ಈ ವರ್ಷ ಸಲ್ಲಿಸಿದ ಇತರ ಫಾರ್ಮ್‌ಗಳು (ಇಲ್ಲದಿದ್ದರೆ 0)',
    'இந்த ஆண்டு அளித்த பிற படிவங்கள் (இல்லையெனில் 0)',
  ),
  agg_income: text(
    'Income declared in those forms',
    'उन फ़ॉर्म में घोषित आय',
    'ಆ ಫಾರ್ಮ್‌ಗಳಲ್ಲಿ ಘೋಷಿಸಿದ ಆದಾಯ',
    'அந்தப் படிவங்களில் அறிவித்த வருமானம்',
  ),
}

/**
 * Sentences and headings that are not tied to one field. purpose and submittedNote each serve two
 * screens, and chooseYear is the missing-value message of both year pickers. whichForm states the
 * age limit so that it has no gap: at 59 it is Form 15G, at exactly 60 it is Form 15H. That is
 * guidance for the reader; nothing in this table enforces it. done writes out the name of the list
 * of submitted forms, so a new name for that list has to be entered here too. The ending notes
 * must stay distinct: done follows success, unlinkedNote warns against a second submission, and
 * unknownNote says how to find out.
 */
export const texts = {
  title: text('Form 15G/15H', 'फ़ॉर्म 15G/15H', 'ಫಾರ್ಮ್ 15G/15H', 'படிவம் 15G/15H'),
  purpose: text(
    'Declare that no tax is to be deducted from your interest.',
    'घोषित करें कि आपके ब्याज से कर न काटा जाए।',
    'ನಿಮ್ಮ ಬಡ್ಡಿಯಿಂದ ತೆರಿಗೆ ಕಡಿತಗೊಳಿಸಬಾರದೆಂದು ಘೋಷಿಸಿ.',
    'உங்கள் வட்டியில் வரி பிடிக்க வேண்டாம் என்று அறிவிக்கவும்.',
  ),
  whichForm: text(
    'Form 15G is for customers under 60, Form 15H for those aged 60 or more. A form is valid for one financial year, and only if no tax is due on your total income.',
    'फ़ॉर्म 15G 60 वर्ष से कम उम्र के लिए है, फ़ॉर्म 15H 60 वर्ष से। यह एक वित्त वर्ष के लिए है, और तभी जब आपकी कुल आय पर कोई कर न बनता हो।',
    'ಫಾರ್ಮ್ 15G 60 ವರ್ಷದೊಳಗಿನವರಿಗೆ, ಫಾರ್ಮ್ 15H 60ರಿಂದ ಮೇಲಿನವರಿಗೆ. ನಿಮ್ಮ ಒಟ್ಟು ಆದಾಯಕ್ಕೆ ತೆರಿಗೆ ಇಲ್ಲದಿದ್ದರೆ ಮಾತ್ರ, ಒಂದು ಹಣಕಾಸು ವರ್ಷಕ್ಕೆ ಇದು ಅನ್ವಯಿಸುತ್ತದೆ.',
    'படிவம் 15G 60 வயதுக்குக் குறைந்தவர்களுக்கு, படிவம் 15H 60 வயது முதல். உங்கள் மொத்த வருமானத்துக்கு வரி இல்லையெனில் மட்டும், ஒரு நிதியாண்டுக்கு இது செல்லும்.',
  ),
  chooseDeposits: text('Choose the deposits', 'जमा खाते चुनें', 'ಠೇವಣಿಗಳನ್ನು ಆಯ್ಕೆಮಾಡಿ', 'வைப்புகளைத் தேர்ந்தெடுக்கவும்'),
  together: text(
    'Deposits under one account number are declared together.',
    'एक ही खाता संख्या के जमा एक साथ घोषित होते हैं।',
    'ಒಂದೇ ಖಾತೆ ಸಂಖ್ಯೆಯ ಠೇವಣಿಗಳನ್ನು ಒಟ್ಟಿಗೆ ಘೋಷಿಸಲಾಗುತ್ತದೆ.',
    'ஒரே கணக்கு எண்ணிலுள்ள வைப்புகள் சேர்த்தே அறிவிக்கப்படும்.',
  ),
  income: text('Your income', 'आपकी आय', 'ನಿಮ್ಮ ಆದಾಯ', 'உங்கள் வருமானம்'),
  assessed: text(
    'Have you been assessed to income tax?',
    'क्या आपका आयकर निर्धारण हुआ है?',
    'ನಿಮಗೆ ಆದಾಯ ತೆರಿಗೆ ಮೌಲ್ಯಮಾಪನ ಆಗಿದೆಯೇ?',
    'உங்களுக்கு வருமான வரி மதிப்பீடு செய்யப்பட்டுள்ளதா?',
  ),
  yes: text('Yes', 'हाँ', 'ಹೌದು', 'ஆம்'),
  no: text('No', 'नहीं', 'ಇಲ್ಲ', 'இல்லை'),
  chooseYear: text('Choose the year.', 'वर्ष चुनें।', 'ವರ್ಷವನ್ನು ಆಯ್ಕೆಮಾಡಿ.', 'ஆண்டைத் தேர்ந்தெடுக்கவும்.'),
  interest: text('Interest of the year', 'वर्ष का ब्याज', 'ವರ್ಷದ ಬಡ್ಡಿ', 'ஆண்டுக்கான வட்டி'),
  submit: text('Submit the form', 'फ़ॉर्म जमा करें', 'ಫಾರ್ಮ್ ಸಲ್ಲಿಸಿ', 'படிவத்தைச் சமர்ப்பி'),
  form: text('Form', 'फ़ॉर्म', 'ಫಾರ್ಮ್', 'படிவம்'),
  deposits: text('Deposits', 'जमा खाते', 'ಠೇವಣಿಗಳು', 'வைப்புகள்'),
  done: text(
    'You can download your copy under “Submitted Forms 15G/15H”.',
    'अपनी प्रति “जमा किए गए फ़ॉर्म 15G/15H” से डाउनलोड कर सकते हैं।',
    'ನಿಮ್ಮ ಪ್ರತಿಯನ್ನು “ಸಲ್ಲಿಸಿದ ಫಾರ್ಮ್ 15G/15H” ಅಡಿಯಲ್ಲಿ ಡೌನ್‌ಲೋಡ್ ಮಾಡಬಹುದು.',
    'உங்கள் நகலை “சமர்ப்பித்த படிவங்கள் 15G/15H” பக்கத்தில் பதிவிறக்கலாம்.',
  ),
  unlinked: text(
    'Your request is filed, but the form is not attached yet',
    'आपका अनुरोध दर्ज है, पर फ़ॉर्म अभी नहीं जुड़ा',
    'ನಿಮ್ಮ ವಿನಂತಿ ದಾಖಲಾಗಿದೆ, ಆದರೆ ಫಾರ್ಮ್ ಇನ್ನೂ ಲಗತ್ತಾಗಿಲ್ಲ',
    'உங்கள் கோரிக்கை பதிவானது, ஆனால் படிவம் இன்னும் இணைக்கப்படவில்லை',
  ),
  unlinkedNote: text(
    'Do not submit a new form. Attach this one again, or give your branch the reference number.',
    'नया फ़ॉर्म जमा न करें। इसी को फिर से जोड़ें, या अपनी शाखा को संदर्भ संख्या बताएँ।',
    'ಹೊಸ ಫಾರ್ಮ್ ಸಲ್ಲಿಸಬೇಡಿ. ಇದನ್ನೇ ಮತ್ತೆ ಲಗತ್ತಿಸಿ, ಅಥವಾ ನಿಮ್ಮ ಶಾಖೆಗೆ ಉಲ್ಲೇಖ ಸಂಖ್ಯೆ ತಿಳಿಸಿ.',
    'புதிய படிவம் சமர்ப்பிக்க வேண்டாம். இதையே மீண்டும் இணைக்கவும், அல்லது கிளையில் குறிப்பு எண்ணைத் தெரிவிக்கவும்.',
  ),
  unknownNote: text(
    'Only a form that is listed among your submitted forms of this year counts. If yours is missing there, give your branch the number of the request, which you find in the status of your requests.',
    'केवल वही फ़ॉर्म मान्य है जो इस वर्ष के आपके जमा फ़ॉर्मों में दिखता है। अगर आपका फ़ॉर्म वहाँ नहीं है, तो अपनी शाखा को अनुरोध संख्या बताएँ, जो आपके अनुरोधों की स्थिति में मिलेगी।',
    'ಈ ವರ್ಷದ ನಿಮ್ಮ ಸಲ್ಲಿಸಿದ ಫಾರ್ಮ್‌ಗಳಲ್ಲಿ ಕಾಣುವ ಫಾರ್ಮ್ ಮಾತ್ರ ಮಾನ್ಯ. ನಿಮ್ಮದು ಅಲ್ಲಿ ಇಲ್ಲದಿದ್ದರೆ, ನಿಮ್ಮ ವಿನಂತಿಗಳ ಸ್ಥಿತಿಯಲ್ಲಿ ಸಿಗುವ ವಿನಂತಿ ಸಂಖ್ಯೆಯನ್ನು ಶಾಖೆಗೆ ತಿಳಿಸಿ.',
    'இந்த ஆண்டின் சமர்ப்பித்த படிவங்களில் காணப்படும் படிவம் மட்டுமே செல்லும். உங்களுடையது அங்கு இல்லையெனில், உங்கள் கோரிக்கைகளின் நிலையில் உள்ள கோரிக்கை எண்ணைக் கிளையில் தெரிவிக்கவும்.',
  ),
  attach: text('Attach the form again', 'फ़ॉर्म फिर से जोड़ें', 'ಫಾರ್ಮ್ ಮತ್ತೆ ಲಗತ್ತಿಸಿ', 'படிவத்தை மீண்டும் இணை'),
  submittedNote: text(
    'Find the forms you submitted in a year and download them.',
    'किसी वर्ष के अपने फ़ॉर्म देखें और डाउनलोड करें।',
    'ಒಂದು ವರ್ಷದಲ್ಲಿ ನೀವು ಸಲ್ಲಿಸಿದ ಫಾರ್ಮ್‌ಗಳನ್ನು ನೋಡಿ, ಡೌನ್‌ಲೋಡ್ ಮಾಡಿ.',
    'ஓர் ஆண்டின் படிவங்களைப் பார்த்துப் பதிவிறக்கவும்.',
  ),
  none: text(
    'We found no form from you for this financial year.',
    'इस वित्त वर्ष के लिए बैंक को आपका कोई फ़ॉर्म नहीं मिला।',
    'ಈ ಹಣಕಾಸು ವರ್ಷಕ್ಕೆ ನಿಮ್ಮ ಯಾವುದೇ ಫಾರ್ಮ್ ಬ್ಯಾಂಕ್‌ಗೆ ಸಿಗಲಿಲ್ಲ.',
    'இந்த நிதியாண்டுக்கு உங்கள் படிவம் எதுவும் வங்கியில் இல்லை.',
  ),
  download: text('Download', 'डाउनलोड करें', 'ಡೌನ್‌ಲೋಡ್ ಮಾಡಿ', 'பதிவிறக்கு'),
}
