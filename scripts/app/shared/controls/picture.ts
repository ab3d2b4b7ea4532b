/** A paper is readable at this size, and weighs some 400 KB instead of the 8 MB of a phone's camera. */
const longestSide = 2000
const quality = 0.8

/** Browsers see by themselves which kind of picture it is. */
const addressOf = (base64: string): string => `data:image/jpeg;base64,${base64}`
const loaded = async (address: string): Promise<HTMLImageElement | undefined> => {
  const picture = Object.assign(new Image(), { src: address })
  return picture.decode().then(
    () => picture,
    () => undefined,
  )
}

export const canBeDrawn = async (base64: string): Promise<boolean> => (await loaded(addressOf(base64))) !== undefined

export const bytesOf = (base64: string): number => (base64.length * 3) / 4

/**
 * The picture as a JPEG of no more bytes than that: one full of detail is drawn smaller still. Empty where it cannot be
 * drawn, as a text that is named like a picture.
 */
export async function drawnSmaller(base64: string, mostBytes: number): Promise<string> {
  const picture = await loaded(addressOf(base64))
  if (!picture) return ''
  let scale = Math.min(1, longestSide / Math.max(picture.naturalWidth, picture.naturalHeight))
  let drawn = draw(picture, scale)
  while (bytesOf(drawn) > mostBytes) drawn = draw(picture, (scale *= 0.8))
  return drawn
}

function draw(picture: HTMLImageElement, scale: number): string {
  const canvas = document.createElement('canvas')
  canvas.width = Math.round(picture.naturalWidth * scale)
  canvas.height = Math.round(picture.naturalHeight * scale)
  const pen = canvas.getContext('2d')!
  // Ink on a transparent ground would turn black on black.
  pen.fillStyle = '#fff'
  pen.fillRect(0, 0, canvas.width, canvas.height)
  pen.drawImage(picture, 0, 0, canvas.width, canvas.height)
  return canvas.toDataURL('image/jpeg', quality).split(',')[1]!
}
