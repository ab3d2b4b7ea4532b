import { spawnSync } from 'node:child_process'
import { chromium } from 'playwright-core'

const onPath = (name: string): string | undefined => {
  const { stdout, status } = spawnSync('sh', ['-c', `command -v ${name}`], { encoding: 'utf8' })
  return status === 0 ? stdout.trim() : undefined
}
/** The headless shell first: it builds no window around a page, which halves the time that a journey takes to start. */
const names = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'chrome',
]
const installed = (): string | undefined => names.map(onPath).find(Boolean)

/** The browser for the journeys: the one in CHROMIUM, one on the PATH, or one that can be installed here. */
export function findBrowser(): string {
  const known = process.env.CHROMIUM || installed()
  if (known) return known
  if (process.getuid?.() === 0 && onPath('apt-get')) {
    console.log('Installing Chromium …')
    spawnSync('sh', ['-c', 'apt-get update -qq && apt-get install -y -qq chromium-headless-shell'], {
      stdio: ['ignore', 'ignore', 'inherit'],
    })
    const fresh = installed()
    if (fresh) return fresh
  }
  console.log('Downloading Chromium …')
  const { status } = spawnSync(
    process.execPath,
    ['node_modules/playwright-core/cli.js', 'install', 'chromium-headless-shell'],
    { stdio: 'inherit' },
  )
  if (status === 0) return chromium.executablePath()
  throw new Error('The journeys need a browser: install Chromium or Chrome, or name one in CHROMIUM')
}
