import { ask } from '#morvane'
import {
  partnerAddress,
  readRecord,
  readText,
  readVerdict,
  reasonOf,
  type ReplyMessage,
  type ReplyRecord,
  type ReplyText,
  reportFailure,
  withHeader,
} from '#core'
import type { Questions } from '../shared/controls/kit'

declare global {
  interface BankInterfaces {
    ValidateLRCustomer: {
      request: { ValidateLRCustomerReq: { msgBdy: { customerId: string } } }
      reply: {
        readonly ValidateLRCustomerRep?: ReplyMessage<{
          Data?: ReplyRecord<{ readonly sso_url?: ReplyText; readonly sso_token?: ReplyText }>
        }>
      }
    }
  }
}

/** The bank's sign-on to the loyalty programme. Without one the customer has been told why, or has left. */
export async function signOnToLoyalty(questions: Questions): Promise<{ address: string; token: string } | undefined> {
  const request = { ValidateLRCustomerReq: withHeader({ msgBdy: { customerId: gCustomerContext.customerno } }) }
  const answer = await questions.ask(() => ask('ValidateLRCustomer', request, { async: true }))
  if (!answer) return undefined
  const { result, reason, body } = readVerdict(answer.body?.ValidateLRCustomerRep)
  const { sso_url, sso_token } = readRecord(body?.Data) ?? {}
  const address = partnerAddress(readText(sso_url))
  const token = readText(sso_token)
  if (answer.status === 'success' && result !== 'error' && address && token) return { address, token }
  void reportFailure('BA-COM-ERROR', reason || reasonOf(answer.errors, ''))
  return undefined
}
