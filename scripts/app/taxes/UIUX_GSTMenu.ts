/*
 * Registers the handlers of the phone's GST menu. Transfer and report each run through a phone
 * entry that opens its screen, and the text built for that entry names the handler's own key, so
 * key and name must change together. The way back leads to the payments screen.
 */
import { literal, messageText, runPhoneEntry, say } from '#core'
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { openPayments } from '../shared/payments/kit'

/** The phone's menu of GST. What lies behind it waits for the customer's accounts. */
const entry = (name: string, screen: ScreenId) => (): void =>
  runPhoneEntry(`morvane.app.${name}()`, { withoutAccounts: 'waits', open: () => openPayments(screen) })
const leave = (): void => openPayments('UIUX_PaymentsRecharge')

const app = screenOps(
  {
    gsttransfer: entry('gsttransfer', 'UIUX_GSTTransfer'),
    gstreports: entry('gstreports', 'UIUX_GSTReport'),
    selectGStchallan: (): void => {
      // Challan upload opens no screen from here: the message appears only when this check answers
      // truthy.
      if (morvane.app.access_restriction_minoraccnt(literal('LIT_UPLOADCHALLAN')))
        void say('QGMMID_QUERY_INFO', messageText('POPMSG_ID_105'))
    },
    backPresssed: leave,
  },
  { window: { backPressed: backKey(leave) } },
)
export type GstMenuOps = typeof app
