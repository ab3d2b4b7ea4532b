import { literal, messageText, say } from '#core'
import type { Told } from './contract'

const usualTitles = ['LIT_DISP_MSG_ERROR', 'LIT_DISP_MSG_INFO']

/** Shows the message and waits until it was read. */
export function tell({ code, text, words, title }: Told): Promise<unknown> {
  const { data } = morvane
  const { lits } = data
  const filling = text ? messageText(text) : words
  if (title)
    data.lits = { ...lits, ...Object.fromEntries(usualTitles.map((name) => [name, { Description: literal(title) }])) }
  const read = filling ? say(code, filling) : say(code)
  data.lits = lits
  return read
}

/** What the bank said, or that something did not work. */
export const inWords = (reason: string): Told => ({ code: 'BA-COM-ERROR', words: reason })
