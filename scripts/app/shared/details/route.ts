import { messageText, say } from '#core'
import { inputOf } from '../controls/parts'

/**
 * A change can be asked for in two ways, each a screen of its own. Choosing the other one says where it is, and the
 * choice springs back. Whether it was this screen's own.
 */
export function keepRoute(own: 'One' | 'Two', carrier: string, elsewhere: string): boolean {
  const ownWay = inputOf(`radioGRP_option_${own}`)
  if (ownWay.checked) return true
  ownWay.checked = true
  void say(carrier, messageText(elsewhere))
  return false
}
