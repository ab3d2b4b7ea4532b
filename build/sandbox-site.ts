import { join } from 'node:path'
import { type Browser, chromium } from 'playwright-core'
import { loadBank } from './bank-module'
import { findBrowser } from './browser'
import type { Command } from './command'
import { listen, serveSite } from './server'
import { buildSite } from './site'

interface SandboxSite {
  readonly address: string
  readonly browser: Browser
  readonly close: () => Promise<void>
}

/** The site as it is deployed, and the phone beside it, with a sandbox bank; and a browser that looks at them. */
export async function openSandboxSite({ root, workplace }: Command): Promise<SandboxSite> {
  const out = join(workplace, 'site')
  await buildSite({ root, out, development: false, phone: true })
  const server = serveSite(() => out, (await loadBank(root, workplace)).bankServer())
  const address = `http://localhost:${await listen(server, 0)}`
  const browser = await chromium.launch({ executablePath: findBrowser() })
  return {
    address,
    browser,
    close: async () => {
      await browser.close()
      server.closeAllConnections()
      server.close()
    },
  }
}
