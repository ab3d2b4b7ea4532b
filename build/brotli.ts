import { readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { promisify } from 'node:util'
import { brotliCompress } from 'node:zlib'
import { filesBelow } from './files'

/** Fonts and pictures are packed already. */
export const isSqueezable = (file: string): boolean => /\.(html|m?js|css|json|svg|wasm)$/.test(file)

/** The kits of the browser that plays a phone are large, and no customer ever gets them. */
const phoneKit = /\/host\/workers\//

/** Writes `<file>.br` beside every text of the site: packing this tightly takes too long to do it for each request. */
export async function writeBrotliCopies(site: string): Promise<void> {
  const files = filesBelow(site, '.', /./).filter((file) => isSqueezable(file) && !phoneKit.test(file))
  const pack = async (file: string): Promise<void> =>
    writeFileSync(`${file}.br`, await promisify(brotliCompress)(readFileSync(file)))
  await Promise.all(files.map((file) => pack(join(site, file))))
}
