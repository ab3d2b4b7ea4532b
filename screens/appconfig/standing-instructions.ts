/*
 * Collects the texts for setting up, changing and closing standing instructions. The terms come
 * from termsFiles, here with two paragraphs; the literals come from the texts module of the
 * standing-instruction screens, so a label edited there changes here too; the messages are either
 * written out in place or made with carrier. literalOf turns each term into its literal key, which
 * ties this table to the vocabulary used on the scripts side. Everything is assembled once, when
 * the module is loaded, so a term added to the terms object in its source gets its literal without
 * an edit here.
 */
import { carrier, feature, type MessageSource } from '#page'
import { literalOf, type Term } from '../../scripts/app/standing-instructions/vocabulary'
import { termsFiles } from '../shared/requests/terms'
import { terms, texts } from '../standing-instructions/texts'

/**
 * One message stands under three IDs, POPMSG_ID_275, POPMSG_ID_349 and SI-INV-PRIORITY, so its
 * wording cannot drift apart between them. The range includes both ends: by this text 1 and 999
 * are fine, while 0, 1000 and 2.5 are not. The limits are written into all four strings and have
 * to change together. The MessageSource annotation keeps the type property from widening to a
 * plain string, and lets the compiler check the shape here rather than at each use.
 */
const noPriority: MessageSource = {
  type: 'E',
  en: 'The priority is a whole number from 1 to 999.',
  hi: 'प्राथमिकता 1 से 999 तक की पूर्ण संख्या होती है।',
  ka: 'ಆದ್ಯತೆಯು 1ರಿಂದ 999ರವರೆಗಿನ ಪೂರ್ಣ ಸಂಖ್ಯೆ.',
  ta: 'முன்னுரிமை 1 முதல் 999 வரையிலான முழு எண்.',
}

/**
 * The spread of terms comes first, so the four LIT_ entries written out below it win if literalOf
 * returns one of their names; two terms with the same literal would leave only the last.
 * Object.entries types its keys as plain strings, hence the cast to Term, which checks nothing at
 * run time. Entries made with carrier get just a type letter here, no wording. POPMSG_ID_171 and
 * POPMSG_ID_221 speak of having no payee, POPMSG_ID_308 of a failed load; swapping them would tell
 * customers with payees that they have none.
 */
