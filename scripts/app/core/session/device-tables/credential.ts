import type { PluginRequest } from '#morvane'
import { answeredBy } from '../../page/device'

/** Android and iOS call the same wish by different names: have the owner confirmed by finger or face first. */
export const confirmedByOwner = (isAsked: boolean): object => ({
  [isAndroid ? 'promptBiometric' : 'isBiometric']: isAsked ? 'Y' : 'N',
})

interface Credential {
  readonly userId: string
  readonly password: string
}
/** Puts a credential into the device's secure store. */
export const keepCredential = (credential: Credential, isAsked: boolean, answers: PluginRequest): void =>
  morvane.plugin.storeCredentialSecurely({ ...credential, ...confirmedByOwner(isAsked), ...answers })

/** The store forgets nothing: what fingerprint login signed in with is written over. */
export const emptyCredential = (): void =>
  keepCredential({ userId: morvane.plugin.deviceId(), password: '' }, false, answeredBy('credentialEmptied'))
