/*
 * Supplies the four-language wording for bill payments, recharges and the handling of billers.
 * Labels come from three places: the category table, the shared `texts` and `paymentTitles`, and
 * wording written out here. Messages are keyed by code, and where several codes mean the same to
 * the customer they point to one of three shared objects defined first. The messages keep apart
 * what failed, what was declined and what may have happened after all; BILLER-CHANGE-UNKNOWN sends
 * the customer to the list of billers because the change may already have been made.
 */
import { feature, type MessageSource } from '#page'
import { categories } from '../bills/categories'
import { texts } from '../bills/texts'
import { paymentTitles } from '../shared/payments/titles'

/**
 * Four message codes share this one object, so new wording here reaches all of them. A code that
 * needs its own text must get its own object; changing a property through one code would change it
 * for the other three too. It stands for no answer at all, as against `unclear`, where an answer
 * did come.
 */
const unreachable: MessageSource = {
  type: 'E',
  en: 'The service did not answer. Please try again later.',
  hi: 'सेवा से उत्तर नहीं मिला। कृपया बाद में फिर से प्रयास करें।',
  ka: 'ಸೇವೆಯಿಂದ ಉತ್ತರ ಬರಲಿಲ್ಲ. ದಯವಿಟ್ಟು ನಂತರ ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
  ta: 'சேவையிடமிருந்து பதில் வரவில்லை. பிறகு மீண்டும் முயற்சிக்கவும்.',
}
/**
 * Shared by two codes. Unlike `unreachable`, it does not invite the customer to try again: an
 * unclear answer leaves open whether the request was carried out, so adding such an invitation
 * could lead to the same thing being done twice.
 */
const unclear: MessageSource = {
  type: 'E',
  en: 'The service gave no clear answer.',
  hi: 'सेवा से कोई स्पष्ट उत्तर नहीं मिला।',
  ka: 'ಸೇವೆಯಿಂದ ಸ್ಪಷ್ಟ ಉತ್ತರ ಬರಲಿಲ್ಲ.',
  ta: 'சேவையிடமிருந்து தெளிவான பதில் வரவில்லை.',
}
/**
 * Shared by five codes, which thus look the same to the customer; telling them apart takes the
 * code, not the text. It concerns signing in to the bill-payment network, and names the branch as
 * a second way because trying again may not help.
 */
const notLetIn: MessageSource = {
  type: 'E',
  en: 'The bill-payment network could not sign you in. Please try again later, or ask your branch.',
  hi: 'बिल भुगतान नेटवर्क आपको साइन इन नहीं कर सका। कृपया बाद में फिर से प्रयास करें या अपनी शाखा से संपर्क करें।',
  ka: 'ಬಿಲ್ ಪಾವತಿ ಜಾಲಕ್ಕೆ ನಿಮ್ಮನ್ನು ಸೈನ್ ಇನ್ ಮಾಡಲಾಗಲಿಲ್ಲ. ದಯವಿಟ್ಟು ನಂತರ ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ ಅಥವಾ ನಿಮ್ಮ ಶಾಖೆಯನ್ನು ಸಂಪರ್ಕಿಸಿ.',
  ta: 'பில் செலுத்தும் வலையமைப்பில் உங்களை உள்நுழைக்க முடியவில்லை. பிறகு மீண்டும் முயற்சிக்கவும் அல்லது உங்கள் கிளையைத் தொடர்புகொள்ளவும்.',
}

/**
 * Category names are lower-cased to make keys, so a category 'Water' would be found under 'water',
 * and a lookup must lower-case its name too. Names that differ only in case would share a key, and
 * the last would win. POPMSG_ID_97 ends with a space and POPMSG_ID_77 begins with one, so that a
 * number fits between them: "The biller with the registration number 123 has been deleted."
 * Trimming either would run the words together. POPMSG_ID_169 lacks the leading space.
 * PAID-MEANWHILE has the amount before the reference in all four languages; a translation must
 * keep that order.
 */
