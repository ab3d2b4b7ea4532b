/** A paper is readable at this size, and weighs some 400 KB instead of the 8 MB of a phone's camera. */
const longestSide = 2000
const quality = 0.8

const loaded = async (address: string): Promise<HTMLImageElement | undefined> => {
  const picture = Object.assign(new Image(), { src: address })
  return picture.decode().then(
    () => picture,
    () => undefined,
  )
}

/** The picture as a JPEG that the bank has room for. One that cannot be drawn stays as it is. */
export async function drawnSmaller(base64: string): Promise<string> {
  const picture = await loaded(`data:image/jpeg;base64,${base64}`)
  if (!picture) return base64
  const { naturalWidth, naturalHeight } = picture
  const scale = Math.min(1, longestSide / Math.max(naturalWidth, naturalHeight))
  const canvas = document.createElement('canvas')
  canvas.width = Math.round(naturalWidth * scale)
  canvas.height = Math.round(naturalHeight * scale)
  const draw = canvas.getContext('2d')!
  // Ink on a transparent ground would turn black on black.
  draw.fillStyle = '#fff'
  draw.fillRect(0, 0, canvas.width, canvas.height)
  draw.drawImage(picture, 0, 0, canvas.width, canvas.height)
  return canvas.toDataURL('image/jpeg', quality).split(',')[1]!
}
