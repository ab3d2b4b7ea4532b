/*
 * Asks the bank whether a payee may be added now and, on a yes, opens the add-payee screen in the
 * way that suits the calling page. The page code travels as the call id and returns as the
 * callback's first argument, where it picks the opener.
 */
import { publish } from '../../page/content-store/kit'
import './contract'
import { provide } from '#morvane'
import { releaseBusy } from '../../page/busy/kit'
import { refuse, say } from '../../page/messages/kit'
import { callBank } from '../../bank/call-bank'
import { signOutUnknown } from '../../bank/unknown-user'
import { openScreen } from '../../page/open-screen'
import { allowanceRequest, mayAdd } from './allowance'

const screen = 'UIUX_AddBeneficiary'

/** How each calling page opens the add-payee screen. */
const openFrom: Readonly<Record<string, () => void>> = {
  TM: () => openScreen(screen, 'Transfers'),
  FT: () => openForm('FT_ChooseBeneficiary'),
  NEFT: () => openForm('FT_INTERBANKTRANSFER'),
}
function openForm(back: string): void {
  publish({ DASHBRDCALLED: back })
  halvern.app.launchSubScreen('FT_addBeneficiary', 'LIT_TRANS_MENU')
}
/**
 * Serves the page codes that the table above does not hold.
 */
function openElsewhere(): void {
  globalThis.scrid = 'FT_addBeneficiary'
  halvern.app.launchSubScreen('FT_addBeneficiary', 'LIT_BENEFICIARY')
}

provide(morvane.app, {
  beneAddLimit: (pageCode) => {
    globalThis.selected_val = screen
    if (!morvane.app.access_restriction_minoraccnt(screen)) return
    callBank('BeneDailyLimit', allowanceRequest(), morvane.app.limitCallback, { callId: pageCode, async: true })
  },
  limitCallback: (pageCode, _interface, status, errors, body) => {
    releaseBusy()
    if (status !== 'success') {
      // The general error is told only when signOutUnknown has not taken care of the errors
      // itself.
      if (!signOutUnknown(errors)) void say('BA_GENERIC_ERROR')
    } else if (mayAdd(body)) {
      // Stored before the screen opens: mayAddPayee takes this mark and then answers yes without
      // asking the bank a second time.
      morvane.app.storeContent('payeeAllowed', true)
      ;(openFrom[pageCode] ?? openElsewhere)()
    } else {
      void refuse('POPMSG_ID_328')
    }
  },
})
