import { join } from 'node:path'
import type { Command } from '../command'
import { buildSite } from '../site'

/** `npm run build`: writes the site that a bank deploys to `dist`. A page with a flaw is not written off: it stops the build. */
export async function run({ root }: Command): Promise<number> {
  const problems = await buildSite({ root, out: join(root, 'dist'), development: false })
  for (const problem of problems) console.error(problem)
  if (!problems.length) console.log('The site is in dist/')
  return problems.length ? 1 : 0
}
