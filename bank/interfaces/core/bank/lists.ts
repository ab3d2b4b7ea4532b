/*
 * Answers queries for named lists, a page at a time and with the columns asked for. The function
 * page finds the list, runs it with the bound values and filters, cuts out the page and trims the
 * rows. Two such lists, the date and the system parameters, are registered here.
 */
import type { Interface } from '../../../bank'
import { timestamp } from '../../../model/day'
import { answeredList, answerLists, type Row, systemParameters } from '../../../model/lists'
import { referenceLists } from '../../../model/reference'
import { found, Refusal } from '../../../wire'

interface Query {
  readonly morvaneLOVReqRequest: {
    readonly lovid: string
    readonly bindvariablevaluestr?: string
    readonly resultfieldcolumnstr?: string
    readonly filterfieldvalstr?: string
    readonly pagesize?: string
    readonly currpage?: string
  }
}
/** A row has the columns that were asked for. */
const pick = (row: Row, columns: readonly string[]): Row =>
  Object.fromEntries(Object.entries(row).filter(([name]) => columns.includes(name)))

/**
 * Splits 'a|b' into two values. Empty text needs its own case, because split would turn it into a
 * list with one empty string.
 */
const valuesOf = (text = ''): string[] => (text ? text.split('|') : [])

const page: Interface = ({ morvaneLOVReqRequest: query }: Query, context) => {
  // A list registered through answerLists wins over a reference list with the same id.
  const list = answeredList(query.lovid) ?? referenceLists[query.lovid]
  if (!list) throw new Refusal('BANK-UNKNOWN', `The sandbox bank has no list "${query.lovid}"`)
  const rows = found(list(valuesOf(query.bindvariablevaluestr), context, valuesOf(query.filterfieldvalstr)))
  // Without a page size the whole list is one page. The final 1 keeps an empty list from causing a
  // division by zero below.
  const size = Number(query.pagesize) || rows.length || 1
  // Pages count from 1, and an absent or zero page is read as the first. With 25 rows, size 10 and
  // page 3, first is 20, five rows are returned and totalpages is '3'.
  const first = ((Number(query.currpage) || 1) - 1) * size
  // Columns must be named: without resultfieldcolumnstr the rows come back empty.
  const resultset = rows.slice(first, first + size).map((row) => pick(row, valuesOf(query.resultfieldcolumnstr)))
  return { morvaneLOVReqResponse: { totalpages: String(Math.ceil(rows.length / size) || 1), result: { resultset } } }
}

export const lists: Record<string, Interface> = { LOVQueryDetail: page, morvaneLOVReq: page }

answerLists({
  GetDate: () => [{ SYSDATE: timestamp(new Date()) }],
  getSystemParam: systemParameters,
})
