/*
 * Shortens numbers to a figure with a unit letter and reads such text back. The mask picks the
 * table of units when writing; reading accepts the letters of both.
 */
import { decimalOf } from './decimal'

type Unit = readonly [letter: string, power: number]
const indian: readonly Unit[] = [
  ['C', 7],
  ['L', 5],
  ['K', 3],
]
const western: readonly Unit[] = [
  ['T', 12],
  ['B', 9],
  ['M', 6],
  ['K', 3],
]

/** With decimal text instead of a factor, 1.15 lakh is 115000 and nothing less. */
const shifted = (number: number | string, power: number): number => Number(`${number}e${power}`)
/**
 * The tables run from the largest unit down, so the first one reached is the right one; below 1000
 * there is none.
 */
const unitOf = (units: readonly Unit[], number: number): Unit | undefined =>
  units.find(([, power]) => number >= 10 ** power)

export const convertNumber: MorvaneUtil['convertNumber'] = (number, places) => {
  const unit = unitOf(western, number)
  if (!unit) return number
  const short = Number((number / 10 ** unit[1]).toFixed(places))
  const larger = western[western.indexOf(unit) - 1]
  // Rounding can fill a unit: 999999 is 999.999K, which rounds to 1000 and is written 1M.
  return short === 1000 && larger ? `1${larger[0]}` : `${short}${unit[0]}`
}

export const formatNumberToLiteral: MorvaneUtil['formatNumberToLiteral'] = (
  text,
  decimalSeparator,
  _thousandSeparator,
  _decimals,
  mask,
) => {
  const number = Number(text.replace(decimalSeparator, '.'))
  if (mask === 'MILLION') {
    // Number drops a closing zero, so 1000 gives 1k and not 1.0k.
    const short = number < 1000 ? String(Number(number.toFixed(1))) : String(convertNumber(number, 1)).toLowerCase()
    return short.replace('.', () => decimalSeparator)
  }
  const unit = mask === 'LAKH' ? unitOf(indian, number) : undefined
  return unit ? `${(number / 10 ** unit[1]).toFixed(1)}${unit[0]}` : text
}

export const formatLiteralToNumber: MorvaneUtil['formatLiteralToNumber'] = (text) => {
  const [, number = '', letter = ''] = /^([+-]?\d*\.?\d*)([a-z])$/i.exec(text) ?? []
  const unit = [...indian, ...western].find(([name]) => name === letter.toUpperCase())
  // A letter alone, such as "L", has no number before it and comes back unchanged.
  return unit && decimalOf(number) ? shifted(number, unit[1]) : text
}
