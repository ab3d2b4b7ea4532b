import { existsSync, mkdirSync, writeFileSync } from 'node:fs'
import { dirname, join } from 'node:path'
import { policyInPage } from './headers'
import { coreScript, firstScreens, frameworkScript, restScript } from './first-load/plan'
import type { Layout } from './page/jsx-runtime'
import { scriptsOf } from './page-scripts'
import { settings } from './settings'
import type { SiteOptions } from './site'
import { baseSheet, firstSheet, fontSheet, themes } from './styles'

/** The page that starts the app. It runs in the screens folder; the web site and the phone host add their container. */
interface FirstPage {
  readonly base?: string
  readonly host?: 'web' | 'phone'
  /** The screen that it opens, where the container would choose another one. */
  readonly opens?: string
  readonly hints?: readonly string[]
}

/** The native app has a container of its own. */
export function writeAppFirstPage({ out }: SiteOptions): void {
  writeFileSync(join(out, 'screens/morvanefirstpage.html'), firstPage({}))
}

/** The only files whose address is the same in every version: they say which version is the current one. */
export function writeSiteFirstPages({ out, phone, development }: SiteOptions, version: string): void {
  const write = (file: string, text: string): void => {
    mkdirSync(dirname(join(out, file)), { recursive: true })
    writeFileSync(join(out, file), text)
  }
  const screens = `${version}/screens/`
  const base = `../${screens}`
  write('index.html', firstPage({ base: screens, host: 'web', hints: hints('UIUX_LOGIN', 'IB', join(out, screens)) }))
  if (phone) {
    write('phone/app.html', firstPage({ base, host: 'phone', hints: hints('UIUX_PRELOGIN', 'MB', join(out, screens)) }))
    write('phone/index.html', phoneShell(version))
  }
  if (development) {
    write('fragments/index.html', firstPage({ base, host: 'web', opens: 'UIUX_Fragments' }))
    write('fragments/phone.html', firstPage({ base, host: 'phone', opens: 'UIUX_Fragments' }))
  }
}

/** What start-up reads. */
const projectFiles = [
  'Settingsdata',
  'Interfaces',
  'Messages_{language}',
  'LITCodes_{language}',
  'LayoutMapping',
  'DeviceGroups',
  'LOVDetails',
  'CurrencyDetails',
]

/**
 * What start-up and the first screen need is fetched beside the scripts, not after them; the scripts go first where a
 * connection takes one file at a time. A hint that depends on the language is completed by the host, which knows it.
 */
function hints(screen: string, layout: Layout, screens: string): string[] {
  const texts = [
    ...projectFiles.map((name) => `appconfig/${name}.json`),
    `${screen}_${layout}_{language}.html`,
    `definitions/${screen}_${layout}.json`,
  ]
  const units = scriptsOf(screen, layout, (path) => existsSync(join(screens, path)))
  const hint = (path: string, kind: string): string =>
    `<link ${path.includes('{language}') ? 'data-preload' : 'rel="preload" href'}="${path}" fetchpriority="low" ${kind}>`
  return [
    ...texts.map((path) => hint(path, 'as="fetch" crossorigin')),
    ...units.map((path) => hint(path, 'as="script"')),
  ]
}

const sheet = (name: string): string => `../styles/${themes[0]}/${name}`
/** The app reads these as `document.documentElement.dataset`. */
const facts = ({ host, opens }: FirstPage): string =>
  Object.entries({
    'first-screens': firstScreens.join(' '),
    'rest-script': restScript,
    'whole-sheet': sheet(baseSheet),
    // The site asks its own host, which passes on what is meant for the bank.
    middleware: host ? '/bank' : settings.MORVANESERVERURL,
    ...(opens && { opens }),
  })
    .map(([name, value]) => `data-${name}="${value.replaceAll('&', '&amp;').replaceAll('"', '&quot;')}"`)
    .join(' ')

const firstPage = ({ base, host, opens, hints = [] }: FirstPage): string => `<!doctype html>
<html lang="en" ${facts({ host, opens })}>
<head>
<meta charset="utf-8">
${host ? '' : policyInPage}
<meta name="viewport" content="width=device-width, initial-scale=1, viewport-fit=cover">
<meta name="theme-color" content="#0b4f5c">
<title>halvern</title>
<link rel="icon" href="${sign}">
${base ? `<base href="${base}">` : ''}
<link rel="stylesheet" href="${sheet(fontSheet)}">
<link rel="stylesheet" href="${sheet(firstSheet)}" id="first-sheet">
${host ? `<script src="../host/${host}.js" defer></script>` : ''}
<script src="${frameworkScript}" defer></script>
<script src="${coreScript}" type="module"></script>
${hints.join('\n')}
</head>
<body>
<main id="pt-main"><div id="page_1"></div><div id="page_2"></div></main>
<div id="mrvloader" role="status" aria-label="Loading"><span class="spinner"></span></div>
<noscript><p class="start-failure">This site needs JavaScript. Please allow it in your browser.</p></noscript>
</body>
</html>
`

/** The bank's sign, small enough to stand in the page. */
const sign = `data:image/svg+xml,${encodeURIComponent('<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 28 28"><rect width="28" height="28" rx="6" fill="#0b4f5c"/><path fill="#fff" d="M6 6h4v7c1-1.2 2.5-1.8 4.2-1.8 3.9 0 6.8 2.7 6.8 6.8v4h-4v-4c0-2-1.3-3.2-3.3-3.2-2.1 0-3.7 1.4-3.7 3.5V22H6z"/><circle cx="19.5" cy="7.5" r="2" fill="#e08a4f"/></svg>')}`

const phoneShell = (version: string): string => `<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, viewport-fit=cover">
<title>halvern on the phone</title>
<link rel="icon" href="${sign}">
<link rel="stylesheet" href="../${version}/host/shell.css">
<script src="../${version}/host/shell.js" defer></script>
</head>
<body>
<main class="phone"><iframe id="screen" title="The phone" allow="camera; microphone; geolocation"></iframe></main>
<aside id="panel" class="panel" aria-label="The device"></aside>
</body>
</html>
`
