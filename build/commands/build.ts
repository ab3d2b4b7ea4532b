import { join } from 'node:path'
import type { Command } from '../command'
import { buildSite } from '../site'

/** `npm run build`: writes the site that a bank deploys to `dist`. A flaw in a page fails it. */
export async function run({ root }: Command): Promise<number> {
  const problems = await buildSite({ root, out: join(root, 'dist'), development: false, phone: false })
  for (const problem of problems) console.error(problem)
  if (!problems.length) console.log('The site is in dist/')
  return problems.length ? 1 : 0
}
