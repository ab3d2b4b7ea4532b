/*
 * Answers map requests with invented data: tiles as SVG, addresses and routes as GeoJSON. The path
 * picks a content type and a function from the services table, and the function makes the whole
 * body from the query. All three work on one grid of streets, so drawn streets, addresses and the
 * corners of routes fit together. Nothing is kept between requests.
 */
import type { ServerResponse } from 'node:http'

/** The map's three services, played by the sandbox: all of India is one town of straight streets. */
const block = 0.005
const side = 256
type Place = readonly [lat: number, lng: number]

const isInIndia = ([lat, lng]: Place): boolean => lat >= 6 && lat <= 37 && lng >= 68 && lng <= 98
/**
 * The index of the nearest street: 12.9716 / 0.005 is 2594.32, so street 2594.
 */
const streetAt = (degrees: number): number => Math.round(degrees / block)

function tile(asked: URLSearchParams): string {
  const [z = 0, x = 0, y = 0] = ['z', 'x', 'y'].map((name) => Number(asked.get(name)) || 0)
  const tiles = 2 ** z
  const lngAt = (column: number): number => (column / tiles) * 360 - 180
  // Undoes the Web Mercator projection. Rows count from the north: row 0 starts near 85.05
  // degrees, and the middle of the rows is the equator.
  const latAt = (row: number): number => (Math.atan(Math.sinh(Math.PI * (1 - (2 * row) / tiles))) * 180) / Math.PI
  // From afar only every tenth street is seen, then every hundredth.
  const step = block * 10 ** Math.max(0, Math.ceil(Math.log10(360 / tiles / block / 12)))
  // A step is chosen so that a tile spans at most 12 of them, and 14 lines from the one at or
  // before the lower edge therefore cover it. Latitudes fall from one row to the next, hence the
  // min; dividing by the signed span still puts north at the top.
  const streets = (from: number, to: number): number[] => {
    const first = Math.floor(Math.min(from, to) / step)
    return Array.from({ length: 14 }, (_, at) => Math.round((((first + at) * step - from) / (to - from)) * side))
  }
  const path = [
    ...streets(lngAt(x), lngAt(x + 1)).map((at) => `M${at} 0v${side}`),
    ...streets(latAt(y), latAt(y + 1)).map((at) => `M0 ${at}h${side}`),
  ].join('')
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${side}" height="${side}">
<rect width="100%" height="100%" fill="#e4ebe6"/><path d="${path}" stroke="#fff" stroke-width="5"/></svg>`
}

/** The house first, then its street. */
function addresses(asked: URLSearchParams): object[] {
  const place: Place = [Number(asked.get('lat')), Number(asked.get('lng'))]
  // A missing coordinate becomes 0 and an unreadable one NaN; both fail the check and give an
  // empty list.
  if (!isInIndia(place)) return []
  const street = `Cross ${(streetAt(place[0]) % 40) + 1}, Main ${(streetAt(place[1]) % 40) + 1}, Sandbox Nagar`
  // GeoJSON puts the longitude first, the reverse of Place.
  const geometry = { type: 'Point', coordinates: [place[1], place[0]] }
  return [`No. 1, ${street}`, street].map((label) => ({ type: 'Feature', geometry, properties: { label } }))
}

/** Along one street, then round one corner. No road leaves the country. */
function routes(asked: URLSearchParams): object[] {
  const placeOf = (name: string): Place => (asked.get(name) ?? '').split(',').map(Number) as unknown as Place
  const [from, to] = [placeOf('from'), placeOf('to')]
  if (!isInIndia(from) || !isInIndia(to)) return []
  // The corner lies where the street nearest the start's latitude meets the one nearest the end's
  // longitude. The short first and last legs join the exact points to the grid.
  const [lat, lng] = [streetAt(from[0]) * block, streetAt(to[1]) * block]
  const way: Place[] = [from, [lat, from[1]], [lat, lng], [to[0], lng], to]
  const geometry = { type: 'LineString', coordinates: way.map(([north, east]) => [east, north]) }
  return [{ type: 'Feature', geometry, properties: {} }]
}

const asGeoJson = (features: readonly object[]): string => JSON.stringify({ type: 'FeatureCollection', features })
const services: Readonly<Record<string, readonly [type: string, answer: (asked: URLSearchParams) => string]>> = {
  '/sandbox/map/tile': ['image/svg+xml', tile],
  '/sandbox/map/address': ['application/geo+json', (asked) => asGeoJson(addresses(asked))],
  '/sandbox/map/route': ['application/geo+json', (asked) => asGeoJson(routes(asked))],
}

/**
 * False means that nothing was written, so the caller still has to answer the request.
 */
export function serveMap(response: ServerResponse, path: string, asked: URLSearchParams): boolean {
  const [type, answer] = services[path] ?? []
  if (answer) response.writeHead(200, { 'content-type': type }).end(answer(asked))
  return Boolean(answer)
}
