import { type askStatement, messageText, say, signOutUnknown } from '#core'

type Answer = Awaited<ReturnType<typeof askStatement>>

/** Tells why a list of the latest transactions stays closed. */
export async function tellNoneListed(answer: Answer): Promise<void> {
  if (answer.outcome !== 'failed') await say('BA_COM_ERROR', messageText('POPMSG_ID_312'))
  else if (!signOutUnknown(answer.errors)) await say('BA_GENERIC_ERROR')
}
