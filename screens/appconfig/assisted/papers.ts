/*
 * Supplies the four-language wording for choosing and attaching documents to a request: labels for
 * the kinds of proof, limits on number, size and type of files, and prompts for what is still to
 * be chosen. Labels come from the shared `texts`, and the other wording is written out here. The
 * limits are only quoted in these texts, so a change to one must be made in all four languages and
 * in the code that applies it. Some messages also promise how the screen behaves, for instance
 * that pictures are kept after a failure.
 */
import { feature } from '#page'
import { texts } from '../../assisted/texts'

/**
 * Two texts speak of two files but mean different limits: LIT_AssistedFileLimit is about one
 * choice, ERR_MaxNoOfFileVB about the total for a document. With one file attached, choosing two
 * more keeps to the first limit but makes three, which breaks the second. The wording "smaller
 * than 512 KB" excludes a file of exactly that size. PAPERS_OF_OTHER_TYPE must be asked before the
 * attached files are dropped, since it offers a way back. PICTURES_NOT_JOINED holds true only if
 * the pictures are kept when joining them fails.
 */
export default feature({
  literals: {
    LIT_LD_ELE_IDPROOF: texts.idProof,
    LIT_LD_ELE_ADDRESSPROOF: texts.addressProof,
    LIT_ASSISTED_CERTIFICATE: texts.certificate,
    LIT_AssistedFileLimit: {
      en: 'Please choose no more than two files at once.',
      hi: 'कृपया एक बार में दो से अधिक फ़ाइलें न चुनें।',
      ka: 'ದಯವಿಟ್ಟು ಒಮ್ಮೆಗೆ ಎರಡಕ್ಕಿಂತ ಹೆಚ್ಚು ಫೈಲ್‌ಗಳನ್ನು ಆಯ್ಕೆಮಾಡಬೇಡಿ.',
      ta: 'ஒரே நேரத்தில் இரண்டு கோப்புகளுக்கு மேல் தேர்ந்தெடுக்க வேண்டாம்.',
    },
    LIT_UPLOADFILESIZE: {
      en: 'The document is too large. Please attach a smaller copy.',
      hi: 'दस्तावेज़ बहुत बड़ा है। कृपया छोटी प्रति संलग्न करें।',
      ka: 'ದಾಖಲೆ ತುಂಬಾ ದೊಡ್ಡದಾಗಿದೆ. ದಯವಿಟ್ಟು ಚಿಕ್ಕ ಪ್ರತಿಯನ್ನು ಲಗತ್ತಿಸಿ.',
      ta: 'ஆவணம் மிகப் பெரியது. சிறிய நகலை இணைக்கவும்.',
    },
    LIT_UPLOADFILESIZE_NAMECHANGE: {
      en: 'Each file must be smaller than 512 KB.',
      hi: 'हर फ़ाइल 512 KB से छोटी होनी चाहिए।',
      ka: 'ಪ್ರತಿ ಫೈಲ್ 512 KB ಗಿಂತ ಚಿಕ್ಕದಾಗಿರಬೇಕು.',
      ta: 'ஒவ்வொரு கோப்பும் 512 KB-க்குக் குறைவாக இருக்க வேண்டும்.',
    },
    LIT_VID_SR_TXT8: {
      en: 'Video calls are open <#>.',
      hi: 'वीडियो कॉल का समय <#> है।',
      ka: 'ವೀಡಿಯೊ ಕರೆಯ ಸಮಯ <#>.',
      ta: 'வீடியோ அழைப்பு நேரம் <#>.',
    },
  },
  messages: {
    MSG_UPLOADFILETYPE: {
      type: 'E',
      en: 'You can attach only PDF, JPG, JPEG, DOC and DOCX files.',
      hi: 'हम केवल PDF, JPG, JPEG, DOC और DOCX फ़ाइलें ले सकते हैं।',
      ka: 'PDF, JPG, JPEG, DOC ಮತ್ತು DOCX ಫೈಲ್‌ಗಳನ್ನು ಮಾತ್ರ ಸ್ವೀಕರಿಸುತ್ತೇವೆ.',
      ta: 'PDF, JPG, JPEG, DOC, DOCX கோப்புகளை மட்டுமே ஏற்க இயலும்.',
    },
    ERR_MaxNoOfFileVB: {
      type: 'E',
      en: 'You can attach two files at most for one document. Remove one first.',
      hi: 'एक दस्तावेज़ की अधिकतम दो प्रतियाँ लग सकती हैं। पहले एक हटाएँ।',
      ka: 'ಒಂದು ದಾಖಲೆಗೆ ಗರಿಷ್ಠ ಎರಡು ಪ್ರತಿಗಳು. ಮೊದಲು ಒಂದನ್ನು ತೆಗೆದುಹಾಕಿ.',
      ta: 'ஓர் ஆவணத்திற்கு அதிகபட்சம் இரண்டு நகல்கள். முதலில் ஒன்றை நீக்கவும்.',
    },
    ERR_FileAlreadySelectedVB: {
      type: 'E',
      en: 'This file is attached already.',
      hi: 'यह फ़ाइल पहले से संलग्न है।',
      ka: 'ಈ ಫೈಲ್ ಈಗಾಗಲೇ ಲಗತ್ತಾಗಿದೆ.',
      ta: 'இந்தக் கோப்பு ஏற்கெனவே இணைக்கப்பட்டுள்ளது.',
    },
    PAPERS_OF_OTHER_TYPE: {
      type: 'C',
      en: 'If you choose another document, the files that you have attached are removed. Do you want to change it?',
      hi: 'दूसरा दस्तावेज़ चुनने पर आपकी संलग्न फ़ाइलें हट जाएँगी। क्या आप इसे बदलना चाहते हैं?',
      ka: 'ಬೇರೆ ದಾಖಲೆಯನ್ನು ಆಯ್ಕೆಮಾಡಿದರೆ ನೀವು ಲಗತ್ತಿಸಿದ ಫೈಲ್‌ಗಳು ಅಳಿಸಿಹೋಗುತ್ತವೆ. ಬದಲಾಯಿಸಬೇಕೇ?',
      ta: 'வேறு ஆவணத்தைத் தேர்ந்தெடுத்தால் நீங்கள் இணைத்த கோப்புகள் நீக்கப்படும். மாற்ற விரும்புகிறீர்களா?',
    },
    PICTURES_NOT_JOINED: {
      type: 'E',
      en: 'We could not put your pictures together right now. They are still here: please try again.',
      hi: 'हम अभी आपकी तस्वीरों को एक साथ नहीं जोड़ सके। वे यहीं हैं: कृपया फिर से प्रयास करें।',
      ka: 'ನಿಮ್ಮ ಚಿತ್ರಗಳನ್ನು ಈಗ ಒಟ್ಟಿಗೆ ಸೇರಿಸಲಾಗಲಿಲ್ಲ. ಅವು ಇಲ್ಲಿಯೇ ಇವೆ: ದಯವಿಟ್ಟು ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
      ta: 'உங்கள் படங்களை இப்போது ஒன்றாக இணைக்க முடியவில்லை. அவை இங்கேயே உள்ளன: மீண்டும் முயற்சிக்கவும்.',
    },
    MRV_UPLOADFILE_VAL: {
      type: 'E',
      en: 'Please attach a copy',
      hi: 'कृपया एक प्रति संलग्न करें',
      ka: 'ದಯವಿಟ್ಟು ಪ್ರತಿಯನ್ನು ಲಗತ್ತಿಸಿ',
      ta: 'நகலை இணைக்கவும்',
    },
    MRV_IDPROOF_VAL: {
      type: 'E',
      en: 'Please choose your ID proof.',
      hi: 'कृपया अपना पहचान का प्रमाण चुनें।',
      ka: 'ದಯವಿಟ್ಟು ನಿಮ್ಮ ಗುರುತಿನ ಪುರಾವೆಯನ್ನು ಆಯ್ಕೆಮಾಡಿ.',
      ta: 'உங்கள் அடையாளச் சான்றைத் தேர்ந்தெடுக்கவும்.',
    },
    MRV_GAZETTE_VAL: {
      type: 'E',
      en: 'Please choose the certificate that shows the change.',
      hi: 'कृपया बदलाव दिखाने वाला प्रमाणपत्र चुनें।',
      ka: 'ದಯವಿಟ್ಟು ಬದಲಾವಣೆ ತೋರಿಸುವ ಪ್ರಮಾಣಪತ್ರವನ್ನು ಆಯ್ಕೆಮಾಡಿ.',
      ta: 'மாற்றத்தைக் காட்டும் சான்றிதழைத் தேர்ந்தெடுக்கவும்.',
    },
  },
})
