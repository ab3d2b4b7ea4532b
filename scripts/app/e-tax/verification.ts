import { ask } from '#morvane'
import {
  type AccountRecord,
  askList,
  messageText,
  partnerAddress,
  readRecord,
  readText,
  reasonOf,
  type ReplyRecord,
  type ReplyText,
  say,
} from '#core'
import type { Questions } from '../shared/controls/kit'
import { yesOrNo } from '../shared/controls/yes-or-no'
import { postToPartner } from '../shared/partners/post'

declare global {
  interface BankInterfaces {
    eVerificationValidation: {
      request: { eVerificationReq: { pan: string; ifsc?: string; accNum: string } }
      reply: { readonly eVerificationRes?: ReplyRecord<Partial<Record<'DATA' | 'URL' | 'DSC', ReplyText>>> }
    }
  }
}

/**
 * Has the bank vouch for the customer and takes its signed package to the tax portal, if they agree to leave.
 * The package is kept nowhere: it is gone once that question is answered.
 */
export async function verifyWith({ acctId, brnchId }: AccountRecord, questions: Questions): Promise<void> {
  const answer = await questions.ask(async () => {
    const { rows } = await askList('branchCodeBasedIFSC', [brnchId])
    // Without the branch's code the bank gives the answer.
    const eVerificationReq = { pan: gCustomerContext.panNumber, ifsc: rows[0]?.IFSC_CODE, accNum: acctId }
    return ask('eVerificationValidation', { eVerificationReq }, { callId: 'eVerification', async: true })
  })
  if (!answer) return
  const { DATA, URL, DSC } = readRecord(answer.body?.eVerificationRes) ?? {}
  const address = partnerAddress(readText(URL))
  const fields = { data: readText(DATA), signature: readText(DSC) }
  if (answer.status !== 'success' || !address || !fields.data || !fields.signature)
    return void say(
      'BA-COM-ERROR',
      reasonOf(answer.status === 'failure' ? answer.errors : [], messageText('POPMSG_ID_320')),
    )
  if (await yesOrNo('BA-COM-CONFIRM', messageText('POPMSG_ID_331'))) postToPartner(address, fields)
}