export default feature({
  literals: {
    // Read by `categoryName`.
    ...Object.fromEntries(Object.entries(categories).map(([name, { label }]) => [name.toLowerCase(), label])),
    LIT_bbps: texts.network,
    LIT_GST: texts.gst,
    LIT_BillNest: paymentTitles.myBills,
    LIT_PAYMENTHISTORY: paymentTitles.billHistory,
    LIT_MOBILE: texts.mobile,
    LIT_DTH: texts.dth,
    LIT_DATACARD: texts.dataCard,
    LIT_RECHARGEHISTORY: paymentTitles.rechargeHistory,
    LIT_SELECT_CATEGORY: texts.chooseCategory,
    LIT_ADD_DETCS: { en: 'Enter the details', hi: 'विवरण दर्ज करें', ka: 'ವಿವರಗಳನ್ನು ನಮೂದಿಸಿ', ta: 'விவரங்களை உள்ளிடவும்' },
    LIT_MRV_LITCODE_6: { en: 'Pay a bill', hi: 'बिल चुकाएँ', ka: 'ಬಿಲ್ ಪಾವತಿಸಿ', ta: 'பில் செலுத்து' },
    LIT_SUCCESS: { en: 'Successful', hi: 'सफल', ka: 'ಯಶಸ್ವಿ', ta: 'வெற்றி' },
    LIT_PAYMENT_PENDING: { en: 'Pending', hi: 'लंबित', ka: 'ಬಾಕಿ ಇದೆ', ta: 'நிலுவையில்' },
    LIT_PAYMENT_FAILED: { en: 'Failed', hi: 'असफल', ka: 'ವಿಫಲ', ta: 'தோல்வி' },
  },
  messages: {
    POPMSG_ID_192: unreachable,
    POPMSG_ID_343: unreachable,
    POPMSG_ID_132: unreachable,
    POPMSG_ID_290: unreachable,
    POPMSG_ID_189: unclear,
    POPMSG_ID_340: unclear,
    POPMSG_ID_113: notLetIn,
    POPMSG_ID_148: notLetIn,
    POPMSG_ID_135: notLetIn,
    POPMSG_ID_94: notLetIn,
    POPMSG_ID_321: notLetIn,
    'BILLER-NOT-CHOSEN': { type: 'E', ...texts.chooseBiller },
    'PAID-MEANWHILE': {
      type: 'S',
      en: 'The bank has carried out your payment of ₹<#>. Reference: <#>',
      hi: 'बैंक ने आपका ₹<#> का भुगतान कर दिया है। संदर्भ संख्या: <#>',
      ka: 'ಬ್ಯಾಂಕ್ ನಿಮ್ಮ ₹<#> ಪಾವತಿಯನ್ನು ಮಾಡಿದೆ. ಉಲ್ಲೇಖ ಸಂಖ್ಯೆ: <#>',
      ta: 'வங்கி உங்கள் ₹<#> தொகையைச் செலுத்திவிட்டது. குறிப்பு எண்: <#>',
    },
    POPMSG_ID_329: {
      type: 'I',
      en: 'Your browser has blocked the new window. Please allow pop-up windows for this site.',
      hi: 'आपके ब्राउज़र ने नई विंडो रोक दी है। कृपया इस साइट के लिए पॉप-अप की अनुमति दें।',
      ka: 'ನಿಮ್ಮ ಬ್ರೌಸರ್ ಹೊಸ ವಿಂಡೋವನ್ನು ತಡೆದಿದೆ. ದಯವಿಟ್ಟು ಈ ತಾಣಕ್ಕೆ ಪಾಪ್-ಅಪ್‌ಗಳನ್ನು ಅನುಮತಿಸಿ.',
      ta: 'உங்கள் உலாவி புதிய சாளரத்தைத் தடுத்துள்ளது. இந்தத் தளத்திற்கு பாப்-அப்களை அனுமதிக்கவும்.',
    },
    POPMSG_ID_142: {
      type: 'E',
      en: 'The request was declined, and no reason was given.',
      hi: 'अनुरोध अस्वीकार कर दिया गया और कोई कारण नहीं बताया गया।',
      ka: 'ವಿನಂತಿಯನ್ನು ತಿರಸ್ಕರಿಸಲಾಗಿದೆ; ಕಾರಣವನ್ನು ತಿಳಿಸಿಲ್ಲ.',
      ta: 'கோரிக்கை நிராகரிக்கப்பட்டது; காரணம் தெரிவிக்கப்படவில்லை.',
    },
    POPMSG_ID_260: {
      type: 'E',
      en: 'Please choose a category that has billers.',
      hi: 'कृपया ऐसी श्रेणी चुनें जिसमें बिलर हों।',
      ka: 'ದಯವಿಟ್ಟು ಬಿಲ್ಲರ್‌ಗಳಿರುವ ವರ್ಗವನ್ನು ಆಯ್ಕೆಮಾಡಿ.',
      ta: 'பில்லர்கள் உள்ள வகையைத் தேர்ந்தெடுக்கவும்.',
    },
    POPMSG_ID_251: {
      type: 'E',
      en: 'A nickname may hold English letters, digits, spaces and these signs: ( ) * + , - . / : ?',
      hi: 'निकनेम में अंग्रेज़ी अक्षर, अंक, स्पेस और ये चिह्न हो सकते हैं: ( ) * + , - . / : ?',
      ka: 'ಅಡ್ಡಹೆಸರಿನಲ್ಲಿ ಇಂಗ್ಲಿಷ್ ಅಕ್ಷರಗಳು, ಅಂಕಿಗಳು, ಖಾಲಿ ಜಾಗ ಮತ್ತು ಈ ಚಿಹ್ನೆಗಳು ಇರಬಹುದು: ( ) * + , - . / : ?',
      ta: 'செல்லப்பெயரில் ஆங்கில எழுத்துகள், எண்கள், இடைவெளிகள், இந்தக் குறிகள் இருக்கலாம்: ( ) * + , - . / : ?',
    },
    'BILLER-VALUE-REFUSED': {
      type: 'E',
      en: 'The biller cannot take this entry. Please compare it with your bill.',
      hi: 'बिलर यह जानकारी स्वीकार नहीं कर सकता। कृपया अपने बिल से मिलाएँ।',
      ka: 'ಬಿಲ್ಲರ್ ಈ ವಿವರವನ್ನು ಸ್ವೀಕರಿಸುವುದಿಲ್ಲ. ದಯವಿಟ್ಟು ನಿಮ್ಮ ಬಿಲ್‌ನೊಂದಿಗೆ ಹೋಲಿಸಿ.',
      ta: 'இந்த விவரத்தை பில்லர் ஏற்காது. உங்கள் பில்லுடன் ஒப்பிட்டுப் பார்க்கவும்.',
    },
    'BILLER-CHANGE-UNKNOWN': {
      type: 'W',
      en: 'The change may have been made. Please look at the list of your billers first.',
      hi: 'हो सकता है कि बदलाव हो गया हो। कृपया पहले अपने बिलरों की सूची देखें।',
      ka: 'ಬದಲಾವಣೆ ಆಗಿರಬಹುದು. ದಯವಿಟ್ಟು ಮೊದಲು ನಿಮ್ಮ ಬಿಲ್ಲರ್‌ಗಳ ಪಟ್ಟಿಯನ್ನು ನೋಡಿ.',
      ta: 'மாற்றம் செய்யப்பட்டிருக்கலாம். முதலில் உங்கள் பில்லர் பட்டியலைப் பார்க்கவும்.',
    },
    'MRV-BP-DB': {
      type: 'C',
      en: 'Do you want to delete the biller <#> from your list?',
      hi: 'क्या आप बिलर <#> को अपनी सूची से हटाना चाहते हैं?',
      ka: 'ಬಿಲ್ಲರ್ <#> ಅನ್ನು ನಿಮ್ಮ ಪಟ್ಟಿಯಿಂದ ಅಳಿಸಬೇಕೇ?',
      ta: 'பில்லர் <#>-ஐ உங்கள் பட்டியலிலிருந்து நீக்க வேண்டுமா?',
    },
    POPMSG_ID_97: {
      type: 'S',
      en: 'The biller with the registration number ',
      hi: 'इस पंजीकरण संख्या वाला बिलर: ',
      ka: 'ಈ ನೋಂದಣಿ ಸಂಖ್ಯೆಯ ಬಿಲ್ಲರ್: ',
      ta: 'இந்தப் பதிவு எண்ணுடைய பில்லர்: ',
    },
    POPMSG_ID_77: { type: 'S', en: ' has been deleted.', hi: ' हटा दिया गया है।', ka: ' ಅಳಿಸಲಾಗಿದೆ.', ta: ' நீக்கப்பட்டது.' },
    POPMSG_ID_169: { type: 'S', en: 'has been deleted.', hi: 'हटा दिया गया है।', ka: 'ಅಳಿಸಲಾಗಿದೆ.', ta: 'நீக்கப்பட்டது.' },
    POPMSG_ID_181: {
      type: 'C',
      en: 'Nothing is due to this biller. Do you want to pay an amount in advance?',
      hi: 'इस बिलर का कोई बकाया नहीं है। क्या आप अग्रिम भुगतान करना चाहते हैं?',
      ka: 'ಈ ಬಿಲ್ಲರ್‌ಗೆ ಯಾವುದೇ ಬಾಕಿ ಇಲ್ಲ. ಮುಂಗಡವಾಗಿ ಪಾವತಿಸಬೇಕೇ?',
      ta: 'இந்த பில்லருக்கு நிலுவை எதுவும் இல்லை. முன்பணம் செலுத்த விரும்புகிறீர்களா?',
    },
    'BILL-NONE-DUE': {
      type: 'I',
      en: 'No bill is due, and this biller takes no payment without one.',
      hi: 'कोई बिल बकाया नहीं है, और यह बिलर बिना बिल के भुगतान नहीं लेता।',
      ka: 'ಯಾವುದೇ ಬಿಲ್ ಬಾಕಿ ಇಲ್ಲ; ಈ ಬಿಲ್ಲರ್ ಬಿಲ್ ಇಲ್ಲದೆ ಪಾವತಿ ಸ್ವೀಕರಿಸುವುದಿಲ್ಲ.',
      ta: 'நிலுவை பில் எதுவும் இல்லை; இந்த பில்லர் பில் இல்லாமல் பணம் ஏற்காது.',
    },
    POPMSG_ID_344: {
      type: 'E',
      en: 'Please enter an amount above zero.',
      hi: 'कृपया शून्य से अधिक राशि दर्ज करें।',
      ka: 'ದಯವಿಟ್ಟು ಸೊನ್ನೆಗಿಂತ ಹೆಚ್ಚಿನ ಮೊತ್ತವನ್ನು ನಮೂದಿಸಿ.',
      ta: 'பூஜ்ஜியத்திற்கு மேற்பட்ட தொகையை உள்ளிடவும்.',
    },
    POPMSG_ID_234: {
      type: 'E',
      en: 'This OTP is not correct. Please enter it again.',
      hi: 'यह OTP सही नहीं है। कृपया फिर से दर्ज करें।',
      ka: 'ಈ OTP ಸರಿಯಾಗಿಲ್ಲ. ದಯವಿಟ್ಟು ಮತ್ತೆ ನಮೂದಿಸಿ.',
      ta: 'இந்த OTP சரியில்லை. மீண்டும் உள்ளிடவும்.',
    },
  },
})
