export const texts = {
  find: { en: 'Find an account', hi: 'खाता खोजें', ka: 'ಖಾತೆ ಹುಡುಕಿ', ta: 'கணக்கைத் தேடு' },
  chooseAccount: { en: 'Choose the account.', hi: 'खाता चुनें।', ka: 'ಖಾತೆಯನ್ನು ಆಯ್ಕೆಮಾಡಿ.', ta: 'கணக்கைத் தேர்ந்தெடுக்கவும்.' },
  noAccount: {
    en: 'You have no account for this.',
    hi: 'आपके पास इसके लिए कोई खाता नहीं है।',
    ka: 'ಇದಕ್ಕಾಗಿ ನಿಮ್ಮ ಬಳಿ ಯಾವುದೇ ಖಾತೆ ಇಲ್ಲ.',
    ta: 'இதற்கான கணக்கு உங்களிடம் இல்லை.',
  },
}
