import { type PhoneEntry, runPhoneEntry } from '#core'

type Gates = Partial<Omit<PhoneEntry, 'open'>>

/**
 * A shortcut of the home. On the phone it passes what every entry of the menus passes; `call` is what comes back to it.
 */
export function whenReady(call: string, open: () => void, gates: Gates = {}): void {
  if (lmobile) runPhoneEntry(call, { withoutAccounts: 'waits', open, ...gates })
  else open()
}
