/*
 * Bundles tiny scripts in memory and hands their metafiles to the search for second copies.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { build, type Metafile } from 'esbuild'
import { secondCopies, sharedDates } from './packages'

const root = process.cwd()
async function script(outfile: string, contents: string): Promise<Metafile> {
  const plugins = [sharedDates(root).borrow]
  // Nothing is written; the outfile only gives the script its name in the metafile, and so in the
  // complaint.
  const options = { stdin: { contents, resolveDir: root }, outfile, plugins, bundle: true, write: false }
  return (await build({ ...options, metafile: true })).metafile
}

test('a package that two scripts carry is refused; what they borrow is no copy', async () => {
  const both = (contents: string): Promise<Metafile[]> =>
    Promise.all([script('a.js', contents), script('b.js', contents)])
  assert.match(secondCopies(await both("export { des } from 'des.js'")).join(), /des\.js is in a\.js and b\.js/)
  // The borrowed dates come from a module made up by the plugin, whose path has no node_modules in
  // it.
  assert.deepEqual(secondCopies(await both("export { format } from 'date-fns'")), [])
})
