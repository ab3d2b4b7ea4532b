/*
 * Supplies the messages for virtual debit cards in four languages. They cover the name on the
 * card, the OTP, the finished card and the setting for online payments. Type 'E' marks the texts
 * that ask the customer to correct something, and type 'I' those that report a result.
 */
import { feature } from '#page'

/**
 * POPMSG_ID_246 asks for a name and POPMSG_ID_128 explains which characters it may hold. Both
 * spell out the letters A to Z, so a change to the permitted characters has to reach both.
 * POPMSG_ID_434 does not say whether online payments are now on or off, which lets one text serve
 * both directions, while POPMSG_ID_46 is for a choice that matches the present setting.
 */
export default feature({
  messages: {
    POPMSG_ID_46: {
      type: 'I',
      en: 'Your card is set that way already. Nothing was changed.',
      hi: 'आपका कार्ड पहले से इसी तरह सेट है। कुछ नहीं बदला।',
      ka: 'ನಿಮ್ಮ ಕಾರ್ಡ್ ಈಗಾಗಲೇ ಹಾಗೆಯೇ ಇದೆ. ಏನೂ ಬದಲಾಗಿಲ್ಲ.',
      ta: 'உங்கள் கார்டு ஏற்கெனவே அப்படித்தான் உள்ளது. எதுவும் மாறவில்லை.',
    },
    POPMSG_ID_91: {
      type: 'E',
      en: 'The OTP is not correct. Please check it and try again.',
      hi: 'बैंक ने यह OTP स्वीकार नहीं किया। कृपया जाँचकर फिर से प्रयास करें।',
      ka: 'OTP ಸರಿಯಾಗಿಲ್ಲ. ದಯವಿಟ್ಟು ಪರಿಶೀಲಿಸಿ ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
      ta: 'இந்த OTP சரியில்லை. சரிபார்த்து மீண்டும் உள்ளிடவும்.',
    },
    POPMSG_ID_128: {
      type: 'E',
      en: 'The name can contain only the letters A to Z and spaces.',
      hi: 'नाम में केवल A से Z तक के अक्षर और स्पेस हो सकते हैं।',
      ka: 'ಹೆಸರಿನಲ್ಲಿ A ಯಿಂದ Z ವರೆಗಿನ ಅಕ್ಷರಗಳು ಮತ್ತು ಖಾಲಿ ಜಾಗ ಮಾತ್ರ ಇರಬಹುದು.',
      ta: 'பெயரில் A முதல் Z வரை எழுத்துகளும் இடைவெளிகளும் மட்டுமே இருக்கலாம்.',
    },
    POPMSG_ID_246: {
      type: 'E',
      en: 'Please enter the name for the card, in letters A to Z and spaces.',
      hi: 'कृपया कार्ड के लिए नाम अंग्रेज़ी अक्षरों A से Z में दर्ज करें।',
      ka: 'ದಯವಿಟ್ಟು ಕಾರ್ಡ್‌ಗಾಗಿ ಹೆಸರನ್ನು A ಯಿಂದ Z ವರೆಗಿನ ಅಕ್ಷರಗಳು ಮತ್ತು ಖಾಲಿ ಜಾಗ ಬಳಸಿ ನಮೂದಿಸಿ.',
      ta: 'கார்டுக்கான பெயரை A முதல் Z வரை எழுத்துகளில் உள்ளிடவும்.',
    },
    POPMSG_ID_324: {
      type: 'I',
      en: 'Your virtual debit card is ready.',
      hi: 'आपका वर्चुअल डेबिट कार्ड तैयार है।',
      ka: 'ನಿಮ್ಮ ವರ್ಚುವಲ್ ಡೆಬಿಟ್ ಕಾರ್ಡ್ ಸಿದ್ಧವಾಗಿದೆ.',
      ta: 'உங்கள் மெய்நிகர் டெபிட் கார்டு தயார்.',
    },
    POPMSG_ID_434: {
      type: 'I',
      en: 'The setting for online payments has been changed.',
      hi: 'आपके कार्ड के ऑनलाइन उपयोग की सेटिंग बदल दी गई है।',
      ka: 'ಆನ್‌ಲೈನ್ ಪಾವತಿಗಳ ಸೆಟ್ಟಿಂಗ್ ಬದಲಾಗಿದೆ.',
      ta: 'ஆன்லைன் செலுத்தலுக்கான அமைப்பு மாற்றப்பட்டது.',
    },
  },
})
