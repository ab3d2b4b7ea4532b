import { literal } from '../page/messages/kit'
import { inSeconds, startCountdown } from './countdown'

/**
 * The bank wants the customer to wait before the next OTP: the open message counts the seconds down that the bank's
 * words hold, and so does the page's own countdown, which stays when the message was read. Words without a number stay
 * as they are.
 */
export function countInMessage(words: string, countdown = 'otp_timeout'): void {
  const seconds = Number(/\d+/.exec(words)?.[0])
  const message = document.getElementById('popup_message')
  if (!seconds || !message) return
  const count = document.createElement('b')
  count.id = 'gen_otp_time'
  const [before = '', after = ''] = literal('LIT_OTP_WAIT').split('<#>')
  message.replaceChildren(before, count, after)
  const displays = [count, document.getElementById(countdown)].map(inSeconds)
  startCountdown({ seconds, show: (left) => displays.forEach((show) => show(left)) })
}
