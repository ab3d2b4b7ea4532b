/**
 * The busy overlay obeys two flags: `pAsyncLoader` lets the loader show it, `ploader` lets it hide it. A screen takes
 * the overlay with `startLoader` and releases it with `stopLoader`; the last call wins, and every message releases it.
 */
interface BusyOps {
  startLoader: () => void
  /** Hides the overlay; until somebody takes it again, no request and no screen load shows it. */
  stopLoader: () => void
  qxstartLoader: () => void
  qxstopLoader: () => void
  postRequestCallSuccess: (status?: unknown, reply?: unknown) => void
  postRequestCallFailure: () => void
  /** A handler threw: whoever held the overlay will not release it any more. */
  handlerFailed: () => void
  /** Tells the page that what the customer was waiting for will not come; they know it. */
  waitBrokeOff?: () => void
}
declare global {
  interface MorvaneApp extends BusyOps {}
}
export {}
