/*
 * Guards the way to the limits screen: the restriction for minors comes first, then a call that
 * must bring at least one account, and each failed step ends the attempt. The phone launches the
 * screen directly, while the web goes through the profile.
 */
import { readList, readRecord, reasonOf, type ReplyList, type ReplyRecord, say, whileBusy } from '#core'
import { ask } from '#morvane'

declare global {
  interface BankInterfaces {
    ctlimitAccountList: {
      request: { customerId: string }
      reply: { readonly accountList?: ReplyRecord<{ readonly accounts?: ReplyList<string> }> }
    }
  }
}

/** Opens the transfer limits, for customers who have an account with limits of its own. */
export async function openLimits(): Promise<void> {
  if (!morvane.app.access_restriction_minoraccnt('UIUX_ManageLimit')) return
  const { status, errors, body } = await whileBusy(() =>
    ask('ctlimitAccountList', { customerId: gCustomerContext.customerno }, { async: true }),
  )
  if (status !== 'success') return void say('BA_COM_ERROR', reasonOf(errors))
  // A missing list counts as an empty one. The call itself went well, so this case has its own
  // message and no reason from the bank.
  if (!readList(readRecord(body?.accountList)?.accounts).length) return void say('ALTLPOPMSG_ID_01')
  if (lmobile) return morvane.app.common_launchscreen('UIUX_ManageLimit')
  launchflag = false
  morvane.app.storeContent('profileNO', '5')
  morvane.app.customScreenLaunch('ProfileSettings', 'Front', 'UIUX_ProfileSettingsMain')
}
