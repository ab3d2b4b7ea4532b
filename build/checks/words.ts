import type { Problem, Sources } from './problem'

/** Words that customers stumbled over, each with its successor. screens/appconfig/README.md has the words to use. */
const replaced: Readonly<Record<string, Readonly<Record<string, string>>>> = {
  en: {
    'log in': 'sign in',
    'last login': 'last sign-in',
    'just now': 'right now',
    'could not fetch': 'could not load',
    'could not be fetched': 'could not be loaded',
    'could not take your': 'could not accept your',
    'can hold': 'can contain',
    'may hold': 'can contain',
    'phone alone': 'phone only',
    'for good': 'permanently',
    'lift the block': 'unblock',
    'called back': 'cancelled',
    'taken back': 'cancelled',
    'of yours': 'your',
    'announced cheque': 'submitted cheque details',
    'attach a proof': 'attach proof',
  },
  hi: {
    लाभार्थी: 'प्राप्तकर्ता',
    समाशोधन: 'क्लियरिंग',
    'पूर्व सूच': 'चेक का विवरण',
    'ट्रांसफ़र इतिहास': 'ट्रांसफ़र का इतिहास',
    'जमा सूचना': 'जमा रसीद',
    'खाली जगह': 'स्पेस',
    'खाली स्थान': 'स्पेस',
    'बदल गया हो सकता': 'हो सकता है कि … बदल गया हो',
    आखिरी: 'आख़िरी',
    बैलेंस: 'शेष',
    रीचार्ज: 'रिचार्ज',
    'पंजीकृत प्राप्त': 'अपने प्राप्तकर्ता',
    'नियुक्त व्यक्ति': 'अभिभावक',
    'ब्लॉक हट': 'अनब्लॉक',
  },
  ka: {
    ವೆಬ್‌ಸೈಟ್: 'ಜಾಲತಾಣ',
    ತಾಣ: 'ಜಾಲತಾಣ',
    ಅಡ್ಡಹೆಸರ: 'ಕಿರುಹೆಸರು',
    ಆದೇಶ: 'ಅರ್ಜಿ, ವಿನಂತಿ',
    ಮುನ್ಸೂಚ: 'ಚೆಕ್ ವಿವರ ನೀಡಿ',
    ಕ್ಷೇತ್ರ: 'ವಿವರ',
    ಜಮಾ: 'ಜಮೆ',
    ಆರಿಸ: 'ಆಯ್ಕೆಮಾಡಿ',
    'ಆಯ್ಕೆ ಮಾಡ': 'ಆಯ್ಕೆಮಾಡಿ',
    'ಸೂಚನೆ ಮುಚ್ಚ': 'ಸೂಚನೆ ನಿಲ್ಲಿಸಿ',
    'ಸೂಚನೆಯನ್ನು ಮುಚ್ಚ': 'ಸೂಚನೆಯನ್ನು ನಿಲ್ಲಿಸಿ',
    'ಶಾಖೆಯನ್ನು ಕೇಳ': 'ಶಾಖೆಯನ್ನು ಸಂಪರ್ಕಿಸಿ',
    'ಸಂಪರ್ಕ ವಿಳಾಸ': 'ಪತ್ರವ್ಯವಹಾರದ ವಿಳಾಸ',
    'ಠೇವಣಿ ಪತ್ರ': 'ಠೇವಣಿ ರಸೀದಿ',
    ಶುಲ್ಕಪಟ್ಟಿ: 'ಶುಲ್ಕಗಳ ಪಟ್ಟಿ',
    ಪೋಷಕ: 'ಪಾಲಕರು',
    ಸ್ಪೇಸ್: 'ಖಾಲಿ ಜಾಗ',
    ನಿರೀಕ್ಷಿಸ: 'ಕಾಯಿರಿ',
    ಎಲ್ಲಾ: 'ಎಲ್ಲ',
    'ಖಾತೆ ನಿರ್ಬಂಧ': 'ಖಾತೆ ಬ್ಲಾಕ್ ಮಾಡಿ',
  },
  ta: {
    'டிமாண்ட் டிராஃப்ட்': 'வரைவோலை',
    செல்லப்பெயர்: 'சுருக்கப்பெயர்',
    காணொளி: 'வீடியோ',
    'வைப்புச் சீட்ட': 'வைப்பு ரசீது',
    முன்னறிவி: 'விவரங்களைத் தெரிவி',
    ஏல: 'விலைக்கேட்பு',
    'பிடித்த வரி': 'பிடித்தம் செய்த வரி',
    பானை: 'PAN-ஐ',
    சிறார்: 'மைனர்',
    நியமிக்கப்பட்டவர்: 'நாமினி',
    குடியிருப்பாளர்: 'இந்தியாவில் வசிப்போர்',
    'வீட்டு வங்கி': 'வீட்டுவாசல் வங்கி',
    'இணைய வங்கிய': 'இணைய வங்கிச் சேவை',
    'குறிக்கப்பட்ட புல': 'குறிக்கப்பட்ட விவரம்',
    'பதிவு செய்': 'பதிவுசெய்',
    'ரத்து செய்': 'ரத்துசெய்',
    வினாடி: 'விநாடி',
    ஏற்கனவே: 'ஏற்கெனவே',
  },
}

/**
 * Hindi ends a sentence with a stroke, which after a number reads as one more digit. It also follows a slot for one
 * (`<#>`, `{name}`, `valmax`), and a value where it begins the text.
 */
const strokeAfterNumber = /(?:\d|<#>|(?<!\$)\{\w+\}|\bval\w+|hi: ['"`])\s*।/g

/** Texts of the pages and messages that bring back a replaced word, or can be misread. */
export const wordProblems = (sources: Sources): Problem[] =>
  [...sources]
    .filter(([file]) => file.startsWith('screens/') && !file.startsWith('screens/bench/'))
    .flatMap(([file, source]) => {
      const problem = (index: number, what: string): Problem => ({
        files: [file],
        text: `${file}:${source.slice(0, index).split('\n').length}: ${what}`,
      })
      return [
        ...replacedWords(source).map(({ index, word, better }) => problem(index, `“${word}” has become “${better}”`)),
        ...[...source.matchAll(strokeAfterNumber)].map(({ 0: found, index }) =>
          problem(index, `“${found}” reads as a longer number: leave the stroke out, or put a word before it`),
        ),
      ]
    })

const replacedWords = (source: string): { index: number; word: string; better: string }[] =>
  Object.entries(replaced).flatMap(([language, words]) =>
    [...texts(source, language)].flatMap(({ 0: text, index }) =>
      Object.entries(words)
        .filter(([word]) => says(text, word, language))
        .map(([word, better]) => ({ index, word, better })),
    ),
  )

/** English stands among code, so that its texts have to be found; the Indian languages have letters of their own. */
const texts = (source: string, language: string): Iterable<RegExpExecArray> =>
  source.matchAll(language === 'en' ? /(?<=(?:\ben:|\btext\()\s*(['"`])).*?(?=(?<!\\)\1)/g : /.+/g)

/** The Indian languages add endings to a word; in English "payees" is another word than "payee". */
const says = (text: string, word: string, language: string): boolean =>
  new RegExp(`(?<![\\p{L}\\p{M}])${word}${language === 'en' ? '(?!\\p{L})' : ''}`, 'iu').test(text)
