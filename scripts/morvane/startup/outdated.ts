import { within } from '../general/within'

const longestLook = 3000

/**
 * Whether the site has moved on to another version since this page was opened: the files of this one may be gone. The
 * first page names the folder of its version; the native app has none, and is never outdated while it runs.
 */
export async function isOutdated(): Promise<boolean> {
  const own = document.querySelector('base')?.getAttribute('href')
  if (!own) return false
  try {
    const answer = await fetch(location.href, { cache: 'no-cache', signal: within(longestLook) })
    const [, current = own] = /<base href="([^"]+)"/.exec(await answer.text()) ?? []
    return current !== own
  } catch {
    return false
  }
}
