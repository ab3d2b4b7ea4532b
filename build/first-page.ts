import { existsSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import type { Layout } from './page/jsx-runtime'
import { scriptsOf } from './page-scripts'
import type { SiteOptions } from './site'
import { baseSheet, themes } from './styles'

/** The page that starts the app. It runs in the screens folder; the web site and the phone host add their container. */
interface FirstPage {
  readonly file: string
  readonly base?: string
  readonly host?: string
  /** The screen that it opens, where the container would choose another one. */
  readonly opens?: string
  /** The screen and layout that the container chooses: what it needs is fetched beside the scripts, not after them. */
  readonly first?: readonly [screen: string, layout: Layout]
}

export function writeFirstPages({ out, phone, development }: SiteOptions): void {
  const pages: FirstPage[] = [
    { file: 'screens/morvanefirstpage.html' },
    { file: 'index.html', base: 'screens/', host: '../host/web.js', first: ['UIUX_LOGIN', 'IB'] },
  ]
  if (phone)
    pages.push({
      file: 'phone/app.html',
      base: '../screens/',
      host: '../host/phone.js',
      first: ['UIUX_PRELOGIN', 'MB'],
    })
  if (development)
    pages.push(
      { file: 'fragments/index.html', base: '../screens/', host: '../host/web.js', opens: 'UIUX_Fragments' },
      { file: 'fragments/phone.html', base: '../screens/', host: '../host/phone.js', opens: 'UIUX_Fragments' },
    )
  for (const page of pages)
    writeFileSync(join(out, page.file), firstPage(page, page.first ? hints(page.first, out) : []))
  if (phone) writeFileSync(join(out, 'phone/index.html'), phoneShell)
}

const scripts = [
  '../scripts/morvane.js',
  '../scripts/app/UIUX_HalvernConsumerAppCommon.js',
  '../scripts/app/UIUX_Common.js',
]

/** What start-up reads, in the language in which everybody begins. */
const projectFiles = [
  'Settingsdata',
  'Interfaces',
  'Messages_en',
  'LITCodes_en',
  'LayoutMapping',
  'DeviceGroups',
  'LOVDetails',
  'CurrencyDetails',
]

/** The framework's scripts go first where a connection takes one file at a time. */
function hints([screen, layout]: NonNullable<FirstPage['first']>, out: string): string[] {
  const texts = [
    ...projectFiles.map((name) => `appconfig/${name}.json`),
    `${screen}_${layout}_en.html`,
    `definitions/${screen}_${layout}.json`,
  ]
  const units = scriptsOf(screen, layout, (path) => existsSync(join(out, 'screens', path)))
  return [...texts.map((path) => ['fetch" crossorigin', path]), ...units.map((path) => ['script"', path])].map(
    ([as, path]) => `<link rel="preload" fetchpriority="low" href="${path}" as="${as}>`,
  )
}

const firstPage = ({ base, host, opens }: FirstPage, hints: readonly string[]): string => `<!doctype html>
<html lang="en"${opens ? ` data-opens="${opens}"` : ''}>
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, viewport-fit=cover">
<meta name="theme-color" content="#0b4f5c">
<title>halvern</title>
<link rel="icon" href="${sign}">
${base ? `<base href="${base}">\n` : ''}<link rel="stylesheet" href="../styles/${themes[0]}/${baseSheet}">
${[...[...(host ? [host] : []), ...scripts].map((path) => `<script src="${path}" defer></script>`), ...hints].join('\n')}
</head>
<body>
<main id="pt-main"><div id="page_1"></div><div id="page_2"></div></main>
<div id="mrvloader" role="status" aria-label="Loading"><span class="spinner"></span></div>
<noscript><p class="start-failure">This site needs JavaScript. Please allow it in your browser.</p></noscript>
</body>
</html>
`

/** The bank's sign, small enough to stand in the page. */
const sign = `data:image/svg+xml,${encodeURIComponent('<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 28 28"><rect width="28" height="28" rx="6" fill="#0b4f5c"/><path fill="#fff" d="M6 6h4v7c1-1.2 2.5-1.800 4.2-1.800 3.900 0 6.800 2.700 6.800 6.800v4h-4v-4c0-2-1.300-3.2-3.300-3.2-2.100 0-3.700 1.400-3.700 3.5V22H6z"/><circle cx="19.5" cy="7.5" r="2" fill="#e08a4f"/></svg>')}`

const phoneShell = `<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, viewport-fit=cover">
<title>halvern on the phone</title>
<link rel="icon" href="${sign}">
<link rel="stylesheet" href="../host/shell.css">
<script src="../host/shell.js" defer></script>
</head>
<body>
<main class="phone"><iframe id="screen" title="The phone" allow="camera; geolocation"></iframe></main>
<aside id="panel" class="panel" aria-label="The device"></aside>
</body>
</html>
`
