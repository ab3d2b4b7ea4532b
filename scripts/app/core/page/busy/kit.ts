export { atStake, ifTurnedAway, isAtStake } from './at-stake'
export { hasStoppedWaiting, knowsOfFailure } from './slow'

let holds = 0

/**
 * Keeps the busy overlay up while the work goes on, over any number of requests, and releases it on every way out:
 *
 *     const answer = await whileBusy(() => ask('PayeeList', body))
 *
 * Launch a screen after the hold, not in it: a screen load shows and hides the overlay itself.
 */
export async function whileBusy<Result>(work: () => Promise<Result>): Promise<Result> {
  holds += 1
  morvane.app.startLoader()
  try {
    return await work()
  } finally {
    holds -= 1
    releaseUnheld()
  }
}

/** Sends a request that the customer is not to wait for: it brings no overlay. */
export function quietly<Result>(send: () => Result): Result {
  const shown = pAsyncLoader
  pAsyncLoader = false
  try {
    return send()
  } finally {
    pAsyncLoader = shown
  }
}

/** Gives the overlay back to the loader: it is hidden now, and the next request shows it again. */
export function releaseBusy(): void {
  ploader = true
  loader.stopLoader()
}

/** The same after what nobody may have waited for: whoever does wait keeps the overlay. */
export function releaseUnheld(): void {
  if (holds === 0) releaseBusy()
}

/** A screen's hold ends with it: the one that arrives would not know of it. Work that still goes on keeps its own. */
export function endHold(): void {
  if (holds === 0) ploader = true
}
