/*
 * Draws the route between two markers and asks for it again whenever one is dragged. Each call of
 * route makes a new map, while the drawn line, the last start and the question count are kept
 * across calls.
 */
import { latLngBounds, type Map, type Marker, type Polyline } from 'leaflet'
import { fitted, newMap, pin } from './canvas'
import { type Point, pointAt } from './points'
import { routeBetween } from './services'
import { word } from './words'

/** The way by car between two points. Either end can be dragged. */
let lastStart: Point | undefined
let drawn: Polyline | undefined
let questions = 0

export const route = (text: string): void => calcRoute(text, newMap(lastStart, 10))

function calcRoute(text: string, map: Map): void {
  const { fromLocation = '', toLocation = '' } = JSON.parse(text) as Partial<Record<string, string>>
  // "12.97,77.59" splits into latitude and longitude; an empty text gives no point and ends in the
  // alert.
  const [from, to] = [fromLocation, toLocation].map((place) => pointAt(...(place.split(',') as [string, string])))
  if (!from || !to) return alert(word('noRoute'))
  lastStart = from
  const start = pin(from, 'blue-dot.png', { draggable: true })
  const end = pin(to, 'red-dot.png', { draggable: true })
  const find = (): void => void showRoute(map, start, end)
  for (const marker of [start, end]) marker.addTo(map).on('dragend', find)
  map.fitBounds(latLngBounds(from, to), fitted)
  find()
}

async function showRoute(map: Map, start: Marker, end: Marker): Promise<void> {
  const question = ++questions
  drawn?.remove()
  const way = await routeBetween(start.getLatLng().wrap(), end.getLatLng().wrap())
  // Answers may overtake each other: after two quick drags the first finds the count at 2 and
  // stops. The layer test catches a map replaced by a call that asked nothing.
  if (question !== questions || !map.hasLayer(start)) return
  if (!way) return alert(word('noRoute'))
  drawn = way.addTo(map)
  map.fitBounds(way.getBounds(), fitted)
}
