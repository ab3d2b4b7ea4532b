import { literal } from '../messages/kit'

/**
 * A key or token that the deployment gives the app. Without it nothing may go out: the customer is told and the
 * request that asked for it ends here.
 */
export function neededSetting(key: string): string {
  const value = morvane.plugin.retrieve(key)
  if (value) return value
  morvane.util.displayMessage('BA_GENERIC_ERROR')
  throw new Error(`The deployment's settings lack ${key}`)
}

const site = (path: string) => (): string => neededSetting('HALVERNSITE') + path
const noCard = (): string => literal('LIT_NO_DEBIT_CARD')
const readOnly: Record<string, () => string> = {
  gAuthToken: () => neededSetting('HALVERNAUTHTOKEN'),
  regSimSubid_IOS: () => neededSetting('HALVERNIOSSIM'),
  PlimsySavings: site('/Plimsy'),
  PlimsyFD: site('/PlimsyFD'),
  PlimsyV: site('/Plimsyze'),
  PlimsyWallet: site('/PlimsyWallet'),
  dMessage: noCard,
  dMenuMessage: noCard,
}

/** Settings and catalogues arrive after this script, and again after a logout: they are read when they are needed. */
export function defineSettings(): void {
  for (const [name, get] of Object.entries(readOnly))
    Object.defineProperty(globalThis, name, { configurable: true, enumerable: false, get })
}
