import { handOver, readFields, readRecord, type ReplyBody, type ReplyRecord } from '#core'
import { caseBySubject, judgeCase } from '../shared/cases/case'
import type { Verdict } from '../shared/orders/kit'
import { countOpen } from '../shared/cases/earlier-requests'
import { eligibility, type OfAccount, offeredBy, type RequestRules } from '../shared/requests/kit'
import { balancePlaces, withoutFileStep } from './places'

type Certificate = Partial<Record<'status' | 'file' | 'fileName', string>>
const certificateIn = (reply: ReplyBody): Certificate =>
  readFields(readRecord(reply.BCCAdviceResponse as ReplyRecord<Certificate>) ?? {})

const refused = (text: string, leave: boolean): Verdict => ({
  outcome: 'refused',
  leave,
  notice: { code: 'BA-COM-ERROR', text },
})

function judge(reply: ReplyBody): Verdict {
  const filed = judgeCase()(reply)
  const { status } = certificateIn(reply)
  // An open case refuses a second request: it stays accepted, with or without its file.
  if (filed.outcome === 'accepted') return filed
  if (reply.status === 'failure' || filed.outcome === 'refused' || (status && status !== 'success'))
    return refused('ERR_InitiateAnotherReq', !lmobile)
  return filed
}

const hasFile = (reply: ReplyBody): boolean => {
  const { status, file, fileName } = certificateIn(reply)
  return status === 'success' && Boolean(file && fileName)
}

/** One request makes the certificate of a balance and records its case. It needs no sign-off. */
export const balanceRules: RequestRules<object, OfAccount> = {
  module: 'BalConCert',
  places: balancePlaces,
  accounts: { ...offeredBy(eligibility.residentSavers), field: 'BCC_AccountNo', missing: 'POPMSG_ID_259' },
  pending: { tally: countOpen(['1', '305', '897'], 'account', 'COUNT'), at: { proceed: 'held' } },
  question: () => undefined,
  freeze: ({ account }) => ({ account }),
  signOff: ({ account: accountId }) => {
    const { customerno } = gCustomerContext
    return {
      name: 'fetchNetBalance_Req',
      reply: 'fetchNetBalance_Res',
      paint: true,
      body: {
        getDigiNetBalByAcctIdReq: { msgBdy: { accountId, ucic: customerno } },
        ...caseBySubject({ UCIC: customerno, accountId, sbjct: 'Balance Confirmation Certificate' }),
      },
    }
  },
  judge,
  done: (reply) => (hasFile(reply) ? handOver(certificateIn(reply)) : undefined),
  stepAfter: (ending) => ('reference' in ending && !hasFile(ending.reply) ? withoutFileStep : undefined),
}
