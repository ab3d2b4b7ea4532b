/*
 * Writes the HTML pages and definition files of the screens into the output folder. A page with
 * two layouts gives two definition files and eight HTML files, as its view is run afresh for each
 * layout and language. Problems found on the way are collected and returned while the files are
 * written regardless, so the caller decides what a problem means.
 */
import { existsSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { definitionOf, unknownFields } from './definitions'
import { languages, languageTag, type Language } from './page/text'
import type { Layout, Writing } from './page/jsx-runtime'
import type { PageSource } from './page/page'
import { scriptsOf } from './page-scripts'
import type { SiteOptions } from './site'
import type { Sources } from './sources'
import { baseSheet, themes } from './styles'

/** Writes each screen's pages, in its layouts and the four languages, with its definition files. */
export function writePages({ out, development }: SiteOptions, { pages, write }: Sources): readonly string[] {
  const problems: string[] = []
  for (const page of pages) {
    if (page.development && !development) continue
    for (const layout of page.layouts) {
      const definition = definitionOf(page, layout)
      writeFileSync(join(out, 'screens/definitions', `${page.screen}_${layout}.json`), JSON.stringify(definition))
      // Seen from `screens`, `../scripts/app/X.js` is `scripts/app/X.js` under `out`. The scripts
      // must be in place before this runs, or the pages leave them out.
      const scripts = scriptsOf(page.screen, layout, (path) => existsSync(join(out, 'screens', path)))
      for (const language of languages) {
        // `pageText` writes the root element outside the view, so its id is entered here: a view
        // that repeats it is reported.
        const writing: Writing = { language, layout, ids: new Set([`scr_${page.screen}_main`]), problems: [] }
        // This fills `writing.ids` and `writing.problems`, so it has to come before the lines that
        // read them.
        const html = pageText(page, layout, language, write(page.view, writing), scripts)
        if (!titleIn(page, language)) writing.problems.push(`The page has no title in "${language}"`)
        writeFileSync(join(out, 'screens', `${page.screen}_${layout}_${language}.html`), html)
        problems.push(
          ...[...writing.problems, ...unknownFields(definition, writing.ids)].map(
            (problem) => `${page.file} (${layout}, ${language}): ${problem}`,
          ),
        )
      }
    }
  }
  // Folds repeats within one page; file, layout and language in the message keep different pages
  // apart.
  return [...new Set(problems)]
}

/** A page is built without asking the compiler: what it demands may still be missing. */
const titleIn = ({ title }: Partial<PageSource>, language: Language): string => title?.[language] ?? ''

/** The page's last script has one fixed form, which the loader reads without running it. */
function pageText(
  page: PageSource,
  layout: Layout,
  language: Language,
  body: string,
  scripts: readonly string[],
): string {
  const list = scripts.map((path, at) => `loader.jsfiles[${at}] = "${path}";\n`)
  // For Kannada the file name keeps `ka`, while `lang` becomes `kn`.
  const about = `lang="${languageTag[language]}" data-layout="${layout}" data-page-title="${titleIn(page, language)}"`
  return `<div id="scr_${page.screen}_main" class="rolepage" ${about}>${body}</div>
<script>
loader.jsfiles = [];
${list.join('')}</script>
<link rel="stylesheet" href="../styles/${themes[0]}/${baseSheet}">
`
}
