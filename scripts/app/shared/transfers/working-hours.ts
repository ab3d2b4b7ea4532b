import { readRecord, readText, reasonOf, type ReplyRecord, type ReplyText } from '#core'
import { ask } from '#morvane'
import { yesOrNo } from '../controls/yes-or-no'
import { tell } from '../orders/notice'

declare global {
  interface BankInterfaces {
    WorkingHours: {
      request: object
      reply: { readonly workingHourResp?: ReplyRecord<{ readonly workingHourCheckStatus?: ReplyText }> }
    }
  }
}

/** Outside the working hours an order goes on only if the customer says yes to having it scheduled. */
export async function isInHoursOrAgreed(question: string): Promise<boolean> {
  const { status, errors, body } = await ask('WorkingHours', {}, { async: true })
  const isWorking = status === 'success' ? readText(readRecord(body?.workingHourResp)?.workingHourCheckStatus) : ''
  if (isWorking === 'true') return true
  if (isWorking === 'false') return yesOrNo('BA-COM-CONFIRM', question)
  await tell({ code: 'BA_COM_ERROR', detail: reasonOf(errors) })
  return false
}
