/*
 * Asks the phone's owner for confirmation and keeps the app's secrets encrypted on the shelf. An
 * operation that needs the owner awaits `confirmOwner` first, and its refusal ends the operation
 * before the store is touched. Credentials and other items pass through the same `SecureStore`,
 * which turns them into JSON, encrypts them with one key and reverses this on reading.
 */
import { operation, Refusal } from '../common/answer'
import type { AndroidBridge } from '../contract'
import { choose } from './sheet'
import type { Shelf } from './shelf'
import type { Phone } from './state'

/** The phone's sensor, and what the phone keeps behind it. */
const refusal = (errorCode: string, errorMessage: string): Refusal => new Refusal({ errorCode, errorMessage })
const cancelled = refusal('MRV-CNT-233', 'Fingerprint operation canceled by user.')
const tooOften = refusal('MRV-CNT-235', 'Too many attempts. Try again later.')
const unusable: Readonly<Record<string, Refusal>> = {
  NOTSUPPORTED: refusal('MRV-CNT-231', 'This phone has no sensor'),
  NOTCONFIGURED: refusal('MRV-CNT-236', 'Register at least one fingerprint in Settings'),
}

/**
 * Returns normally only after the owner has confirmed; every other outcome is thrown, so callers
 * just await it.
 */
async function confirmOwner({ state }: Phone): Promise<void> {
  // A phone without a usable sensor is refused before any sheet appears.
  if (unusable[state.sensor]) throw unusable[state.sensor]!
  const own = state.sensor === 'FACEID' ? 'Show your face' : 'Touch the sensor'
  const outcome = await choose<true | Refusal>('Confirm that it is you', [
    [own, true],
    ['Fail too often', tooOften],
    ['Cancel', cancelled],
  ])
  // Closing the sheet gives undefined, which counts as canceling.
  if (outcome !== true) throw outcome ?? cancelled
}

/**
 * Decryption needs the same start value that encryption used, so the two are stored together.
 */
interface Locked {
  readonly start: Uint8Array<ArrayBuffer>
  readonly content: ArrayBuffer
}

/** Secrets lie under a key that the browser never hands out. */
class SecureStore {
  constructor(readonly shelf: Shelf) {}

  async keep(name: string, secret: object): Promise<void> {
    // Drawn anew for each secret, because AES-GCM must not repeat a start value under the same
    // key.
    const start = crypto.getRandomValues(new Uint8Array(12))
    const content = await crypto.subtle.encrypt(
      { name: 'AES-GCM', iv: start },
      await this.#key(),
      new TextEncoder().encode(JSON.stringify(secret)),
    )
    await this.shelf.set(`secret ${name}`, { start, content } satisfies Locked)
  }

  async read(name: string): Promise<object | undefined> {
    const locked = await this.shelf.get<Locked>(`secret ${name}`)
    if (!locked) return undefined
    // AES-GCM also checks the content: if it was changed, or the key is another one, this rejects
    // and gives no text.
    const text = await crypto.subtle.decrypt({ name: 'AES-GCM', iv: locked.start }, await this.#key(), locked.content)
    return JSON.parse(new TextDecoder().decode(text)) as object
  }

  /**
   * The key is made on first use and then kept. If it were lost, nothing encrypted with it could
   * be read again.
   */
  async #key(): Promise<CryptoKey> {
    const known = await this.shelf.get<CryptoKey>('key')
    if (known) return known
    // `false` makes the key non-extractable; IndexedDB can still store it as a `CryptoKey` object.
    const key = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt'])
    await this.shelf.set('key', key)
    return key
  }
}

export function secrets(phone: Phone, shelf: Shelf): Partial<AndroidBridge> {
  const { isIos, state } = phone
  const store = new SecureStore(shelf)
  const credentialOf = (userId: unknown): string => `credential ${String(userId)}`
  return {
    biometricAvailability: operation(() => ({
      biometricStatus: isIos && state.sensor === 'FINGERPRINT' ? 'TOUCHID' : state.sensor,
    })),
    biometricAuth: operation(async () => {
      await confirmOwner(phone)
      return {}
    }),
    storeCredentialSecurely: operation(async ({ userId, password, promptBiometric, isBiometric }) => {
      // `promptBiometric` goes before `isBiometric`, and only `N` skips the confirmation: if both
      // are absent, the owner is asked.
      if ((promptBiometric ?? isBiometric) !== 'N') await confirmOwner(phone)
      await store.keep(credentialOf(userId), { userId, password })
      return {}
    }),
    storeSecurely: operation(
      async ({ successCallback: _success, failureCallback: _failure, action: _action, key, ...item }) => {
        // `item` is what remains without the callbacks, action and key: from `{ key: 'a', action:
        // 'b', value: 1 }` only `{ value: 1 }` is kept.
        await store.keep(String(key), item)
        return {}
      },
    ),
    /** With a `userId`: the credential of that user, `{ userId, password }`, once the owner has confirmed. */
    retrieveSecurely: operation(async ({ key, userId }) => {
      // A name under which nothing was kept gives an empty object, not a refusal.
      if (userId === undefined) return (await store.read(String(key))) ?? {}
      await confirmOwner(phone)
      return (await store.read(credentialOf(userId))) ?? {}
    }),
  }
}
