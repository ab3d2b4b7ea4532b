/*
 * Decides on the bank's PAN answer whether the new-deposit screen opens. Two chains end in the
 * same decision. One asks for the profile with a callback of its own and goes on to the PAN from
 * there; the other waits for profileReady, and asks for the profile again when the PAN answer is
 * in.
 */
import { publish } from '../../page/content-store/kit'
import type { ServerCallback } from '#morvane'
import { callBank } from '../../bank/call-bank'
import { releaseBusy } from '../../page/busy/kit'
import { messageText, say } from '../../page/messages/kit'
import { openScreen } from '../../page/open-screen'
import { summaryRequest } from '../context/kit'
import { askForProfile, takeProfile } from './profile'
import { profileReady } from './kit'

function askForPan(answered: ServerCallback): void {
  morvane.app.startLoader()
  callBank('PanValidation_Req', summaryRequest(), answered, { reply: 'PanValidation', paint: true, callId: '123' })
}

const decide: ServerCallback = (_callId, _interface, status, _errors, body) => {
  releaseBusy()
  if (status !== 'success') return void say('FT-IMPS-ERR', messageText('BA_GENERIC_ERROR'))
  // An unconfirmed PAN stops only customers of other types. takeProfile keeps the type trimmed and
  // in upper case, which this comparison needs: " nro " is held as "NRO" and passes even when
  // responseMsg is "False".
  if (body?.responseMsg !== 'True' && !['NRE', 'NRO', 'NRI'].includes(custType)) return void say('DEPOSIT_OPEN_VAL_MSG')
  publish({ NRClose: true })
  if (lmobile) publish({ DEPOMB: true })
  else fromDeposit = true
  openScreen('UIUX_OpenNewDeposit')
}

/** A deposit is opened only with a PAN that the bank has confirmed, or by a non-resident. */
export const depositGate = {
  getOrvixFpOptimised: () => askForProfile(morvane.app.getOrvixFpOptCB),
  getOrvixFpOptCB: (_callId, _interface, status, errors, body) => {
    takeProfile(status, errors, body)
    // takeProfile has already told a failed call, so the chain just ends here without a second
    // message.
    if (status === 'success') morvane.app.panValidationOpt()
  },
  panValidationOpt: () => askForPan(morvane.app.Customer360V_panOpt),
  Customer360V_panOpt: decide,

  // Without a profile a non-resident would be taken for a resident.
  panValidation: () => void profileReady().then((isReady) => isReady && askForPan(morvane.app.Customer360V_pan)),
  Customer360V_pan: (...answer) => {
    morvane.app.getOrvixFp()
    decide(...answer)
  },
} satisfies Partial<MorvaneApp>
