import { mkdirSync, readdirSync, rmSync, statSync } from 'node:fs'
import { join } from 'node:path'
import { writeFirstPages } from './first-page'
import { writePages } from './pages'
import { writeProjectFiles } from './project-files'
import { buildScripts } from './scripts'
import { loadSources } from './sources'
import { buildStyles } from './styles'

export interface SiteOptions {
  readonly root: string
  /** Where the site is written. */
  readonly out: string
  /** Adds the pages that only developers see, and source maps. */
  readonly development: boolean
  /** Adds the browser that plays the native app. */
  readonly phone: boolean
}

/** Writes the whole static site and answers what is wrong with its pages. */
export async function buildSite(options: SiteOptions): Promise<readonly string[]> {
  const { out, development, phone } = options
  rmSync(out, { recursive: true, force: true })
  const folders = [
    'screens/appconfig',
    'screens/definitions',
    'datafiles',
    ...(phone ? ['phone'] : []),
    ...(development ? ['fragments'] : []),
  ]
  for (const folder of folders) mkdirSync(join(out, folder), { recursive: true })
  const [sources] = await Promise.all([loadSources(options), buildScripts(options), buildStyles(options)])
  writeProjectFiles(options, sources)
  writeFirstPages(options)
  return writePages(options, sources)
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
