import { build } from 'esbuild'
import { cpSync } from 'node:fs'
import { join } from 'node:path'
import { filesBelow } from './files'
import { cutFonts } from './fonts'
import type { SiteOptions } from './site'

/** Theme folders by the names that the container gives; they hold the same theme. */
export const themes = ['HalvernUIUX', 'HalvernUIUX_Mobile'] as const
/** The sheet that every page ends with; it is loaded once, with the first page. */
export const baseSheet = 'morvane.css'

export async function buildStyles({ root, out, development }: SiteOptions): Promise<void> {
  await cutFonts(root)
  const [first, ...others] = themes.map((theme) => join(out, 'styles', theme))
  await build({
    absWorkingDir: root,
    stdin: { contents: sheet(root), resolveDir: root, loader: 'css' },
    outfile: join(first!, baseSheet),
    bundle: true,
    minify: !development,
    loader: { '.woff2': 'file', '.svg': 'dataurl', '.png': 'file' },
    assetNames: 'files/[name]-[hash]',
    logLevel: 'warning',
    target: ['chrome97', 'safari15.4', 'firefox104'],
  })
  for (const theme of others) cpSync(first!, theme, { recursive: true })
}

/** The theme, then what shared topics and single features add in a file of their own. */
const sheet = (root: string): string =>
  [
    'styles/theme/index.css',
    ...['shared', 'features'].flatMap((folder) => filesBelow(root, `styles/${folder}`, /\.css$/)),
  ]
    .map((file) => `@import "./${file}";`)
    .join('\n')
