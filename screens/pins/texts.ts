/**
 * Holds the wording of the PIN pages in four languages, as plain objects keyed en, hi, ka and ta.
 * The keys oldpin, newpin and confpin are also the stems by which PinForm looks up its labels with
 * texts[stem], so a key and its stem have to be renamed together. change serves as both page title
 * and button label, while setThis labels the last step of setting a PIN. The unknown text covers a
 * request whose result was not learned: it sends the customer to try the new PIN before setting
 * another.
 */
export const texts = {
  set: { en: 'Set a new PIN', hi: 'नया PIN बनाएँ', ka: 'ಹೊಸ PIN ಹೊಂದಿಸಿ', ta: 'புதிய PIN அமை' },
  change: { en: 'Change the PIN', hi: 'PIN बदलें', ka: 'PIN ಬದಲಾಯಿಸಿ', ta: 'PIN-ஐ மாற்று' },
  setThis: { en: 'Set this PIN', hi: 'यह PIN सेट करें', ka: 'ಈ PIN ಹೊಂದಿಸಿ', ta: 'இந்த PIN-ஐ அமை' },
  month: { en: 'Expiry month', hi: 'समाप्ति माह', ka: 'ಮುಕ್ತಾಯ ತಿಂಗಳು', ta: 'காலாவதி மாதம்' },
  year: { en: 'Expiry year', hi: 'समाप्ति वर्ष', ka: 'ಮುಕ್ತಾಯ ವರ್ಷ', ta: 'காலாவதி ஆண்டு' },
  cvvHint: {
    en: 'Three digits on the back',
    hi: 'पीछे छपे तीन अंक',
    ka: 'ಹಿಂಭಾಗದ ಮೂರು ಅಂಕಿಗಳು',
    ta: 'பின்புறம் உள்ள மூன்று இலக்கங்கள்',
  },
  oldpin: { en: 'Current PIN', hi: 'मौजूदा PIN', ka: 'ಈಗಿನ PIN', ta: 'தற்போதைய PIN' },
  newpin: { en: 'New PIN', hi: 'नया PIN', ka: 'ಹೊಸ PIN', ta: 'புதிய PIN' },
  confpin: { en: 'New PIN again', hi: 'नया PIN फिर से', ka: 'ಹೊಸ PIN ಮತ್ತೊಮ್ಮೆ', ta: 'புதிய PIN மீண்டும்' },
  done: {
    en: 'Your card has its new PIN',
    hi: 'आपके कार्ड का नया PIN बन गया है',
    ka: 'ನಿಮ್ಮ ಕಾರ್ಡ್‌ಗೆ ಹೊಸ PIN ಹೊಂದಿಸಲಾಗಿದೆ',
    ta: 'உங்கள் கார்டுக்குப் புதிய PIN அமைக்கப்பட்டது',
  },
  doneNote: {
    en: 'Keep it to yourself. The bank will never ask you for it.',
    hi: 'इसे किसी को न बताएँ। बैंक आपसे यह कभी नहीं पूछेगा।',
    ka: 'ಇದನ್ನು ಯಾರಿಗೂ ಹೇಳಬೇಡಿ. ಬ್ಯಾಂಕ್ ಇದನ್ನು ಎಂದಿಗೂ ಕೇಳುವುದಿಲ್ಲ.',
    ta: 'இதை யாரிடமும் சொல்ல வேண்டாம். வங்கி இதை ஒருபோதும் கேட்காது.',
  },
  unknown: {
    en: 'The card may already have its new PIN. Try the new PIN first; if it is refused, set a new one here.',
    hi: 'हो सकता है कार्ड का नया PIN बन चुका हो। पहले नया PIN आज़माएँ; वह न चले तो यहाँ नया PIN बनाएँ।',
    ka: 'ಕಾರ್ಡ್‌ಗೆ ಹೊಸ PIN ಈಗಾಗಲೇ ಹೊಂದಿಸಿರಬಹುದು. ಮೊದಲು ಹೊಸ PIN ಪ್ರಯತ್ನಿಸಿ; ಅದು ನಡೆಯದಿದ್ದರೆ ಇಲ್ಲಿ ಹೊಸದನ್ನು ಹೊಂದಿಸಿ.',
    ta: 'புதிய PIN ஏற்கெனவே அமைந்திருக்கலாம். முதலில் புதிய PIN-ஐ முயற்சிக்கவும்; ஏற்கப்படாவிட்டால் இங்கே புதியதை அமைக்கவும்.',
  },
}
