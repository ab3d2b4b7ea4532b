import { ask, type ServerError } from '#morvane'

/**
 * The bank writes "none" as null, "null", "" or not at all, and a list of one as its record. A reply's type says so
 * with `ReplyList`, `ReplyText`, `ReplyRecord` and `ReplyMessage`: then the compiler lets nobody past their readers.
 */
type None = null | undefined | '' | 'null'
const isNone = (value: unknown): value is None =>
  value === null || value === undefined || value === '' || value === 'null'

export type ReplyList<Item extends object | string> = readonly (Item | None)[] | Item | None
export type ReplyText = string | number | boolean | null | undefined
export type ReplyRecord<Fields extends object> = Fields | None

/** The entries of a list, however many came. */
export const readList = <Item extends object | string>(list: ReplyList<Item>): Item[] =>
  ([list].flat() as readonly (Item | None)[]).filter((item): item is Item => !isNone(item))

/** Empty where the bank has none. */
export const readText = (text: ReplyText): string => (isNone(text) ? '' : String(text))

/** Undefined where the bank has none. */
export const readRecord = <Fields extends object>(record: ReplyRecord<Fields>): Fields | undefined =>
  isNone(record) ? undefined : record

/** A flat record as it came, but with an empty text in each field that holds null or "null". */
export function readFields<Fields extends object>(record: Fields): Fields {
  const fields = { ...record } as Record<string, unknown>
  for (const name in fields) if (isNone(fields[name])) fields[name] = ''
  return fields as Fields
}

export interface ReplyHeader {
  readonly rslt?: ReplyText
  readonly error?: ReplyList<{ readonly cd?: ReplyText; readonly rsn?: ReplyText }>
}
/** A block with the bank's own header. The envelope's "success" only says that it arrived. */
export type ReplyMessage<Body extends object = object> = ReplyRecord<{
  readonly msgHdr?: ReplyRecord<ReplyHeader>
  readonly msgBdy?: ReplyRecord<Body>
}>

export interface MessageVerdict<Body> {
  /** "unknown": the header says neither, or there is none. */
  readonly result: 'ok' | 'error' | 'unknown'
  /** Code and words of the first error; empty without one. */
  readonly code: string
  readonly reason: string
  readonly body: Body | undefined
}
const results = new Map<string, 'ok' | 'error'>([
  ['OK', 'ok'],
  ['ERROR', 'error'],
])

/**
 * What `msgHdr` says of a block, and its `msgBdy`:
 *
 *     const { result, reason, body } = readVerdict(answer.body?.getDetailsResponse)
 */
export function readVerdict<Body extends object>(message: ReplyMessage<Body>): MessageVerdict<Body> {
  const { msgHdr, msgBdy } = readRecord(message) ?? {}
  const { rslt, error } = readRecord(msgHdr) ?? {}
  const { cd, rsn } = readList(error)[0] ?? {}
  return {
    result: results.get(readText(rslt)) ?? 'unknown',
    code: readText(cd),
    reason: readText(rsn),
    body: readRecord(msgBdy),
  }
}

/** The bank fails a query that finds nothing: what it says then is "none", not "not answered". */
export const foundNothing = ([error]: readonly ServerError[]): boolean =>
  ['MRV_FM_EX_038', 'MRV-FM-EX-006'].includes(error?.errorCode ?? '')

/**
 * Asks for the rows of a table at the bank. Where it finds none, the answer is a success without them. One that lacks
 * the table itself does not say that there is none: it counts as a failure.
 */
export async function askTable<Name extends string>(
  table: string,
  ...question: Parameters<typeof ask<Name>>
): ReturnType<typeof ask<Name>> {
  const answer = await ask(...question)
  if (foundNothing(answer.errors)) return { ...answer, status: 'success' }
  const isSilent = answer.status === 'success' && !Object.hasOwn(answer.body ?? {}, table)
  return isSilent ? { ...answer, status: 'failure' } : answer
}

/** The bank writes a value as a text or as a number, as it likes. Here every number becomes a text, in its place. */
export function numbersAsTexts(reply: object): void {
  const fields = reply as Record<string, unknown>
  for (const name in fields) {
    const value = fields[name]
    if (typeof value === 'number') fields[name] = String(value)
    else if (typeof value === 'object' && value) numbersAsTexts(value)
  }
}
