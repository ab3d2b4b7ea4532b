import { operation, Refusal } from '../common/answer'
import type { AndroidBridge } from '../contract'

/** The phone's camera: it shows what it sees, which is always the same drawing, and takes it when told to. */
function view(): HTMLCanvasElement {
  const canvas = Object.assign(document.createElement('canvas'), { width: 320, height: 320 })
  const draw = canvas.getContext('2d')!
  const fill = (colour: string, x: number, y: number, radius: number): void => {
    draw.fillStyle = colour
    draw.beginPath()
    draw.arc(x, y, radius, 0, 2 * Math.PI)
    draw.fill()
  }
  draw.fillStyle = '#cfe3e6'
  draw.fillRect(0, 0, 320, 320)
  fill('#0b4f5c', 160, 330, 130)
  fill('#8d5a3a', 160, 140, 70)
  fill('#2b1a12', 160, 92, 58)
  return canvas
}

function takePicture(): Promise<string> {
  return new Promise((resolve, reject) => {
    const dialog = document.createElement('dialog')
    dialog.setAttribute('aria-label', 'Camera')
    const canvas = view()
    const button = (text: string, press: () => void): HTMLButtonElement => {
      const made = Object.assign(document.createElement('button'), { type: 'button', textContent: text })
      made.addEventListener('click', press)
      return made
    }
    dialog.append(
      canvas,
      button('Take the picture', () => {
        resolve(canvas.toDataURL('image/jpeg', 0.6))
        dialog.close()
      }),
      button('Close', () => dialog.close()),
    )
    dialog.addEventListener('close', () => {
      dialog.remove()
      reject(new Refusal({ errorCode: 'MRV-CNT-202', errorMessage: 'No picture was taken' }))
    })
    document.body.append(dialog)
    dialog.showModal()
  })
}

export const camera: Partial<AndroidBridge> = {
  startCameraUsingApi: operation(async ({ action }) => {
    const picture = await takePicture()
    return action === 'save' ? { path: picture } : { encodedImage: picture.split(',')[1] }
  }),
}
