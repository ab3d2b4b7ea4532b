import type { Text } from '#page'
import type { Term } from '../../scripts/app/standing-instructions/vocabulary'

export const texts = {
  sides: { en: 'Who pays whom', hi: 'किस खाते से, किसे', ka: 'ಯಾರು ಯಾರಿಗೆ ಪಾವತಿಸಬೇಕು', ta: 'யார் யாருக்குச் செலுத்துவது' },
  schedule: { en: 'How much, and when', hi: 'कितना और कब', ka: 'ಎಷ್ಟು ಮತ್ತು ಯಾವಾಗ', ta: 'எவ்வளவு, எப்போது' },
  payee: { en: 'Payee', hi: 'प्राप्तकर्ता', ka: 'ಫಲಾನುಭವಿ', ta: 'பெறுநர்' },
  payeeMissing: {
    en: 'Choose the payee.',
    hi: 'प्राप्तकर्ता चुनें।',
    ka: 'ಫಲಾನುಭವಿಯನ್ನು ಆಯ್ಕೆಮಾಡಿ.',
    ta: 'பெறுநரைத் தேர்ந்தெடுக்கவும்.',
  },
  purpose: { en: 'Purpose', hi: 'उद्देश्य', ka: 'ಉದ್ದೇಶ', ta: 'நோக்கம்' },
  reason: { en: 'What is it for?', hi: 'यह किसलिए है?', ka: 'ಇದು ಯಾವುದಕ್ಕಾಗಿ?', ta: 'இது எதற்காக?' },
  amount: {
    en: 'Amount of each transfer',
    hi: 'हर भुगतान की राशि',
    ka: 'ಪ್ರತಿ ವರ್ಗಾವಣೆಯ ಮೊತ್ತ',
    ta: 'ஒரு முறைக்கான தொகை',
  },
  wholeRupees: { en: 'In whole rupees.', hi: 'पूरे रुपयों में।', ka: 'ಪೂರ್ಣ ರೂಪಾಯಿಗಳಲ್ಲಿ.', ta: 'முழு ரூபாயில்.' },
  frequency: { en: 'How often', hi: 'कितने अंतराल पर', ka: 'ಎಷ್ಟು ಸಮಯಕ್ಕೊಮ್ಮೆ', ta: 'எவ்வளவு காலத்துக்கு ஒருமுறை' },
  start: { en: 'Start date', hi: 'आरंभ की तारीख', ka: 'ಆರಂಭ ದಿನಾಂಕ', ta: 'தொடக்கத் தேதி' },
  end: { en: 'End date', hi: 'समाप्ति की तारीख', ka: 'ಅಂತಿಮ ದಿನಾಂಕ', ta: 'முடிவுத் தேதி' },
  priority: { en: 'Priority', hi: 'प्राथमिकता', ka: 'ಆದ್ಯತೆ', ta: 'முன்னுரிமை' },
  priorityHint: {
    en: 'A number from 1 to 999. It ranks this instruction among your others.',
    hi: '1 से 999 तक की संख्या। इससे आपके निर्देशों में इसका क्रम तय होता है।',
    ka: '1ರಿಂದ 999ರವರೆಗಿನ ಸಂಖ್ಯೆ. ಇದು ನಿಮ್ಮ ಸೂಚನೆಗಳಲ್ಲಿ ಇದರ ಕ್ರಮವನ್ನು ನಿರ್ಧರಿಸುತ್ತದೆ.',
    ta: '1 முதல் 999 வரையிலான எண். உங்கள் அறிவுறுத்தல்களில் இதன் வரிசையை இது தீர்மானிக்கும்.',
  },
  number: { en: 'Instruction number', hi: 'निर्देश संख्या', ka: 'ಸೂಚನೆ ಸಂಖ್ಯೆ', ta: 'அறிவுறுத்தல் எண்' },
  created: {
    en: 'Your standing instruction is set up',
    hi: 'आपका स्थायी निर्देश बन गया है',
    ka: 'ನಿಮ್ಮ ಸ್ಥಾಯಿ ಸೂಚನೆಯನ್ನು ರಚಿಸಲಾಗಿದೆ',
    ta: 'உங்கள் நிலையான அறிவுறுத்தல் அமைக்கப்பட்டது',
  },
  unknown: {
    en: 'We do not know yet whether the bank has done it',
    hi: 'अभी पता नहीं कि बैंक ने यह किया है या नहीं',
    ka: 'ಬ್ಯಾಂಕ್ ಇದನ್ನು ಮಾಡಿದೆಯೇ ಎಂದು ಇನ್ನೂ ತಿಳಿದಿಲ್ಲ',
    ta: 'வங்கி இதைச் செய்ததா என்பது இன்னும் தெரியவில்லை',
  },
  unknownNote: {
    en: 'Look at your standing instructions in a few minutes, before you try again.',
    hi: 'फिर से प्रयास करने से पहले कुछ मिनट बाद अपने स्थायी निर्देश देखें।',
    ka: 'ಕೆಲವು ನಿಮಿಷಗಳ ನಂತರ ನಿಮ್ಮ ಸ್ಥಾಯಿ ಸೂಚನೆಗಳನ್ನು ನೋಡಿ. ಅದಕ್ಕೂ ಮೊದಲು ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಬೇಡಿ.',
    ta: 'மீண்டும் முயற்சிக்கும் முன் சில நிமிடங்கள் கழித்து உங்கள் நிலையான அறிவுறுத்தல்களைப் பார்க்கவும்.',
  },
  repeated: {
    en: 'You have given this instruction before, and we do not know yet whether it was set up. Look before you confirm, so that it does not pay twice.',
    hi: 'यही निर्देश आप पहले भी दे चुके हैं, पर उसकी पुष्टि अभी नहीं मिली है। आगे बढ़ने से पहले देख लें, ताकि पैसे दो बार न जाएँ।',
    ka: 'ಇದೇ ಸೂಚನೆಯನ್ನು ನೀವು ಮೊದಲೇ ನೀಡಿದ್ದೀರಿ, ಆದರೆ ಅದನ್ನು ರಚಿಸಲಾಗಿದೆಯೇ ಎಂದು ಇನ್ನೂ ತಿಳಿದಿಲ್ಲ. ಹಣ ಎರಡು ಬಾರಿ ಹೋಗದಂತೆ, ದೃಢೀಕರಿಸುವ ಮೊದಲು ನೋಡಿ.',
    ta: 'இதே அறிவுறுத்தலை ஏற்கெனவே அளித்துள்ளீர்கள், ஆனால் அது அமைக்கப்பட்டதா என்று இன்னும் தெரியவில்லை. பணம் இருமுறை செல்லாதிருக்க, உறுதிப்படுத்தும் முன் பாருங்கள்.',
  },
  next: { en: 'Next', hi: 'अगला भुगतान', ka: 'ಮುಂದಿನ ಪಾವತಿ', ta: 'அடுத்தது' },
  none: {
    en: 'No standing instructions of this type from this account.',
    hi: 'इस खाते से इस प्रकार का कोई स्थायी निर्देश नहीं।',
    ka: 'ಈ ಖಾತೆಯಿಂದ ಈ ಪ್ರಕಾರದ ಸ್ಥಾಯಿ ಸೂಚನೆಗಳಿಲ್ಲ.',
    ta: 'இந்தக் கணக்கிலிருந்து இந்த வகை நிலையான அறிவுறுத்தல்கள் இல்லை.',
  },
  elsewhere: {
    en: 'You have some here:',
    hi: 'यहाँ कुछ निर्देश हैं:',
    ka: 'ಇಲ್ಲಿ ಕೆಲವು ಸೂಚನೆಗಳಿವೆ:',
    ta: 'இங்கே சில அறிவுறுத்தல்கள் உள்ளன:',
  },
  showElsewhere: { en: 'Show them', hi: 'उन्हें दिखाएँ', ka: 'ಅವುಗಳನ್ನು ತೋರಿಸಿ', ta: 'அவற்றைக் காட்டு' },
  amendTitle: {
    en: 'Change or close an instruction',
    hi: 'निर्देश बदलें या बंद करें',
    ka: 'ಸ್ಥಾಯಿ ಸೂಚನೆ ಬದಲಿಸಿ ಅಥವಾ ನಿಲ್ಲಿಸಿ',
    ta: 'அறிவுறுத்தலை மாற்று அல்லது நிறுத்து',
  },
  amendHeading: {
    en: 'The instruction after your change',
    hi: 'बदलाव के बाद का निर्देश',
    ka: 'ಬದಲಾವಣೆಯ ನಂತರದ ಸೂಚನೆ',
    ta: 'மாற்றத்துக்குப் பிந்தைய அறிவுறுத்தல்',
  },
  closeTitle: { en: 'Close an instruction', hi: 'निर्देश बंद करें', ka: 'ಸ್ಥಾಯಿ ಸೂಚನೆಯನ್ನು ನಿಲ್ಲಿಸಿ', ta: 'அறிவுறுத்தலை நிறுத்து' },
  closeHeading: {
    en: 'The instruction to be closed',
    hi: 'बंद किया जाने वाला निर्देश',
    ka: 'ನಿಲ್ಲಿಸಲಾಗುವ ಸೂಚನೆ',
    ta: 'நிறுத்தப்படும் அறிவுறுத்தல்',
  },
  closeNote: {
    en: 'The bank will make no further transfers under this instruction.',
    hi: 'बैंक इस निर्देश के तहत आगे कोई भुगतान नहीं करेगा।',
    ka: 'ಈ ಸೂಚನೆಯ ಅಡಿಯಲ್ಲಿ ಬ್ಯಾಂಕ್ ಇನ್ನು ಯಾವುದೇ ವರ್ಗಾವಣೆ ಮಾಡುವುದಿಲ್ಲ.',
    ta: 'இந்த அறிவுறுத்தலின்படி வங்கி இனி பணம் அனுப்பாது.',
  },
  update: { en: 'Update', hi: 'अपडेट करें', ka: 'ನವೀಕರಿಸಿ', ta: 'புதுப்பி' },
  close: { en: 'Close instruction', hi: 'निर्देश बंद करें', ka: 'ಸೂಚನೆ ನಿಲ್ಲಿಸಿ', ta: 'அறிவுறுத்தலை நிறுத்து' },
  closeNow: { en: 'Yes, close it', hi: 'हाँ, बंद करें', ka: 'ಹೌದು, ನಿಲ್ಲಿಸಿ', ta: 'ஆம், நிறுத்து' },
}

