import { answeredBy, openInBrowser, openView, say } from '#core'
import { screenOps } from '#morvane'
import { open, visitorOps } from './arrival/visitor-ops'

/** For people who are no customers yet. Accounts and deposits are opened on the bank's site. */
const reopen = open('UIUX_PLIMSYPRELOGIN')
const nothing = (): void => {}

const app = screenOps(
  {
    ...visitorOps,
    plimsysavings: (): void => void openInBrowser(PlimsySavings),
    plimsySavingsV: (): void => void openInBrowser(PlimsyV),
    plimsyFD: (): void => openView(PlimsyFD, answeredBy('plimsyFDSuccess', 'plimsyFDFailure')),
    plimsyFDSuccess: nothing,
    plimsyFDFailure: nothing,
    plimsyWalletFailure: (text: string): void => void say('BA_COM_ERROR', text),
    fnSuccess: reopen,
    fnFailure: reopen,
    clickback: open('UIUX_LOGIN'),
  },
  { window: { fnCloseWebView: () => morvane.plugin.closeWebview(answeredBy('fnSuccess', 'fnFailure')) } },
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
