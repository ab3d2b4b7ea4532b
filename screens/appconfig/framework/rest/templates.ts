/*
 * Supplies the words with which customers save the entries of a page as a named template and later
 * pick one to use again. The literals label the two parts, saving and choosing, and include the
 * sentence for a page without templates. The messages then report how an action ended or why it
 * was not started. Templates belong to one page throughout, so the texts speak of "this page" and
 * not of the whole app.
 */
import { feature } from '#page'

/**
 * Two messages have type S, for a finished save and a finished deletion; the rest are errors. The
 * text for a failed save mentions a name already in use only as a possibility, so it stays true
 * when the save failed for another reason. The deletion texts speak of all templates of the page,
 * so they would mislead after the removal of a single one. An empty list has a literal and not a
 * message, as having no templates is no failure.
 */
export default feature({
  literals: {
    LIT_TMP_SAVE_TITLE: { en: 'Save as a template', hi: 'टेम्पलेट के रूप में सहेजें', ka: 'ಟೆಂಪ್ಲೇಟ್ ಆಗಿ ಉಳಿಸಿ', ta: 'வார்ப்புருவாகச் சேமி' },
    LIT_TMP_LIST_TITLE: { en: 'Saved templates', hi: 'सहेजे गए टेम्पलेट', ka: 'ಉಳಿಸಿದ ಟೆಂಪ್ಲೇಟ್‌ಗಳು', ta: 'சேமித்த வார்ப்புருக்கள்' },
    LIT_TMP_NAME: { en: 'Name', hi: 'नाम', ka: 'ಹೆಸರು', ta: 'பெயர்' },
    LIT_TMP_NUMBER: { en: 'Reference number', hi: 'संदर्भ संख्या', ka: 'ಉಲ್ಲೇಖ ಸಂಖ್ಯೆ', ta: 'குறிப்பு எண்' },
    LIT_TMP_CHOOSE: { en: 'Choose', hi: 'चुनें', ka: 'ಆಯ್ಕೆಮಾಡಿ', ta: 'தேர்ந்தெடு' },
    LIT_TMP_SAVE: { en: 'Save', hi: 'सहेजें', ka: 'ಉಳಿಸಿ', ta: 'சேமி' },
    LIT_TMP_LOAD: { en: 'Use', hi: 'इस्तेमाल करें', ka: 'ಬಳಸಿ', ta: 'பயன்படுத்து' },
    LIT_TMP_NONE: {
      en: 'No template has been saved for this page.',
      hi: 'इस पेज के लिए कोई टेम्पलेट सहेजा नहीं गया है।',
      ka: 'ಈ ಪುಟಕ್ಕೆ ಯಾವುದೇ ಟೆಂಪ್ಲೇಟ್ ಉಳಿಸಿಲ್ಲ.',
      ta: 'இந்தப் பக்கத்திற்கு வார்ப்புரு எதுவும் சேமிக்கப்படவில்லை.',
    },
  },
  messages: {
    'MRV-TMP-001': {
      type: 'S',
      en: 'The template has been saved.',
      hi: 'टेम्पलेट सहेज लिया गया है।',
      ka: 'ಟೆಂಪ್ಲೇಟ್ ಅನ್ನು ಉಳಿಸಲಾಗಿದೆ.',
      ta: 'வார்ப்புரு சேமிக்கப்பட்டது.',
    },
    'MRV-TMP-002': {
      type: 'E',
      en: 'The template could not be saved. If you have one of this name already, please choose another name.',
      hi: 'टेम्पलेट सहेजा नहीं जा सका। अगर इस नाम का टेम्पलेट पहले से है, तो कृपया दूसरा नाम चुनें।',
      ka: 'ಟೆಂಪ್ಲೇಟ್ ಉಳಿಸಲು ಸಾಧ್ಯವಾಗಲಿಲ್ಲ. ಈ ಹೆಸರಿನದು ಈಗಾಗಲೇ ಇದ್ದರೆ, ದಯವಿಟ್ಟು ಬೇರೆ ಹೆಸರು ಆಯ್ಕೆಮಾಡಿ.',
      ta: 'வார்ப்புருவைச் சேமிக்க முடியவில்லை. இதே பெயரில் ஏற்கெனவே இருந்தால், வேறு பெயரைத் தேர்ந்தெடுக்கவும்.',
    },
    'MRV-TMP-004': {
      type: 'S',
      en: 'All templates of this page have been deleted.',
      hi: 'इस पेज के सभी टेम्पलेट हटा दिए गए हैं।',
      ka: 'ಈ ಪುಟದ ಎಲ್ಲ ಟೆಂಪ್ಲೇಟ್‌ಗಳನ್ನು ಅಳಿಸಲಾಗಿದೆ.',
      ta: 'இந்தப் பக்கத்தின் எல்லா வார்ப்புருக்களும் நீக்கப்பட்டன.',
    },
    'MRV-TMP-005': {
      type: 'E',
      en: 'The templates could not be deleted. Please try again.',
      hi: 'टेम्पलेट हटाए नहीं जा सके। कृपया फिर से प्रयास करें।',
      ka: 'ಟೆಂಪ್ಲೇಟ್‌ಗಳನ್ನು ಅಳಿಸಲು ಸಾಧ್ಯವಾಗಲಿಲ್ಲ. ದಯವಿಟ್ಟು ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
      ta: 'வார்ப்புருக்களை நீக்க முடியவில்லை. மீண்டும் முயற்சிக்கவும்.',
    },
    'MRV-TMP-006': {
      type: 'E',
      en: 'Please choose only one template.',
      hi: 'कृपया केवल एक टेम्पलेट चुनें।',
      ka: 'ದಯವಿಟ್ಟು ಒಂದೇ ಟೆಂಪ್ಲೇಟ್ ಆಯ್ಕೆಮಾಡಿ.',
      ta: 'ஒரு வார்ப்புருவை மட்டும் தேர்ந்தெடுக்கவும்.',
    },
    'MRV-TMP-007': {
      type: 'E',
      en: 'Please enter a name for the template.',
      hi: 'कृपया टेम्पलेट का नाम दर्ज करें।',
      ka: 'ದಯವಿಟ್ಟು ಟೆಂಪ್ಲೇಟ್‌ನ ಹೆಸರು ನಮೂದಿಸಿ.',
      ta: 'வார்ப்புருவின் பெயரை உள்ளிடவும்.',
    },
    'MRV-TMP-008': {
      type: 'E',
      en: 'A template can only be saved for the page that is open.',
      hi: 'टेम्पलेट केवल खुले हुए पेज के लिए सहेजा जा सकता है।',
      ka: 'ತೆರೆದಿರುವ ಪುಟಕ್ಕೆ ಮಾತ್ರ ಟೆಂಪ್ಲೇಟ್ ಉಳಿಸಬಹುದು.',
      ta: 'திறந்திருக்கும் பக்கத்திற்கு மட்டுமே வார்ப்புருவைச் சேமிக்க முடியும்.',
    },
  },
})
