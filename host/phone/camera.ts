/*
 * Gives the page a picture from the phone's camera or from a file. An order goes from
 * `startCameraUsingApi` through `picture`, which picks the source, to `handOver`, which delivers
 * the result in the form asked for. A sheet lets the person take the picture or choose a file;
 * closing it without one ends as a `Refusal`. Until the hand-over, the picture travels as a data
 * address.
 */
import { operation, Refusal, type Order } from '../common/answer'
import { pickFile } from '../common/pick-file'
import { handOver } from '../common/pictures'
import type { AndroidBridge } from '../contract'
import { sheetOfPaper } from './paper'
import { button, line, sheet } from './sheet'
import type { Phone } from './state'

/** The phone's camera sees what this computer's camera sees, or the drawing of a face, and takes it when told to. */
type Eye = HTMLCanvasElement | HTMLVideoElement
const side = 320

function drawing(): HTMLCanvasElement {
  const canvas = Object.assign(document.createElement('canvas'), { width: side, height: side })
  const draw = canvas.getContext('2d')!
  const fill = (colour: string, x: number, y: number, radius: number): void => {
    draw.fillStyle = colour
    // Without a new path, each fill would paint the earlier circles again in its own colour.
    draw.beginPath()
    draw.arc(x, y, radius, 0, 2 * Math.PI)
    draw.fill()
  }
  draw.fillStyle = '#cfe3e6'
  draw.fillRect(0, 0, side, side)
  // Later circles cover earlier ones. This one spans 200 to 460 downwards, so the canvas edge at
  // 320 cuts it.
  fill('#0b4f5c', 160, 330, 130)
  fill('#8d5a3a', 160, 140, 70)
  fill('#2b1a12', 160, 92, 58)
  return canvas
}

async function ownCamera(): Promise<HTMLVideoElement> {
  const video = Object.assign(document.createElement('video'), { muted: true, playsInline: true })
  // When the browser gives no camera, this rejects, and for an order `operation` reports the
  // general `MRV-CNT-200`.
  video.srcObject = await navigator.mediaDevices.getUserMedia({ video: { width: 1280 } })
  await video.play()
  return video
}

function pictureOf(eye: Eye, quality: number): string {
  if (eye instanceof HTMLCanvasElement) return eye.toDataURL('image/jpeg', quality)
  // The canvas takes the stream's own size, so shrinking the view on the page costs the picture
  // nothing.
  const canvas = Object.assign(document.createElement('canvas'), { width: eye.videoWidth, height: eye.videoHeight })
  canvas.getContext('2d')!.drawImage(eye, 0, 0)
  return canvas.toDataURL('image/jpeg', quality)
}

/**
 * A camera stays on until its tracks stop; the canvases have no stream to end.
 */
const close = (eye: Eye): void => {
  if (eye instanceof HTMLVideoElement) for (const track of (eye.srcObject as MediaStream).getTracks()) track.stop()
}

/** Answers the picture as the address of its own data; undefined when none was taken. */
export async function look(phone: Phone, quality = 0.6, size = ''): Promise<string | undefined> {
  const { camera: sees } = phone.state
  const eye = sees === 'own' ? await ownCamera() : sees === 'paper' ? sheetOfPaper(size) : drawing()
  eye.style.maxWidth = '100%'
  return new Promise((resolve) => {
    const dialog = sheet(
      'Camera',
      [
        eye,
        button('Take the picture', () => {
          // Answer first, then close: a promise keeps its first result, so the `undefined` given
          // on closing no longer counts.
          resolve(pictureOf(eye, quality))
          dialog.close()
        }),
      ],
      () => {
        close(eye)
        resolve(undefined)
      },
    )
  })
}

async function picture(phone: Phone, { sourceType, compressionLevel, size }: Order): Promise<string> {
  // A level of 80 gives 0.8; a missing, zero or unreadable one gives 0.6.
  const quality = (Number(compressionLevel) || 60) / 100
  const taken = sourceType === 'Photo' ? await pickPicture() : await look(phone, quality, String(size ?? ''))
  if (!taken) throw new Refusal({ errorCode: 'MRV-CNT-202', errorMessage: 'No picture was taken' })
  return taken
}

const pickPicture = (): Promise<string | undefined> =>
  new Promise((resolve) => {
    const dialog = sheet(
      'Photos',
      [
        line('Choose a picture of this computer.'),
        button(
          'Choose',
          () =>
            void pickFile('image/*').then((file) => {
              resolve(file?.address)
              dialog.close()
            }),
        ),
      ],
      () => resolve(undefined),
    )
  })

export const camera = (phone: Phone): Partial<AndroidBridge> => ({
  startCameraUsingApi: operation(async (order) => {
    if (phone.state.camera === 'missing')
      throw new Refusal({ errorCode: 'MRV-CNT-203', errorMessage: 'Camera Not Available' })
    return handOver(order, await picture(phone, order))
  }),
})
