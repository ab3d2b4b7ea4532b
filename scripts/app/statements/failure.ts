/*
 * Two fixed notices, one shown as an error, the other as information.
 */
import { messageText, say } from '#core'

export const tellMissing = (): Promise<unknown> => say('BA_COM_ERROR', messageText('POPMSG_ID_256'))
export const tellNoTransactions = (): Promise<unknown> => say('BA_COM_INFORM', messageText('POPMSG_ID_312'))
