import { createHash } from 'node:crypto'
import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs'
import { dirname, join } from 'node:path'
import subsetFont from 'subset-font'
import { filesBelow } from './files'

/** Files with the few signs that a page needs beside its own script. */
const cuts = [
  // The Latin part of the typeface lacks the rupee sign.
  { name: 'rupee-400', family: 'noto-sans', part: 'latin-ext-400', signs: '₹' },
  { name: 'rupee-600', family: 'noto-sans', part: 'latin-ext-600', signs: '₹' },
  // Each language's name in its own letters, for devices that have no Indian type.
  { name: 'name-hi', family: 'noto-sans-devanagari', part: 'devanagari-600', signs: 'हिन्दी' },
  { name: 'name-ka', family: 'noto-sans-kannada', part: 'kannada-600', signs: 'ಕನ್ನಡ' },
  { name: 'name-ta', family: 'noto-sans-tamil', part: 'tamil-600', signs: 'தமிழ்' },
]

export async function cutFonts(root: string): Promise<void> {
  for (const cut of cuts) await cutOnce(root, cut)
}

/**
 * Our own texts use a part of each script's signs, and of the ligatures between them: a font that is cut to these is
 * much smaller. The theme's whole font stands behind it, and is fetched when a name holds another sign.
 */
const scripts = { devanagari: /[\u0900-\u097f]/g, kannada: /[\u0c80-\u0cff]/g, tamil: /[\u0b80-\u0bff]/g }
const weights = [400, 600]
/** They steer ligatures, and must be in the font that forms them. */
const joiners = '\u200c\u200d'

/** Answers the rules that name the cut fonts. They must follow the theme's: the last font that has a sign is taken. */
export async function cutIndianFonts(root: string): Promise<string> {
  const sources = filesBelow(root, 'screens', /\.tsx?$/).map((file) => readFileSync(join(root, file), 'utf8'))
  const faces = Object.entries(scripts).flatMap(([script, pattern]) => {
    // Some vowel signs are drawn from their parts, which no text holds by themselves.
    const signs = [...new Set(sources.flatMap((text) => (text + text.normalize('NFD')).match(pattern) ?? []))].sort()
    const range = signs.map((sign) => `U+${sign.charCodeAt(0).toString(16)}`).join(', ')
    const signsMark = createHash('sha256').update(range).digest('hex').slice(0, 12)
    return weights.map(async (weight) => {
      const cut = { family: `noto-sans-${script}`, part: `${script}-${weight}`, signs: signs.join('') + joiners }
      const file = await cutOnce(root, { ...cut, name: `${signsMark}/${cut.part}` })
      return `@font-face { font-family: 'Noto Sans'; font-weight: ${weight}; font-display: swap;
        src: url('./${file}') format('woff2'); unicode-range: ${range} }`
    })
  })
  return (await Promise.all(faces)).join('\n')
}

/** Cutting takes seconds: a cut is kept under its name. Answers its path. */
async function cutOnce(root: string, { name, family, part, signs }: (typeof cuts)[number]): Promise<string> {
  const file = `.build/fonts/${name}.woff2`
  const path = join(root, file)
  if (existsSync(path)) return file
  mkdirSync(dirname(path), { recursive: true })
  const source = readFileSync(join(root, `node_modules/@fontsource/${family}/files/${family}-${part}-normal.woff2`))
  // Another command that starts now finds the whole file or none.
  writeFileSync(`${path}.${process.pid}`, await subsetFont(source, signs, { targetFormat: 'woff2' }))
  renameSync(`${path}.${process.pid}`, path)
  return file
}
