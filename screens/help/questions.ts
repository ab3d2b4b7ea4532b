/*
 * Holds the wording of the help questions in four languages, as plain data without ids or events.
 * The help page takes `title` for both its definition and its title bar, and turns each entry of
 * `questions` into one folding box. What an entry may influence is its place in the order and,
 * through `phoneOnly`, whether the web shows it.
 */
import type { Text } from '#page'

/**
 * Written in the same four languages as the questions: `en`, `hi`, `ka` and `ta`. A change of
 * wording has to be made in all four, or customers read different things depending on their
 * language.
 */
export const title = {
  en: 'Questions and answers',
  hi: 'प्रश्न और उत्तर',
  ka: 'ಪ್ರಶ್ನೆಗಳು ಮತ್ತು ಉತ್ತರಗಳು',
  ta: 'கேள்விகளும் பதில்களும்',
}

/**
 * Order matters, because the first entry that is shown starts open. `phoneOnly` is typed as `true`
 * alone, so an entry for both layouts leaves it out; `false` would not compile. Of the six entries
 * the fourth is marked: the phone shows six and the web five, where the question about being
 * signed out moves up to fourth place. Each answer is put whole into one paragraph, so it should
 * be a short text without markup. The answers describe how other screens behave, such as sending
 * an OTP again after the countdown, and must change with them.
 */
