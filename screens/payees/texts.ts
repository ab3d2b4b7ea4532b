/*
 * Holds the wording of the payee screens as plain objects keyed en, hi, ka and ta, where ka
 * carries the Kannada text. One table serves adding and activating a payee, the other the list of
 * payees with its questions about activating and deleting. The first builds on the shared payee
 * texts and borrows one entry from the request texts, so an edit in either place also shows here.
 * Nothing here picks a language; the objects are handed on whole, and a new entry needs all four
 * languages to match the others.
 */
import { same } from '#page'
import { payeeTexts } from '../shared/payees/texts'
import { texts as requests } from '../shared/requests/texts'

/**
 * The shared texts are spread first, so a key written below replaces a shared one of the same
 * name. texts.account, which whoFacts reads, is not written here and has to come from payeeTexts.
 * firstLimits is an unfinished sentence that an amount must follow. firstDays runs from 30 minutes
 * through 24 to 48 hours; code that reads it by position depends on that order, so index 1 must
 * stay the 24 hour entry. unknown and unknownNote are shown together as title and note by
 * UnknownOutcome.
 */
export const texts = {
  ...payeeTexts,
  whichBank: {
    en: 'Where is the payee’s account?',
    hi: 'प्राप्तकर्ता का खाता कहाँ है?',
    ka: 'ಫಲಾನುಭವಿಯ ಖಾತೆ ಎಲ್ಲಿದೆ?',
    ta: 'பெறுநரின் கணக்கு எங்கே உள்ளது?',
  },
  sameBank: same('halvern'),
  otherBank: { en: 'Another bank', hi: 'दूसरा बैंक', ka: 'ಬೇರೆ ಬ್ಯಾಂಕ್', ta: 'வேறு வங்கி' },
  theirAccount: { en: 'Their account', hi: 'उनका खाता', ka: 'ಅವರ ಖಾತೆ', ta: 'அவரது கணக்கு' },
  payee: { en: 'Who they are', hi: 'वे कौन हैं', ka: 'ಅವರು ಯಾರು', ta: 'அவர் யார்' },
  mode: {
    en: 'Preferred transfer type',
    hi: 'पसंदीदा तरीका',
    ka: 'ಆದ್ಯತೆಯ ವರ್ಗಾವಣೆ ಪ್ರಕಾರ',
    ta: 'விரும்பும் பரிமாற்ற முறை',
  },
  nick: { en: 'Nickname', hi: 'निकनेम', ka: 'ಕಿರುಹೆಸರು', ta: 'சுருக்கப்பெயர்' },
  nickHint: {
    en: 'The name by which you will find this payee in your list.',
    hi: 'इसी नाम से वे आपकी सूची में मिलेंगे।',
    ka: 'ನಿಮ್ಮ ಪಟ್ಟಿಯಲ್ಲಿ ಈ ಹೆಸರಿನಿಂದ ಅವರನ್ನು ಹುಡುಕಬಹುದು.',
    ta: 'உங்கள் பட்டியலில் இந்தப் பெயரால் அவரைத் தேடலாம்.',
  },
  nickMissing: {
    en: 'Give the payee a nickname.',
    hi: 'प्राप्तकर्ता को एक निकनेम दें।',
    ka: 'ಫಲಾನುಭವಿಗೆ ಒಂದು ಕಿರುಹೆಸರು ನೀಡಿ.',
    ta: 'பெறுநருக்கு ஒரு சுருக்கப்பெயர் கொடுக்கவும்.',
  },
  addNow: { en: 'Add this payee', hi: 'यह प्राप्तकर्ता जोड़ें', ka: 'ಈ ಫಲಾನುಭವಿಯನ್ನು ಸೇರಿಸಿ', ta: 'இந்தப் பெறுநரைச் சேர்' },
  added: {
    en: 'The payee has been added',
    hi: 'प्राप्तकर्ता जोड़ दिया गया है',
    ka: 'ಫಲಾನುಭವಿಯನ್ನು ಸೇರಿಸಲಾಗಿದೆ',
    ta: 'பெறுநர் சேர்க்கப்பட்டார்',
  },
  firstLimits: {
    en: 'For your safety, you can send them at most, in one transfer',
    hi: 'आपकी सुरक्षा के लिए आप इन्हें एक ट्रांसफ़र में अधिकतम इतना भेज सकते हैं',
    ka: 'ನಿಮ್ಮ ಸುರಕ್ಷತೆಗಾಗಿ, ಇವರಿಗೆ ಒಂದು ವರ್ಗಾವಣೆಯಲ್ಲಿ ಗರಿಷ್ಠ ಇಷ್ಟು ಕಳುಹಿಸಬಹುದು',
    ta: 'உங்கள் பாதுகாப்புக்காக, இவருக்கு ஒரு பரிமாற்றத்தில் அதிகபட்சம் இவ்வளவு அனுப்பலாம்',
  },
  firstDays: [
    { en: 'In the first 30 minutes', hi: 'पहले 30 मिनट में', ka: 'ಮೊದಲ 30 ನಿಮಿಷಗಳಲ್ಲಿ', ta: 'முதல் 30 நிமிடங்களில்' },
    { en: 'In the first 24 hours', hi: 'पहले 24 घंटे में', ka: 'ಮೊದಲ 24 ಗಂಟೆಗಳಲ್ಲಿ', ta: 'முதல் 24 மணி நேரத்தில்' },
    { en: 'In the first 48 hours', hi: 'पहले 48 घंटे में', ka: 'ಮೊದಲ 48 ಗಂಟೆಗಳಲ್ಲಿ', ta: 'முதல் 48 மணி நேரத்தில்' },
  ],
  unknown: requests.unknown,
  unknownNote: {
    en: 'Your list of payees shows whether this payee is active.',
    hi: 'आपकी प्राप्तकर्ता सूची में दिखेगा कि यह प्राप्तकर्ता सक्रिय है या नहीं।',
    ka: 'ಈ ಫಲಾನುಭವಿ ಸಕ್ರಿಯವಾಗಿದ್ದಾರೆಯೇ ಎಂದು ನಿಮ್ಮ ಫಲಾನುಭವಿಗಳ ಪಟ್ಟಿ ತೋರಿಸುತ್ತದೆ.',
    ta: 'இந்தப் பெறுநர் செயலில் உள்ளாரா என்பதை உங்கள் பெறுநர் பட்டியல் காட்டும்.',
  },
}

