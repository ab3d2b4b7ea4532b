/*
 * Supplies the terms, one label and the messages for changing the e-mail address after a check of
 * a debit card and its PIN. The messages cover what to have at hand, an account without an active
 * card, mistakes in the card details, a check that could not be made, and the result of the
 * update. The name of the video call entry is taken from the shared menu texts while the module
 * loads, so the hint in MSG_THRUASIST quotes the same words as that entry, language by language.
 * Everything is passed to feature as plain data.
 */
import { feature } from '#page'
import { texts as menus } from '../../shared/menus/texts'
import { termsFiles } from '../../shared/requests/terms'

/**
 * Several messages look alike but promise different things. ERR_NoDebitMapped_UnableToValidate
 * speaks of one account and asks for another, whereas ERR_NoDebitToEmail says that a card of some
 * account is needed at all and offers the video call instead. ERR_AUTHFAILED states that nothing
 * has been changed, so it fits only before the update is sent. LIT_EmailUpdateFailure does not
 * report a failure, whatever its key suggests: it is a warning that the outcome is unknown, and
 * sends the customer back to the page to see the address on record. The terms say that the new
 * address counts at once and for all accounts.
 */
export default feature({
  datafiles: termsFiles('UpdateEmailidTC', {
    en: 'The new e-mail address is yours, and nobody else can read its mail. It replaces the old one at once, for all your accounts.',
    hi: 'नया ई-मेल पता आपका है और उस पर आने वाले ई-मेल कोई और नहीं पढ़ता। यह आपके सभी खातों के लिए तुरंत पुराने ई-मेल पते की जगह ले लेगा।',
    ka: 'ಹೊಸ ಇ-ಮೇಲ್ ವಿಳಾಸ ನಿಮ್ಮದು, ಅದಕ್ಕೆ ಬರುವ ಮೇಲ್ ಅನ್ನು ಬೇರೆ ಯಾರೂ ಓದಲಾರರು. ನಿಮ್ಮ ಎಲ್ಲ ಖಾತೆಗಳಿಗೆ ಹಳೆಯದರ ಬದಲು ತಕ್ಷಣ ಇದೇ ದಾಖಲಾಗುತ್ತದೆ.',
    ta: 'புதிய மின்னஞ்சல் முகவரி உங்களுடையது; அதற்கு வரும் மின்னஞ்சலை வேறு யாராலும் படிக்க முடியாது. உங்கள் எல்லாக் கணக்குகளுக்கும் பழைய முகவரிக்குப் பதிலாக அது உடனே அமையும்.',
  }),
  literals: {
    LIT_AUTHSUCCESS: {
      en: 'Your card is confirmed.',
      hi: 'आपके कार्ड की पुष्टि हो गई है।',
      ka: 'ನಿಮ್ಮ ಕಾರ್ಡ್ ದೃಢಪಟ್ಟಿದೆ.',
      ta: 'உங்கள் கார்டு உறுதிசெய்யப்பட்டது.',
    },
  },
  messages: {
    MSG_VALIDREQDBT: {
      type: 'I',
      en: 'Please keep an active debit card and its PIN at hand.',
      hi: 'कृपया एक सक्रिय डेबिट कार्ड और उसका PIN पास रखें।',
      ka: 'ದಯವಿಟ್ಟು ಸಕ್ರಿಯ ಡೆಬಿಟ್ ಕಾರ್ಡ್ ಮತ್ತು ಅದರ PIN ಸಿದ್ಧವಿಟ್ಟುಕೊಳ್ಳಿ.',
      ta: 'செயலில் உள்ள டெபிட் கார்டையும் அதன் PIN-ஐயும் தயாராக வைத்திருக்கவும்.',
    },
    MSG_THRUASIST: {
      type: 'I',
      en: `For a change by video call, choose it under “${menus.videoBanking.en}”.`,
      hi: `वीडियो कॉल से बदलने के लिए इसे “${menus.videoBanking.hi}” में चुनें।`,
      ka: `ವೀಡಿಯೊ ಕರೆಯ ಮೂಲಕ ಬದಲಾಯಿಸಲು “${menus.videoBanking.ka}” ಅಡಿಯಲ್ಲಿ ಇದನ್ನು ಆಯ್ಕೆಮಾಡಿ.`,
      ta: `வீடியோ அழைப்பில் மாற்ற, “${menus.videoBanking.ta}” என்பதில் இதைத் தேர்ந்தெடுக்கவும்.`,
    },
    ERR_NoDebitMapped_UnableToValidate: {
      type: 'E',
      en: 'This account has no active debit card. Please choose another.',
      hi: 'इस खाते पर कोई सक्रिय डेबिट कार्ड नहीं है। कृपया दूसरा खाता चुनें।',
      ka: 'ಈ ಖಾತೆಗೆ ಸಕ್ರಿಯ ಡೆಬಿಟ್ ಕಾರ್ಡ್ ಇಲ್ಲ. ಬೇರೆ ಖಾತೆ ಆಯ್ಕೆಮಾಡಿ.',
      ta: 'இந்தக் கணக்கில் செயலில் உள்ள டெபிட் கார்டு இல்லை. வேறொன்றைத் தேர்ந்தெடுக்கவும்.',
    },
    ERR_NoDebitToEmail: {
      type: 'I',
      en: 'This needs an active debit card for one of your accounts. You can also change the address by video call.',
      hi: 'इसके लिए आपके किसी खाते का सक्रिय डेबिट कार्ड चाहिए। आप वीडियो कॉल से भी ई-मेल पता बदल सकते हैं।',
      ka: 'ಇದಕ್ಕೆ ನಿಮ್ಮ ಯಾವುದಾದರೂ ಖಾತೆಯ ಸಕ್ರಿಯ ಡೆಬಿಟ್ ಕಾರ್ಡ್ ಬೇಕು. ವೀಡಿಯೊ ಕರೆಯ ಮೂಲಕವೂ ವಿಳಾಸ ಬದಲಾಯಿಸಬಹುದು.',
      ta: 'இதற்கு உங்கள் கணக்குகளில் ஒன்றின் செயலில் உள்ள டெபிட் கார்டு தேவை. வீடியோ அழைப்பிலும் முகவரியை மாற்றலாம்.',
    },
    MSG_VALIDYEAR: {
      type: 'E',
      en: 'Please enter the year with two digits, as on the card.',
      hi: 'कृपया वर्ष दो अंकों में दर्ज करें, जैसा कार्ड पर है।',
      ka: 'ಕಾರ್ಡ್‌ನಲ್ಲಿರುವಂತೆ ವರ್ಷವನ್ನು ಎರಡು ಅಂಕಿಗಳಲ್ಲಿ ನಮೂದಿಸಿ.',
      ta: 'கார்டில் உள்ளபடி ஆண்டை இரண்டு இலக்கங்களில் உள்ளிடவும்.',
    },
    LIT_PINVALID: {
      type: 'E',
      en: 'A PIN has 4 digits.',
      hi: 'PIN 4 अंकों का होता है।',
      ka: 'PIN ನಲ್ಲಿ 4 ಅಂಕಿಗಳಿರುತ್ತವೆ.',
      ta: 'PIN 4 இலக்கங்கள் கொண்டது.',
    },
    ERR_AUTHFAILED: {
      type: 'E',
      en: 'We could not check your card. Nothing has been changed; please try again later.',
      hi: 'हम आपका कार्ड जाँच नहीं सके। कुछ नहीं बदला गया है; कृपया बाद में फिर से प्रयास करें।',
      ka: 'ನಿಮ್ಮ ಕಾರ್ಡ್ ಪರಿಶೀಲಿಸಲಾಗಲಿಲ್ಲ. ಏನೂ ಬದಲಾಗಿಲ್ಲ; ನಂತರ ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
      ta: 'உங்கள் கார்டைச் சரிபார்க்க முடியவில்லை. எதுவும் மாற்றப்படவில்லை; பிறகு மீண்டும் முயற்சிக்கவும்.',
    },
    MSG_EmailUpdateSuccess: {
      type: 'I',
      en: 'Your e-mail address has been updated.',
      hi: 'आपका ई-मेल पता अपडेट हो गया है।',
      ka: 'ನಿಮ್ಮ ಇ-ಮೇಲ್ ವಿಳಾಸವನ್ನು ನವೀಕರಿಸಲಾಗಿದೆ.',
      ta: 'உங்கள் மின்னஞ்சல் முகவரி புதுப்பிக்கப்பட்டது.',
    },
    LIT_EmailUpdateFailure: {
      type: 'W',
      en: 'We do not know yet whether the address has changed. Open this page again to see which one is on record.',
      hi: 'बैंक ने बदलाव की पुष्टि नहीं की है। दर्ज ई-मेल पता देखने के लिए यह पेज फिर खोलें।',
      ka: 'ವಿಳಾಸ ಬದಲಾಗಿದೆಯೇ ಎಂದು ಇನ್ನೂ ತಿಳಿದಿಲ್ಲ. ದಾಖಲಾದ ವಿಳಾಸ ನೋಡಲು ಈ ಪುಟವನ್ನು ಮತ್ತೆ ತೆರೆಯಿರಿ.',
      ta: 'முகவரி மாறியதா என்பது இன்னும் தெரியவில்லை. எந்த முகவரி பதிவாகியுள்ளது என்பதைக் காண இந்தப் பக்கத்தை மீண்டும் திறக்கவும்.',
    },
  },
})
