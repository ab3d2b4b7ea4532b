/** Captions that the fragments bring along. */
export const words = {
  back: { en: 'Back', hi: 'वापस', ka: 'ಹಿಂದೆ', ta: 'பின்செல்' },
  close: { en: 'Close', hi: 'बंद करें', ka: 'ಮುಚ್ಚಿ', ta: 'மூடு' },
  optional: { en: 'optional', hi: 'वैकल्पिक', ka: 'ಐಚ್ಛಿಕ', ta: 'விருப்பத்திற்குரியது' },
  choose: { en: 'Choose', hi: 'चुनें', ka: 'ಆಯ್ಕೆಮಾಡಿ', ta: 'தேர்ந்தெடுக்கவும்' },
  openCalendar: { en: 'Open the calendar', hi: 'कैलेंडर खोलें', ka: 'ಕ್ಯಾಲೆಂಡರ್ ತೆರೆಯಿರಿ', ta: 'நாட்காட்டியைத் திற' },
  showNumber: { en: 'Show the full number', hi: 'पूरा नंबर दिखाएँ', ka: 'ಪೂರ್ಣ ಸಂಖ್ಯೆ ತೋರಿಸಿ', ta: 'முழு எண்ணைக் காட்டு' },
}