/**
 * none and incomplete are separate on purpose: the first says there are no payees, the second that
 * some failed to load, so a failed load must not be shown as an empty list. count ends in a colon
 * and expects the number after it. The two delete notes describe effects outside this table,
 * namely that a standing instruction goes on and that new payee limits apply after adding again.
 * If that behaviour changes, change the wording in all four languages.
 */
export const listTexts = {
  none: {
    en: 'You have no payees yet. Add one to send them money.',
    hi: 'अभी आपका कोई प्राप्तकर्ता नहीं है। पैसे भेजने के लिए किसी को जोड़ें।',
    ka: 'ನಿಮಗೆ ಇನ್ನೂ ಫಲಾನುಭವಿಗಳಿಲ್ಲ. ಹಣ ಕಳುಹಿಸಲು ಒಬ್ಬರನ್ನು ಸೇರಿಸಿ.',
    ta: 'உங்களுக்கு இன்னும் பெறுநர்கள் இல்லை. பணம் அனுப்ப ஒருவரைச் சேர்க்கவும்.',
  },
  incomplete: {
    en: 'Some of your payees could not be loaded: this list may be incomplete.',
    hi: 'आपके कुछ प्राप्तकर्ता लोड नहीं हो सके: यह सूची अधूरी हो सकती है।',
    ka: 'ನಿಮ್ಮ ಕೆಲವು ಫಲಾನುಭವಿಗಳನ್ನು ಲೋಡ್ ಮಾಡಲಾಗಲಿಲ್ಲ: ಈ ಪಟ್ಟಿ ಅಪೂರ್ಣವಾಗಿರಬಹುದು.',
    ta: 'உங்கள் சில பெறுநர்களை ஏற்ற முடியவில்லை: இந்தப் பட்டியல் முழுமையாக இல்லாமல் இருக்கலாம்.',
  },
  again: { en: 'Try again', hi: 'फिर से प्रयास करें', ka: 'ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ', ta: 'மீண்டும் முயற்சி செய்' },
  count: { en: 'Payees:', hi: 'प्राप्तकर्ता:', ka: 'ಫಲಾನುಭವಿಗಳು:', ta: 'பெறுநர்கள்:' },
  inactive: { en: 'Not active', hi: 'सक्रिय नहीं', ka: 'ಸಕ್ರಿಯವಾಗಿಲ್ಲ', ta: 'செயலில் இல்லை' },
  pay: { en: 'Send money', hi: 'पैसे भेजें', ka: 'ಹಣ ಕಳುಹಿಸಿ', ta: 'பணம் அனுப்பு' },
  activate: { en: 'Activate', hi: 'सक्रिय करें', ka: 'ಸಕ್ರಿಯಗೊಳಿಸಿ', ta: 'செயல்படுத்து' },
  activateQuestion: {
    en: 'Activate this payee?',
    hi: 'यह प्राप्तकर्ता सक्रिय करें?',
    ka: 'ಈ ಫಲಾನುಭವಿಯನ್ನು ಸಕ್ರಿಯಗೊಳಿಸಬೇಕೇ?',
    ta: 'இந்தப் பெறுநரைச் செயல்படுத்தவா?',
  },
  activated: {
    en: 'The payee is active',
    hi: 'प्राप्तकर्ता सक्रिय है',
    ka: 'ಫಲಾನುಭವಿ ಸಕ್ರಿಯವಾಗಿದ್ದಾರೆ',
    ta: 'பெறுநர் செயலில் உள்ளார்',
  },
  delete: { en: 'Delete', hi: 'हटाएँ', ka: 'ಅಳಿಸಿ', ta: 'நீக்கு' },
  deleteQuestion: {
    en: 'Delete this payee?',
    hi: 'यह प्राप्तकर्ता हटाएँ?',
    ka: 'ಈ ಫಲಾನುಭವಿಯನ್ನು ಅಳಿಸಬೇಕೇ?',
    ta: 'இந்தப் பெறுநரை நீக்கவா?',
  },
  deleteInstruction: {
    en: 'Deleting a payee does not stop a standing instruction to them. If it should no longer pay, close it as well.',
    hi: 'प्राप्तकर्ता को हटाने से उनका स्थायी निर्देश बंद नहीं होता। भुगतान रोकना हो, तो उसे भी बंद करें।',
    ka: 'ಫಲಾನುಭವಿಯನ್ನು ಅಳಿಸಿದರೂ ಅವರಿಗೆ ಪಾವತಿಸುವ ಸ್ಥಾಯಿ ಸೂಚನೆ ಮುಂದುವರಿಯುತ್ತದೆ. ಪಾವತಿ ಬೇಡವಾದರೆ ಅದನ್ನೂ ನಿಲ್ಲಿಸಿ.',
    ta: 'பெறுநரை நீக்கினாலும் அவருக்கான நிலையான அறிவுறுத்தல் தொடரும். இனி பணம் செல்ல வேண்டாம் என்றால், அதையும் நிறுத்தவும்.',
  },
  deleteNote: {
    en: 'If you add them again later, the limits for a new payee apply.',
    hi: 'बाद में दोबारा जोड़ने पर नए प्राप्तकर्ता की सीमाएँ लागू होंगी।',
    ka: 'ನಂತರ ಮತ್ತೆ ಸೇರಿಸಿದರೆ ಹೊಸ ಫಲಾನುಭವಿಯ ಮಿತಿಗಳು ಅನ್ವಯಿಸುತ್ತವೆ.',
    ta: 'பிறகு மீண்டும் சேர்த்தால் புதிய பெறுநருக்கான வரம்புகள் பொருந்தும்.',
  },
}
