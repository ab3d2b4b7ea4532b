/*
 * Answers the app's questions about the phone, partly with fixed values and partly from the
 * browser and the phone's state. A second group of answers sits in a table behind the single call
 * `nativeServiceExt`, which picks an entry by its action. State is read at the moment of each
 * call, so a change made while the app runs shows in the next answer.
 */
import { operation, Refusal, type Order } from '../common/answer'
import type { AndroidBridge, NativeServices } from '../contract'
import { look } from './camera'
import type { Phone } from './state'

/** What a phone tells of itself. */
export const device = ({ state }: Phone): Partial<AndroidBridge> => ({
  isContainerLoaded: operation(() => ({ status: 'Y' })),
  getIP: operation(() => ({ ip: '10.20.30.40' })),
  getDeviceInformation: operation(() => ({
    connectionType: !navigator.onLine ? 'No-Connection' : state.network === 'MOBILE' ? 'MOBILE' : 'WIFI',
  })),
  getDeviceLocale: operation(() => ({ locale: navigator.language })),
  // Returned directly as a string, not through `operation` like its neighbours.
  getBuildversion: () => '14',
})

async function captureFace(phone: Phone): Promise<object> {
  const failure = (error: string): Refusal => new Refusal({ errorCode: 'MRV-CNT-203', errorMessage: error, error })
  if (phone.state.camera === 'missing') throw failure('Camera Not Available')
  const picture = await look(phone)
  if (!picture) throw failure('User canceled')
  // Only the part after the comma goes to the app: `data:image/jpeg;base64,AAAA` becomes `AAAA`.
  return { capturedImgBase64: picture.split(',')[1] }
}

/** The container's own extensions, by the action that they are asked for. */
export function extensionServices(phone: Phone): NativeServices {
  const services: Readonly<Record<string, () => object | Promise<object>>> = {
    simDeatils: () => {
      const { sim1, sim2 } = phone.state
      // A slot without a card holds an empty string, which gives subscription 0. With a card in
      // the second slot only, the two subscriptions are 0 and 2.
      return {
        'SIM1-Subscription ID': sim1 ? 1 : 0,
        'SIM1-ID': sim1,
        'SIM2-Subscription ID': sim2 ? 2 : 0,
        'SIM2-ID': sim2,
      }
    },
    getCamera: () => ({ status: 'granted' }),
    isVerifyAppEnabled: () => ({ isVerifyAppEnabled: true }),
    getWifiStatus: () => ({ WifiStatus: phone.state.network }),
    FRS_CAPTURE: () => captureFace(phone),
  }
  return {
    nativeServiceExt: operation(({ action }: Order) => {
      const service = services[String(action)]
      if (!service)
        throw new Refusal({ errorCode: 'MRV-CNT-200', errorMessage: `This phone offers no ${String(action)}` })
      return service()
    }),
  }
}
