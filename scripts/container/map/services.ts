import { geoJSON, type LatLng, Polyline, Util } from 'leaflet'

/** Addresses and routes come as GeoJSON, from the services that the settings name. */
export const setting = (name: 'maptiles' | 'mapgeocoder' | 'maprouter' | 'mapcredit'): string =>
  document.documentElement.dataset[name] ?? ''

const longestWait = 15_000

/** A service that fails, or whose answer cannot be read, has found nothing. */
async function ask<Found>(
  address: string,
  values: object,
  read: (features: GeoJSON.Feature[]) => Found,
): Promise<Found | undefined> {
  const waiting = new AbortController()
  setTimeout(() => waiting.abort(), longestWait)
  try {
    const answer = await fetch(Util.template(address, values), { signal: waiting.signal, credentials: 'omit' })
    return answer.ok ? read(((await answer.json()) as GeoJSON.FeatureCollection).features) : undefined
  } catch {
    return undefined
  }
}

/** The second result names the street, where the first may name a single house. */
export const addressOf = ({ lat, lng }: LatLng): Promise<string | undefined> =>
  ask(setting('mapgeocoder'), { lat, lng }, ([first, second = first]) => {
    const label: unknown = second?.properties?.label
    return typeof label === 'string' && label ? label : undefined
  })

export const routeBetween = (from: LatLng, to: LatLng): Promise<Polyline | undefined> =>
  ask(setting('maprouter'), { fromLat: from.lat, fromLng: from.lng, toLat: to.lat, toLng: to.lng }, (features) =>
    geoJSON(features, { style: { className: 'map-route', weight: 5 } })
      .getLayers()
      .find((layer): layer is Polyline => layer instanceof Polyline && layer.getBounds().isValid()),
  )
