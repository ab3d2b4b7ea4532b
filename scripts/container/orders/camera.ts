import { isRefused, type Order } from './order'
import { cameraRules } from './rules'

/** A picture that is kept as a file replaces an older one of that name unless the caller says otherwise. */
const kept = ['srcUrl', 'save']

/**
 * Takes or picks a picture. By `action`: "base64" answers `encodedImage`; "srcBase64" also puts it into the image
 * `htmlId`; "save" answers the `path` of the file `fileName`; "srcUrl" puts that file into the image `htmlId`.
 */
export const takePicture: Order = (request) => {
  if (isRefused(cameraRules, request)) return
  const fileOverwrite = request.fileOverwrite ?? (kept.includes(String(request.action)) ? 'Y' : undefined)
  Android.startCameraUsingApi(JSON.stringify({ ...request, fileOverwrite }))
}

export const showBase64Image = ({
  htmlId,
  encodedImage,
}: {
  readonly htmlId: string
  readonly encodedImage: string
}): void => document.getElementById(htmlId)?.setAttribute('src', `data:image/jpg;base64,${encodedImage}`)
