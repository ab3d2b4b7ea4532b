import { createHash } from 'node:crypto'
import { mkdirSync, readFileSync, renameSync } from 'node:fs'
import { join } from 'node:path'
import { filesBelow } from './files'

/** Holds one folder for each version of the app. What has an address in there never changes. */
export const versionsFolder = 'v'

/** Moves the app's files to a folder of the site that is named after their content, and answers its path. */
export function nameVersion(files: string, site: string): string {
  const hash = createHash('sha256')
  for (const file of filesBelow(files, '.', /./)) hash.update(`${file}\0`).update(readFileSync(join(files, file)))
  const version = `${versionsFolder}/${hash.digest('hex').slice(0, 12)}`
  mkdirSync(join(site, versionsFolder))
  renameSync(files, join(site, version))
  return version
}
