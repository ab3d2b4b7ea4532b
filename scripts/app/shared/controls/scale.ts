/** Amounts in paise: any whole rupee between two bounds, or only those of a list. */
export type Scale = { readonly min: number; readonly max: number } | { readonly allowed: readonly number[] }

const rupee = 100
const mostStops = 200

/** Where the handle can rest, rising: both bounds, and round amounts between them. */
export function stopsOf(scale: Scale): number[] {
  if ('allowed' in scale) return [...new Set(scale.allowed)].sort((one, other) => one - other)
  const { min, max } = scale
  if (!(min < max)) return [min]
  let step = rupee
  while ((max - min) / step > mostStops) step *= 10
  const stops = [min]
  for (let stop = (Math.floor(min / step) + 1) * step; stop < max; stop += step) stops.push(stop)
  return [...stops, max]
}

/** The number of the nearest stop. Half-way between two, a limit takes the lower. */
export const nearestStop = (stops: readonly number[], amount: number): number =>
  stops.reduce((best, stop, at) => (Math.abs(stop - amount) < Math.abs(stops[best]! - amount) ? at : best), 0)

/** The amount of the scale that comes nearest to a typed one. */
export function possibleAmount(scale: Scale, amount: number): number {
  if (!('allowed' in scale)) return Math.max(scale.min, Math.min(amount - (amount % rupee), scale.max))
  const stops = stopsOf(scale)
  return stops[nearestStop(stops, amount)] ?? 0
}
