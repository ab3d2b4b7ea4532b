/*
 * Settles the colours and the number format of one drawing. The theme's custom properties are read
 * once, when `lookOf` is called, so a Look already made keeps its colours when the theme changes.
 */
import type { ChartStyles } from '../description'
import type { Look } from './plot'
import { numberOf } from './table'

interface Wishes extends ChartStyles {
  readonly palette?: readonly string[]
  readonly numberPrefix?: string
  readonly numberSuffix?: string
}

/** What no style sheet says is taken from the page's theme. */
export function lookOf({ numberPrefix = '', numberSuffix = '', ...wishes }: Wishes): Look {
  const theme = getComputedStyle(document.documentElement)
  const token = (name: string): string => theme.getPropertyValue(`--${name}`).trim()
  return {
    palette: wishes.palette ?? ['brand', 'accent', 'open', 'good', 'notice', 'edge'].map(token),
    text: wishes.text ?? token('ink-soft'),
    lines: wishes.lines ?? token('line'),
    rising: wishes.rising ?? token('good'),
    falling: wishes.falling ?? token('refusal'),
    heat: wishes.heat ?? ['brand-soft', 'edge'].map(token),
    format: (value) => {
      const number = numberOf(value)
      if (number === null) return ''
      // The sign goes before the prefix: -5 with the prefix "$" becomes "-$5".
      return `${number < 0 ? '-' : ''}${numberPrefix}${grouped(Math.abs(number))}${numberSuffix}`
    },
  }
}

function grouped(number: number): string {
  const { decimalseperator, thousandseperator, numbermask } = morvane.user
  // Whole numbers get no decimals and others get two, so 2.5 has the digits 2.50.
  const decimals = Number.isInteger(number) ? 0 : 2
  return morvane.util.formatNumber(number.toFixed(decimals), decimalseperator, thousandseperator, decimals, numbermask)
}
