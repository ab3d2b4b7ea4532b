import { within } from '../general/within'

const longestLook = 3000

/**
 * What has become of the site since this page was opened. Once it has moved on to another version, the files of this
 * one may be gone. The first page names the folder of its version; the native app has none, and is never outdated while
 * it runs.
 */
export async function lookAtSite(): Promise<'unchanged' | 'moved on' | 'out of reach'> {
  const own = document.querySelector('base')?.getAttribute('href')
  if (!own) return navigator.onLine ? 'unchanged' : 'out of reach'
  try {
    const answer = await fetch(location.href, { cache: 'no-cache', signal: within(longestLook) })
    const [, current = own] = /<base href="([^"]+)"/.exec(await answer.text()) ?? []
    return current === own ? 'unchanged' : 'moved on'
  } catch {
    return 'out of reach'
  }
}
