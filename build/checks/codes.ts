import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import { filesBelow } from '../files'
import type { Sources } from '../sources'

/** What takes the code of a message or a literal as its first argument, and the fields that hold one. */
const calls =
  'say|refuse|messageText|displayMessage|reportFailure|yesOrNo|caption|labelled|wrong|refusal|refused|problem|words|tell|told|emptied|leaving|giveUp'
const fields =
  'code|text|terms|message|words|word|heading|sentence|refusal|missing|failed|termsRefusal|notSent|asked|sent|resent|tooShort|unclear|unreadable|tooLate|typeMissing'
const place = new RegExp(`\\b(?:(?:${calls})\\(|(?:${fields}): )(?=([^(),{}]*))`, 'g')
const inPlace = /'([A-Za-z][A-Za-z0-9]*(?:[-_][A-Za-z0-9]+)+)'/g
/** Names of these families are codes wherever they stand. Terms are data files of their own. */
const families =
  'BA[-_](?:COM|GENERIC)|ERR|FORM60|FP[RT]|FT-[A-Z]+|GST_(?:CPIN|FILE|NO)|LIT|MRV-(?:OFF|SVR|VAL)|MSG|NOMINEE|QPLD|SI_[A-Z]+|\\w*POPMSG'
const ofFamily = new RegExp(`'((?:${families})[-_][-\\w]+(?<!_li|_div)|\\w{4,}TC)'`, 'g')
/** There they are no texts: the bank's own codes, elements of a page, a menu's name for a screen. */
const others = /[!=]== '[^']*'|\bliteral: '[^']*'|getElementById\('[^']*'|launchSubScreen\([^)]*/g

/** Codes that no feature defines: the customer would read the code itself. */
export function unknownCodes(root: string, features: Sources['features']): string[] {
  const known = new Set(
    features.flatMap(({ messages, literals, datafiles }) => Object.keys({ ...messages, ...literals, ...datafiles })),
  )
  return filesBelow(root, 'scripts', /(?<!\.test)\.ts$/).flatMap((file) =>
    codesIn(readFileSync(join(root, file), 'utf8'))
      .filter((code) => !known.has(code))
      .map((code) => `${file} says ${code}, which no file of screens/appconfig defines`),
  )
}

export function codesIn(source: string): readonly string[] {
  const texts = source.replace(others, '')
  const found = [
    ...[...texts.matchAll(place)].flatMap(([, value]) => [...value!.matchAll(inPlace)]),
    ...texts.matchAll(ofFamily),
  ]
  return [...new Set(found.map(([, code]) => code!))]
}
