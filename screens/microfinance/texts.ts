/**
 * Holds the wording for three kinds of customer request: a loan enquiry, a change of address or
 * mobile number, and a complaint. Each entry carries the same text in English (en), Hindi (hi),
 * Kannada (ka) and Tamil (ta), so a change of meaning has to be made in all four. The object has
 * the captions and notes, while the two lists after it have the choices offered, in the same
 * four-language shape. The sentence under done speaks of "this number", so it makes sense only
 * where the number of the request is shown.
 */
export const texts = {
  product: { en: 'Kind of loan', hi: 'ऋण का प्रकार', ka: 'ಸಾಲದ ಪ್ರಕಾರ', ta: 'கடன் வகை' },
  aboutProduct: {
    en: 'This is only an enquiry and does not commit you to a loan. Your branch will talk to you about the amount and the instalments.',
    hi: 'यह केवल पूछताछ है, इससे आप पर कोई बाध्यता नहीं आती। राशि और किस्तों के बारे में आपकी शाखा आपसे बात करेगी।',
    ka: 'ಇದು ಮಾಹಿತಿ ಕೇಳಲು ಮಾತ್ರ; ಸಾಲ ಪಡೆಯಲೇಬೇಕೆಂದಿಲ್ಲ. ಮೊತ್ತ ಮತ್ತು ಕಂತುಗಳ ಬಗ್ಗೆ ನಿಮ್ಮ ಶಾಖೆ ನಿಮ್ಮೊಂದಿಗೆ ಮಾತನಾಡುತ್ತದೆ.',
    ta: 'இது தகவல் கேட்பதற்கு மட்டுமே; கடன் வாங்க வேண்டிய கட்டாயம் இல்லை. தொகை, தவணைகள் பற்றி உங்கள் கிளை உங்களுடன் பேசும்.',
  },
  contact: { en: 'What has changed', hi: 'क्या बदला है', ka: 'ಏನು ಬದಲಾಗಿದೆ', ta: 'மாறியது எது' },
  newAddress: {
    en: 'New address, with pincode',
    hi: 'नया पता, पिनकोड सहित',
    ka: 'ಹೊಸ ವಿಳಾಸ, ಪಿನ್‌ಕೋಡ್ ಸಹಿತ',
    ta: 'புதிய முகவரி, அஞ்சல் குறியீட்டுடன்',
  },
  newMobile: {
    en: 'New mobile number, 10 digits',
    hi: 'नया मोबाइल नंबर, 10 अंक',
    ka: 'ಹೊಸ ಮೊಬೈಲ್ ಸಂಖ್ಯೆ, 10 ಅಂಕಿಗಳು',
    ta: 'புதிய மொபைல் எண், 10 இலக்கங்கள்',
  },
  aboutContact: {
    en: 'Your current details stay in use until the bank has checked the new ones.',
    hi: 'बैंक के नया विवरण जाँचने तक आपका मौजूदा विवरण मान्य रहेगा।',
    ka: 'ಬ್ಯಾಂಕ್ ಹೊಸ ವಿವರಗಳನ್ನು ಪರಿಶೀಲಿಸುವವರೆಗೆ ಈಗಿನ ವಿವರಗಳೇ ಇರುತ್ತವೆ.',
    ta: 'வங்கி புதிய விவரங்களைச் சரிபார்க்கும்வரை தற்போதைய விவரங்களே இருக்கும்.',
  },
  complaint: { en: 'What it is about', hi: 'शिकायत का विषय', ka: 'ದೂರಿನ ವಿಷಯ', ta: 'புகாரின் பொருள்' },
  whatHappened: { en: 'What happened?', hi: 'क्या हुआ?', ka: 'ಏನಾಯಿತು?', ta: 'என்ன நடந்தது?' },
  aboutComplaint: {
    en: 'A date, a place and the amount help us to look into it.',
    hi: 'तारीख, जगह और राशि बताने से हमें जाँच में मदद मिलती है।',
    ka: 'ದಿನಾಂಕ, ಸ್ಥಳ ಮತ್ತು ಮೊತ್ತ ತಿಳಿಸಿದರೆ ಪರಿಶೀಲಿಸಲು ನೆರವಾಗುತ್ತದೆ.',
    ta: 'தேதி, இடம், தொகையைக் குறிப்பிட்டால் விசாரிக்க உதவும்.',
  },
  done: {
    en: 'You can follow it under this number in the status of your service requests.',
    hi: 'सेवा अनुरोधों की स्थिति में आप इसे इस नंबर से देख सकते हैं।',
    ka: 'ಸೇವಾ ವಿನಂತಿಗಳ ಸ್ಥಿತಿಯಲ್ಲಿ ಇದನ್ನು ಈ ಸಂಖ್ಯೆಯಿಂದ ನೋಡಬಹುದು.',
    ta: 'சேவைக் கோரிக்கைகளின் நிலையில் இதை இந்த எண்ணில் பார்க்கலாம்.',
  },
}

/**
 * Choices that go with the caption texts.product. An entry has no code of its own, so it can be
 * told apart only by its position or its wording: the business loan is index 1 and would become 2
 * if a line were put before it.
 */
export const products = [
  { en: 'Group loan', hi: 'समूह ऋण', ka: 'ಗುಂಪು ಸಾಲ', ta: 'குழுக் கடன்' },
  { en: 'Business loan', hi: 'व्यवसाय ऋण', ka: 'ವ್ಯಾಪಾರ ಸಾಲ', ta: 'வணிகக் கடன்' },
  { en: 'Home improvement loan', hi: 'गृह सुधार ऋण', ka: 'ಮನೆ ಸುಧಾರಣೆ ಸಾಲ', ta: 'வீட்டு மேம்பாட்டுக் கடன்' },
  {
    en: 'Farming or livestock loan',
    hi: 'खेती या पशुपालन ऋण',
    ka: 'ಕೃಷಿ ಅಥವಾ ಜಾನುವಾರು ಸಾಲ',
    ta: 'விவசாய அல்லது கால்நடைக் கடன்',
  },
]

/**
 * Subjects that go with the caption texts.complaint. The last one, at index 4, catches what the
 * four before it do not cover, so a new subject reads best ahead of it. That moves the last one to
 * index 5, which matters to code that goes by position.
 */
export const complaints = [
  { en: 'Payout of a loan', hi: 'ऋण राशि का वितरण', ka: 'ಸಾಲದ ವಿತರಣೆ', ta: 'கடன் வழங்கல்' },
  { en: 'Instalments and charges', hi: 'किस्तें और शुल्क', ka: 'ಕಂತುಗಳು ಮತ್ತು ಶುಲ್ಕಗಳು', ta: 'தவணைகளும் கட்டணங்களும்' },
  { en: 'Insurance', hi: 'बीमा', ka: 'ವಿಮೆ', ta: 'காப்பீடு' },
  { en: 'Conduct of staff', hi: 'कर्मचारियों का व्यवहार', ka: 'ಸಿಬ್ಬಂದಿಯ ವರ್ತನೆ', ta: 'ஊழியர்களின் நடத்தை' },
  { en: 'Another matter', hi: 'कोई अन्य विषय', ka: 'ಬೇರೆ ವಿಷಯ', ta: 'வேறு விஷயம்' },
]