const bimonthly = { en: 'Bimonthly', hi: 'हर दो महीने', ka: 'ಎರಡು ತಿಂಗಳಿಗೊಮ್ಮೆ', ta: 'இரு மாதங்களுக்கு ஒருமுறை' }
const halfYearly = { en: 'Halfyearly', hi: 'हर छह महीने', ka: 'ಆರು ತಿಂಗಳಿಗೊಮ್ಮೆ', ta: 'அரையாண்டுக்கு ஒருமுறை' }

/** The bank's words, as the customer reads them. */
export const terms: Readonly<Record<Term, Text>> = {
  Daily: { en: 'Daily', hi: 'रोज़', ka: 'ಪ್ರತಿದಿನ', ta: 'தினமும்' },
  Weekly: { en: 'Weekly', hi: 'हर सप्ताह', ka: 'ವಾರಕ್ಕೊಮ್ಮೆ', ta: 'வாரந்தோறும்' },
  Fortnightly: { en: 'Fortnightly', hi: 'हर दो सप्ताह', ka: 'ಎರಡು ವಾರಕ್ಕೊಮ್ಮೆ', ta: 'இரு வாரங்களுக்கு ஒருமுறை' },
  Monthly: { en: 'Monthly', hi: 'हर महीने', ka: 'ತಿಂಗಳಿಗೊಮ್ಮೆ', ta: 'மாதந்தோறும்' },
  Quarterly: { en: 'Quarterly', hi: 'हर तीन महीने', ka: 'ಮೂರು ತಿಂಗಳಿಗೊಮ್ಮೆ', ta: 'காலாண்டுக்கு ஒருமுறை' },
  Yearly: { en: 'Yearly', hi: 'हर साल', ka: 'ವರ್ಷಕ್ಕೊಮ್ಮೆ', ta: 'ஆண்டுதோறும்' },
  'Within Bank': { en: 'Within Bank', hi: 'इसी बैंक में', ka: 'ಇದೇ ಬ್ಯಾಂಕ್‌ನಲ್ಲಿ', ta: 'இதே வங்கிக்குள்' },
  'Inter Bank': { en: 'Inter Bank', hi: 'दूसरे बैंक में', ka: 'ಬೇರೆ ಬ್ಯಾಂಕ್‌ಗೆ', ta: 'பிற வங்கிக்கு' },
  'Deposit Or Investment': {
    en: 'Deposit Or Investment',
    hi: 'जमा या निवेश',
    ka: 'ಠೇವಣಿ ಅಥವಾ ಹೂಡಿಕೆ',
    ta: 'வைப்பு அல்லது முதலீடு',
  },
  'Gifts to relatives Or Friends': {
    en: 'Gifts to relatives Or Friends',
    hi: 'रिश्तेदारों या मित्रों को उपहार',
    ka: 'ಸಂಬಂಧಿಕರಿಗೆ ಅಥವಾ ಸ್ನೇಹಿತರಿಗೆ ಉಡುಗೊರೆ',
    ta: 'உறவினர் அல்லது நண்பர்களுக்குப் பரிசு',
  },
  Donation: { en: 'Donation', hi: 'दान', ka: 'ದೇಣಿಗೆ', ta: 'நன்கொடை' },
  'Payment of education fee': {
    en: 'Payment of education fee',
    hi: 'शिक्षा शुल्क का भुगतान',
    ka: 'ಶಿಕ್ಷಣ ಶುಲ್ಕ ಪಾವತಿ',
    ta: 'கல்விக் கட்டணம்',
  },
  Rent: { en: 'Rent', hi: 'किराया', ka: 'ಬಾಡಿಗೆ', ta: 'வாடகை' },
  Others: { en: 'Others', hi: 'अन्य', ka: 'ಇತರೆ', ta: 'மற்றவை' },
  Bimonthly: bimonthly,
  'Bi-Monthly': { ...bimonthly, en: 'Bi-Monthly' },
  Halfyearly: halfYearly,
  HalfYearly: { ...halfYearly, en: 'HalfYearly' },
}
