import type { Browser, BrowserContext, BrowserContextOptions, Page } from 'playwright-core'

/**
 * Each journey has a page of its own, in a context that an earlier one of its kind may have left. There the browser
 * still holds the app's files and its compiled scripts, which halves the work of opening it.
 */
const free = new Map<string, BrowserContext[]>()
/** A page that never shows the app. It keeps the process of the others alive, with all that this has compiled. */
const anchors = new WeakMap<BrowserContext, Page>()

export interface Kind {
  readonly name: string
  readonly options: BrowserContextOptions
  /** Any address of the site that is not the app's. */
  readonly nowhere: string
  readonly furnish: (context: BrowserContext) => Promise<unknown>
}

export async function takeContext(
  browser: Browser,
  { name, options, nowhere, furnish }: Kind,
): Promise<BrowserContext> {
  const left = free.get(name)?.pop()
  if (left) return left
  const context = await browser.newContext(options)
  await furnish(context)
  const anchor = await context.newPage()
  await anchor.goto(nowhere)
  anchors.set(context, anchor)
  return context
}

/** Closes the pages, and makes the device as it was before. */
export async function leaveContext(context: BrowserContext, { name }: Kind): Promise<void> {
  const anchor = anchors.get(context)!
  for (const page of context.pages()) if (page !== anchor) await page.close()
  if (anchor.isClosed() || !(await anchor.evaluate(forget))) return context.close()
  await Promise.all([context.clearCookies(), context.clearPermissions(), context.unrouteAll()])
  free.set(name, [...(free.get(name) ?? []), context])
}

/** Runs in the anchor. False: a journey has set the clock, which lasts. */
async function forget(): Promise<boolean> {
  localStorage.clear()
  const deleted = (await indexedDB.databases()).map(
    ({ name }) => new Promise((resolve) => (indexedDB.deleteDatabase(name!).onsuccess = resolve)),
  )
  await Promise.all(deleted)
  return String(setTimeout).includes('[native code]')
}
