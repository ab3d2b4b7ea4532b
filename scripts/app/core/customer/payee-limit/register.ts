import './contract'
import { provide } from '#morvane'
import { releaseBusy } from '../../page/busy/kit'
import { holdsMinorProduct } from '../context/kit'
import { messageText, refuse, say } from '../../page/messages/kit'
import { callBank } from '../../bank/call-bank'
import { signOutUnknown } from '../../bank/unknown-user'

const screen = 'UIUX_AddBeneficiary'

/** How each calling page opens the add-payee screen. */
const openFrom: Readonly<Record<string, () => void>> = {
  TM: () => {
    if (lmobile) morvane.app.common_launchscreen(screen)
    else morvane.app.customScreenLaunch('Transfers', 'Front', screen)
  },
  FT: () => openForm('FT_ChooseBeneficiary'),
  NEFT: () => openForm('FT_INTERBANKTRANSFER'),
}
function openForm(back: string): void {
  morvane.app.storeContent('DASHBRDCALLED', back)
  halvern.app.launchSubScreen('FT_addBeneficiary', 'LIT_TRANS_MENU')
}
function openElsewhere(): void {
  globalThis.scrid = 'FT_addBeneficiary'
  halvern.app.launchSubScreen('FT_addBeneficiary', 'LIT_BENEFICIARY')
}

const limits = ['POPMSG_ID_391', 'POPMSG_ID_392', 'POPMSG_ID_393', 'POPMSG_ID_394', 'POPMSG_ID_395']
const limitsForMinors = ['POPMSG_ID_391', 'POPMSG_ID_392', 'MNR_DAYLMT', 'POPMSG_ID_395']
function tellLimits(): void {
  void say('BA_COM_INFO', (holdsMinorProduct() ? limitsForMinors : limits).map(messageText).join('\n'))
  document.getElementById('popup_content')?.classList.add('info')
}

provide(morvane.app, {
  beneAddLimit: (pageCode) => {
    globalThis.selected_val = screen
    if (!morvane.app.access_restriction_minoraccnt(screen)) return
    const body = { getBeneCount: { UCIC: gCustomerContext.customerno } }
    callBank('BeneDailyLimit', body, morvane.app.limitCallback, { callId: pageCode, async: true })
  },
  limitCallback: (pageCode, _interface, status, errors, body) => {
    releaseBusy()
    const { beneCountResponse } = (body ?? {}) as { beneCountResponse?: { status: string } }
    if (status !== 'success') {
      if (!signOutUnknown(errors)) void say('BA_GENERIC_ERROR')
    } else if (beneCountResponse?.status === 'success') {
      tellLimits()
      ;(openFrom[pageCode] ?? openElsewhere)()
    } else {
      void refuse('POPMSG_ID_328')
    }
  },
})
