/*
 * Collects what customers read when they register a demat account, apply for shares in a public
 * offer, and change or withdraw an order. The terms are written paragraph by paragraph with their
 * languages together, and the export regroups them into one data file per document and language.
 * Titles come from the shared service names, so menus and pages agree. The mark <#> stands where a
 * value is filled in; the question about withdrawing an order has two, and each translation must
 * keep them in the same order, with the application number last.
 */
import { feature, type Text } from '#page'
import { texts } from '../ipo/texts'
import { serviceNames } from '../shared/menus/service-names'

/**
 * Each key is the first part of a file name and each list holds the paragraphs in reading order.
 * Registration is about whose account it is and whether its numbers are right; applying is about
 * money and risk. The promise about money is exact: if the highest bid is worth ₹15,000 and shares
 * for ₹10,000 are allotted, ₹15,000 is blocked, ₹10,000 is debited and ₹5,000 is released. Keys
 * are typed as plain strings, so the compiler does not notice a misspelt file name.
 */
const terms: Readonly<Record<string, readonly Text[]>> = {
  TCIPOREG: [
    {
      en: 'The demat account must be your own, with the PAN that the bank has on record.',
      hi: 'डीमैट खाता आपका अपना होना चाहिए और उसी PAN पर होना चाहिए जो बैंक में दर्ज है।',
      ka: 'ಡಿಮ್ಯಾಟ್ ಖಾತೆ ನಿಮ್ಮದೇ ಆಗಿರಬೇಕು ಮತ್ತು ಬ್ಯಾಂಕ್‌ನಲ್ಲಿ ದಾಖಲಾದ PAN ನಲ್ಲಿರಬೇಕು.',
      ta: 'டிமேட் கணக்கு உங்களுடையதாகவும், வங்கியில் பதிவான PAN-இல் உள்ளதாகவும் இருக்க வேண்டும்.',
    },
    {
      en: 'Please check the DP ID and the client ID: an application with wrong ones can be rejected.',
      hi: 'कृपया डीपी आईडी और क्लाइंट आईडी जाँच लें: गलत होने पर आवेदन अस्वीकार हो सकता है।',
      ka: 'ಡಿಪಿ ಐಡಿ ಮತ್ತು ಕ್ಲೈಂಟ್ ಐಡಿ ಪರಿಶೀಲಿಸಿ: ತಪ್ಪಿದ್ದರೆ ಅರ್ಜಿ ತಿರಸ್ಕೃತವಾಗಬಹುದು.',
      ta: 'டிபி ஐடியையும் கிளையன்ட் ஐடியையும் சரிபார்க்கவும்: தவறாக இருந்தால் விண்ணப்பம் நிராகரிக்கப்படலாம்.',
    },
  ],
  TCIPOAPPLY: [
    {
      en: 'You allow the bank to block the value of your highest bid, and to debit the price of the shares that are allotted. The rest is released.',
      hi: 'आप बैंक को अपनी सबसे बड़ी बोली की राशि ब्लॉक करने और आवंटित शेयरों का मूल्य काटने की अनुमति देते हैं। बाकी राशि मुक्त कर दी जाती है।',
      ka: 'ನಿಮ್ಮ ಅತಿ ದೊಡ್ಡ ಬಿಡ್‌ನ ಮೊತ್ತವನ್ನು ಬ್ಲಾಕ್ ಮಾಡಲು ಮತ್ತು ಹಂಚಿಕೆಯಾದ ಷೇರುಗಳ ಬೆಲೆಯನ್ನು ಕಡಿತಗೊಳಿಸಲು ನೀವು ಬ್ಯಾಂಕ್‌ಗೆ ಅನುಮತಿ ನೀಡುತ್ತೀರಿ. ಉಳಿದದ್ದು ಬಿಡುಗಡೆಯಾಗುತ್ತದೆ.',
      ta: 'உங்கள் மிக உயர்ந்த விலைக்கேட்பின் தொகையை முடக்கவும், ஒதுக்கப்படும் பங்குகளின் விலையைப் பற்று வைக்கவும் வங்கியை அனுமதிக்கிறீர்கள். மீதி விடுவிக்கப்படும்.',
    },
    {
      en: 'You have read the prospectus of the issue. The bank does not decide on the allotment, and shares can lose value.',
      hi: 'आपने इश्यू का प्रॉस्पेक्टस पढ़ लिया है। आवंटन बैंक तय नहीं करता, और शेयरों का मूल्य घट सकता है।',
      ka: 'ನೀವು ಇಶ್ಯೂನ ಪ್ರಾಸ್ಪೆಕ್ಟಸ್ ಓದಿದ್ದೀರಿ. ಹಂಚಿಕೆಯನ್ನು ಬ್ಯಾಂಕ್ ನಿರ್ಧರಿಸುವುದಿಲ್ಲ, ಷೇರುಗಳ ಮೌಲ್ಯ ಕುಸಿಯಬಹುದು.',
      ta: 'வெளியீட்டின் தகவல் அறிக்கையைப் படித்துவிட்டீர்கள். ஒதுக்கீட்டை வங்கி முடிவு செய்வதில்லை; பங்குகளின் மதிப்பு குறையலாம்.',
    },
  ],
}
/**
 * Links the language keys of a text to the endings of file names. The export pairs each document
 * with each ending: TCIPOREG and hi give TCIPOREGHindi, holding the two Hindi paragraphs in their
 * order, and two documents in four languages make eight files. The inner map returns a list of
 * pairs per document, and flatMap joins these lists, because Object.fromEntries needs the pairs
 * themselves. Object.entries types the language as a plain string, hence the cast. The key ka
 * means Kannada here, although the ISO 639-1 code for it is kn.
 */