export const questions: readonly { readonly question: Text; readonly answer: Text; readonly phoneOnly?: true }[] = [
  {
    question: {
      en: 'What do I need to sign up?',
      hi: 'पंजीकरण के लिए क्या चाहिए?',
      ka: 'ನೋಂದಣಿಗೆ ಏನು ಬೇಕು?',
      ta: 'பதிவுசெய்ய என்ன தேவை?',
    },
    answer: {
      en: 'Your customer ID, the phone with your registered mobile number, and either your date of birth or your debit card with its PIN.',
      hi: 'आपकी ग्राहक आईडी, वह मोबाइल जिसका नंबर बैंक के पास है, और आपकी जन्म तिथि या PIN सहित डेबिट कार्ड।',
      ka: 'ನಿಮ್ಮ ಗ್ರಾಹಕ ಐಡಿ, ನೋಂದಾಯಿತ ಮೊಬೈಲ್ ಸಂಖ್ಯೆಯಿರುವ ಫೋನ್, ಮತ್ತು ಜನ್ಮ ದಿನಾಂಕ ಅಥವಾ PIN ಸಹಿತ ಡೆಬಿಟ್ ಕಾರ್ಡ್.',
      ta: 'உங்கள் வாடிக்கையாளர் ஐடி, வங்கியில் எண் பதிவான கைபேசி, மற்றும் பிறந்த தேதி அல்லது PIN உடன் டெபிட் கார்டு.',
    },
  },
  {
    question: {
      en: 'I don’t know my customer ID.',
      hi: 'मुझे अपनी ग्राहक आईडी नहीं पता।',
      ka: 'ನನ್ನ ಗ್ರಾಹಕ ಐಡಿ ಗೊತ್ತಿಲ್ಲ.',
      ta: 'என் வாடிக்கையாளர் ஐடி தெரியவில்லை.',
    },
    answer: {
      en: 'Ask for it while you sign up. We send it to your registered mobile number.',
      hi: 'पंजीकरण करते समय इसे माँगें। हम इसे बैंक में दर्ज आपके मोबाइल नंबर पर भेजते हैं।',
      ka: 'ನೋಂದಣಿ ಮಾಡುವಾಗ ಅದನ್ನು ಕೋರಿ. ಬ್ಯಾಂಕ್‌ನಲ್ಲಿ ದಾಖಲಾದ ನಿಮ್ಮ ಮೊಬೈಲ್ ಸಂಖ್ಯೆಗೆ ಕಳುಹಿಸುತ್ತೇವೆ.',
      ta: 'பதிவுசெய்யும்போது அதைக் கோருங்கள். வங்கியில் பதிவான உங்கள் மொபைல் எண்ணுக்கு அனுப்புவோம்.',
    },
  },
  {
    question: { en: 'My OTP has not arrived.', hi: 'OTP नहीं आ रहा।', ka: 'OTP ಬರುತ್ತಿಲ್ಲ.', ta: 'OTP வரவில்லை.' },
    answer: {
      en: 'When the seconds have run out, you can have it sent again. If your mobile number has changed, please ask your branch.',
      hi: 'सेकंड पूरे होने पर आप इसे फिर से मँगा सकते हैं। अगर आपका मोबाइल नंबर बदल गया है, तो कृपया अपनी शाखा से संपर्क करें।',
      ka: 'ಸೆಕೆಂಡುಗಳು ಮುಗಿದ ನಂತರ ಮತ್ತೆ ಕಳುಹಿಸಲು ಕೋರಬಹುದು. ಮೊಬೈಲ್ ಸಂಖ್ಯೆ ಬದಲಾಗಿದ್ದರೆ ದಯವಿಟ್ಟು ನಿಮ್ಮ ಶಾಖೆಯನ್ನು ಸಂಪರ್ಕಿಸಿ.',
      ta: 'விநாடிகள் முடிந்ததும் மீண்டும் அனுப்பக் கோரலாம். மொபைல் எண் மாறியிருந்தால் உங்கள் கிளையைத் தொடர்புகொள்ளவும்.',
    },
  },
  {
    phoneOnly: true,
    question: {
      en: 'I have a new phone.',
      hi: 'मेरे पास नया फ़ोन है।',
      ka: 'ನನ್ನ ಬಳಿ ಹೊಸ ಫೋನ್ ಇದೆ.',
      ta: 'என்னிடம் புதிய கைபேசி உள்ளது.',
    },
    answer: {
      en: 'An MPIN works on one phone only. Put the SIM card with your registered number into the new phone and sign up there.',
      hi: 'MPIN केवल एक फ़ोन पर काम करता है। पंजीकृत नंबर वाला सिम कार्ड नए फ़ोन में डालें और वहाँ पंजीकरण करें।',
      ka: 'MPIN ಒಂದೇ ಫೋನ್‌ನಲ್ಲಿ ಕೆಲಸ ಮಾಡುತ್ತದೆ. ನೋಂದಾಯಿತ ಸಂಖ್ಯೆಯ ಸಿಮ್ ಕಾರ್ಡ್ ಅನ್ನು ಹೊಸ ಫೋನ್‌ಗೆ ಹಾಕಿ ಅಲ್ಲಿ ನೋಂದಾಯಿಸಿ.',
      ta: 'MPIN ஒரு கைபேசியில் மட்டுமே இயங்கும். பதிவான எண்ணின் சிம் கார்டைப் புதிய கைபேசியில் இட்டு அங்கே பதிவுசெய்யவும்.',
    },
  },
  {
    question: {
      en: 'Why was I signed out?',
      hi: 'मुझे साइन आउट क्यों किया गया?',
      ka: 'ನನ್ನನ್ನು ಏಕೆ ಸೈನ್ ಔಟ್ ಮಾಡಲಾಯಿತು?',
      ta: 'நான் ஏன் வெளியேற்றப்பட்டேன்?',
    },
    answer: {
      en: 'When you do nothing for some minutes, we sign you out, so that nobody else can use your accounts.',
      hi: 'कुछ मिनट कोई गतिविधि न होने पर हम आपको साइन आउट कर देते हैं, ताकि कोई और आपके खातों का उपयोग न कर सके।',
      ka: 'ಕೆಲವು ನಿಮಿಷ ಏನೂ ಮಾಡದಿದ್ದರೆ, ಬೇರೆಯವರು ನಿಮ್ಮ ಖಾತೆಗಳನ್ನು ಬಳಸದಂತೆ ಸೈನ್ ಔಟ್ ಮಾಡುತ್ತೇವೆ.',
      ta: 'சில நிமிடங்கள் எதுவும் செய்யாவிட்டால், வேறு யாரும் உங்கள் கணக்குகளைப் பயன்படுத்தாதபடி வெளியேற்றுவோம்.',
    },
  },
  {
    question: {
      en: 'Somebody asks for my OTP or password.',
      hi: 'कोई मेरा OTP या पासवर्ड माँग रहा है।',
      ka: 'ಯಾರೋ ನನ್ನ OTP ಅಥವಾ ಪಾಸ್‌ವರ್ಡ್ ಕೇಳುತ್ತಿದ್ದಾರೆ.',
      ta: 'யாரோ என் OTP அல்லது கடவுச்சொல்லைக் கேட்கிறார்கள்.',
    },
    answer: {
      en: 'Do not share it with anyone. The bank never asks for your password, MPIN, PIN or OTP in a call or a message.',
      hi: 'इसे किसी को न बताएँ। बैंक कॉल या संदेश में कभी आपका पासवर्ड, MPIN, PIN या OTP नहीं माँगता।',
      ka: 'ಯಾರಿಗೂ ಹೇಳಬೇಡಿ. ಬ್ಯಾಂಕ್ ಕರೆ ಅಥವಾ ಸಂದೇಶದಲ್ಲಿ ನಿಮ್ಮ ಪಾಸ್‌ವರ್ಡ್, MPIN, PIN ಅಥವಾ OTP ಎಂದಿಗೂ ಕೇಳುವುದಿಲ್ಲ.',
      ta: 'யாரிடமும் சொல்லாதீர்கள். வங்கி அழைப்பிலோ செய்தியிலோ உங்கள் கடவுச்சொல், MPIN, PIN அல்லது OTP-ஐ ஒருபோதும் கேட்காது.',
    },
  },
]
