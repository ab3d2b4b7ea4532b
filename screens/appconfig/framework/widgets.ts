import { feature } from '#page'

/** Words of the widgets that are set up on every page. */
export default feature({
  literals: {
    LIT_FILL_IN: { en: 'Please fill this in.', hi: 'कृपया यह भरें।', ka: 'ದಯವಿಟ್ಟು ಇದನ್ನು ಭರ್ತಿ ಮಾಡಿ.', ta: 'இதை நிரப்பவும்.' },
    LIT_UI_LOADING: { en: 'Loading', hi: 'लोड हो रहा है', ka: 'ಲೋಡ್ ಆಗುತ್ತಿದೆ', ta: 'ஏற்றப்படுகிறது' },
    LIT_UI_CLOSE: { en: 'Close', hi: 'बंद करें', ka: 'ಮುಚ್ಚಿ', ta: 'மூடு' },
    LIT_UI_REMOVE: { en: 'Remove', hi: 'हटाएँ', ka: 'ತೆಗೆದುಹಾಕಿ', ta: 'நீக்கு' },
    LIT_UI_RELOAD: { en: 'Reload', hi: 'फिर से लोड करें', ka: 'ಮರುಲೋಡ್ ಮಾಡಿ', ta: 'மீண்டும் ஏற்று' },
    LIT_UI_DETAILS: { en: 'Details', hi: 'विवरण', ka: 'ವಿವರಗಳು', ta: 'விவரங்கள்' },
    LIT_UI_CHOOSE_DATE: { en: 'Choose a date', hi: 'तारीख चुनें', ka: 'ದಿನಾಂಕ ಆಯ್ಕೆಮಾಡಿ', ta: 'தேதியைத் தேர்ந்தெடுக்கவும்' },
    LIT_UI_DAY_UNREADABLE: {
      en: 'Write the date like <#>.',
      hi: 'तारीख ऐसे लिखें: <#>',
      ka: 'ದಿನಾಂಕವನ್ನು ಹೀಗೆ ಬರೆಯಿರಿ: <#>',
      ta: 'தேதியை இப்படி எழுதவும்: <#>',
    },
    LIT_UI_DAY_TOO_EARLY: {
      en: 'Choose <#> or later.',
      hi: '<#> या उसके बाद की तारीख चुनें।',
      ka: '<#> ಅಥವಾ ನಂತರದ ದಿನಾಂಕ ಆಯ್ಕೆಮಾಡಿ.',
      ta: '<#> அல்லது அதற்குப் பிந்தைய தேதியைத் தேர்ந்தெடுக்கவும்.',
    },
    LIT_UI_DAY_TOO_LATE: {
      en: 'Choose <#> or earlier.',
      hi: '<#> या उससे पहले की तारीख चुनें।',
      ka: '<#> ಅಥವಾ ಹಿಂದಿನ ದಿನಾಂಕ ಆಯ್ಕೆಮಾಡಿ.',
      ta: '<#> அல்லது அதற்கு முந்தைய தேதியைத் தேர்ந்தெடுக்கவும்.',
    },
    LIT_UI_PREVIOUS_MONTH: { en: 'Previous month', hi: 'पिछला महीना', ka: 'ಹಿಂದಿನ ತಿಂಗಳು', ta: 'முந்தைய மாதம்' },
    LIT_UI_NEXT_MONTH: { en: 'Next month', hi: 'अगला महीना', ka: 'ಮುಂದಿನ ತಿಂಗಳು', ta: 'அடுத்த மாதம்' },
    LIT_UI_MONTH: { en: 'Month', hi: 'महीना', ka: 'ತಿಂಗಳು', ta: 'மாதம்' },
    LIT_UI_YEAR: { en: 'Year', hi: 'वर्ष', ka: 'ವರ್ಷ', ta: 'ஆண்டு' },
    LIT_UI_TIME: { en: 'Time', hi: 'समय', ka: 'ಸಮಯ', ta: 'நேரம்' },
    LIT_UI_START: { en: 'From', hi: 'कब से', ka: 'ಆರಂಭ', ta: 'தொடக்கம்' },
    LIT_UI_END: { en: 'To', hi: 'कब तक', ka: 'ಅಂತ್ಯ', ta: 'முடிவு' },
    LIT_UI_FILTER: {
      en: 'Type to filter...',
      hi: 'फ़िल्टर करने के लिए टाइप करें...',
      ka: 'ಫಿಲ್ಟರ್ ಮಾಡಲು ಟೈಪ್ ಮಾಡಿ...',
      ta: 'வடிகட்டத் தட்டச்சு செய்யவும்...',
    },
    LIT_UI_NO_RESULTS: { en: 'No results', hi: 'कोई परिणाम नहीं', ka: 'ಯಾವುದೇ ಫಲಿತಾಂಶಗಳಿಲ್ಲ', ta: 'முடிவுகள் இல்லை' },
    LIT_UI_ADD_TAG: { en: 'add a tag', hi: 'टैग जोड़ें', ka: 'ಟ್ಯಾಗ್ ಸೇರಿಸಿ', ta: 'குறிச்சொல் சேர்க்கவும்' },
    LIT_UI_DELETE: { en: 'Delete', hi: 'हटाएँ', ka: 'ಅಳಿಸಿ', ta: 'நீக்கு' },
    LIT_UI_SPAWN: { en: 'Spawn', hi: 'नया जोड़ें', ka: 'ಹೊಸದನ್ನು ಸೇರಿಸಿ', ta: 'புதிது சேர்' },
    LIT_UI_UNDO: { en: 'Undo', hi: 'वापस लाएँ', ka: 'ಮರಳಿ ತನ್ನಿ', ta: 'செயல்தவிர்' },
    LIT_UI_MOVE: { en: 'Move', hi: 'क्रम बदलें', ka: 'ಸ್ಥಳ ಬದಲಿಸಿ', ta: 'இடம் மாற்று' },
    LIT_UI_COLUMNS_LEFT: {
      en: 'Columns to the left',
      hi: 'बाईं ओर के कॉलम',
      ka: 'ಎಡಭಾಗದ ಕಾಲಮ್‌ಗಳು',
      ta: 'இடதுபுற நெடுவரிசைகள்',
    },
    LIT_UI_COLUMNS_RIGHT: {
      en: 'Columns to the right',
      hi: 'दाईं ओर के कॉलम',
      ka: 'ಬಲಭಾಗದ ಕಾಲಮ್‌ಗಳು',
      ta: 'வலதுபுற நெடுவரிசைகள்',
    },
    LIT_UI_ROWS_ABOVE: { en: 'Rows above', hi: 'ऊपर की पंक्तियाँ', ka: 'ಮೇಲಿನ ಸಾಲುಗಳು', ta: 'மேலே உள்ள வரிசைகள்' },
    LIT_UI_ROWS_BELOW: { en: 'Rows below', hi: 'नीचे की पंक्तियाँ', ka: 'ಕೆಳಗಿನ ಸಾಲುಗಳು', ta: 'கீழே உள்ள வரிசைகள்' },
  },
  messages: {
    'UI-ROW-CONFIRM': {
      type: 'C',
      en: '<#>: do you want to continue?',
      hi: '<#>: क्या आप आगे बढ़ना चाहते हैं?',
      ka: '<#>: ಮುಂದುವರಿಯಬೇಕೇ?',
      ta: '<#>: தொடர விரும்புகிறீர்களா?',
    },
  },
})
