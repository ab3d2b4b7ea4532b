/*
 * Answers list look-ups by name out of one table of functions. A request names a list, sends its
 * bind values in one string joined by "|" and says which columns it wants; the handler runs the
 * list and cuts each row down to those columns. Lists join the table through `answerLists`, which
 * has to run before a request asks for them. The system parameters sit in a second table, which is
 * read afresh on each query.
 */
import type { Context, Interface } from '../bank'
import { referenceLists } from '../model/reference'
import { Refusal } from '../wire'

export type Row = Readonly<Record<string, string>>
export type List = (binds: readonly string[], context: Context) => readonly Row[]

/**
 * The spread makes a copy, so lists that are added later leave `referenceLists` itself as it was.
 * A later list of the same name replaces the earlier one.
 */
const tables: Record<string, List> = { ...referenceLists }
/** Each feature answers its own lists: `answerLists({ getRelationship: () => [{ VALUE: '1', LABEL: 'Spouse' }] })`. */
export const answerLists = (more: Readonly<Record<string, List>>): void => void Object.assign(tables, more)

const parameters: Record<string, readonly string[]> = {}
/** Values of the query `getSystemParam`, by name; a name asked for with "%" at its end gives all that begin so. */
export const setSystemParameters = (more: Readonly<Record<string, string | readonly string[]>>): void =>
  Object.entries(more).forEach(([name, value]) => {
    // A single string is wrapped so that `getSystemParam` can walk each entry as an array. Setting
    // a name again replaces its values.
    parameters[name] = typeof value === 'string' ? [value] : value
  })

interface Query {
  readonly morvaneLOVReqRequest: { readonly lovid: string; readonly bindvariablevaluestr?: string; readonly resultfieldcolumnstr?: string }
}
/** A row has the columns that were asked for. */
const pick = (row: Row, columns: readonly string[]): Row => Object.fromEntries(Object.entries(row).filter(([name]) => columns.includes(name)))

export const lists: Record<string, Interface> = {
  LOVQueryDetail: ({ morvaneLOVReqRequest: { lovid, bindvariablevaluestr: binds = '', resultfieldcolumnstr: columns = '' } }: Query, context) => {
    const list = tables[lovid]
    if (!list) throw new Refusal('BANK-UNKNOWN', `The sandbox bank has no list "${lovid}"`)
    // An empty bind string must become no binds, because `''.split('|')` would give one empty
    // bind; "A|B" arrives as `['A', 'B']`. Column names have to match exactly, and a request
    // without columns gets rows without values.
    const rows = list(binds ? binds.split('|') : [], context).map((row) => pick(row, columns.split('|')))
    return { morvaneLOVReqResponse: { totalpages: '1', result: { resultset: rows } } }
  },
}

const two = (number: number): string => String(number).padStart(2, '0')
const clock = (date: Date): string => `${two(date.getHours())}:${two(date.getMinutes())}`
const day = (date: Date): string => `${date.getFullYear()}-${two(date.getMonth() + 1)}-${two(date.getDate())}`

answerLists({
  GetDate: () => [{ SYSDATE: `${day(new Date())} ${clock(new Date())}:${two(new Date().getSeconds())}` }],
  getCurrentTimestamp: () => [{ CURRENTTIMESTAMP: clock(new Date()) }],
  // "ABC%" gives each parameter that begins with "ABC", and a lone "%" gives them all. A parameter
  // with two values answers with two rows.
  getSystemParam: ([name = '']) =>
    Object.entries(parameters)
      .filter(([known]) => (name.endsWith('%') ? known.startsWith(name.slice(0, -1)) : known === name))
      .flatMap(([, values]) => values.map((value) => ({ SYSTEM_VAR_VALUE: value, VAR_DESCRIPTION: value }))),
})
