import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import subsetFont from 'subset-font'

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
  const folder = join(root, '.build', 'fonts')
  mkdirSync(folder, { recursive: true })
  for (const { name, family, part, signs } of cuts) {
    const file = join(folder, `${name}.woff2`)
    if (existsSync(file)) continue
    const source = readFileSync(join(root, `node_modules/@fontsource/${family}/files/${family}-${part}-normal.woff2`))
    // Another command that starts now finds the whole file or none.
    writeFileSync(`${file}.${process.pid}`, await subsetFont(source, signs, { targetFormat: 'woff2' }))
    renameSync(`${file}.${process.pid}`, file)
  }
}
