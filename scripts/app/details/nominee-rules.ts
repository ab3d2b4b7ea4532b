import {
  messageText,
  quietly,
  readBankTime,
  receiptStamp,
  type ReplyBody,
  type ReplyMessage,
  type SignOffRules,
} from '#core'
import { askBankDay } from '../shared/cases/bank-day'
import { judgeHeader, type Verdict } from '../shared/orders/kit'
import { type OfAccount, type RequestRules, signedByLogin } from '../shared/requests/kit'
import { serviceMenu } from '../shared/service-menu/way-back'
import type { Mode } from './nominee-request'
import { nomineePlaces } from './places'

/** A change that the screen has checked. */
export interface NomineeChange {
  readonly mode: Mode
  readonly facts: Readonly<Record<string, string>>
  readonly body: ReplyBody
}

const wording = {
  A: { asked: 'NOMINEE_TO_ADD', done: 'NOMINEE_ADDED' },
  M: { asked: 'NOMINEE_TO_CHANGE', done: 'NOMINEE_CHANGED' },
  D: { asked: 'NOMINEE_TO_DELETE', done: 'NOMINEE_DELETED' },
}

/** The one request for an OTP that goes without the flags of a resend. */
function signOff(): SignOffRules {
  const usual = signedByLogin('ManageDigiNomineeDetails')
  return {
    ...usual,
    request: async (again) => {
      const call = await usual.request(again)
      return call && { ...call, body: { GenOTP: call.body.GenOTP } }
    },
    proof: { ...usual.proof!, passes: ['True', ''] },
    say: { ...usual.say, wrong: { code: 'BA_FGTPWD_ENTERCORRECTOTP', entry: 'empty' } },
  }
}

const judge = (reply: ReplyBody): Verdict =>
  judgeHeader(reply.manageDigiNomineeDetailsRep as ReplyMessage, (detail) => ({
    notice: { code: 'BA_COM_ERROR', detail },
  }))

/** The receipt does not wait for the bank's clock: until that has answered, it bears the device's time. */
async function stampByBank(): Promise<void> {
  const place = document.getElementById(nomineePlaces.time)!
  const time = readBankTime(await quietly(askBankDay))
  if (time) place.textContent = receiptStamp(time)
}

/** The bank changes its record at once: there is no case, and no number. */
export const nomineeRules: RequestRules<NomineeChange, NomineeChange & OfAccount> = {
  module: 'managenom',
  seenIn: 'UIUX_ManageNominee',
  phoneMenu: serviceMenu,
  places: nomineePlaces,
  gate: () => (custType?.trim() ? undefined : 'POPMSG_ID_140'),
  freeze: (change) => change,
  question: () => undefined,
  facts: ({ mode, facts }) => ({
    ...facts,
    asked: messageText(wording[mode].asked),
    result: messageText(wording[mode].done),
  }),
  signOff,
  file: ({ body }) => ({ name: 'ManageDigiNomineeDetails', reply: 'ManageDigiNomineeDetails', paint: true, body }),
  judge,
  unreferenced: true,
  done: () => void stampByBank(),
}
