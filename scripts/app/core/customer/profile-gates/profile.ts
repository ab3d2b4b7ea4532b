import { alwaysAnswered, type ServerCallback, type ServerError, type ServerStatus, SharedQuestion } from '#morvane'
import { readFields, readRecord, readVerdict, type ReplyMessage } from '../../bank/replies'
import { withHeader } from '../../bank/headers/kit'
import { literal } from '../../page/messages/kit'
import { callBank } from '../../bank/call-bank'
import type { CustomerProfile } from './contract'

/** How a question that a screen waits for has ended. After "told" the customer has seen a message. */
export type Outcome = 'ready' | 'refused' | 'told'
export const profileQuestion = new SharedQuestion<Outcome>()

function sendRequest(answered: ServerCallback): void {
  const getDigiOrvCustomerDetailsRequest = withHeader({
    msgBdy: { customerDetailsReq: { ucic: gCustomerContext.customerno } },
  })
  callBank('CovidGetOrvixDetails', { getDigiOrvCustomerDetailsRequest }, answered, { callId: 'CovidGetOrvixDetails' })
}

/** The callback takes the answer first; then whoever waits hears of it. */
export const answerOf = (
  send: (answered: ServerCallback) => void,
  callback: ServerCallback,
  outcome: (status: ServerStatus) => Outcome,
): Promise<Outcome> =>
  new Promise((resolve) => {
    const answered: ServerCallback = (...answer) => {
      try {
        callback(...answer)
      } finally {
        resolve(outcome(answer[2]))
      }
    }
    send(alwaysAnswered(answered))
  })

export function askForProfile(callback: ServerCallback): void {
  const outcome = (status: ServerStatus): Outcome =>
    gInterfaceCovidGetOrvixDetails ? 'ready' : status === 'success' ? 'refused' : 'told'
  void profileQuestion.ask(() => answerOf(sendRequest, callback, outcome))
}

let renewals = 0
/**
 * Fetches the profile again. A failure is not told: the one that is held stays. An answer that comes after a later
 * question lacks what the customer has requested since, and is dropped.
 */
export function renewProfile(): Promise<void> {
  const { customerno } = gCustomerContext
  const renewal = ++renewals
  return new Promise((resolve) =>
    sendRequest(
      alwaysAnswered((_callId, _interface, status, errors, body) => {
        const isLatest = renewal === renewals && gCustomerContext.customerno === customerno
        if (status === 'success' && isLatest) takeProfile(status, errors, body)
        resolve()
      }),
    ),
  )
}

interface ProfileReply {
  readonly getDigiOrvCustomerDetailsResponse?: ReplyMessage<CustomerProfile>
}

/** Keeps the profile; a failure is told. */
export function takeProfile(status: ServerStatus, errors: readonly ServerError[], body: object | null): void {
  const { getDigiOrvCustomerDetailsResponse: reply }: ProfileReply = body ?? {}
  if (status !== 'success') {
    const reason = status === 'failure' ? errors[0]?.errorDescription : undefined
    return morvane.util.displayMessage('BA_COM_ERROR', reason || literal('LIT_SERVER_ERROR'))
  }
  const { result, body: profile = {} } = readVerdict(reply)
  if (result !== 'ok') return
  const { entityFlag, entityType, homeBranch } = readFields(
    readRecord(profile.customerDetailsRes?.aboutCustomerDetails) ?? {},
  )
  gInterfaceCovidGetOrvixDetails = true
  customerorvixResp = orvCustDetRep = profile
  custFlag = (entityFlag ?? '').toUpperCase()
  gBranch = homeBranch ?? ''
  if (entityType?.trim()) custType = entityType.trim().toUpperCase()
}
