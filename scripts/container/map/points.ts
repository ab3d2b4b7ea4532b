/*
 * Turns coordinates of unknown type into checked points, and measures the distance between two of
 * them.
 */
import type { MapPlace } from '../../../host/contract'

export interface Point {
  readonly lat: number
  readonly lng: number
}

/** What is no place on earth gives no point. */
export function pointAt(latitude: unknown, longitude: unknown): Point | undefined {
  const [lat, lng] = [Number.parseFloat(String(latitude)), Number.parseFloat(String(longitude))]
  // parseFloat gives NaN for a missing or unreadable value, and NaN fails both comparisons.
  return Math.abs(lat) <= 90 && Math.abs(lng) <= 180 ? { lat, lng } : undefined
}

/**
 * Unusable entries are dropped, so the result may be shorter than the list and its indexes may
 * differ.
 */
export const pointsOf = (places?: readonly (MapPlace | null)[] | null): Point[] =>
  (places ?? []).flatMap((place) => pointAt(place?.locationLatitude, place?.locationLongitude) ?? [])

const earthRadius = { K: 6371, M: 3959 }

/** Along the earth's surface: in kilometres for "K", in miles for "M". */
export function calculateDistance(lat1: number, lng1: number, lat2: number, lng2: number, unit: 'K' | 'M'): number {
  const radians = (degrees: number): number => (degrees * Math.PI) / 180
  const haversine = (degrees: number): number => Math.sin(radians(degrees) / 2) ** 2
  const share = haversine(lat2 - lat1) + Math.cos(radians(lat1)) * Math.cos(radians(lat2)) * haversine(lng2 - lng1)
  // Rounding could lift the root just above 1, where asin gives NaN. One degree of latitude comes
  // to about 111.19 kilometres.
  return 2 * earthRadius[unit] * Math.asin(Math.min(1, Math.sqrt(share)))
}
