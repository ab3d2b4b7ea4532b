import { within } from '../general/within'

/** The look at the bank that comes before the first request. Calls that come together share one. */
const longestProbe = 1000
/** For so long a look that was taken ahead says something about now. */
const freshFor = 10_000

let look: Promise<boolean> | undefined
let ahead: { readonly isUp: Promise<boolean>; readonly takenAt: number } | undefined

/** Looks while the app is still starting, so that its first request need not wait for that. */
export function probeAhead(): void {
  ahead = { isUp: verdictOf(globalThis.middlewareLook ?? askHead()), takenAt: Date.now() }
}

export const isBankUp = (): Promise<boolean> => (look ??= lookNow().finally(() => (look = undefined)))

/** A look that was taken ahead serves once, and only with good news. */
async function lookNow(): Promise<boolean> {
  const earlier = ahead && Date.now() - ahead.takenAt < freshFor && ahead.isUp
  ahead = undefined
  return (await earlier) || verdictOf(askHead())
}

async function askHead(): Promise<Response | undefined> {
  try {
    const address = new URL(morvane.plugin.retrieve('MORVANESERVERURL') ?? '', document.baseURI)
    return await fetch(address, { method: 'HEAD', cache: 'no-store', signal: within(2 * longestProbe) })
  } catch {
    return undefined
  }
}

const verdictOf = (answer: Promise<Response | undefined>): Promise<boolean> =>
  new Promise((resolve) => {
    void answer.then((head) => resolve(head !== undefined && (head.ok || head.status === 405)))
    // A slow line is no bank that is down: the request itself will tell.
    setTimeout(() => resolve(true), longestProbe)
  })
