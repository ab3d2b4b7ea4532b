import { literal, messageText, readFailure, say } from '#core'
import { type Answer, saysItself } from '#morvane'
import { tellProblems } from '../orders/notice'
import type { SecretRules, Told } from './contract'

/** Says it at its field, or else shows the message and waits until it was read. */
export function tell({ code, text, words, title, look, field }: Told): Promise<unknown> {
  if (field && saysItself(field)) return tellProblems([{ code, text, detail: words, fields: [field] }])
  const filling = text ? messageText(text) : words
  const shown = { look, ...(title && { title: literal(title) }) }
  return filling ? say(code, shown, filling) : say(code, shown)
}

/** A refusal of ours, by the message whose text it takes. */
export const refusal = (text: string, code = 'BA-COM-ERROR'): Told => ({ code, text })

/** What the bank said, or that something did not work. */
export const inWords = (reason: string, otherwise: Told = { code: 'BA_GENERIC_ERROR' }): Told =>
  reason ? { code: 'BA-COM-ERROR', words: reason } : otherwise

/** The bank has named why it does not take a new secret. Any other answer but its yes leaves open which one holds. */
export const isRefusal = ({ status, errors }: Answer<unknown>): boolean =>
  status === 'failure' && readFailure(errors).code !== ''

export const unconfirmed: Readonly<Record<SecretRules['kind'], Told>> = {
  password: { code: 'PASSWORD_UNKNOWN' },
  mpin: { code: 'MPIN_UNKNOWN' },
}
