import { knowsOfFailure } from '../busy/kit'
import { messageText } from './kit'

type Message = Parameters<MorvaneUtil['displayMessage']>

/**
 * A carrier only passes on its caller's words. Given none, it says that something did not work; a success or a
 * question never does.
 */
export function withWords(...[code, second, third, look]: Message): Message {
  const { Message: text, type = '' } = morvane.data.messages?.[code] ?? {}
  const hasWords = typeof second === 'string' && !['', 'null'].includes(second.trim())
  if (hasWords || text !== '<#>' || ['S', 'C'].includes(type)) return [code, second, third, look]
  return [code, messageText('BA_GENERIC_ERROR'), answerTo([code, second, third]), look]
}

const answerTo = ([, second, third]: Message): Message[2] =>
  third ?? (typeof second === 'function' ? (second as Message[2]) : undefined)

/** Whoever has stopped waiting has brought the failure about: it counts as read. Answers whether it does. */
export function isNeedless(message: Message): boolean {
  const isFailure = morvane.data.messages?.[message[0]]?.type === 'E'
  if (!isFailure || !knowsOfFailure()) return false
  void Promise.resolve(true).then(answerTo(message))
  return true
}
