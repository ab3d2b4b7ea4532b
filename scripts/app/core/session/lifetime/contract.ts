import type { ServerCallback } from '#morvane'

interface SessionEndOps {
  /** Signs the customer out at the bank, then starts the app again. */
  logoutDisplay: () => void
  /** The same, for who is told that the bank does not know them. */
  logoutVAPT: () => void
  /** The same, once the customer has confirmed. */
  logoutDisplayNoUser: (confirmed?: unknown) => void
  /** The answer to a logout, under the three names that screens pass to `morvane.server.logout`. */
  logoutfinish: ServerCallback
  logoutfinish1: ServerCallback
  logoutfinishCB: ServerCallback
}
interface IdleOps {
  /** Ends the session of somebody who has left. */
  timeOut: () => void
  inactivityTime: () => void
  /** The customer is busy where this page hears nothing of it. */
  inUseUntil: (end: Promise<unknown>) => void
  resetTimer: () => void
  /** Runs when nobody touched the page for five minutes, and after the rating that a logout asked for. */
  SuccessSendFeedBack: (answer?: unknown) => void
  expire: () => void
  timerSuccess: (answer?: unknown) => void
  timerFailure: (answer?: unknown) => void
}
interface SecretOps {
  /** The form in which an MPIN or a password leaves the app: the bank can read it, nobody on the way. */
  getPass: (secret: string) => string
}

declare global {
  interface MorvaneApp extends SessionEndOps, IdleOps, SecretOps {}
  interface MorvanePlugin {
    /** Starts the app again, without anything of the old session. */
    refreshPageCallback: () => void
  }
}
