import { format, isValid, parse } from 'date-fns'
import type { InterfaceField } from '../../startup/contract'

/** One field between the screen's data and its place in a message. Nothing here knows a screen. */
export const dateForms = { 10: 'MMddHHmmss', 6: 'HHmmss', 4: 'MMdd' } as const
const padCharacters: Readonly<Record<string, string>> = { ZERO: '0', SPACE: ' ' }

const isNumber = ({ dtyp }: InterfaceField): boolean => dtyp === 'NUMBER' || dtyp === 'INTEGER'
const isDate = ({ dtyp }: InterfaceField): boolean => dtyp === 'DATE' || dtyp === 'DATETIME'
export const isInCents = (field: InterfaceField): boolean => isNumber(field) && field.cents === 'Y'
const formOf = ({ pattern, minlen }: InterfaceField): string | undefined =>
  pattern || dateForms[minlen as keyof typeof dateForms]

export const lpad = (text: string, length: number, character: string): string => text.padStart(length, character)
export const rpad = (text: string, length: number, character: string): string => text.padEnd(length, character)

/** The point is moved in the digits: 1.005 times 100 would fall short of the half. */
export const getCents = (amount: unknown): number => Math.round(Number(`${String(amount || 0).trim()}e2`))
export const convertNumber = (text: unknown): number => Number(text || 0) / 100

/** What a form does not name, such as the year, is that of now. */
function dateOf(text: string, form: string, now: Date): Date | undefined {
  const date = parse(text, form, now)
  return isValid(date) ? date : undefined
}

/** A text that is no date in this form stays as it came. */
export function rewritten(text: string, form: string, target: string, now = new Date()): string {
  const date = dateOf(text, form, now)
  return date ? format(date, target) : text
}

export function packed(field: InterfaceField, value: unknown, dateFormat: string, now = new Date()): string {
  const text = String(value ?? '')
  const form = isDate(field) && formOf(field)
  if (form) return format(dateOf(text, dateFormat, now) ?? now, form)
  if (isNumber(field)) return padded(field, isInCents(field) ? String(getCents(text)) : text || '0')
  return field.dtyp === 'STRING' ? padded(field, text) : text
}

function padded({ pad, padchar = '', minlen }: InterfaceField, text: string): string {
  const fill = pad === 'L' ? lpad : pad === 'R' ? rpad : undefined
  return fill?.(text, minlen ?? 0, padCharacters[padchar] ?? padchar) ?? text
}

/** Pad characters stay: the zeros before an account number belong to it. */
export function unpacked(field: InterfaceField, text: string, dateFormat: string, now = new Date()): string | number {
  const form = isDate(field) && formOf(field)
  if (form) return rewritten(text, form, dateFormat, now)
  if (isInCents(field)) return convertNumber(text)
  return isNumber(field) ? text || 0 : text
}
