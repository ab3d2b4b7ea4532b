import type { Context } from '../bank'

export type Row = Readonly<Record<string, string>>
export type List = (binds: readonly string[], context: Context) => readonly Row[]

const answered: Record<string, List> = {}
/** Each feature answers its own lists: `answerLists({ getRelationship: () => [{ VALUE: '1', LABEL: 'Spouse' }] })`. */
export const answerLists = (more: Readonly<Record<string, List>>): void => void Object.assign(answered, more)
export const answeredList = (id: string): List | undefined => answered[id]
