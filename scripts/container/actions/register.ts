/*
 * Puts the device actions on morvane.util and their helpers on morvane.plugin. An action finds its
 * element's settings, joins the callback names with the fields of its request builder, and passes
 * the record to the plugin operation that its order names.
 */
import './contract'
import { provide } from '#morvane'
import type { ActionSettings } from '../../morvane/screen-data/definition'
import { useNativeDatePicker } from './date-picker'
import { markersOf } from './markers'
import { cameraRequest, mailRequest, smsRequest } from './requests'

const { data, plugin, util } = morvane

/** An element in a row has the settings of its column. One without settings starts nothing. */
const action =
  (order: 'barcode' | 'camera' | 'mail' | 'loadMap' | 'smsSend', request?: (settings: ActionSettings) => object) =>
  (element: Element): void => {
    const { elmsmap } = data.scrmetadata
    const settings = elmsmap[element.id] ?? elmsmap[util.getObjIdWORowNumber(element)]
    if (!settings) return
    // The simulator gets the default map before any markers are gathered.
    if (order === 'loadMap' && data.devicetype === 'MORVANESIMULATOR') return plugin.loadDefaultMap()
    const { successcallback: successCallback = '', failurecallback: failureCallback = '' } = settings
    // The builder runs when the action starts, so it reads the values of that moment. Its fields
    // come last and would replace a callback of the same name.
    plugin[order]({ successCallback, failureCallback, ...request?.(settings) })
  }

provide(util, {
  barcode: action('barcode'),
  camera: action('camera', cameraRequest),
  mail: action('mail', mailRequest),
  map: action('loadMap', (settings) => ({ markerInfo: markersOf(settings) })),
  sms: action('smsSend', smsRequest),
})
provide(plugin, {
  barcode: (request) => plugin.startBarcodeScan(request),
  loadDefaultMap: () => plugin.loadMap({ markerInfo: [] }),
  useNativeDatePicker,
})
