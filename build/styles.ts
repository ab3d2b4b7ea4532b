import { build } from 'esbuild'
import { cpSync } from 'node:fs'
import { join } from 'node:path'
import { cutRupeeSign } from './fonts'
import type { SiteOptions } from './site'

/** Theme folders by the names that the container gives; they hold the same theme. */
export const themes = ['HalvernUIUX', 'HalvernUIUX_Mobile'] as const
/** The sheet that every page ends with; it is loaded once, with the first page. */
export const baseSheet = 'morvane.css'

export async function buildStyles({ root, out, development }: SiteOptions): Promise<void> {
  await cutRupeeSign(root)
  const [first, ...others] = themes.map((theme) => join(out, 'styles', theme))
  await build({
    absWorkingDir: root, entryPoints: { morvane: 'styles/theme/index.css' }, outdir: first!, bundle: true, minify: !development,
    loader: { '.woff2': 'file', '.svg': 'file', '.png': 'file' }, assetNames: 'files/[name]-[hash]', logLevel: 'warning',
    target: ['chrome97', 'safari15.4', 'firefox104'],
  })
  for (const theme of others) cpSync(first!, theme, { recursive: true })
}
