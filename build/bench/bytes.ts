import type { Browser, Page } from 'playwright-core'
import { restScript } from '../first-load/plan'
import { languageTag, type Language } from '../page/text'
import { baseSheet } from '../styles'

/** What a customer's line carries, headers included, until they can sign in. */
export interface Visit {
  readonly kilobytes: number
  /** Each file that crossed the line, with its bytes. */
  readonly files: readonly (readonly [name: string, bytes: number])[]
}
export interface Visitor {
  readonly layout: 'web' | 'phone'
  readonly language: Language
}

/** In kilobytes. An Indian language brings its fonts. */
export const firstLoadLimit = (language: Language): number => (language === 'en' ? 180 : 240)
export const secondVisitLimit = 5

/** The files that come while the customer types. */
export const restFiles = [restScript.split('/').at(-1)!, baseSheet, 'Catalogues_']
/** The bank's answers are not the site's, and the phone's host stands in for an app that is installed. */
const notCounted = /^\/(bank|sandbox)\b|\/host\/(phone|workers)/

/**
 * Visits a deployed site twice with a new browser. The rest is held back while bytes are counted: a sign-in that needed
 * it would never be there.
 */
export async function twoVisits(
  browser: Browser,
  site: string,
  visitor: Visitor,
): Promise<{ readonly first: Visit; readonly second: Visit }> {
  const viewport = visitor.layout === 'web' ? { width: 1280, height: 800 } : { width: 390, height: 844 }
  const context = await browser.newContext({ viewport, reducedMotion: 'reduce' })
  try {
    await context.addCookies([{ name: 'Selected_Language', value: visitor.language, url: site }])
    await context.addInitScript(
      (language) => localStorage.setItem('container.phone.resident.container.LANGUAGE', language),
      visitor.language,
    )
    const first = await visit(await context.newPage(), site, visitor)
    return { first, second: await visit(await context.newPage(), site, visitor) }
  } finally {
    await context.close()
  }
}

async function visit(page: Page, site: string, { layout, language }: Visitor): Promise<Visit> {
  const line = await page.context().newCDPSession(page)
  const paths = new Map<string, string>()
  const files: [string, number][] = []
  line.on('Network.requestWillBeSent', ({ requestId, request }) => paths.set(requestId, new URL(request.url).pathname))
  line.on('Network.loadingFinished', ({ requestId, encodedDataLength: bytes }) => {
    const path = paths.get(requestId) ?? ''
    if (bytes > 0 && !notCounted.test(path)) files.push([path.split('/').at(-1) || '/', bytes])
  })
  await line.send('Network.enable')
  await line.send('Fetch.enable', { patterns: restFiles.map((name) => ({ urlPattern: `*/${name}*` })) })

  await page.goto(layout === 'web' ? `${site}/` : `${site}/phone/app.html`, { waitUntil: 'commit' })
  if (layout === 'phone') await page.locator('[data-on-click*="existCustomerClick"]').first().click()
  await page.locator(`[id="scr_UIUX_LOGIN_main"][lang="${languageTag[language]}"]:visible`).waitFor()
  await page.waitForFunction(() => morvane.server.serverCallCounter <= 0 && document.fonts.status === 'loaded')
  await page.close()
  return { kilobytes: files.reduce((sum, [, bytes]) => sum + bytes, 0) / 1024, files }
}
