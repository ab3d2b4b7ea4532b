/*
 * Writes amounts with separators and reads them back, working on digits as text. formatNumber sets
 * the sign aside, passes the bare digits to the short form, to lakh or million, or to no grouping,
 * and puts the minus back at the end. It finds those functions on morvane.util at call time.
 */
import { decimalOf, plainText } from './decimal'

type Grouping = (whole: string, separator: string) => string
/**
 * The separator comes from a function so that a "$" in it is not read as a replacement pattern.
 */
const inThrees: Grouping = (whole, separator) => whole.replace(/\B(?=(?:\d{3})+$)/g, () => separator)
/** The last three digits, then pairs. */
const inPairs: Grouping = (whole, separator) => whole.replace(/\B(?=(?:\d{2})+\d$)/g, () => separator)

const grouped =
  (group: Grouping): MorvaneUtil['lakh'] =>
  (text, decimalSeparator, thousandSeparator, decimals) => {
    // Text without a number counts as zero, and a minus is dropped: the caller has to add it.
    const { whole, fraction } = decimalOf(text) ?? { whole: '0', fraction: '' }
    const shown = group(whole, thousandSeparator)
    return decimals > 0 ? `${shown}${decimalSeparator}${fraction.slice(0, decimals).padEnd(decimals, '0')}` : shown
  }
export const million = grouped(inThrees)
export const lakh = grouped(inPairs)

export const formatNumber: MorvaneUtil['formatNumber'] = (
  value,
  decimalSeparator,
  thousandSeparator,
  decimals,
  mask,
) => {
  const { data, util } = morvane
  const asLiteral = data.displayasliteral === 'Y'
  // The request for a short form is used up here, before any return, so that even an empty value
  // spends it.
  data.displayasliteral = 'N'
  if (util.isNull(value)) return ''
  const number = decimalOf(value)
  if (!number) return String(value)
  const text = plainText(number)
  const shown = asLiteral
    ? util.formatNumberToLiteral(text, decimalSeparator, thousandSeparator, decimals, mask)
    : mask === 'MILLION' || mask === 'LAKH'
      ? util[mask === 'LAKH' ? 'lakh' : 'million'](text, decimalSeparator, thousandSeparator, decimals)
      : text
  return number.negative ? `-${shown}` : shown
}

export const getCcyDecFmtValue: MorvaneUtil['getCcyDecFmtValue'] = (amount, _decimalSeparator, decimals) => {
  const number = decimalOf(amount)
  if (!number) return ''
  const text = plainText({ ...number, fraction: number.fraction.slice(0, decimals) })
  return number.negative ? `-${text}` : text
}

export const unFormatNumber: MorvaneUtil['unFormatNumber'] = (value, thousandSeparator) => {
  if (!value || value === 'undefined') return ''
  // Grouping goes first. With "." as separator, "1.234,56" becomes "1234,56" and then "1234.56";
  // the other way round, the decimal point would be removed too.
  const text = String(value).replaceAll(thousandSeparator, '')
  return thousandSeparator === '.' ? text.replaceAll(',', '.') : text
}
