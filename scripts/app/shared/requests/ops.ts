import { signing } from '#core'
import { backKey } from '../controls/kit'
import type { OfAccount } from './contract'
import type { RequestRoad } from './road'

type Road = Pick<RequestRoad<never, OfAccount>, 'accounts' | 'choose' | 'sign' | 'back'>

/** The names that every request's page calls. Those of its form, its terms and its exit are the screen's own. */
export interface RequestOps {
  populateAccList: () => void
  onClickAcctList: (row: HTMLElement) => void
  sendOTP: () => void
  sendFRS: () => void
  sendMPIN: () => void
  confirmMPIN: () => void
  confirmOTP: () => void
  regenerateOTP: () => void
  back: () => void
  backPresssed_DIY: () => void
}

export function requestOps(road: () => Road): RequestOps {
  const sign = (): void => void road().sign()
  return {
    populateAccList: () => road().accounts?.open(),
    onClickAcctList: (row) => void road().choose(row),
    sendOTP: sign,
    sendFRS: sign,
    sendMPIN: sign,
    confirmMPIN: signing.confirm,
    confirmOTP: signing.confirm,
    regenerateOTP: signing.resend,
    back: () => road().back(),
    backPresssed_DIY: backKey(() => road().back()),
  }
}
