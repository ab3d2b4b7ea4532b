import { literal } from '#core'
import { literalOfSubject } from './subjects'

const known = new Map([
  ['Closed', { mark: 'dot green', words: 'LIT_CASE_CLOSED' }],
  ['Open', { mark: 'dot blue', words: 'LIT_CASE_OPEN' }],
  ['Pending', { mark: 'dot orange', words: 'LIT_CASE_PENDING' }],
  ['In-progress', { mark: 'dot orange', words: 'LIT_CASE_IN_PROGRESS' }],
])

export const statusMark = (status: string): string => known.get(status)?.mark ?? ''

/** A status that the app does not know stays in the bank's words. */
export function statusWords(status: string): string {
  const words = known.get(status)?.words
  return words ? literal(words) : status
}

/** The same holds for what was asked for: the bank's subject, or the name of the service. */
export function requestName(subject: string): string {
  const code = literalOfSubject(subject)
  const name = literal(code)
  return name === code ? subject : name
}
