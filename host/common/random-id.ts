/**
 * An id that nobody guesses, also where the site is opened by this computer's address:
 * browsers keep `randomUUID` for https.
 */
export const randomId = (): string =>
  Array.from(crypto.getRandomValues(new Uint8Array(16)), (byte) => byte.toString(16).padStart(2, '0')).join('')
