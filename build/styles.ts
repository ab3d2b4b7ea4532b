import { build } from 'esbuild'
import { cpSync, readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { filesBelow } from './files'
import type { Mentions } from './first-load/mentions'
import { splitSheet } from './first-load/sheet'
import { cutFonts, cutIndianFonts } from './fonts'
import { oldestBrowsers } from './oldest-browsers'
import type { SiteOptions } from './site'

/** Theme folders by the names that the container gives; they hold the same theme. */
export const themes = ['HalvernUIUX', 'HalvernUIUX_Mobile'] as const
/** The sheet that every page ends with. It is loaded once, and takes the place of the first one. */
export const baseSheet = 'morvane.css'
export const firstSheet = 'first.css'
export const fontSheet = 'fonts.css'

const folderOf = (out: string, theme: string = themes[0]): string => join(out, 'styles', theme)

/** Writes the files that the styles name, and answers the styles as one minified text. */
export async function bundleStyles({ root, out }: SiteOptions): Promise<string> {
  await cutFonts(root)
  cpSync(join(root, 'styles/theme/Chartstyles'), join(folderOf(out), 'Chartstyles'), { recursive: true })
  const contents = `${sheet(root)}\n${await cutIndianFonts(root)}`
  const outfile = join(folderOf(out), baseSheet)
  await build({
    absWorkingDir: root,
    stdin: { contents, resolveDir: root, loader: 'css' },
    outfile,
    bundle: true,
    minify: true,
    loader: { '.woff2': 'file', '.svg': 'dataurl', '.png': 'file' },
    assetNames: 'files/[name]-[hash]',
    logLevel: 'warning',
    legalComments: 'none',
    target: oldestBrowsers,
  })
  return readFileSync(outfile, 'utf8')
}

export function writeStyles({ out }: SiteOptions, styles: string, mentions: Mentions): void {
  const { fonts, first, whole } = splitSheet(styles, mentions)
  for (const [name, text] of Object.entries({ [fontSheet]: fonts, [firstSheet]: first, [baseSheet]: whole }))
    writeFileSync(join(folderOf(out), name), text)
  for (const theme of themes.slice(1)) cpSync(folderOf(out), folderOf(out, theme), { recursive: true })
}

/** The theme, then what shared topics and single features add in a file of their own. */
const sheet = (root: string): string =>
  [
    'styles/theme/index.css',
    ...['shared', 'features'].flatMap((folder) => filesBelow(root, `styles/${folder}`, /\.css$/)),
  ]
    .map((file) => `@import "./${file}";`)
    .join('\n')
