import { join } from 'node:path'
import type { Command } from '../command'
import { writeMiddlewarePage } from '../middleware-page'
import { lackingSettings } from '../settings'
import { buildSite } from '../site'

/** `npm run build`: writes the site that a bank deploys to `dist`. A flaw in a page fails it. */
export async function run({ root, workplace }: Command): Promise<number> {
  const problems = await buildSite({ root, out: join(root, 'dist'), development: false, phone: false })
  for (const problem of problems) console.error(problem)
  if (problems.length) return 1
  await writeMiddlewarePage(root, workplace)
  console.log('The site is in dist/')
  const lacking = lackingSettings()
  if (!process.env.MORVANESERVERURL)
    console.warn('! It is a sandbox site, with keys that everybody knows: MORVANESERVERURL names no middleware.')
  else if (lacking.length)
    console.warn(`! It lacks ${lacking.join(', ')}. docs/deploying.md says what does not work then.`)
  return 0
}
