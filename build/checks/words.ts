import type { Problem, Sources } from './problem'

/** Words that customers stumbled over, each with its successor. screens/appconfig/README.md has the words to use. */
const replaced: Readonly<Record<string, Readonly<Record<string, string>>>> = {
  en: {
    'log in': 'sign in',
  },
  hi: {
    लाभार्थी: 'प्राप्तकर्ता',
  },
  ka: {
    ವೆಬ್‌ಸೈಟ್: 'ಜಾಲತಾಣ',
  },
  ta: {
    'டிமாண்ட் டிராஃப்ட்': 'வரைவோலை',
  },
}

/** Texts of the pages and messages that bring back a replaced word. */
export const replacedWords = (sources: Sources): Problem[] =>
  [...sources]
    .filter(([file]) => file.startsWith('screens/') && !file.startsWith('screens/bench/'))
    .flatMap(([file, source]) =>
      [...source.matchAll(/\b(en|hi|ka|ta):\s*(['"`])(.*?)(?<!\\)\2/g)].flatMap(({ 1: language, 3: text, index }) =>
        Object.entries(replaced[language!]!)
          .filter(([word]) => says(text!, word, language!))
          .map(([word, better]) => ({
            files: [file],
            text: `${file}:${source.slice(0, index).split('\n').length}: “${word}” has become “${better}”`,
          })),
      ),
    )

/** The Indian languages add endings to a word; in English "payees" is another word than "payee". */
const says = (text: string, word: string, language: string): boolean =>
  new RegExp(`(?<![\\p{L}\\p{M}])${word}${language === 'en' ? '(?!\\p{L})' : ''}`, 'iu').test(text)
