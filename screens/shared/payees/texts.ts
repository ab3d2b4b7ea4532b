/*
 * Holds the captions, hints and messages for the IFSC search and for the payee fields, in English,
 * Hindi, Kannada and Tamil. They form two separate objects, and the components import each under
 * the local name `texts`, so the same word there means a different object in each file.
 */
import { same } from '#page'

/**
 * `find` labels the button beside the field, and `search` titles the panel. `bank` and `branch`
 * name the facts shown with the code, while the entries ending in `Name` and `Missing` serve the
 * pickers. `ifscMissing` says "below", which holds only while the button stands under the field.
 */
export const ifscTexts = {
  ifsc: same('IFSC'),
  ifscHint: {
    en: 'The 11 characters of the payee’s branch, as on their cheque or passbook.',
    hi: 'प्राप्तकर्ता की शाखा के 11 अक्षर, जैसे उनके चेक या पासबुक पर हैं।',
    ka: 'ಫಲಾನುಭವಿಯ ಚೆಕ್ ಅಥವಾ ಪಾಸ್‌ಬುಕ್‌ನಲ್ಲಿರುವಂತೆ ಅವರ ಶಾಖೆಯ 11 ಅಕ್ಷರಗಳು.',
    ta: 'பெறுநரின் காசோலை அல்லது கணக்குப் புத்தகத்தில் உள்ளபடி கிளையின் 11 எழுத்துகள்.',
  },
  ifscMissing: {
    en: 'Enter the IFSC, or find it below.',
    hi: 'IFSC दर्ज करें या नीचे खोजें।',
    ka: 'IFSC ನಮೂದಿಸಿ ಅಥವಾ ಕೆಳಗೆ ಹುಡುಕಿ.',
    ta: 'IFSC-ஐ உள்ளிடவும் அல்லது கீழே தேடவும்.',
  },
  find: { en: 'Find the IFSC', hi: 'IFSC खोजें', ka: 'IFSC ಹುಡುಕಿ', ta: 'IFSC-ஐத் தேடு' },
  search: { en: 'IFSC search', hi: 'IFSC खोज', ka: 'IFSC ಹುಡುಕಾಟ', ta: 'IFSC தேடல்' },
  bank: { en: 'Bank', hi: 'बैंक', ka: 'ಬ್ಯಾಂಕ್', ta: 'வங்கி' },
  branch: { en: 'Branch', hi: 'शाखा', ka: 'ಶಾಖೆ', ta: 'கிளை' },
  bankName: { en: 'Bank Name', hi: 'बैंक का नाम', ka: 'ಬ್ಯಾಂಕ್ ಹೆಸರು', ta: 'வங்கியின் பெயர்' },
  stateName: { en: 'State Name', hi: 'राज्य का नाम', ka: 'ರಾಜ್ಯದ ಹೆಸರು', ta: 'மாநிலத்தின் பெயர்' },
  cityName: { en: 'City Name', hi: 'शहर का नाम', ka: 'ನಗರದ ಹೆಸರು', ta: 'நகரத்தின் பெயர்' },
  branchName: { en: 'Branch Name', hi: 'शाखा का नाम', ka: 'ಶಾಖೆಯ ಹೆಸರು', ta: 'கிளையின் பெயர்' },
  bankMissing: { en: 'Choose the bank.', hi: 'बैंक चुनें।', ka: 'ಬ್ಯಾಂಕ್ ಆಯ್ಕೆಮಾಡಿ.', ta: 'வங்கியைத் தேர்ந்தெடுக்கவும்.' },
  stateMissing: { en: 'Choose the state.', hi: 'राज्य चुनें।', ka: 'ರಾಜ್ಯವನ್ನು ಆಯ್ಕೆಮಾಡಿ.', ta: 'மாநிலத்தைத் தேர்ந்தெடுக்கவும்.' },
  cityMissing: { en: 'Choose the city.', hi: 'शहर चुनें।', ka: 'ನಗರವನ್ನು ಆಯ್ಕೆಮಾಡಿ.', ta: 'நகரத்தைத் தேர்ந்தெடுக்கவும்.' },
  branchMissing: { en: 'Choose the branch.', hi: 'शाखा चुनें।', ka: 'ಶಾಖೆಯನ್ನು ಆಯ್ಕೆಮಾಡಿ.', ta: 'கிளையைத் தேர்ந்தெடுக்கவும்.' },
}

