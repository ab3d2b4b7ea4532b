import type { Interface } from '../../../bank'
import { timestamp } from '../../../model/day'
import { answeredList, answerLists, type Row, systemParameters } from '../../../model/lists'
import { referenceLists } from '../../../model/reference'
import { Refusal } from '../../../wire'

interface Query {
  readonly morvaneLOVReqRequest: {
    readonly lovid: string
    readonly bindvariablevaluestr?: string
    readonly resultfieldcolumnstr?: string
  }
}
/** A row has the columns that were asked for. */
const pick = (row: Row, columns: readonly string[]): Row =>
  Object.fromEntries(Object.entries(row).filter(([name]) => columns.includes(name)))

export const lists: Record<string, Interface> = {
  LOVQueryDetail: (
    { morvaneLOVReqRequest: { lovid, bindvariablevaluestr: binds = '', resultfieldcolumnstr: columns = '' } }: Query,
    context,
  ) => {
    const list = answeredList(lovid) ?? referenceLists[lovid]
    if (!list) throw new Refusal('BANK-UNKNOWN', `The sandbox bank has no list "${lovid}"`)
    const rows = list(binds ? binds.split('|') : [], context).map((row) => pick(row, columns.split('|')))
    return { morvaneLOVReqResponse: { totalpages: '1', result: { resultset: rows } } }
  },
}

answerLists({
  GetDate: () => [{ SYSDATE: timestamp(new Date()) }],
  getSystemParam: systemParameters,
})
