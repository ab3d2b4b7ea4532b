import { setTimeout as pause } from 'node:timers/promises'
import type { BrowserContext, Page } from 'playwright-core'

/**
 * Each journey has a page of its own, in a context that an earlier one may have left. There the browser still holds the
 * app's files and its compiled scripts, which halves the work of opening it.
 */
const free = new Map<string, BrowserContext[]>()
/** A page that never shows the app. It keeps the process of the others alive, with all that this has compiled. */
const anchors = new WeakMap<BrowserContext, Page>()

/** `begin` makes one of that kind, where no journey has left any. `nowhere` is of the same site, but not the app. */
export async function takeContext(
  kind: string,
  nowhere: string,
  begin: () => Promise<BrowserContext>,
): Promise<BrowserContext> {
  const left = free.get(kind)?.pop()
  if (left) return left
  const context = await begin()
  const anchor = await context.newPage()
  await anchor.goto(nowhere)
  anchors.set(context, anchor)
  return context
}

/** A browser that is told to close a page while this reloads, as after a sign-out, may never do so. */
const patience = (): Promise<void> => pause(5_000, undefined, { ref: false })

/** Closes the pages, and makes the device as it was before. */
export async function leaveContext(context: BrowserContext, kind: string): Promise<void> {
  const anchor = anchors.get(context)!
  for (const page of context.pages()) if (page !== anchor) await Promise.race([page.close(), patience()])
  const [first, unclosed] = context.pages()
  if (first !== anchor || unclosed || !(await anchor.evaluate(forget))) return context.close()
  await Promise.all([context.clearCookies(), context.clearPermissions(), context.unrouteAll()])
  free.set(kind, [...(free.get(kind) ?? []), context])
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
