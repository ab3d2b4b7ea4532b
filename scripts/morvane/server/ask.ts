import { answeredInTime } from '../general/within'
import type { ServerCallback, ServerError, ServerStatus } from './contract'

type Known = keyof BankInterfaces
type Part<Name, Side extends 'request' | 'reply'> = Name extends Known
  ? BankInterfaces[Name] extends Record<Side, infer Body>
    ? Body
    : unknown
  : unknown

export interface Answer<Body> {
  readonly status: ServerStatus
  readonly errors: readonly ServerError[]
  /** The reply's body; a refusal may bring one too, a transport failure brings none. */
  readonly body: Body | undefined
}
export interface AskOptions {
  /** The reply's name where it is not the request's own. */
  readonly reply?: string
  readonly callId?: string
  readonly async?: boolean
  readonly paint?: boolean
}

const certain = new WeakSet<ServerCallback>()
/**
 * A request that the container does not send ends with a message in place of its callback. Whoever keeps something shut
 * until the answer comes hears of that end, too, as a refusal to be told like any other.
 */
export function alwaysAnswered(callback: ServerCallback): ServerCallback {
  certain.add(callback)
  return callback
}
/** How long anybody waits for what they can do without. */
const patience = 4000
/**
 * For a look-up that only helps: one that hangs counts as failed, and nothing comes back. Of a callback, `goOn` says
 * what happens without the answer; one that comes after that is `late`.
 */
export function answeredSoon<Given>(answer: Promise<Given>): Promise<Given | undefined>
export function answeredSoon(callback: ServerCallback, late?: ServerCallback, goOn?: () => void): ServerCallback
export function answeredSoon<Given>(
  asked: Promise<Given> | ServerCallback,
  late: ServerCallback = () => {},
  goOn?: () => void,
): Promise<Given | undefined> | ServerCallback {
  return asked instanceof Promise ? answeredInTime(asked, undefined, patience) : calledSoon(asked, late, goOn)
}

function calledSoon(
  callback: ServerCallback,
  late: ServerCallback,
  goOn = (): void => callback('', '', 'servererror', [], null),
): ServerCallback {
  let take = callback
  const timer = setTimeout(() => {
    take = late
    goOn()
  }, patience)
  return alwaysAnswered((...reply) => {
    clearTimeout(timer)
    take(...reply)
  })
}
export const isAlwaysAnswered = (callback: ServerCallback): boolean => certain.has(callback)

/** Sends a body to one of the bank's interfaces; the answer comes later, whatever happens to the network. */
export function ask<Name extends string>(
  name: Name,
  request: Part<Name, 'request'>,
  { reply = name, callId = '', async = false, paint = false }: AskOptions = {},
): Promise<Answer<Part<Name, 'reply'>>> {
  return new Promise((resolve) => {
    const answered = alwaysAnswered((_callId, _interface, status, errors, body) =>
      resolve({ status, errors, body: (body ?? undefined) as Part<Name, 'reply'> | undefined }),
    )
    morvane.server.callServer(
      name,
      reply,
      'N',
      JSON.stringify(request ?? {}),
      paint ? 'Y' : 'N',
      callId,
      async,
      answered,
    )
  })
}
