import type { PluginRequest } from '#morvane'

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
