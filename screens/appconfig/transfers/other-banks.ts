/*
 * Builds a map of data files, from file name to content: the terms for transfers to other banks
 * and the limits for each way of sending money. Names are put together from a fixed start, a
 * layout part and the keys of `terms` or `usual`, so those keys are part of the file names and
 * cannot be renamed freely. The content is plain data, arrays of sentences and objects with three
 * numbers. No transfer is checked against the limits here.
 */
import { feature } from '#page'

/** What a customer agrees to before money leaves the bank, by the ending of the file's name. */
const terms = {
  '': [
    'The other bank credits the money by the account number and IFSC, or by the mobile number and MMID. It does not compare the payee’s name: please check these numbers.',
    'You cannot cancel a transfer once it is sent. If the other bank cannot credit the money, it comes back to your account.',
    'An NEFT or RTGS transfer outside the working hours is scheduled, and sent when they begin. Please keep the money in your account until then.',
    'The bank’s limits and its schedule of charges apply.',
  ],
  Hindi: [
    'दूसरा बैंक खाता संख्या और IFSC, या मोबाइल नंबर और MMID के आधार पर पैसे जमा करता है। वह प्राप्तकर्ता का नाम नहीं मिलाता: कृपया ये नंबर जाँच लें।',
    'भेजे गए पैसे वापस नहीं बुलाए जा सकते। अगर दूसरा बैंक उन्हें जमा न कर सके, तो वे आपके खाते में लौट आते हैं।',
    'कार्य-समय के बाहर किया गया NEFT या RTGS ट्रांसफ़र निर्धारित हो जाता है और कार्य-समय शुरू होने पर भेजा जाता है। कृपया तब तक पैसे खाते में रखें।',
    'बैंक की सीमाएँ और उसकी शुल्क सूची लागू होती हैं।',
  ],
  Kannada: [
    'ಇನ್ನೊಂದು ಬ್ಯಾಂಕ್ ಖಾತೆ ಸಂಖ್ಯೆ ಮತ್ತು IFSC, ಅಥವಾ ಮೊಬೈಲ್ ಸಂಖ್ಯೆ ಮತ್ತು MMID ಆಧಾರದ ಮೇಲೆ ಹಣ ಜಮೆ ಮಾಡುತ್ತದೆ. ಅದು ಫಲಾನುಭವಿಯ ಹೆಸರನ್ನು ಹೋಲಿಸುವುದಿಲ್ಲ: ಈ ಸಂಖ್ಯೆಗಳನ್ನು ಪರಿಶೀಲಿಸಿ.',
    'ಕಳುಹಿಸಿದ ಹಣವನ್ನು ಹಿಂಪಡೆಯಲಾಗದು. ಇನ್ನೊಂದು ಬ್ಯಾಂಕ್‌ಗೆ ಅದನ್ನು ಜಮೆ ಮಾಡಲು ಸಾಧ್ಯವಾಗದಿದ್ದರೆ, ಹಣ ನಿಮ್ಮ ಖಾತೆಗೆ ಮರಳುತ್ತದೆ.',
    'ಕೆಲಸದ ಸಮಯದ ಹೊರಗಿನ NEFT ಅಥವಾ RTGS ವರ್ಗಾವಣೆಯನ್ನು ನಿಗದಿಪಡಿಸಿ, ಆ ಸಮಯ ಆರಂಭವಾದಾಗ ಕಳುಹಿಸಲಾಗುತ್ತದೆ. ಅಲ್ಲಿಯವರೆಗೆ ಹಣವನ್ನು ಖಾತೆಯಲ್ಲಿ ಇರಿಸಿ.',
    'ಬ್ಯಾಂಕಿನ ಮಿತಿಗಳು ಮತ್ತು ಶುಲ್ಕಗಳ ಪಟ್ಟಿ ಅನ್ವಯಿಸುತ್ತವೆ.',
  ],
  Tamil: [
    'மற்ற வங்கி கணக்கு எண், IFSC அல்லது மொபைல் எண், MMID அடிப்படையில் பணத்தை வரவு வைக்கிறது. பெறுநரின் பெயரை அது ஒப்பிடுவதில்லை: இந்த எண்களைச் சரிபார்க்கவும்.',
    'அனுப்பிய பணத்தைத் திரும்பப் பெற முடியாது. மற்ற வங்கியால் வரவு வைக்க முடியாவிட்டால், அது உங்கள் கணக்கிற்குத் திரும்பும்.',
    'வேலை நேரத்திற்கு வெளியே செய்யும் NEFT அல்லது RTGS பரிமாற்றம் திட்டமிடப்பட்டு, வேலை நேரம் தொடங்கியதும் அனுப்பப்படும். அதுவரை பணத்தைக் கணக்கில் வைத்திருக்கவும்.',
    'வங்கியின் வரம்புகளும் கட்டணப் பட்டியலும் பொருந்தும்.',
  ],
}

/** In rupees. The app only shows them: they must say what the bank enforces. */
const between = (minLmt: number, maxLmtPerTxn: number, maxLmtPerDay: number): object => ({
  minLmt,
  maxLmtPerTxn,
  maxLmtPerDay,
})
/**
 * The underscores group digits the Indian way and do not change the value: 10_00_000 is 1,000,000
 * and 2_00_000 is 200,000. The arguments are minimum, maximum per transfer and maximum per day,
 * and since all three are numbers the compiler does not notice a swap. One full NEFT or RTGS
 * transfer uses up the day, whereas IMPS leaves room for two of 200,000 and another 100,000.
 */
const usual = {
  NEFT: between(1, 10_00_000, 10_00_000),
  RTGS: between(2_00_000, 10_00_000, 10_00_000),
  IMPS: between(1, 2_00_000, 5_00_000),
}
/**
 * Two full transfers of 5,000 reach the daily 10,000. The same object stands behind four file
 * names, so changing it in place would change all of them. Its ceiling lies far below the RTGS
 * minimum of 200,000, and no RTGS name is made for it.
 */
const small = between(1, 5_000, 10_000)

/**
 * `flatMap` flattens the inner lists into one list of name and content pairs, which
 * `Object.fromEntries` needs. Each of the two layouts gives four terms and three limits, 14 pairs,
 * and two roads times two holders add 4 more. With layout 'MB', for instance, come
 * `interbankrtgsneftTCMBHindi` and `NewBenTxnLimitsMBNEFT`, and holder 'Minor' gives
 * `NewMinorBenTxnLimitsIMPS`. A new key in `terms` or `usual` adds a file for both layouts. If two
 * pairs had the same name, the later one would win silently.
 */
export default feature({
  datafiles: Object.fromEntries([
    ...['', 'MB'].flatMap((layout) => [
      ...Object.entries(terms).map(([language, text]) => [`interbankrtgsneftTC${layout}${language}`, text] as const),
      ...Object.entries(usual).map(([road, limits]) => [`NewBenTxnLimits${layout}${road}`, limits] as const),
    ]),
    ...['NEFT', 'IMPS'].flatMap((road) =>
      ['Minor', 'Plimsy'].map((holder) => [`New${holder}BenTxnLimits${road}`, small] as const),
    ),
  ]),
})
