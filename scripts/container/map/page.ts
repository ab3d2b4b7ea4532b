import type { MapPage, MapPlace } from '../../../host/contract'
import { fetchLocation, getCurrentPosition, initializeMaps } from './markers'
import { select } from './places'
import { calculateDistance } from './points'
import { route } from './route'
import { language, word } from './words'

/** The script of the map's page: what the container calls. */
const page: MapPage = {
  showPosition: (text) => initializeMaps((JSON.parse(text) as { markerInfo?: MapPlace[] }).markerInfo),
  getCurrentPosition,
  initializmap: { route, select },
}
Object.assign(globalThis, page, { fetchLocation, calculateDistance })

// To a browser "ka" is Georgian.
document.documentElement.lang = language === 'ka' ? 'kn' : language
document.title = `${word('map')} · halvern`
