import type { ServerCallback, ServerError, ServerStatus } from '#morvane'
import type { ReplyHeader } from '../../bank/headers/contract'
import { withHeader } from '../../bank/headers/kit'
import { literal } from '../../page/messages/kit'
import { callBank } from '../../bank/call-bank'
import { Answers } from './answers'
import type { CustomerProfile } from './contract'

export const profileAnswers = new Answers()

export function askForProfile(callback: ServerCallback): void {
  const getDigiOrvCustomerDetailsRequest = withHeader({
    msgBdy: { customerDetailsReq: { ucic: gCustomerContext.customerno } },
  })
  const answered = profileAnswers.after(callback, (status) =>
    gInterfaceCovidGetOrvixDetails ? 'ready' : status === 'success' ? 'refused' : 'told',
  )
  callBank('CovidGetOrvixDetails', { getDigiOrvCustomerDetailsRequest }, answered, { callId: 'CovidGetOrvixDetails' })
}

interface ProfileReply {
  readonly getDigiOrvCustomerDetailsResponse?: { readonly msgHdr?: ReplyHeader; readonly msgBdy?: CustomerProfile }
}

/** Keeps the profile; a failure is told. */
export function takeProfile(status: ServerStatus, errors: readonly ServerError[], body: object | null): void {
  const { getDigiOrvCustomerDetailsResponse: reply }: ProfileReply = body ?? {}
  if (status !== 'success') {
    const reason = status === 'failure' ? errors[0]?.errorDescription : undefined
    return morvane.util.displayMessage('BA_COM_ERROR', reason || literal('LIT_SERVER_ERROR'))
  }
  if (reply?.msgHdr?.rslt !== 'OK') return
  const profile = reply.msgBdy ?? {}
  const { entityFlag, entityType, homeBranch } = profile.customerDetailsRes?.aboutCustomerDetails ?? {}
  gInterfaceCovidGetOrvixDetails = true
  customerorvixResp = orvCustDetRep = profile
  custFlag = (entityFlag ?? '').toUpperCase()
  gBranch = homeBranch ?? ''
  if (entityType?.trim()) custType = entityType.toUpperCase()
}
