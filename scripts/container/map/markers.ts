/*
 * Shows a list of markers on a map and hands the point that the customer picks to the container as
 * JSON text. initializeMaps has to run first: it builds the map that getCurrentPosition needs and
 * wires the gestures that lead to pick. The picked marker is kept for the module, so fetchLocation
 * can send it later, from the popup's button or from outside.
 */
import { Control, DomEvent, type LatLng, latLngBounds, type Map, type Marker } from 'leaflet'
import type { MapPage, MapPlace } from '../../../host/contract'
import { button, element, fitted, newMap, pin } from './canvas'
import { type Point, pointsOf } from './points'
import { word } from './words'

/** A list of markers, the device's position, and the point that the customer picks. */
const container = (): MapPage['markerLocation'] => (globalThis as unknown as MapPage).markerLocation
const townZoom = 12
const closestZoom = 16

let map: Map | undefined
let positions: Marker[] = []
let picked: Marker | undefined
/**
 * Outlives a single map, so a hint once dismissed stays away when the map is built again.
 */
let isHintRead = false

export function initializeMaps(markers: readonly MapPlace[] | undefined): void {
  const points = pointsOf(markers)
  const shown = (map = newMap(points[0], townZoom))
  // The marker went with the old map; kept here, fetchLocation would still send its point.
  picked = undefined
  // The last point counts as the current one: of three, the first two are red and the third is
  // blue.
  positions = points.map((point, at) => position(point, at === points.length - 1).addTo(shown))
  // Empty bounds would make fitBounds throw. A single point has bounds without size, so the cap
  // keeps the zoom at 16.
  if (points.length) shown.fitBounds(latLngBounds(points), { ...fitted, maxZoom: closestZoom })

  CenterControl(element('div'), shown)
  showHint(shown)
  // The same gesture would otherwise zoom as well as pick.
  shown.doubleClickZoom.disable()
  shown.on('dblclick', ({ latlng }) => pick(shown, latlng))
  // The keyboard moves the map, and picks its middle.
  shown.on('keypress', ({ originalEvent: { key, target } }) => {
    // Enter on a focused marker or button inside the map must not pick the middle.
    if (key === 'Enter' && target === shown.getContainer()) pick(shown, shown.getCenter())
  })
}

const position = (point: Point, isCurrent: boolean): Marker =>
  pin(point, isCurrent ? 'blue-dot.png' : 'red-dot.png').bindPopup(element('p', `${point.lat},${point.lng}`))

export function getCurrentPosition(place: MapPlace): void {
  const [point] = pointsOf([place])
  // Tested before anything is removed, so an unusable place leaves the old markers standing.
  if (!map || !point) return
  for (const marker of positions) marker.remove()
  positions = [position(point, true).addTo(map)]
  // Zooms in but not out: 9 becomes 12, while 15 stays 15.
  map.setView(point, Math.max(map.getZoom(), townZoom))
}

const myLocation = `<svg width="22" height="22" viewBox="0 0 24 24" fill="none" stroke="currentColor" stroke-width="2"
  aria-hidden="true"><circle cx="12" cy="12" r="7"/><circle cx="12" cy="12" r="2.5" fill="currentColor"/>
  <path d="M12 1v4M12 19v4M1 12h4M19 12h4"/></svg>`

function CenterControl(box: HTMLElement, shown: Map): void {
  const recentre = button('map-centre', '', () => container()?.getCurrLoc())
  box.append(Object.assign(recentre, { title: word('recentre'), innerHTML: myLocation }))
  // Keeps a double click on the button from reaching the map and picking a point there.
  DomEvent.disableClickPropagation(box)
  Object.assign(new Control({ position: 'bottomright' }), { onAdd: () => box }).addTo(shown)
}

function showHint(shown: Map): void {
  // A hint not yet dismissed may still stand in the page, and is not added twice.
  if (isHintRead || document.querySelector('.map-hint')) return
  const hint = Object.assign(element('h1'), { className: 'map-hint' })
  hint.append(
    button('', word('hint'), () => {
      isHintRead = true
      hint.remove()
      shown.getContainer().focus()
    }),
  )
  DomEvent.disableClickPropagation(hint)
  shown.getContainer().append(hint)
}

function pick(shown: Map, at: LatLng): void {
  picked?.remove()
  const marker = (picked = pin(at, 'plain-dot.png', { draggable: true }).addTo(shown))
  const tell = (): void => {
    const { lat, lng } = pointOf(marker)
    for (const name of ['title', 'alt']) marker.getElement()?.setAttribute(name, `${lat}, ${lng}`)
    const lines = [word('latitude') + lat, word('longitude') + lng].map((line) => element('p', line))
    marker
      .bindPopup(element('div', ...lines, button('map-take', word('take'), fetchLocation)), { minWidth: 160 })
      .openPopup()
  }
  marker.on('dragend', tell)
  tell()
}

/** Six decimals are a hand's breadth. */
function pointOf(marker: Marker): Point {
  // A map scrolled round the world gives longitudes beyond 180: wrap turns 437.5 into 77.5. Number
  // drops the zeros that toFixed adds.
  const { lat, lng } = marker.getLatLng().wrap()
  return { lat: Number(lat.toFixed(6)), lng: Number(lng.toFixed(6)) }
}

export function fetchLocation(): void {
  if (!picked) return
  const { lat, lng } = pointOf(picked)
  container()?.fetchloc(JSON.stringify({ latitude: lat, longitude: lng }))
}
