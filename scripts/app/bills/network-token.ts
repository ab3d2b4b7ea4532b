import {
  answeredBy,
  isWeb,
  messageText,
  openApart,
  partnerAddress,
  readRecord,
  readText,
  reasonOf,
  say,
  sendForm,
} from '#core'
import { ask } from '#morvane'
import type { Questions } from '../shared/controls/kit'

const refusals = new Map([
  ['101', 'POPMSG_ID_113'],
  ['102', 'POPMSG_ID_148'],
  ['103', 'POPMSG_ID_135'],
  ['400', 'POPMSG_ID_94'],
  ['401', 'POPMSG_ID_321'],
  ['500', 'POPMSG_ID_290'],
])

/** The second road to the bill-payment network's own site: with a token in place of the customer's details. */
export async function enterByToken(questions: Questions): Promise<void> {
  const options = { reply: 'getBBPSToken_Res', callId: 'getBBPSToken', async: true, paint: true }
  const answer = await questions.ask(() => ask('getBBPSToken_Req', {}, options))
  if (!answer) return
  const isAnswered = answer.status === 'success'
  if (isAnswered) morvane.app.storeContent('isTransactionCompleted', true)
  const { Code, RedirectUrl, Token } = (isAnswered && readRecord(answer.body?.TokenResponse)) || {}
  const site = readText(Code) === '100' && partnerAddress(readText(RedirectUrl))
  if (site) return open(`${site}?Token=${readText(Token)}`)
  const refusal = refusals.get(readText(Code))
  await say('BA_COM_ERROR', refusal ? messageText(refusal) : reasonOf(answer.errors, messageText('POPMSG_ID_132')))
}

function open(launchPage: string): void {
  if (isWeb()) return OpenEfileWin(launchPage)
  const place = { id: 'bbpsCall', location: 'horizontal', percentage: '90', targetView: 'main' }
  morvane.plugin.multiviewOpen({ ...place, launchPage, ...answeredBy('mvOpensucces', 'mvOpenfailure') })
}

/** The network's page cannot reach ours. */
export function postInWindow(address: string): void {
  const size = 'height=600,width=800,scrollbars=yes'
  if (!openApart('EFile', () => sendForm(address, 'EFile', {}), size))
    void say('BA_COM_INFO', messageText('POPMSG_ID_329'))
}
