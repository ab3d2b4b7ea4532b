import { literal, messageText } from '#core'

const known: Readonly<Record<string, () => string>> = {
  'Camera Not Available': () => messageText('POPMSG_ID_145'),
  'User canceled': () => literal('LIT_FACE_CANCELLED'),
}
/** Why there is no picture of a face, in the customer's words where we have them. */
export const captureFault = (error: unknown): string =>
  known[String(error)]?.() ?? (error ? JSON.stringify(error) : messageText('BA_GENERIC_ERROR'))
