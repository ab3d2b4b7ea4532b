import type { PluginRequest } from '#morvane'
import { literal, messageText } from '../page/messages/kit'

const live = {
  action: 'FRS_CAPTURE',
  showInstruction: false,
  captureEyeBlink: true,
  disableExposure: true,
  useBakCamera: false,
  useOneCamera: true,
}

/** Android takes a picture of the living face: answers `capturedImgBase64`, or `error` with a text. */
export const captureFace = (answers: PluginRequest): void => morvane.plugin.nativeServiceExt({ ...live, ...answers })

const known: Readonly<Record<string, () => string>> = {
  'Camera Not Available': () => messageText('POPMSG_ID_145'),
  'User canceled': () => literal('LIT_FACE_CANCELLED'),
}
/** Why there is no picture of a face, in the customer's words where we have them. */
export const captureFault = (error: unknown): string =>
  known[String(error)]?.() ?? ((typeof error === 'string' && error) || messageText('BA_GENERIC_ERROR'))
