/** The page has no catalogues: its few words stand here, and the container names the language in its address. */
const texts = {
  map: { en: 'Map', hi: 'नक्शा', ka: 'ನಕ್ಷೆ', ta: 'வரைபடம்' },
  hint: {
    en: 'Double tap on the map to capture the location',
    hi: 'स्थान चुनने के लिए नक्शे पर दो बार टैप करें',
    ka: 'ಸ್ಥಳವನ್ನು ಆಯ್ಕೆಮಾಡಲು ನಕ್ಷೆಯ ಮೇಲೆ ಎರಡು ಬಾರಿ ಟ್ಯಾಪ್ ಮಾಡಿ',
    ta: 'இடத்தைத் தேர்ந்தெடுக்க வரைபடத்தில் இருமுறை தட்டவும்',
  },
  recentre: {
    en: 'Click to recenter the map',
    hi: 'नक्शे पर अपना स्थान देखें',
    ka: 'ನಕ್ಷೆಯಲ್ಲಿ ನಿಮ್ಮ ಸ್ಥಳವನ್ನು ನೋಡಿ',
    ta: 'வரைபடத்தில் உங்கள் இடத்தைக் காட்டு',
  },
  latitude: { en: 'Latitude: ', hi: 'अक्षांश: ', ka: 'ಅಕ್ಷಾಂಶ: ', ta: 'அட்சரேகை: ' },
  longitude: { en: 'Longitude: ', hi: 'देशांतर: ', ka: 'ರೇಖಾಂಶ: ', ta: 'தீர்க்கரேகை: ' },
  take: { en: 'Get Location', hi: 'यह स्थान चुनें', ka: 'ಈ ಸ್ಥಳವನ್ನು ಆಯ್ಕೆಮಾಡಿ', ta: 'இந்த இடத்தைத் தேர்ந்தெடு' },
  noRoute: { en: 'No Route found', hi: 'कोई रास्ता नहीं मिला', ka: 'ಯಾವುದೇ ಮಾರ್ಗ ಸಿಗಲಿಲ್ಲ', ta: 'வழி எதுவும் கிடைக்கவில்லை' },
  waiting: {
    en: 'Retriving details, Please wait !!!',
    hi: 'विवरण लाया जा रहा है, कृपया प्रतीक्षा करें',
    ka: 'ವಿವರಗಳನ್ನು ಪಡೆಯಲಾಗುತ್ತಿದೆ, ದಯವಿಟ್ಟು ಕಾಯಿರಿ',
    ta: 'விவரங்கள் பெறப்படுகின்றன, காத்திருக்கவும்',
  },
  point: { en: 'Lat long : ', hi: 'अक्षांश, देशांतर: ', ka: 'ಅಕ್ಷಾಂಶ, ರೇಖಾಂಶ: ', ta: 'அட்சரேகை, தீர்க்கரேகை: ' },
  zoomIn: { en: 'Zoom in', hi: 'बड़ा करें', ka: 'ಹಿಗ್ಗಿಸಿ', ta: 'பெரிதாக்கு' },
  zoomOut: { en: 'Zoom out', hi: 'छोटा करें', ka: 'ಕುಗ್ಗಿಸಿ', ta: 'சிறிதாக்கு' },
}

/**
 * Read once on loading, so another language needs the page to be loaded again. Without the
 * parameter this is null.
 */
const asked = new URLSearchParams(location.search).get('lang')
/**
 * Only a code from the list is taken over: "ta" stays "ta", while "kn", "HI" or null become "en".
 * That keeps the language to the four keys that the texts have. A new language has to be added to
 * this list as well as to each text.
 */
export const language = (['hi', 'ka', 'ta'] as const).find((code) => code === asked) ?? 'en'
/**
 * Labels such as the latitude end in a space, because callers put the value straight after them.
 */
export const word = (name: keyof typeof texts): string => texts[name][language]
