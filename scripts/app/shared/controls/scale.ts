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

/** The number of the highest stop up to an amount, or of the lowest: no limit gets higher than the customer wants. */
export const stopBelow = (stops: readonly number[], amount: number): number =>
  Math.max(
    0,
    stops.findLastIndex((stop) => stop <= amount),
  )

/** What the scale has for a typed amount: that or less, where there is less. */
export function possibleAmount(scale: Scale, amount: number): number {
  if (!('allowed' in scale)) return Math.max(scale.min, Math.min(amount - (amount % rupee), scale.max))
  const stops = stopsOf(scale)
  return stops[stopBelow(stops, amount)] ?? 0
}
