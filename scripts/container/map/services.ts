import { geoJSON, type LatLng, Polyline, Util } from 'leaflet'

/** Addresses and routes come as GeoJSON, from the services that the settings name. */
export const setting = (name: 'maptiles' | 'mapgeocoder' | 'maprouter' | 'mapcredit'): string =>
  document.documentElement.dataset[name] ?? ''

const longestWait = 15_000

/** A service that fails has found nothing. */
async function featuresAt(address: string, values: object): Promise<GeoJSON.Feature[]> {
  const waiting = new AbortController()
  setTimeout(() => waiting.abort(), longestWait)
  try {
    const answer = await fetch(Util.template(address, values), { signal: waiting.signal, credentials: 'omit' })
    return answer.ok ? [...((await answer.json()) as GeoJSON.FeatureCollection).features] : []
  } catch {
    return []
  }
}

/** The second result names the street, where the first may name a single house. */
export async function addressOf({ lat, lng }: LatLng): Promise<string | undefined> {
  const [first, second = first] = await featuresAt(setting('mapgeocoder'), { lat, lng })
  return second?.properties?.label as string | undefined
}

export async function routeBetween(from: LatLng, to: LatLng): Promise<Polyline | undefined> {
  const ends = { fromLat: from.lat, fromLng: from.lng, toLat: to.lat, toLng: to.lng }
  const layers = geoJSON(await featuresAt(setting('maprouter'), ends), { style: { className: 'map-route', weight: 5 } })
  return layers.getLayers().find((layer) => layer instanceof Polyline)
}
