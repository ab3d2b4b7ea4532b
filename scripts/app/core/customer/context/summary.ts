import { readFields, readList, readRecord, readText, readVerdict, type ReplyMessage } from '../../bank/replies'
import type { CustomerSummary, SummaryBody } from './contract'

/** Texts that everybody reads of a person or an account. The bank may leave out what it does not have. */
const unnamed = { custmrNm: '', mblNb: '', dob: '' }
const unmarked = { crntSts: '', custRltnsp: '', prdNm: '', brnchId: '' }

/** The summary in the one form that everybody else may count on: lists are lists, and no field holds null. */
export function readSummary(body: SummaryBody): CustomerSummary {
  const address = readRecord(body.addrDtls)
  return {
    ...body,
    custDtlsRp: readList(body.custDtlsRp).map((person) => ({ ...unnamed, ...readFields(person) })),
    custImg: readText(body.custImg),
    acctDtlsRp: readList(body.acctDtlsRp).map((entry) => ({
      ...entry,
      acctDtlsRsp: readFields(readRecord(entry.acctDtlsRsp) ?? { srcCustId: '' }),
      acctAddtnlDtlsRp: readList(entry.acctAddtnlDtlsRp).map((account) => ({ ...unmarked, ...readFields(account) })),
    })),
    addrDtls: address && readFields(address),
    csDtlsRp: readList(body.csDtlsRp),
    acctSumry: readList(body.acctSumry),
  }
}

/** The summary in the bank's answer. A refusal has none, nor has an answer that names neither customer nor account. */
export function summaryIn(answer: ReplyMessage<SummaryBody>): CustomerSummary | undefined {
  const { result, body } = readVerdict(answer)
  const summary = result !== 'error' && body ? readSummary(body) : undefined
  return summary?.custDtlsRp?.length || summary?.acctDtlsRp?.length ? summary : undefined
}
