import { writeFileSync } from 'node:fs'
import { join } from 'node:path'
import type { Command } from '../command'
import { writeMiddlewarePage } from '../middleware-page'
import { nginxConfiguration } from '../nginx'
import { closedServices, settings, signInFaults } from '../settings'
import { buildSite } from '../site'

/**
 * `npm run build`: writes the site that a bank deploys to `dist/site`, and beside it what nginx must know of it. A flaw
 * in a page fails it, and so does a setting without which nobody could sign in.
 */
export async function run({ root, workplace }: Command): Promise<number> {
  const faults = signInFaults()
  const problems = faults.length
    ? faults
    : await buildSite({ root, out: join(root, 'dist/site'), development: false, phone: false })
  for (const problem of problems) console.error(problem)
  if (problems.length) return 1
  await writeMiddlewarePage(root, workplace)
  writeFileSync(join(root, 'dist/nginx.conf'), nginxConfiguration(settings.MORVANESERVERURL))
  console.log('The site is in dist/site, and its configuration for nginx beside it')
  const closed = closedServices()
  if (!process.env.MORVANESERVERURL)
    console.warn('! It is a sandbox site, with keys that everybody knows: MORVANESERVERURL names no middleware.')
  else if (closed.length) console.warn(['! Closed until these are set:', ...closed].join('\n  '))
  return 0
}
