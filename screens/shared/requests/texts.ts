/**
 * Holds the wording of the request pages, each entry in the same four languages under `en`, `hi`,
 * `ka` and `ta`. `RequestPage` falls back on some of them: `send` labels the last button, `filed`
 * heads the receipt and `unknownNote` explains an open outcome, unless the page passes its own.
 * `unknownNote` points to the service requests, so a page whose result is listed elsewhere has to
 * replace it. `unknown` must not sound like a refusal, since the request may have gone through.
 */
export const texts = {
  details: { en: 'Details', hi: 'विवरण', ka: 'ವಿವರಗಳು', ta: 'விவரங்கள்' },
  customer: { en: 'Customer number', hi: 'ग्राहक संख्या', ka: 'ಗ್ರಾಹಕ ಸಂಖ್ಯೆ', ta: 'வாடிக்கையாளர் எண்' },
  chooseAccount: { en: 'Choose the account.', hi: 'खाता चुनें।', ka: 'ಖಾತೆಯನ್ನು ಆಯ್ಕೆಮಾಡಿ.', ta: 'கணக்கைத் தேர்ந்தெடுக்கவும்.' },
  about: { en: 'Good to know', hi: 'जानने योग्य बातें', ka: 'ತಿಳಿದಿರಲಿ', ta: 'தெரிந்துகொள்ளுங்கள்' },
  check: { en: 'Your request', hi: 'आपका अनुरोध', ka: 'ನಿಮ್ಮ ವಿನಂತಿ', ta: 'உங்கள் கோரிக்கை' },
  enterOtp: { en: 'Enter the OTP', hi: 'OTP दर्ज करें', ka: 'OTP ನಮೂದಿಸಿ', ta: 'OTP-ஐ உள்ளிடவும்' },
  enterMpin: { en: 'Enter your MPIN', hi: 'अपना MPIN दर्ज करें', ka: 'ನಿಮ್ಮ MPIN ನಮೂದಿಸಿ', ta: 'உங்கள் MPIN-ஐ உள்ளிடவும்' },
  send: { en: 'Send the request', hi: 'अनुरोध भेजें', ka: 'ವಿನಂತಿ ಕಳುಹಿಸಿ', ta: 'கோரிக்கையை அனுப்பு' },
  filed: {
    en: 'We have your request',
    hi: 'हमें आपका अनुरोध मिल गया है',
    ka: 'ನಿಮ್ಮ ವಿನಂತಿ ನಮಗೆ ತಲುಪಿದೆ',
    ta: 'உங்கள் கோரிக்கை கிடைத்தது',
  },
  done: { en: 'Done', hi: 'हो गया', ka: 'ಮುಗಿದಿದೆ', ta: 'முடிந்தது' },
  unknown: {
    en: 'We do not know yet whether it went through',
    hi: 'अभी पता नहीं है कि अनुरोध पहुँचा या नहीं',
    ka: 'ವಿನಂತಿ ತಲುಪಿದೆಯೇ ಎಂದು ಇನ್ನೂ ತಿಳಿದಿಲ್ಲ',
    ta: 'கோரிக்கை சென்றதா என்பது இன்னும் தெரியவில்லை',
  },
  unknownNote: {
    en: 'Please look at the status of your service requests before you ask again.',
    hi: 'दोबारा अनुरोध करने से पहले कृपया अपने सेवा अनुरोधों की स्थिति देखें।',
    ka: 'ಮತ್ತೆ ವಿನಂತಿಸುವ ಮೊದಲು ದಯವಿಟ್ಟು ನಿಮ್ಮ ಸೇವಾ ವಿನಂತಿಗಳ ಸ್ಥಿತಿಯನ್ನು ನೋಡಿ.',
    ta: 'மீண்டும் கோரும் முன் உங்கள் சேவைக் கோரிக்கைகளின் நிலையைப் பார்க்கவும்.',
  },
}