const endings = { en: '', hi: 'Hindi', ka: 'Kannada', ta: 'Tamil' } as const

/** What customers are told about public offers of shares. */
export default feature({
  datafiles: Object.fromEntries(
    Object.entries(terms).flatMap(([file, paragraphs]) =>
      Object.entries(endings).map(([language, ending]) => [
        file + ending,
        paragraphs.map((text) => text[language as keyof typeof endings]),
      ]),
    ),
  ),
  literals: {
    LIT_IPO_Registration: serviceNames.ipoRegister,
    LIT_IPO_Apply: serviceNames.ipoApply,
    LIT_IPO_OrderHistory: serviceNames.ipoOrders,
    LIT_IPO_CHANGE: texts.change,
    LIT_SUCCESSS: {
      en: 'Your demat account is registered',
      hi: 'आपका डीमैट खाता पंजीकृत हो गया है',
      ka: 'ನಿಮ್ಮ ಡಿಮ್ಯಾಟ್ ಖಾತೆ ನೋಂದಣಿಯಾಗಿದೆ',
      ta: 'உங்கள் டிமேட் கணக்கு பதிவானது',
    },
    LIT_IPO_OrderPlacedSuccessfully: {
      en: 'Your order is placed',
      hi: 'आपका ऑर्डर दर्ज हो गया',
      ka: 'ನಿಮ್ಮ ಐಪಿಒ ಅರ್ಜಿ ದಾಖಲಾಗಿದೆ',
      ta: 'உங்கள் ஆர்டர் பதிவானது',
    },
    LIT_IPO_OrderModifiedSuccessfully: {
      en: 'Your order is changed',
      hi: 'आपका ऑर्डर बदल दिया गया',
      ka: 'ನಿಮ್ಮ ಐಪಿಒ ಅರ್ಜಿ ಬದಲಾಗಿದೆ',
      ta: 'உங்கள் ஆர்டர் மாற்றப்பட்டது',
    },
    LIT_IPO_LEAST: { en: '<#> shares', hi: '<#> शेयर', ka: '<#> ಷೇರುಗಳು', ta: '<#> பங்குகள்' },
    LIT_IPO_CUTOFF: { en: 'cut-off', hi: 'कट-ऑफ़', ka: 'ಕಟ್-ಆಫ್', ta: 'கட்-ஆஃப்' },
    LIT_IPO_ORDERED: { en: 'Ordered', hi: 'ऑर्डर दिया गया', ka: 'ಅರ್ಜಿ ದಾಖಲಾಗಿದೆ', ta: 'பதிவானது' },
    LIT_IPO_EXECUTED: { en: 'Executed', hi: 'निष्पादित', ka: 'ಪ್ರಕ್ರಿಯೆ ಮುಗಿದಿದೆ', ta: 'நிறைவேறியது' },
    LIT_IPO_REJECTED: { en: 'Rejected', hi: 'अस्वीकृत', ka: 'ತಿರಸ್ಕರಿಸಲಾಗಿದೆ', ta: 'நிராகரிக்கப்பட்டது' },
    LIT_IPO_CATEGORY_12: {
      en: 'Non-institutional bidder',
      hi: 'गैर-संस्थागत बोलीदाता',
      ka: 'ಸಾಂಸ್ಥಿಕೇತರ ಬಿಡ್‌ದಾರರು',
      ta: 'நிறுவனம் சாரா முதலீட்டாளர்',
    },
    LIT_IPO_CATEGORY_12_NOTE: {
      en: 'Individuals, NRIs and HUFs, above ₹2 lakh',
      hi: 'व्यक्ति, NRI और HUF, ₹2 लाख से अधिक',
      ka: 'ವ್ಯಕ್ತಿಗಳು, NRI ಮತ್ತು HUF, ₹2 ಲಕ್ಷಕ್ಕಿಂತ ಹೆಚ್ಚು',
      ta: 'தனிநபர், NRI, HUF; ₹2 லட்சத்துக்கு மேல்',
    },
    LIT_IPO_CATEGORY_21: {
      en: 'Retail individual bidder',
      hi: 'खुदरा व्यक्तिगत बोलीदाता',
      ka: 'ರಿಟೇಲ್ ವೈಯಕ್ತಿಕ ಬಿಡ್‌ದಾರರು',
      ta: 'சில்லறைத் தனிநபர் முதலீட்டாளர்',
    },
    LIT_IPO_CATEGORY_21_NOTE: {
      en: 'Individuals, NRIs and HUFs, up to ₹2 lakh',
      hi: 'व्यक्ति, NRI और HUF, ₹2 लाख तक',
      ka: 'ವ್ಯಕ್ತಿಗಳು, NRI ಮತ್ತು HUF, ₹2 ಲಕ್ಷದವರೆಗೆ',
      ta: 'தனிநபர், NRI, HUF; ₹2 லட்சம் வரை',
    },
    LIT_IPO_CATEGORY_22: { en: 'Eligible employee', hi: 'पात्र कर्मचारी', ka: 'ಅರ್ಹ ಉದ್ಯೋಗಿ', ta: 'தகுதியுள்ள ஊழியர்' },
    LIT_IPO_CATEGORY_22_NOTE: {
      en: 'The company’s employees, up to ₹5 lakh',
      hi: 'कंपनी के कर्मचारी, ₹5 लाख तक',
      ka: 'ಕಂಪನಿಯ ಉದ್ಯೋಗಿಗಳು, ₹5 ಲಕ್ಷದವರೆಗೆ',
      ta: 'நிறுவன ஊழியர்கள், ₹5 லட்சம் வரை',
    },
    LIT_IPO_CATEGORY_23: {
      en: 'Eligible shareholder',
      hi: 'पात्र शेयरधारक',
      ka: 'ಅರ್ಹ ಷೇರುದಾರರು',
      ta: 'தகுதியுள்ள பங்குதாரர்',
    },
    LIT_IPO_CATEGORY_23_NOTE: {
      en: 'Shareholders, up to ₹2 lakh',
      hi: 'शेयरधारक, ₹2 लाख तक',
      ka: 'ಷೇರುದಾರರು, ₹2 ಲಕ್ಷದವರೆಗೆ',
      ta: 'பங்குதாரர்கள், ₹2 லட்சம் வரை',
    },
    LIT_IPO_CATEGORY_24: { en: 'Policy holder', hi: 'पॉलिसीधारक', ka: 'ಪಾಲಿಸಿದಾರರು', ta: 'பாலிசிதாரர்' },
    LIT_IPO_CATEGORY_24_NOTE: {
      en: 'The company’s policy holders, up to ₹2 lakh',
      hi: 'कंपनी के पॉलिसीधारक, ₹2 लाख तक',
      ka: 'ಕಂಪನಿಯ ಪಾಲಿಸಿದಾರರು, ₹2 ಲಕ್ಷದವರೆಗೆ',
      ta: 'நிறுவனப் பாலிசிதாரர்கள், ₹2 லட்சம் வரை',
    },
  },
  messages: {
    POPMSG_ID_IPO_1: {
      type: 'I',
      en: 'IPO services are not open to minors, nor with an NRE or NRO account or one that you operate for somebody else.',
      hi: 'आईपीओ सेवाएँ नाबालिगों के लिए, NRE या NRO खाते से, या किसी और की ओर से चलाए जा रहे खाते से उपलब्ध नहीं हैं।',
      ka: 'ಅಪ್ರಾಪ್ತರಿಗೆ, NRE ಅಥವಾ NRO ಖಾತೆಗೆ, ಅಥವಾ ಬೇರೆಯವರ ಪರವಾಗಿ ನೀವು ನಡೆಸುವ ಖಾತೆಗೆ ಐಪಿಒ ಸೇವೆಗಳು ಲಭ್ಯವಿಲ್ಲ.',
      ta: 'மைனர்களுக்கும், NRE, NRO கணக்குகளுக்கும், பிறருக்காக நீங்கள் இயக்கும் கணக்குக்கும் ஐபிஓ சேவைகள் கிடையாது.',
    },
    POPMSG_ID_500: {
      type: 'I',
      en: 'This needs a savings or current account that is open and in regular use. Please choose another or ask your branch.',
      hi: 'इसके लिए खुला और नियमित बचत या चालू खाता चाहिए। कृपया दूसरा खाता चुनें या अपनी शाखा से संपर्क करें।',
      ka: 'ಇದಕ್ಕೆ ತೆರೆದಿರುವ, ಸಕ್ರಿಯ ಉಳಿತಾಯ ಅಥವಾ ಚಾಲ್ತಿ ಖಾತೆ ಬೇಕು. ಬೇರೆ ಖಾತೆ ಆಯ್ಕೆಮಾಡಿ ಅಥವಾ ನಿಮ್ಮ ಶಾಖೆಯನ್ನು ಸಂಪರ್ಕಿಸಿ.',
      ta: 'இதற்கு வழக்கமான பயன்பாட்டில் உள்ள சேமிப்பு அல்லது நடப்புக் கணக்கு தேவை. வேறு கணக்கைத் தேர்ந்தெடுக்கவும் அல்லது உங்கள் கிளையைத் தொடர்புகொள்ளவும்.',
    },
    POPMSG_ID_423: {
      type: 'E',
      en: 'The bank could not complete this. Please try again later.',
      hi: 'बैंक इसे पूरा नहीं कर सका। कृपया बाद में फिर से प्रयास करें।',
      ka: 'ಇದನ್ನು ಪೂರ್ಣಗೊಳಿಸಲು ಬ್ಯಾಂಕ್‌ಗೆ ಸಾಧ್ಯವಾಗಲಿಲ್ಲ. ದಯವಿಟ್ಟು ನಂತರ ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
      ta: 'வங்கியால் இதை முடிக்க முடியவில்லை. பிறகு மீண்டும் முயற்சிக்கவும்.',
    },
    POP_CONFIRM: {
      type: 'C',
      en: 'Do you want to delete this demat account from your list? <#>',
      hi: 'क्या आप यह डीमैट खाता अपनी सूची से हटाना चाहते हैं? <#>',
      ka: 'ಈ ಡಿಮ್ಯಾಟ್ ಖಾತೆಯನ್ನು ನಿಮ್ಮ ಪಟ್ಟಿಯಿಂದ ಅಳಿಸಬೇಕೇ? <#>',
      ta: 'இந்த டிமேட் கணக்கை உங்கள் பட்டியலிலிருந்து நீக்க வேண்டுமா? <#>',
    },
    MSG_ORDER: {
      type: 'C',
      en: 'Do you want to withdraw this order with all its bids? <#>, application number <#>.',
      hi: 'क्या आप यह ऑर्डर उसकी सभी बोलियों सहित वापस लेना चाहते हैं? <#>, आवेदन संख्या <#>',
      ka: 'ಈ ಅರ್ಜಿಯನ್ನು ಅದರ ಎಲ್ಲ ಬಿಡ್‌ಗಳೊಂದಿಗೆ ಹಿಂಪಡೆಯಬೇಕೇ? <#>, ಅರ್ಜಿ ಸಂಖ್ಯೆ <#>.',
      ta: 'இந்த ஆர்டரை அதன் எல்லா விலைக்கேட்புகளுடனும் திரும்பப் பெற வேண்டுமா? <#>, விண்ணப்ப எண் <#>.',
    },
    IPOPOPMSG_ID_02: {
      type: 'E',
      en: 'Please tick the demat account that you want to delete.',
      hi: 'जिस डीमैट खाते को हटाना है, कृपया उस पर टिक करें।',
      ka: 'ಅಳಿಸಬೇಕಾದ ಡಿಮ್ಯಾಟ್ ಖಾತೆಯನ್ನು ದಯವಿಟ್ಟು ಗುರುತಿಸಿ.',
      ta: 'நீக்க வேண்டிய டிமேட் கணக்கைக் குறிக்கவும்.',
    },
    IPOPOPMSG_ID_08: {
      type: 'E',
      en: 'Please register a demat account before you apply.',
      hi: 'आवेदन से पहले कृपया डीमैट खाता पंजीकृत करें।',
      ka: 'ಅರ್ಜಿಗೆ ಮುನ್ನ ದಯವಿಟ್ಟು ಡಿಮ್ಯಾಟ್ ಖಾತೆ ನೋಂದಾಯಿಸಿ.',
      ta: 'விண்ணப்பிக்கும் முன் டிமேட் கணக்கைப் பதிவுசெய்யவும்.',
    },
    IPOPOPMSG_ID_23: {
      type: 'E',
      en: 'A DP ID has 8 characters, both letters and digits.',
      hi: 'डीपी आईडी में 8 अक्षर और अंक होते हैं।',
      ka: 'ಡಿಪಿ ಐಡಿಯಲ್ಲಿ ಅಕ್ಷರ ಮತ್ತು ಅಂಕಿ ಎರಡೂ ಸೇರಿ 8 ಇರುತ್ತವೆ.',
      ta: 'டிபி ஐடியில் எழுத்துகளும் இலக்கங்களும் சேர்ந்து 8 இருக்கும்.',
    },
    IPOPOPMSG_ID_24: {
      type: 'E',
      en: 'A client ID at NSDL has 8 digits.',
      hi: 'NSDL की क्लाइंट आईडी में 8 अंक होते हैं।',
      ka: 'NSDL ಕ್ಲೈಂಟ್ ಐಡಿಯಲ್ಲಿ 8 ಅಂಕಿಗಳಿರುತ್ತವೆ.',
      ta: 'NSDL கிளையன்ட் ஐடியில் 8 இலக்கங்கள் இருக்கும்.',
    },
    IPOPOPMSG_ID_25: {
      type: 'E',
      en: 'A client ID at CDSL has 16 digits.',
      hi: 'CDSL की क्लाइंट आईडी में 16 अंक होते हैं।',
      ka: 'CDSL ಕ್ಲೈಂಟ್ ಐಡಿಯಲ್ಲಿ 16 ಅಂಕಿಗಳಿರುತ್ತವೆ.',
      ta: 'CDSL கிளையன்ட் ஐடியில் 16 இலக்கங்கள் இருக்கும்.',
    },
    IPOPOPMSG_ID_26: {
      type: 'E',
      en: 'You have already registered this demat account.',
      hi: 'आप यह डीमैट खाता पहले ही पंजीकृत कर चुके हैं।',
      ka: 'ನೀವು ಈ ಡಿಮ್ಯಾಟ್ ಖಾತೆಯನ್ನು ಈಗಾಗಲೇ ನೋಂದಾಯಿಸಿದ್ದೀರಿ.',
      ta: 'இந்த டிமேட் கணக்கை ஏற்கெனவே பதிவுசெய்துள்ளீர்கள்.',
    },
    IPOPOPMSG_ID_28: {
      type: 'E',
      en: 'A client ID cannot be all zeros.',
      hi: 'क्लाइंट आईडी में सभी अंक शून्य नहीं हो सकते।',
      ka: 'ಕ್ಲೈಂಟ್ ಐಡಿ ಪೂರ್ತಿ ಸೊನ್ನೆಗಳಾಗಿರಬಾರದು.',
      ta: 'கிளையன்ட் ஐடி முழுவதும் பூஜ்ஜியமாக இருக்கக் கூடாது.',
    },
    IPOPOPMSG_ID_33: {
      type: 'I',
      en: 'This order is still being processed and cannot be withdrawn yet.',
      hi: 'यह ऑर्डर अभी प्रक्रिया में है और अभी वापस नहीं लिया जा सकता।',
      ka: 'ಈ ಅರ್ಜಿ ಇನ್ನೂ ಪ್ರಕ್ರಿಯೆಯಲ್ಲಿದೆ, ಈಗಲೇ ಹಿಂಪಡೆಯಲಾಗದು.',
      ta: 'இந்த ஆர்டர் இன்னும் செயலாக்கத்தில் உள்ளது; இப்போது திரும்பப் பெற முடியாது.',
    },
    IPOPOPMSG_ID_34: {
      type: 'I',
      en: 'This order is still being processed and cannot be changed yet.',
      hi: 'यह ऑर्डर अभी प्रक्रिया में है और अभी बदला नहीं जा सकता।',
      ka: 'ಈ ಅರ್ಜಿ ಇನ್ನೂ ಪ್ರಕ್ರಿಯೆಯಲ್ಲಿದೆ, ಈಗಲೇ ಬದಲಿಸಲಾಗದು.',
      ta: 'இந்த ஆர்டர் இன்னும் செயலாக்கத்தில் உள்ளது; இப்போது மாற்ற முடியாது.',
    },
    IPO_NOT_MODIFIED: {
      type: 'E',
      en: 'You have not changed anything yet.',
      hi: 'आपने अभी कुछ नहीं बदला है।',
      ka: 'ನೀವು ಇನ್ನೂ ಏನನ್ನೂ ಬದಲಿಸಿಲ್ಲ.',
      ta: 'நீங்கள் இன்னும் எதையும் மாற்றவில்லை.',
    },
    IPO_IFSC_MISSING: {
      type: 'E',
      en: 'IfscCode is missing. Please contact administrator',
      hi: 'IFSC कोड नहीं मिला। कृपया बैंक से संपर्क करें',
      ka: 'IFSC ಕೋಡ್ ಸಿಗಲಿಲ್ಲ. ದಯವಿಟ್ಟು ಬ್ಯಾಂಕ್ ಅನ್ನು ಸಂಪರ್ಕಿಸಿ',
      ta: 'IFSC குறியீடு கிடைக்கவில்லை. வங்கியைத் தொடர்புகொள்ளவும்',
    },
    IPO_BID_INCOMPLETE: {
      type: 'E',
      en: 'Each bid needs its shares and its price. Begin with bid 1 and leave no gap.',
      hi: 'हर बोली में शेयर और मूल्य भरें। बोली 1 से शुरू करें और बीच में कोई खाली न छोड़ें।',
      ka: 'ಪ್ರತಿ ಬಿಡ್‌ಗೆ ಷೇರುಗಳು ಮತ್ತು ಬೆಲೆ ಬೇಕು. ಬಿಡ್ 1ರಿಂದ ಆರಂಭಿಸಿ, ನಡುವೆ ಖಾಲಿ ಬಿಡಬೇಡಿ.',
      ta: 'ஒவ்வொரு விலைக்கேட்புக்கும் பங்குகளும் விலையும் தேவை. விலைக்கேட்பு 1-இல் தொடங்கி, இடையில் எதையும் விடாமல் நிரப்பவும்.',
    },

    // Each of these is followed by its figure.
    IPOPOPMSG_ID_19: {
      type: 'E',
      en: 'Shares come in whole lots. Please enter a multiple of:',
      hi: 'शेयर पूरे लॉट में मिलते हैं। कृपया इसका गुणक दर्ज करें:',
      ka: 'ಷೇರುಗಳು ಪೂರ್ಣ ಲಾಟ್‌ಗಳಲ್ಲಿ ಸಿಗುತ್ತವೆ. ಇದರ ಗುಣಕವನ್ನು ನಮೂದಿಸಿ:',
      ta: 'பங்குகள் முழு லாட்களாகவே கிடைக்கும். இதன் மடங்கை உள்ளிடவும்:',
    },
    IPO_PRICE_BAND: {
      type: 'E',
      en: 'The price must lie within the band:',
      hi: 'मूल्य इस दायरे में होना चाहिए:',
      ka: 'ಬೆಲೆ ಈ ಶ್ರೇಣಿಯಲ್ಲಿರಬೇಕು:',
      ta: 'விலை இந்த வரம்புக்குள் இருக்க வேண்டும்:',
    },
    IPOPOPMSG_ID_10: {
      type: 'E',
      en: 'This bid is too high. The maximum for a retail bidder:',
      hi: 'यह बोली बहुत बड़ी है। खुदरा बोलीदाता की अधिकतम सीमा:',
      ka: 'ಈ ಬಿಡ್ ತುಂಬಾ ಹೆಚ್ಚು. ರಿಟೇಲ್ ಬಿಡ್‌ದಾರರ ಗರಿಷ್ಠ ಮಿತಿ:',
      ta: 'இந்தத் தொகை மிக அதிகம். சில்லறை முதலீட்டாளரின் உச்ச வரம்பு:',
    },
    IPOPOPMSG_ID_11: {
      type: 'E',
      en: 'This bid is too low. The minimum for a non-institutional bidder:',
      hi: 'यह बोली बहुत छोटी है। गैर-संस्थागत बोलीदाता की न्यूनतम सीमा:',
      ka: 'ಈ ಬಿಡ್ ತುಂಬಾ ಕಡಿಮೆ. ಸಾಂಸ್ಥಿಕೇತರ ಬಿಡ್‌ದಾರರ ಕನಿಷ್ಠ ಮಿತಿ:',
      ta: 'இந்தத் தொகை மிகக் குறைவு. நிறுவனம் சாரா முதலீட்டாளரின் குறைந்தபட்சம்:',
    },
    IPOPOPMSG_ID_29: {
      type: 'E',
      en: 'This bid is too high. The maximum for an employee:',
      hi: 'यह बोली बहुत बड़ी है। कर्मचारी की अधिकतम सीमा:',
      ka: 'ಈ ಬಿಡ್ ತುಂಬಾ ಹೆಚ್ಚು. ಉದ್ಯೋಗಿಯ ಗರಿಷ್ಠ ಮಿತಿ:',
      ta: 'இந்தத் தொகை மிக அதிகம். ஊழியரின் உச்ச வரம்பு:',
    },
    IPOPOPMSG_ID_30: {
      type: 'E',
      en: 'This bid is too high. The maximum for a shareholder:',
      hi: 'यह बोली बहुत बड़ी है। शेयरधारक की अधिकतम सीमा:',
      ka: 'ಈ ಬಿಡ್ ತುಂಬಾ ಹೆಚ್ಚು. ಷೇರುದಾರರ ಗರಿಷ್ಠ ಮಿತಿ:',
      ta: 'இந்தத் தொகை மிக அதிகம். பங்குதாரரின் உச்ச வரம்பு:',
    },
    IPOPOPMSG_ID_36: {
      type: 'E',
      en: 'This bid is too high. The maximum for a policy holder:',
      hi: 'यह बोली बहुत बड़ी है। पॉलिसीधारक की अधिकतम सीमा:',
      ka: 'ಈ ಬಿಡ್ ತುಂಬಾ ಹೆಚ್ಚು. ಪಾಲಿಸಿದಾರರ ಗರಿಷ್ಠ ಮಿತಿ:',
      ta: 'இந்தத் தொகை மிக அதிகம். பாலிசிதாரரின் உச்ச வரம்பு:',
    },
  },
})
