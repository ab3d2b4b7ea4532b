import { replaceContent, say, whileBusy } from '#core'
import { askLimitAccounts } from './records'

declare global {
  interface ContentKeys {
    /** The accounts that the gate has asked for: the page that it opens takes them, once. */
    limitAccounts: string[]
  }
}

/** Whether the customer has an account with limits of its own. A no has been told. */
export async function holdsLimits(): Promise<boolean> {
  const accounts = await whileBusy(askLimitAccounts)
  if ('reason' in accounts) void say('BA_COM_ERROR', accounts.reason)
  else if (!accounts.length) void say('ALTLPOPMSG_ID_01')
  else replaceContent('limitAccounts', accounts)
  return Array.isArray(accounts) && accounts.length > 0
}
