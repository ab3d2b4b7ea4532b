import { control, type Icon, icon, map, type Map, marker, type Marker, type MarkerOptions, tileLayer } from 'leaflet'
import type { Point } from './points'
import { setting } from './services'
import { word } from './words'

/** What the displays share: the map itself, its markers, and text as text. */
const india = { centre: { lat: 22, lng: 79 }, zoom: 4 }
let shown: Map | undefined

/** Takes the place of the map before it. Without a centre it shows the country. */
export function newMap(centre: Point | undefined, zoom: number): Map {
  shown?.remove()
  shown = map('map_canvas', { zoomControl: false, attributionControl: false })
  shown.setView(centre ?? india.centre, centre ? zoom : india.zoom)
  shown.getContainer().setAttribute('aria-label', word('map'))
  control.zoom({ zoomInTitle: word('zoomIn'), zoomOutTitle: word('zoomOut') }).addTo(shown)
  const credit = element('span', setting('mapcredit')).innerHTML
  control.attribution({ prefix: credit || false, position: 'bottomleft' }).addTo(shown)
  if (setting('maptiles')) tileLayer(setting('maptiles')).addTo(shown)
  return shown
}

type Dot = 'blue-dot.png' | 'red-dot.png' | 'green-dot.png' | 'plain-dot.png'
export const dot = (file: Dot, className = ''): Icon =>
  icon({
    iconUrl: `../scripts/container/${file}`,
    iconSize: [32, 40],
    iconAnchor: [16, 40],
    popupAnchor: [0, -36],
    className,
  })

export const pin = (point: Point, file: Dot, options: MarkerOptions = {}): Marker =>
  marker(point, { icon: dot(file), alt: `${point.lat}, ${point.lng}`, ...options })

/** Room for a marker at the edge of what is fitted. */
export const fitted = { padding: [48, 48], animate: false } satisfies Parameters<Map['fitBounds']>[1]

/** The kit would take a plain text for markup. */
export function element<Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  ...content: readonly (Node | string)[]
): HTMLElementTagNameMap[Tag] {
  const made = document.createElement(tag)
  made.append(...content)
  return made
}

export function button(className: string, content: string, press: () => void): HTMLButtonElement {
  const made = Object.assign(element('button', content), { type: 'button', className })
  made.addEventListener('click', press)
  return made
}
