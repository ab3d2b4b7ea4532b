/** Captions of the page, which are also the labels of what is shared. */
export const texts = {
  lede: {
    en: 'With your mobile number and the MMID of an account, anybody can send you money by IMPS.',
    hi: 'आपके मोबाइल नंबर और खाते के MMID से कोई भी आपको IMPS द्वारा पैसे भेज सकता है।',
    ka: 'ನಿಮ್ಮ ಮೊಬೈಲ್ ಸಂಖ್ಯೆ ಮತ್ತು ಖಾತೆಯ MMID ಬಳಸಿ ಯಾರಾದರೂ IMPS ಮೂಲಕ ನಿಮಗೆ ಹಣ ಕಳುಹಿಸಬಹುದು.',
    ta: 'உங்கள் மொபைல் எண்ணையும் கணக்கின் MMID-ஐயும் கொண்டு யாரும் IMPS மூலம் உங்களுக்குப் பணம் அனுப்பலாம்.',
  },
  noAccount: {
    en: 'You have no savings or current account to share.',
    hi: 'साझा करने के लिए आपका कोई बचत या चालू खाता नहीं है।',
    ka: 'ಹಂಚಿಕೊಳ್ಳಲು ನಿಮ್ಮ ಬಳಿ ಉಳಿತಾಯ ಅಥವಾ ಚಾಲ್ತಿ ಖಾತೆ ಇಲ್ಲ.',
    ta: 'பகிர உங்களிடம் சேமிப்பு அல்லது நடப்புக் கணக்கு இல்லை.',
  },
  name: { en: 'Account holder', hi: 'खाताधारक', ka: 'ಖಾತೆದಾರರು', ta: 'கணக்குதாரர்' },
  branchCode: { en: 'Branch code', hi: 'शाखा कोड', ka: 'ಶಾಖೆಯ ಕೋಡ್', ta: 'கிளைக் குறியீடு' },
  branchName: { en: 'Branch', hi: 'शाखा', ka: 'ಶಾಖೆ', ta: 'கிளை' },
  mobile: { en: 'Mobile number', hi: 'मोबाइल नंबर', ka: 'ಮೊಬೈಲ್ ಸಂಖ್ಯೆ', ta: 'மொபைல் எண்' },
  shareByMail: { en: 'Share by e-mail', hi: 'ई-मेल से साझा करें', ka: 'ಇ-ಮೇಲ್ ಮೂಲಕ ಹಂಚಿಕೊಳ್ಳಿ', ta: 'மின்னஞ்சலில் பகிர்' },
}