export default feature({
  datafiles: termsFiles(
    'standingInstructionTCData',
    {
      en: 'You ask the bank to pay this amount from your account on every due day from the start date to the end date, without asking you again.',
      hi: 'आप बैंक से कहते हैं कि वह आरंभ से समाप्ति की तारीख तक हर नियत दिन, आपसे दोबारा पूछे बिना, आपके खाते से यह राशि चुकाए।',
      ka: 'ಆರಂಭ ದಿನಾಂಕದಿಂದ ಅಂತಿಮ ದಿನಾಂಕದವರೆಗೆ ಪ್ರತಿ ನಿಗದಿತ ದಿನ, ನಿಮ್ಮನ್ನು ಮತ್ತೆ ಕೇಳದೆ, ನಿಮ್ಮ ಖಾತೆಯಿಂದ ಈ ಮೊತ್ತವನ್ನು ಪಾವತಿಸಲು ಬ್ಯಾಂಕ್‌ಗೆ ಸೂಚಿಸುತ್ತೀರಿ.',
      ta: 'தொடக்கத் தேதி முதல் முடிவுத் தேதி வரை ஒவ்வொரு உரிய நாளிலும், உங்களை மீண்டும் கேட்காமல், உங்கள் கணக்கிலிருந்து இந்தத் தொகையைச் செலுத்த வங்கியைக் கோருகிறீர்கள்.',
    },
    {
      en: 'Each transfer needs enough money in the account on its day. You can change or close the instruction; transfers already made stay as they are.',
      hi: 'भुगतान के दिन खाते में पर्याप्त राशि होनी चाहिए। आप निर्देश बदल या बंद कर सकते हैं; हो चुके भुगतान वैसे ही रहेंगे।',
      ka: 'ಪ್ರತಿ ವರ್ಗಾವಣೆಯ ದಿನ ಖಾತೆಯಲ್ಲಿ ಸಾಕಷ್ಟು ಹಣ ಇರಬೇಕು. ಸೂಚನೆಯನ್ನು ಬದಲಿಸಬಹುದು ಅಥವಾ ನಿಲ್ಲಿಸಬಹುದು; ಈಗಾಗಲೇ ಆದ ವರ್ಗಾವಣೆಗಳು ಹಾಗೆಯೇ ಇರುತ್ತವೆ.',
      ta: 'ஒவ்வொரு பரிமாற்ற நாளிலும் கணக்கில் போதிய பணம் இருக்க வேண்டும். அறிவுறுத்தலை மாற்றலாம் அல்லது நிறுத்தலாம்; ஏற்கெனவே செய்த பரிமாற்றங்கள் மாறாது.',
    },
  ),
  literals: {
    ...Object.fromEntries(Object.entries(terms).map(([term, text]) => [literalOf(term as Term), text])),
    LIT_AmendCloseSI: texts.amendTitle,
    LIT_Amend_SI: texts.amendHeading,
    LIT_CloseStandIns: texts.closeTitle,
    LIT_Closestandin: texts.closeHeading,
  },
  messages: {
    SI_REQUEST_ERROR: carrier('E'),
    SI_AC_REQUEST_ERROR: carrier('E'),
    'INF-ViewBenf-001': carrier('S'),
    POPMSG_ID_275: noPriority,
    POPMSG_ID_349: noPriority,
    'SI-INV-PRIORITY': noPriority,
    POPMSG_ID_171: {
      type: 'I',
      en: 'You have no payee of this kind yet. Please add one first.',
      hi: 'आपका इस प्रकार का कोई प्राप्तकर्ता अभी नहीं है। कृपया पहले एक जोड़ें।',
      ka: 'ನಿಮಗೆ ಈ ಪ್ರಕಾರದ ಫಲಾನುಭವಿ ಇನ್ನೂ ಇಲ್ಲ. ದಯವಿಟ್ಟು ಮೊದಲು ಒಬ್ಬರನ್ನು ಸೇರಿಸಿ.',
      ta: 'இந்த வகைப் பெறுநர் உங்களுக்கு இன்னும் இல்லை. முதலில் ஒருவரைச் சேர்க்கவும்.',
    },
    POPMSG_ID_221: {
      type: 'I',
      en: 'You have no payee at this bank yet. Please add one first.',
      hi: 'इस बैंक में आपका कोई प्राप्तकर्ता अभी नहीं है। कृपया पहले एक जोड़ें।',
      ka: 'ಈ ಬ್ಯಾಂಕ್‌ನಲ್ಲಿ ನಿಮಗೆ ಫಲಾನುಭವಿ ಇನ್ನೂ ಇಲ್ಲ. ದಯವಿಟ್ಟು ಮೊದಲು ಒಬ್ಬರನ್ನು ಸೇರಿಸಿ.',
      ta: 'இந்த வங்கியில் உங்களுக்குப் பெறுநர் இன்னும் இல்லை. முதலில் ஒருவரைச் சேர்க்கவும்.',
    },
    POPMSG_ID_308: {
      type: 'E',
      en: 'We could not load your payees. Please try again.',
      hi: 'आपकी प्राप्तकर्ता सूची नहीं मिल सकी। कृपया फिर से प्रयास करें।',
      ka: 'ನಿಮ್ಮ ಫಲಾನುಭವಿಗಳನ್ನು ಪಡೆಯಲಾಗಲಿಲ್ಲ. ದಯವಿಟ್ಟು ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
      ta: 'உங்கள் பெறுநர்களைப் பெற முடியவில்லை. மீண்டும் முயற்சிக்கவும்.',
    },
    POPMSG_ID_303: {
      type: 'I',
      en: 'An NRE account can be paid from an NRE account only. Please choose another account or payee.',
      hi: 'NRE खाते में भुगतान केवल NRE खाते से हो सकता है। कृपया दूसरा खाता या प्राप्तकर्ता चुनें।',
      ka: 'NRE ಖಾತೆಗೆ NRE ಖಾತೆಯಿಂದ ಮಾತ್ರ ಪಾವತಿಸಬಹುದು. ದಯವಿಟ್ಟು ಬೇರೆ ಖಾತೆ ಅಥವಾ ಫಲಾನುಭವಿಯನ್ನು ಆಯ್ಕೆಮಾಡಿ.',
      ta: 'NRE கணக்குக்கு NRE கணக்கிலிருந்து மட்டுமே செலுத்த முடியும். வேறு கணக்கையோ பெறுநரையோ தேர்ந்தெடுக்கவும்.',
    },
    POPMSG_ID_227: {
      type: 'E',
      en: 'Some details are still missing. Please fill in the marked fields.',
      hi: 'कुछ विवरण अभी बाकी हैं। कृपया चिह्नित फ़ील्ड भरें।',
      ka: 'ಕೆಲವು ವಿವರಗಳು ಇನ್ನೂ ಬಾಕಿ ಇವೆ. ದಯವಿಟ್ಟು ಗುರುತಿಸಿದ ವಿವರಗಳನ್ನು ಭರ್ತಿ ಮಾಡಿ.',
      ta: 'சில விவரங்கள் விடுபட்டுள்ளன. குறிக்கப்பட்டவற்றை நிரப்பவும்.',
    },
    POPMSG_ID_86: {
      type: 'E',
      en: 'Please enter an amount of at least ₹1.',
      hi: 'कृपया कम से कम ₹1 की राशि दर्ज करें।',
      ka: 'ದಯವಿಟ್ಟು ಕನಿಷ್ಠ ₹1 ಮೊತ್ತವನ್ನು ನಮೂದಿಸಿ.',
      ta: 'குறைந்தது ₹1 தொகையை உள்ளிடவும்.',
    },
    POPMSG_ID_220: {
      type: 'E',
      en: 'Please accept the terms and conditions to continue.',
      hi: 'आगे बढ़ने के लिए कृपया नियम और शर्तें स्वीकार करें।',
      ka: 'ಮುಂದುವರಿಯಲು ನಿಯಮಗಳು ಮತ್ತು ಷರತ್ತುಗಳನ್ನು ಒಪ್ಪಿಕೊಳ್ಳಿ.',
      ta: 'தொடர விதிமுறைகளையும் நிபந்தனைகளையும் ஏற்கவும்.',
    },
    POPMSG_ID_232: {
      type: 'E',
      en: 'The OTP could not be sent. Please try again.',
      hi: 'OTP नहीं भेजा जा सका। कृपया फिर से प्रयास करें।',
      ka: 'OTP ಕಳುಹಿಸಲಾಗಲಿಲ್ಲ. ದಯವಿಟ್ಟು ಮತ್ತೆ ಪ್ರಯತ್ನಿಸಿ.',
      ta: 'OTP-ஐ அனுப்ப முடியவில்லை. மீண்டும் முயற்சிக்கவும்.',
    },
    'SI-INV-DATE': {
      type: 'E',
      en: 'Please choose the date in the calendar, or write it like 05-Mar-2030.',
      hi: 'कृपया कैलेंडर में तारीख चुनें, या 05-Mar-2030 की तरह लिखें।',
      ka: 'ದಯವಿಟ್ಟು ಕ್ಯಾಲೆಂಡರ್‌ನಲ್ಲಿ ದಿನಾಂಕ ಆಯ್ಕೆಮಾಡಿ, ಅಥವಾ 05-Mar-2030 ರಂತೆ ಬರೆಯಿರಿ.',
      ta: 'நாட்காட்டியில் தேதியைத் தேர்ந்தெடுக்கவும், அல்லது 05-Mar-2030 போல எழுதவும்.',
    },
    'SI-UPDATED': {
      type: 'S',
      en: 'Standing Instruction Updated Successfully',
      hi: 'स्थायी निर्देश अपडेट हो गया है',
      ka: 'ಸ್ಥಾಯಿ ಸೂಚನೆಯನ್ನು ನವೀಕರಿಸಲಾಗಿದೆ',
      ta: 'நிலையான அறிவுறுத்தல் புதுப்பிக்கப்பட்டது',
    },
    'FT-SI-Closed-Success': {
      type: 'S',
      en: 'The standing instruction is closed.',
      hi: 'स्थायी निर्देश बंद हो गया है।',
      ka: 'ಸ್ಥಾಯಿ ಸೂಚನೆಯನ್ನು ನಿಲ್ಲಿಸಲಾಗಿದೆ.',
      ta: 'நிலையான அறிவுறுத்தல் நிறுத்தப்பட்டது.',
    },
    SI_AC_SELECT_SI: {
      type: 'E',
      en: 'Please choose a standing instruction from the list first.',
      hi: 'कृपया पहले सूची से एक स्थायी निर्देश चुनें।',
      ka: 'ದಯವಿಟ್ಟು ಮೊದಲು ಪಟ್ಟಿಯಿಂದ ಸ್ಥಾಯಿ ಸೂಚನೆಯನ್ನು ಆಯ್ಕೆಮಾಡಿ.',
      ta: 'முதலில் பட்டியலிலிருந்து நிலையான அறிவுறுத்தலைத் தேர்ந்தெடுக்கவும்.',
    },
  },
})
