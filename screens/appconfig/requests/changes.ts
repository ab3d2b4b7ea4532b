/*
 * Supplies the texts for two changes a customer can ask for: giving the bank a PAN and moving an
 * account to another type. Each has its own terms, merged from two termsFiles calls into one
 * datafiles object, and the messages cover input that is missing, malformed or not needed. The PAN
 * pattern is only described to the reader here, not tested.
 */
import { feature } from '#page'
import { termsFiles } from '../../shared/requests/terms'

/**
 * An empty PAN and a malformed one have separate messages. By ERR_EnterValidPan, AAAPA1234A has
 * the right shape: five letters with P in fourth place, then 1234, then A; AAACA1234A fails at its
 * fourth letter. The pattern is spelled out in words in all four languages, so a change to the
 * accepted shape means editing each of them.
 */
export default feature({
  datafiles: {
    ...termsFiles('UpdatePanTC', {
      en: 'The PAN was issued to you. The bank may check it with the Income Tax Department, and uses it for all your accounts.',
      hi: 'यह PAN आपको जारी किया गया है। बैंक इसे आयकर विभाग से जाँच सकता है और आपके सभी खातों के लिए इसका उपयोग करेगा।',
      ka: 'ಈ PAN ನಿಮಗೆ ನೀಡಲಾಗಿದೆ. ಬ್ಯಾಂಕ್ ಇದನ್ನು ಆದಾಯ ತೆರಿಗೆ ಇಲಾಖೆಯಲ್ಲಿ ಪರಿಶೀಲಿಸಬಹುದು ಮತ್ತು ನಿಮ್ಮ ಎಲ್ಲ ಖಾತೆಗಳಿಗೆ ಬಳಸುತ್ತದೆ.',
      ta: 'இந்தப் PAN உங்களுக்கு வழங்கப்பட்டது. வங்கி இதை வருமான வரித் துறையிடம் சரிபார்க்கலாம்; உங்கள் எல்லாக் கணக்குகளுக்கும் பயன்படுத்தும்.',
    }),
    ...termsFiles('ChangeAccountVariantTC', {
      en: 'From the day of the change, the charges and the minimum balance of the new type apply.',
      hi: 'बदलाव के दिन से नए प्रकार के शुल्क और न्यूनतम शेष लागू होंगे।',
      ka: 'ಬದಲಾವಣೆಯ ದಿನದಿಂದ ಹೊಸ ಪ್ರಕಾರದ ಶುಲ್ಕಗಳು ಮತ್ತು ಕನಿಷ್ಠ ಬ್ಯಾಲೆನ್ಸ್ ಅನ್ವಯಿಸುತ್ತವೆ.',
      ta: 'மாற்றம் செய்த நாள் முதல் புதிய வகையின் கட்டணங்களும் குறைந்தபட்ச இருப்பும் பொருந்தும்.',
    }),
  },
  messages: {
    ERR_MAND_PAN: {
      type: 'E',
      en: 'Please enter your PAN.',
      hi: 'कृपया अपना PAN दर्ज करें।',
      ka: 'ದಯವಿಟ್ಟು ನಿಮ್ಮ PAN ನಮೂದಿಸಿ.',
      ta: 'உங்கள் PAN-ஐ உள்ளிடவும்.',
    },
    ERR_EnterValidPan: {
      type: 'E',
      en: 'A person’s PAN has five letters, the fourth a P, then four digits and a letter.',
      hi: 'व्यक्ति के PAN में पाँच अक्षर (चौथा P), फिर चार अंक और एक अक्षर होता है।',
      ka: 'ವ್ಯಕ್ತಿಯ PAN ನಲ್ಲಿ ಐದು ಅಕ್ಷರಗಳು (ನಾಲ್ಕನೆಯದು P), ನಂತರ ನಾಲ್ಕು ಅಂಕಿಗಳು ಮತ್ತು ಒಂದು ಅಕ್ಷರ ಇರುತ್ತದೆ.',
      ta: 'தனிநபர் PAN-இல் ஐந்து எழுத்துகள் (நான்காவது P), பிறகு நான்கு இலக்கங்கள், ஓர் எழுத்து இருக்கும்.',
    },
    POPMSG_ID_467: {
      type: 'I',
      en: 'We have your PAN already. To change it, please ask your branch.',
      hi: 'आपका PAN हमारे पास पहले से है। इसे बदलने के लिए कृपया अपनी शाखा से संपर्क करें।',
      ka: 'ನಿಮ್ಮ PAN ಈಗಾಗಲೇ ನಮ್ಮಲ್ಲಿದೆ. ಬದಲಾಯಿಸಲು ದಯವಿಟ್ಟು ನಿಮ್ಮ ಶಾಖೆಯನ್ನು ಸಂಪರ್ಕಿಸಿ.',
      ta: 'உங்கள் PAN ஏற்கெனவே எங்களிடம் உள்ளது. மாற்ற உங்கள் கிளையைத் தொடர்புகொள்ளவும்.',
    },
    ERR_SelfutureProduct: {
      type: 'E',
      en: 'Please choose the new type of account first.',
      hi: 'कृपया पहले खाते का नया प्रकार चुनें।',
      ka: 'ದಯವಿಟ್ಟು ಮೊದಲು ಖಾತೆಯ ಹೊಸ ಪ್ರಕಾರವನ್ನು ಆಯ್ಕೆಮಾಡಿ.',
      ta: 'முதலில் புதிய கணக்கு வகையைத் தேர்ந்தெடுக்கவும்.',
    },
  },
})
