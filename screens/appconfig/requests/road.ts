/*
 * Holds the texts around making a request: a word each for a blocked and a dormant account, the
 * question that asks for confirmation, and the notice for a customer without a suitable account.
 */
import { feature } from '#page'

/**
 * The mark <#> in POPMSG_ID_463 comes after the full question in each language, so the question
 * still reads whole with nothing in its place. Keep the mark in every translation, or that
 * language has no spot for the inserted part.
 */
export default feature({
  literals: {
    LIT_ACCOUNT_BLOCKED: { en: 'Blocked', hi: 'ब्लॉक है', ka: 'ಬ್ಲಾಕ್ ಆಗಿದೆ', ta: 'முடக்கப்பட்டது' },
    LIT_ACCOUNT_DORMANT: { en: 'Dormant', hi: 'निष्क्रिय', ka: 'ನಿಷ್ಕ್ರಿಯ', ta: 'செயலற்றது' },
  },
  messages: {
    POPMSG_ID_463: {
      type: 'C',
      en: 'Do you want to make this request? <#>',
      hi: 'क्या आप यह अनुरोध करना चाहते हैं? <#>',
      ka: 'ನೀವು ಈ ವಿನಂತಿಯನ್ನು ಮಾಡಲು ಬಯಸುತ್ತೀರಾ? <#>',
      ta: 'இந்தக் கோரிக்கையை அனுப்ப விரும்புகிறீர்களா? <#>',
    },
    POPMSG_ID_464: {
      type: 'I',
      en: 'This needs a savings or current account that is open to this service, and you have none. Please ask your branch.',
      hi: 'इसके लिए ऐसा बचत या चालू खाता चाहिए जिस पर यह सेवा मिलती हो, और आपके पास ऐसा खाता नहीं है। कृपया अपनी शाखा से संपर्क करें।',
      ka: 'ಇದಕ್ಕೆ ಈ ಸೇವೆ ಲಭ್ಯವಿರುವ ಉಳಿತಾಯ ಅಥವಾ ಚಾಲ್ತಿ ಖಾತೆ ಬೇಕು; ನಿಮ್ಮಲ್ಲಿ ಅಂತಹ ಖಾತೆ ಇಲ್ಲ. ದಯವಿಟ್ಟು ನಿಮ್ಮ ಶಾಖೆಯನ್ನು ಸಂಪರ್ಕಿಸಿ.',
      ta: 'இதற்கு இந்தச் சேவை உள்ள சேமிப்பு அல்லது நடப்புக் கணக்கு தேவை; உங்களிடம் அப்படி எதுவும் இல்லை. உங்கள் கிளையைத் தொடர்புகொள்ளவும்.',
    },
  },
})
