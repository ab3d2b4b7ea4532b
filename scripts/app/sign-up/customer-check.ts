import { readRecord, readText, withHeader } from '#core'
import { ask } from '#morvane'
import { refusal, type Told } from '../shared/credentials/kit'

/** Why this customer may not sign up, if the bank has anything against it. */
export async function CheckAllowedCustomer(cstId: string): Promise<Told | undefined> {
  const request = { getCustomer360SummaryReq: { ...withHeader({}), msgBdy: { cstId, imgTp: '2' } } }
  const { status, body } = await ask('Cust360BeforeLogin', request, { callId: '123', paint: true, async: true })
  const verdict = readRecord(body?.ValidateICtypeResp)
  if (status !== 'success' || !verdict) return refusal('POPMSG_ID_418')
  return readText(verdict.CICtypeVal) === 'failed' ? { code: 'BA_SIGNUP_SOW_ERR_MSG' } : undefined
}
