/*
 * Shows which of the given places lie around a centre, and labels each marker with its address.
 * select reads both texts and makes one Nearby for the map; the first centre and each click then
 * go through showNearByLocations, which clears the old markers and draws anew. Addresses arrive
 * later and replace the waiting text in the popups.
 */
import { latLng, type Map, type Marker } from 'leaflet'
import type { MapPlace } from '../../../host/contract'
import { dot, element, newMap, pin } from './canvas'
import { calculateDistance, type Point, pointAt, pointsOf } from './points'
import { addressOf } from './services'
import { word } from './words'

/** The places within a radius of a point; a tap moves that point. */
export function select(placesText: string, currentText: string): void {
  const { radius, nearbyplaces } = JSON.parse(placesText) as { radius: unknown; nearbyplaces?: MapPlace[] }
  const { locationlatitude, locationlongitude } = JSON.parse(currentText) as Record<string, unknown>
  const centre = pointAt(locationlatitude, locationlongitude)
  const map = newMap(centre, 15)
  // "500 m" reads as 500. A radius without a number becomes 0, and then no place is near enough.
  const nearby = new Nearby(map, pointsOf(nearbyplaces), Number.parseInt(String(radius), 10) || 0)
  if (centre) nearby.showNearByLocations(centre)
  map.on('click', ({ latlng }) => nearby.showNearByLocations(latlng.wrap()))
}

class Nearby {
  private markers: Marker[] = []

  constructor(
    private readonly map: Map,
    private readonly places: readonly Point[],
    private readonly metres: number,
  ) {}

  showNearByLocations(centre: Point): void {
    this.clearMarkers()
    this.createCurrentMarker(centre)
    this.drawCircle(centre)
    this.checkNearByPlaces(centre)
  }

  private clearMarkers(): void {
    for (const marker of this.markers) marker.remove()
    this.markers = []
  }

  private createCurrentMarker(centre: Point): void {
    // Depends on whether there are usable places at all, not on whether one is within the radius.
    const file = this.places.length ? 'red-dot.png' : 'plain-dot.png'
    this.add(pin(centre, file, { icon: dot(file, 'map-dropped') }))
  }

  /** The circle itself is not seen: the view is fitted to it. */
  private drawCircle(centre: Point): void {
    // toBounds takes the full side of a square, so a radius of 500 needs 1000.
    this.map.fitBounds(latLng(centre).toBounds(2 * this.metres))
  }

  private checkNearByPlaces({ lat, lng }: Point): void {
    for (const place of this.places)
      if (calculateDistance(lat, lng, place.lat, place.lng, 'K') * 1000 < this.metres) this.ceateMarkers(place)
  }

  private ceateMarkers(place: Point): void {
    this.add(pin(place, 'green-dot.png'))
  }

  private add(marker: Marker): void {
    const point = marker.getLatLng()
    this.markers.push(marker.bindPopup(element('p', word('waiting'))).addTo(this.map))
    // Without an address the popup falls back to the coordinates. An answer that comes after
    // clearMarkers only changes a marker that is off the map.
    void addressOf(point).then((address) =>
      marker.setPopupContent(element('p', address ?? `${word('point')}(${point.lat}, ${point.lng})`)),
    )
  }
}
