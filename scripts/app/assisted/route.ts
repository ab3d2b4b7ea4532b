import { messageText, say } from '#core'
import { inputOf } from '../shared/controls/parts'

/** The way without an officer is another screen's: choosing it says where, and the choice springs back. */
export function keepRoute(carrier: string, text: string): boolean {
  const withOfficer = inputOf('radioGRP_option_Two')
  if (withOfficer.checked) return true
  withOfficer.checked = true
  void say(carrier, messageText(text))
  return false
}
