import type { ServerError } from '#morvane'
import { messageText, say } from '../page/messages/kit'

/** When the bank does not know who is asking, the customer reads so and is signed out. Answers whether that was it. */
export function signOutUnknown([error]: readonly ServerError[]): boolean {
  if (error?.errorCode !== 'INVALID_USERID') return false
  void say('BA_COM_ERROR', messageText('POPMSG_ID_437')).then(() => morvane.app.logoutVAPT())
  return true
}
