import { answeredBy, mayGoBack, openInBrowser, openView, say } from '#core'
import { screenOps } from '#morvane'
import { open, visitorOps } from './arrival/visitor-ops'

/** For people who are no customers yet. Accounts and deposits are opened on the bank's site. */
const reopen = open('UIUX_PLIMSYPRELOGIN')
const clickback = open('UIUX_LOGIN')

let isViewOpen = false
const viewClosed = (): void => void (isViewOpen = false)

function plimsyFD(): void {
  isViewOpen = true
  openView(PlimsyFD, answeredBy('plimsyFDSuccess', 'plimsyFDFailure'))
}

function closeView(): void {
  viewClosed()
  morvane.plugin.closeWebview(answeredBy('fnSuccess', 'fnFailure'))
}

/** The back key closes the page above the app. Without one it does what the arrow does. */
function backPressed(): void {
  if (!mayGoBack()) return
  if (isViewOpen) closeView()
  else clickback()
}

const app = screenOps(
  {
    ...visitorOps,
    plimsysavings: (): void => void openInBrowser(PlimsySavings),
    plimsySavingsV: (): void => void openInBrowser(PlimsyV),
    plimsyFD,
    plimsyFDSuccess: viewClosed,
    plimsyFDFailure: viewClosed,
    plimsyWalletFailure: (text: string): void => void say('BA_COM_ERROR', text),
    fnSuccess: reopen,
    fnFailure: reopen,
    clickback,
  },
  { window: { fnCloseWebView: closeView, backPressed } },
)
export type NewCustomerOps = typeof app

declare global {
  interface MorvaneApp {
    plimsyFDSuccess?: () => void
    plimsyFDFailure?: () => void
    fnSuccess?: () => void
    fnFailure?: () => void
  }
}
