import { mkdirSync, readdirSync, rmSync, statSync } from 'node:fs'
import { join } from 'node:path'
import { unknownCodes } from './checks/codes'
import { unknownIds } from './checks/ids'
import { unreadFields, unusedParts } from './checks/unread'
import { definedTwice } from './defined-twice'
import { writeBrotliCopies } from './brotli'
import { mentionsOfFirstLoad } from './first-load/mentions'
import { writeAppFirstPage, writeSiteFirstPages } from './first-page'
import { writePages } from './pages'
import { writeProjectFiles } from './project-files'
import { buildScripts } from './scripts'
import { loadSources } from './sources'
import { bundleStyles, writeStyles } from './styles'
import { nameVersion } from './version'

export interface SiteOptions {
  readonly root: string
  /** Where the site is written. */
  readonly out: string
  /** Adds the pages that only developers see; spares the time for Brotli copies. */
  readonly development: boolean
  /** For the developer tools of a browser. They triple what it fetches. */
  readonly sourceMaps?: boolean
  /** Adds the browser that plays the native app. */
  readonly phone: boolean
}

/** Writes the whole static site and answers what is wrong with it. */
export async function buildSite(options: SiteOptions): Promise<readonly string[]> {
  const { out, development } = options
  rmSync(out, { recursive: true, force: true })
  const app = join(out, 'app')
  const problems = await buildApp({ ...options, out: app })
  writeSiteFirstPages(options, nameVersion(app, out))
  if (!development) await writeBrotliCopies(out)
  return problems
}

/** The files of one version, in the folders and under the names that the running app expects. */
async function buildApp(options: SiteOptions): Promise<readonly string[]> {
  for (const folder of ['screens/appconfig', 'screens/definitions', 'datafiles'])
    mkdirSync(join(options.out, folder), { recursive: true })
  const [sources, ofScripts, sheet] = await Promise.all([
    loadSources(options),
    buildScripts(options),
    bundleStyles(options),
  ])
  const ofPages = writePages(options, sources)
  writeAppFirstPage(options)
  const mentions = mentionsOfFirstLoad(options.out)
  writeProjectFiles(options, sources, mentions)
  writeStyles(options, sheet, mentions)
  return [
    ...ofScripts,
    ...ofPages,
    ...definedTwice(sources.features),
    ...unknownCodes(options.root, sources.features),
    ...unknownIds(options.root, options.out),
    ...unreadFields(options.root, options.out),
    ...unusedParts(options.root),
  ]
}

/** The newest change below the source folders: a site is built again when it is newer than the last one. */
export function newestChange(
  root: string,
  folders = ['build', 'scripts', 'screens', 'styles', 'host', 'bank'],
): number {
  let newest = 0
  for (const folder of folders) {
    const entries = readdirSync(join(root, folder), { recursive: true, encoding: 'utf8' })
    // A folder's own time tells that a file has gone.
    for (const entry of ['', ...entries])
      newest = Math.max(newest, statSync(join(root, folder, entry), { throwIfNoEntry: false })?.mtimeMs ?? 0)
  }
  return newest
}
