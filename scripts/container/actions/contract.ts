import type { PluginRequest } from '../contract'

/** An element starts one of these with itself; what the device is asked stands in the screen's definition. */
type Action = (element: Element) => void

declare global {
  interface MorvaneUtil {
    barcode: Action
    camera: Action
    mail: Action
    map: Action
    sms: Action
  }
  interface MorvanePlugin {
    /** Scans one code for the request's callbacks. */
    barcode: (request: PluginRequest) => void
    /** The map without markers. */
    loadDefaultMap: () => void
    /** On Android, the date inputs that the page has now open the device's own picker. Call it from the load hook. */
    useNativeDatePicker: () => void
  }
}
