import { readText, readVerdict, reasonOf, withHeader } from '#core'
import { ask } from '#morvane'
import { type Notice, reasonOr } from '../shared/orders/kit'

export type MmidAnswer = { readonly mmid: string } | { readonly refusal: Notice; readonly isRestricted?: boolean }

/** Asks for an MMID as that of the primary account and, once in a visit, again as that of another. */
export class Enquiry {
  #hasSecondTry = true

  async ask(acctId: string, flgPrmryAcct = 'Y'): Promise<MmidAnswer> {
    if (gOffline) return { mmid: '9000001' }
    const getDigiMMIDRequest = withHeader({
      msgBdy: { getMMIDReq: { acctId, cstId: gCustomerContext.customerno, act: '0', flgPrmryAcct } },
    })
    const { status, errors, body } = await ask(
      'GenerateMMID_Req',
      { getDigiMMIDRequest },
      { reply: 'GenerateMMID_Res', callId: 'CIF', async: true },
    )
    if (status !== 'success') {
      if (errors[0]?.errorCode !== 'AccRestrictionFailure') return { refusal: { code: 'QGMMID_GENERIC_ERROR' } }
      return { refusal: { code: 'BA-COM-ERROR', detail: reasonOf(errors, '') }, isRestricted: true }
    }
    morvane.app.storeContent('isTransactionCompleted', true)
    const { result, reason, body: given } = readVerdict(body?.getDigiMMIDResponse)
    const mmid = readText(given?.mmid)
    if (result === 'ok' && mmid) return { mmid }
    if (result === 'ok' || !this.#hasSecondTry)
      return { refusal: { code: 'QGMMID_GENERATE_ERROR', ...reasonOr(reason, 'QGMMID_GENERIC_ERROR') } }
    this.#hasSecondTry = false
    return this.ask(acctId, 'N')
  }
}
