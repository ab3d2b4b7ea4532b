import type { Context } from '../bank'

export type Row = Readonly<Record<string, string>>
/** `filters` are the texts of a popup's filter fields, in their order. */
export type List = (binds: readonly string[], context: Context, filters?: readonly string[]) => readonly Row[]

const answered: Record<string, List> = {}
/** Each feature answers its own lists: `answerLists({ getRelationship: () => [{ VALUE: '1', LABEL: 'Spouse' }] })`. */
export const answerLists = (more: Readonly<Record<string, List>>): void => void Object.assign(answered, more)

const parameters: Record<string, string | Row> = {}
/**
 * Each feature gives its own parameters of the bank's system: `systemHas({ CARDLESS_CASH_TIME: '24' })`. One whose
 * value does not stand in the usual column is given as its row.
 */
export const systemHas = (more: Readonly<Record<string, string | Row>>): void => void Object.assign(parameters, more)
/** A name that ends in "%" asks for all that begin so. */
export const systemParameters: List = ([wanted = '']) =>
  Object.entries(parameters)
    .filter(([name]) => (wanted.endsWith('%') ? name.startsWith(wanted.slice(0, -1)) : name === wanted))
    .map(([VAR_DESCRIPTION, value]) =>
      typeof value === 'string' ? { SYSTEM_VAR_VALUE: value, VAR_DESCRIPTION } : value,
    )

export const answeredList = (id: string): List | undefined => answered[id]
