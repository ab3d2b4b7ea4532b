import type { Orders } from './contract'
import { isRefused } from './order'
import { cameraRules } from './rules'

/** A picture that is kept as a file replaces an older one of that name unless the caller says otherwise. */
const kept = ['srcUrl', 'save']

export const takePicture: Orders['camera'] = (request) => {
  if (isRefused(cameraRules, request)) return
  const fileOverwrite = request.fileOverwrite ?? (kept.includes(String(request.action)) ? 'Y' : undefined)
  Android.startCameraUsingApi(JSON.stringify({ ...request, fileOverwrite }))
}

export const showBase64Image: Orders['showBase64Image'] = ({ htmlId, encodedImage }) =>
  document.getElementById(htmlId)?.setAttribute('src', `data:image/jpg;base64,${encodedImage}`)
