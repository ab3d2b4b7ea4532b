import { format } from 'date-fns'
import type { Context, Interface } from '../../../bank'
import { timestamp } from '../../../model/day'
import { referenceLists } from '../../../model/reference'
import { Refusal } from '../../../wire'

export type Row = Readonly<Record<string, string>>
export type List = (binds: readonly string[], context: Context) => readonly Row[]

const tables: Record<string, List> = { ...referenceLists }
/** Each feature answers its own lists: `answerLists({ getRelationship: () => [{ VALUE: '1', LABEL: 'Spouse' }] })`. */
export const answerLists = (more: Readonly<Record<string, List>>): void => void Object.assign(tables, more)

interface Query {
  readonly morvaneLOVReqRequest: { readonly lovid: string; readonly bindvariablevaluestr?: string; readonly resultfieldcolumnstr?: string }
}
/** A row has the columns that were asked for. */
const pick = (row: Row, columns: readonly string[]): Row => Object.fromEntries(Object.entries(row).filter(([name]) => columns.includes(name)))

export const lists: Record<string, Interface> = {
  LOVQueryDetail: ({ morvaneLOVReqRequest: { lovid, bindvariablevaluestr: binds = '', resultfieldcolumnstr: columns = '' } }: Query, context) => {
    const list = tables[lovid]
    if (!list) throw new Refusal('BANK-UNKNOWN', `The sandbox bank has no list "${lovid}"`)
    const rows = list(binds ? binds.split('|') : [], context).map((row) => pick(row, columns.split('|')))
    return { morvaneLOVReqResponse: { totalpages: '1', result: { resultset: rows } } }
  },
}

answerLists({
  GetDate: () => [{ SYSDATE: timestamp(new Date()) }],
  getCurrentTimestamp: () => [{ CURRENTTIMESTAMP: format(new Date(), 'HH:mm') }],
  getSystemParam: () => [],
})
