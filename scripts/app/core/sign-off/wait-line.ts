import type { MessageLook } from '#morvane'
import { literal } from '../page/messages/kit'
import { holdResend, inSeconds } from './countdown'

/**
 * The bank wants the customer to wait before the next OTP: the message counts the seconds down that the bank's words
 * hold, and so does the page beside "New OTP", when the message was read. Words without a number stay as they are.
 */
export function countedWait(words: string, countdown = 'otp_timeout'): MessageLook {
  const seconds = Number(/\d+/.exec(words)?.[0])
  if (!seconds) return {}
  const count = Object.assign(document.createElement('b'), { id: 'gen_otp_time' })
  const line = document.getElementById(countdown)?.closest('.code-foot')?.querySelector<HTMLElement>('.resend-wait')
  const displays = [count, line?.querySelector('b') ?? null].map(inSeconds)
  holdResend(seconds, (left) => {
    displays.forEach((show) => show(left))
    line?.classList.toggle('dispnone', left === 0)
  })
  const [before = '', after = ''] = literal('LIT_OTP_WAIT').split('<#>')
  return { words: [before, { text: count }, after] }
}