/**
 * `again` and `againMissing` replace `account` and `accountMissing` when `AccountField` is drawn
 * for the second typing. `nameHint` puts into words the mask of `NameField`, which lists English
 * letters, digits and the blank; if that mask changes, the hint must change in all four languages.
 * `mobileHint` describes twelve digits in all, 91 and ten more.
 */
export const payeeTexts = {
  find: { en: 'Find a payee', hi: 'प्राप्तकर्ता खोजें', ka: 'ಫಲಾನುಭವಿಯನ್ನು ಹುಡುಕಿ', ta: 'பெறுநரைத் தேடு' },
  account: { en: 'Account number', hi: 'खाता संख्या', ka: 'ಖಾತೆ ಸಂಖ್ಯೆ', ta: 'கணக்கு எண்' },
  accountMissing: {
    en: 'Enter the payee’s account number.',
    hi: 'प्राप्तकर्ता की खाता संख्या दर्ज करें।',
    ka: 'ಫಲಾನುಭವಿಯ ಖಾತೆ ಸಂಖ್ಯೆಯನ್ನು ನಮೂದಿಸಿ.',
    ta: 'பெறுநரின் கணக்கு எண்ணை உள்ளிடவும்.',
  },
  again: { en: 'Account number again', hi: 'खाता संख्या दोबारा', ka: 'ಮತ್ತೊಮ್ಮೆ ಖಾತೆ ಸಂಖ್ಯೆ', ta: 'மீண்டும் கணக்கு எண்' },
  againMissing: {
    en: 'Enter the account number a second time.',
    hi: 'खाता संख्या दूसरी बार दर्ज करें।',
    ka: 'ಖಾತೆ ಸಂಖ್ಯೆಯನ್ನು ಎರಡನೇ ಬಾರಿ ನಮೂದಿಸಿ.',
    ta: 'கணக்கு எண்ணை இரண்டாவது முறை உள்ளிடவும்.',
  },
  accountType: { en: 'Account type', hi: 'खाते का प्रकार', ka: 'ಖಾತೆಯ ಪ್ರಕಾರ', ta: 'கணக்கு வகை' },
  nameHint: {
    en: 'As their bank has it, in English letters, without full stops or special characters.',
    hi: 'जैसा उनके बैंक में दर्ज है, अंग्रेज़ी अक्षरों में, बिना बिंदु या विशेष चिह्न के।',
    ka: 'ಅವರ ಬ್ಯಾಂಕ್‌ನಲ್ಲಿರುವಂತೆ, ಇಂಗ್ಲಿಷ್ ಅಕ್ಷರಗಳಲ್ಲಿ, ಚುಕ್ಕಿ ಅಥವಾ ವಿಶೇಷ ಚಿಹ್ನೆಗಳಿಲ್ಲದೆ.',
    ta: 'அவரது வங்கியில் உள்ளபடி, ஆங்கில எழுத்துகளில், புள்ளியோ சிறப்புக் குறிகளோ இல்லாமல்.',
  },
  nameMissing: {
    en: 'Enter the payee’s name.',
    hi: 'प्राप्तकर्ता का नाम दर्ज करें।',
    ka: 'ಫಲಾನುಭವಿಯ ಹೆಸರನ್ನು ನಮೂದಿಸಿ.',
    ta: 'பெறுநரின் பெயரை உள்ளிடவும்.',
  },
  mobileHint: {
    en: '91, then the ten digits of the number.',
    hi: '91 और दस अंक।',
    ka: '91, ನಂತರ ಸಂಖ್ಯೆಯ ಹತ್ತು ಅಂಕಿಗಳು.',
    ta: '91, பிறகு எண்ணின் பத்து இலக்கங்கள்.',
  },
}
