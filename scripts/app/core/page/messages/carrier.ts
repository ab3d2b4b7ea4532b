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
  const callback = third ?? (typeof second === 'function' ? (second as Message[2]) : undefined)
  return [code, messageText('BA_GENERIC_ERROR'), callback, look]
}
