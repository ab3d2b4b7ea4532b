export const texts = {
  card: { en: 'Debit card', hi: 'डेबिट कार्ड', ka: 'ಡೆಬಿಟ್ ಕಾರ್ಡ್', ta: 'டெபிட் கார்டு' },
  cards: { en: 'Debit cards', hi: 'डेबिट कार्ड', ka: 'ಡೆಬಿಟ್ ಕಾರ್ಡ್‌ಗಳು', ta: 'டெபிட் கார்டுகள்' },
  pick: { en: 'Choose this card', hi: 'यह कार्ड चुनें', ka: 'ಈ ಕಾರ್ಡ್ ಆಯ್ಕೆಮಾಡಿ', ta: 'இந்தக் கார்டைத் தேர்ந்தெடு' },
  details: { en: 'Details', hi: 'विवरण', ka: 'ವಿವರಗಳು', ta: 'விவரங்கள்' },
  check: { en: 'Please check', hi: 'कृपया जाँचें', ka: 'ದಯವಿಟ್ಟು ಪರಿಶೀಲಿಸಿ', ta: 'சரிபார்க்கவும்' },
  enterOtp: { en: 'Enter the OTP', hi: 'OTP दर्ज करें', ka: 'OTP ನಮೂದಿಸಿ', ta: 'OTP-ஐ உள்ளிடவும்' },
  enterMpin: { en: 'Enter your MPIN', hi: 'अपना MPIN दर्ज करें', ka: 'ನಿಮ್ಮ MPIN ನಮೂದಿಸಿ', ta: 'உங்கள் MPIN-ஐ உள்ளிடவும்' },
  unknown: { en: 'Not confirmed yet', hi: 'अभी पुष्टि नहीं हुई', ka: 'ಇನ್ನೂ ದೃಢಪಟ್ಟಿಲ್ಲ', ta: 'இன்னும் உறுதியாகவில்லை' },
  toCards: { en: 'Back to my cards', hi: 'मेरे कार्ड पर लौटें', ka: 'ನನ್ನ ಕಾರ್ಡ್‌ಗಳಿಗೆ ಹಿಂತಿರುಗಿ', ta: 'என் கார்டுகளுக்குத் திரும்பு' },
}
