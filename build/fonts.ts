import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import subsetFont from 'subset-font'

/** The Latin cut of the typeface lacks the rupee sign: a file with that one sign stands beside it. */
const weights = [400, 600] as const

export async function cutRupeeSign(root: string): Promise<void> {
  const folder = join(root, '.build', 'fonts')
  mkdirSync(folder, { recursive: true })
  for (const weight of weights) {
    const file = join(folder, `rupee-${weight}.woff2`)
    if (existsSync(file)) continue
    const source = readFileSync(
      join(root, `node_modules/@fontsource/noto-sans/files/noto-sans-latin-ext-${weight}-normal.woff2`),
    )
    // Another command that starts now finds the whole file or none.
    writeFileSync(`${file}.${process.pid}`, await subsetFont(source, '₹', { targetFormat: 'woff2' }))
    renameSync(`${file}.${process.pid}`, file)
  }
}
