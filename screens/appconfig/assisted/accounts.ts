/*
 * Supplies the wording for account requests made with assistance: closing an account, activating a
 * dormant one and closing an overdraft against a deposit. The terms of each request go through
 * termsFiles, which gets a name, the text in four languages and the caption byCall, and its result
 * is spread into datafiles. Literals and messages are plain entries under their codes. Wording
 * that other screens' texts already hold is taken from there, so a change to it there shows here
 * as well.
 */
import { feature } from '#page'
import { texts } from '../../assisted/texts'
import { termsFiles } from '../../shared/requests/terms'
import { texts as accounts } from '../../shared/accounts/texts'

/**
 * The three termsFiles results land in one object, so their names must differ or a later one
 * replaces an earlier one. In the messages, type 'C' marks the one question, 'I' the one that
 * reports that there is nothing to activate, and 'E' those about a choice or an entry to correct.
 * MSG_CLOSE_ACCOUNT has two <#> marks, and each translation puts the account first and the
 * balance's destination second; keep that order, since the marks themselves look alike.
 * MRV_CASA_Validation spells out a rule, first digit 1 or 2, so it must change together with the
 * check that it explains.
 */
export default feature({
  datafiles: {
    ...termsFiles(
      'AssAccClosureReqTC',
      {
        en: 'Charges that are due are taken before the balance is paid out as you have said. Unused cheques and cards of the account must be destroyed.',
        hi: 'देय शुल्क काटने के बाद शेष राशि आपके बताए अनुसार दी जाएगी। खाते के बचे हुए चेक और कार्ड नष्ट करने होंगे।',
        ka: 'ಬಾಕಿ ಶುಲ್ಕಗಳನ್ನು ಕಳೆದು ಉಳಿದ ಮೊತ್ತವನ್ನು ನೀವು ತಿಳಿಸಿದಂತೆ ಪಾವತಿಸಲಾಗುತ್ತದೆ. ಖಾತೆಯ ಬಳಸದ ಚೆಕ್‌ಗಳು ಮತ್ತು ಕಾರ್ಡ್‌ಗಳನ್ನು ನಾಶಪಡಿಸಬೇಕು.',
        ta: 'நிலுவைக் கட்டணங்களைக் கழித்த பின் இருப்பு நீங்கள் கூறியபடி செலுத்தப்படும். கணக்கின் பயன்படுத்தாத காசோலைகளையும் கார்டுகளையும் அழிக்க வேண்டும்.',
      },
      texts.byCall,
    ),
    ...termsFiles(
      'AssDormtAccActivationTC',
      {
        en: 'The account becomes active once the bank has checked your identity again.',
        hi: 'बैंक द्वारा आपकी पहचान दोबारा जाँचने के बाद खाता सक्रिय होगा।',
        ka: 'ಬ್ಯಾಂಕ್ ನಿಮ್ಮ ಗುರುತನ್ನು ಮತ್ತೆ ಪರಿಶೀಲಿಸಿದ ನಂತರ ಖಾತೆ ಸಕ್ರಿಯವಾಗುತ್ತದೆ.',
        ta: 'வங்கி உங்கள் அடையாளத்தை மீண்டும் சரிபார்த்த பிறகு கணக்கு செயல்படும்.',
      },
      texts.byCall,
    ),
    ...termsFiles(
      'AssOverDraftAgainstFDClosureTC',
      {
        en: 'The overdraft is closed once the amount used and its interest are repaid.',
        hi: 'इस्तेमाल की गई राशि और उसका ब्याज चुकाने पर ओवरड्राफ़्ट बंद होगा।',
        ka: 'ಬಳಸಿದ ಮೊತ್ತ ಮತ್ತು ಅದರ ಬಡ್ಡಿ ತೀರಿಸಿದ ನಂತರ ಓವರ್‌ಡ್ರಾಫ್ಟ್ ಅನ್ನು ಮುಚ್ಚಲಾಗುತ್ತದೆ.',
        ta: 'பயன்படுத்திய தொகையும் அதன் வட்டியும் செலுத்தப்பட்டதும் ஓவர்டிராஃப்ட் மூடப்படும்.',
      },
      texts.byCall,
    ),
  },
  literals: { LIT_CLOSURE_BY_DRAFT: texts.draft },
  messages: {
    CRCBR_ERR_ACCNO: { type: 'E', ...accounts.chooseAccount },
    MSG_CLOSE_ACCOUNT: {
      type: 'C',
      en: 'Do you want to close account <#>? It cannot be opened again. Its balance goes here: <#>.',
      hi: 'क्या आप खाता <#> बंद करना चाहते हैं? यह दोबारा नहीं खुल सकता। इसकी शेष राशि यहाँ जाएगी: <#>',
      ka: 'ಖಾತೆ <#> ಅನ್ನು ಮುಚ್ಚಲು ಬಯಸುತ್ತೀರಾ? ಅದನ್ನು ಮತ್ತೆ ತೆರೆಯಲಾಗದು. ಅದರ ಬ್ಯಾಲೆನ್ಸ್ ಇಲ್ಲಿಗೆ ಹೋಗುತ್ತದೆ: <#>.',
      ta: 'கணக்கு <#>-ஐ மூட விரும்புகிறீர்களா? அதை மீண்டும் திறக்க இயலாது. அதன் இருப்பு இங்கே செல்லும்: <#>.',
    },
    MSG_NOT_FOR_ACCOUNT: {
      type: 'E',
      en: 'The bank does not offer you this for the account that you have chosen. Please choose another, or ask your branch.',
      hi: 'आपके चुने हुए खाते पर बैंक आपको यह सेवा नहीं देता। कृपया दूसरा चुनें या अपनी शाखा से पूछें।',
      ka: 'ನೀವು ಆಯ್ಕೆಮಾಡಿದ ಖಾತೆಗೆ ಬ್ಯಾಂಕ್ ಈ ಸೇವೆ ನೀಡುವುದಿಲ್ಲ. ದಯವಿಟ್ಟು ಬೇರೊಂದನ್ನು ಆಯ್ಕೆಮಾಡಿ ಅಥವಾ ನಿಮ್ಮ ಶಾಖೆಯನ್ನು ಸಂಪರ್ಕಿಸಿ.',
      ta: 'நீங்கள் தேர்ந்தெடுத்த கணக்கிற்கு வங்கி இச்சேவையை உங்களுக்கு வழங்கவில்லை. வேறொன்றைத் தேர்ந்தெடுக்கவும், அல்லது உங்கள் கிளையைத் தொடர்புகொள்ளவும்.',
    },
    MRV_DORMANT_ACCOUNT: {
      type: 'I',
      en: 'None of your savings or current accounts is dormant.',
      hi: 'आपका कोई भी बचत या चालू खाता निष्क्रिय नहीं है।',
      ka: 'ನಿಮ್ಮ ಯಾವುದೇ ಉಳಿತಾಯ ಅಥವಾ ಚಾಲ್ತಿ ಖಾತೆ ನಿಷ್ಕ್ರಿಯವಾಗಿಲ್ಲ.',
      ta: 'உங்கள் சேமிப்பு அல்லது நடப்புக் கணக்கு எதுவும் செயலற்றதாக இல்லை.',
    },
    MRV_ENTER_REASON: {
      type: 'E',
      en: 'Please enter the reason.',
      hi: 'कृपया कारण दर्ज करें।',
      ka: 'ದಯವಿಟ್ಟು ಕಾರಣವನ್ನು ನಮೂದಿಸಿ.',
      ta: 'காரணத்தை உள்ளிடவும்.',
    },
    mrv_accountclosure_val: {
      type: 'E',
      en: 'Please tell us why you are closing the account.',
      hi: 'कृपया बताएँ कि आप खाता क्यों बंद कर रहे हैं।',
      ka: 'ಖಾತೆಯನ್ನು ಏಕೆ ಮುಚ್ಚುತ್ತಿದ್ದೀರಿ ಎಂದು ದಯವಿಟ್ಟು ತಿಳಿಸಿ.',
      ta: 'கணக்கை ஏன் மூடுகிறீர்கள் என்று தெரிவிக்கவும்.',
    },
    POPMSG_ID_318: {
      type: 'E',
      en: 'Please choose where the balance is to go.',
      hi: 'कृपया चुनें कि शेष राशि कहाँ जाए।',
      ka: 'ಬ್ಯಾಲೆನ್ಸ್ ಎಲ್ಲಿಗೆ ಹೋಗಬೇಕೆಂದು ದಯವಿಟ್ಟು ಆಯ್ಕೆಮಾಡಿ.',
      ta: 'இருப்பு எங்கே செல்ல வேண்டும் என்று தேர்ந்தெடுக்கவும்.',
    },
    MRV_CASA_Validation: {
      type: 'E',
      en: 'The number of a savings or current account begins with 1 or 2.',
      hi: 'बचत या चालू खाते की संख्या 1 या 2 से शुरू होती है।',
      ka: 'ಉಳಿತಾಯ ಅಥವಾ ಚಾಲ್ತಿ ಖಾತೆಯ ಸಂಖ್ಯೆ 1 ಅಥವಾ 2ರಿಂದ ಆರಂಭವಾಗುತ್ತದೆ.',
      ta: 'சேமிப்பு அல்லது நடப்புக் கணக்கின் எண் 1 அல்லது 2-இல் தொடங்கும்.',
    },
    mrv_account_valid: {
      type: 'E',
      en: 'The balance cannot go to this account. Please enter another.',
      hi: 'शेष राशि इस खाते में नहीं जा सकती। कृपया दूसरा खाता दर्ज करें।',
      ka: 'ಬ್ಯಾಲೆನ್ಸ್ ಈ ಖಾತೆಗೆ ಹೋಗಲಾರದು. ದಯವಿಟ್ಟು ಬೇರೊಂದನ್ನು ನಮೂದಿಸಿ.',
      ta: 'இருப்பை இந்தக் கணக்கிற்கு அனுப்ப இயலாது. வேறொன்றை உள்ளிடவும்.',
    },
  },
})
