import { format, isValid, parse } from 'date-fns'

/**
 * The bank's other way to say the same: whatever the interfaces leave open is answered otherwise. What they fix stays:
 * a code, a verdict, a name. `npm start -- --other-words`, or a test file's `speakInOtherWords()`.
 */
type Json = null | string | number | boolean | readonly Json[] | { readonly [name: string]: Json }

/** No other day is written so: the bank knows its own again in what the app sends. */
const dayForm = 'dd.MM.yyyy'
/** Days go by the form that the bank names before the sign-in; all others have a form of their own. */
const saidDays = /^(reportedOn|bookingDateTime|opnDt|rprtdDt|lstMdfdDt|ldCrtdOnDt|ldLstMdfdOnDt|EFFECTIVE_DATE)$/

function inForm(text: string, from: string, to: string): string {
  const day = parse(text.slice(0, 10), from, 0)
  return isValid(day) ? format(day, to) + text.slice(10) : text
}

/** Each name has its own way to say "none", the same at every answer. A list is there, if only as null. */
function none(name: string, isList = false): Json | undefined {
  const ways = isList ? [null, 'null', ''] : [null, 'null', '', undefined]
  return ways[Array.from(name).reduce((sum, letter) => sum + letter.charCodeAt(0), 0) % ways.length]
}

/** Only their meaning counts. */
const words = /^(billerCateg|CurrentOperator|CurrentLocation)$/
/** Lists without an order of their own: the app sorts them, or looks for one of their rows. */
const unordered = /^(ubpBillerResp|srPendingList|srCompletedList|tbZolp\w+|MOPValues)$/

function other(value: Json | undefined, name: string): Json | undefined {
  if (value === undefined || value === null || value === '' || value === 'null') return none(name)
  if (typeof value === 'number') return String(value)
  if (typeof value === 'boolean') return value
  if (typeof value === 'string') {
    if (saidDays.test(name)) return inForm(value, 'yyyy-MM-dd', dayForm)
    if (words.test(name)) return value.toUpperCase()
    const number = Number(value)
    return Number.isSafeInteger(number) && String(number) === value ? number : value
  }
  if (!Array.isArray(value)) return record(value)
  if (!value.length) return none(name, true)
  const rows = (value as Json[]).map((row) => (typeof row === 'object' ? other(row, name) : row) ?? null)
  if (rows.length === 1 && typeof rows[0] === 'object') return rows[0]
  return unordered.test(name) ? rows.toReversed() : rows
}

/** Fields that nobody knows stand in every record. */
const record = (reply: object): Record<string, Json> => ({
  ...Object.fromEntries(
    Object.entries(reply as Record<string, Json>).flatMap(([name, value]) => {
      const said = name === 'ESBDateFormat' ? dayForm : other(value, name)
      return said === undefined ? [] : [[name, said]]
    }),
  ),
  heardOfByNobody: 1,
})

export const inOtherWords = (body: object): object => (Array.isArray(body) ? body.map(record) : record(body))

/** The app sends its days in the form that the bank has named. */
export const inOwnWords = <Heard>(request: Heard): Heard =>
  JSON.parse(JSON.stringify(request), (_name, value: unknown) =>
    typeof value === 'string' && /^\d\d\.\d\d\.\d{4}$/.test(value) ? inForm(value, dayForm, 'yyyy-MM-dd') : value,
  ) as Heard
