import type { Body } from './contract'

export type ListRow = Readonly<Record<string, unknown>>
interface Page {
  readonly totalpages?: string
  readonly result?: { readonly resultset?: ListRow | readonly ListRow[] | null } | null
}
const pageOf = (body: Body | undefined): Page => (body?.morvaneLOVReqResponse as Page | null | undefined) ?? {}

/** A list of one may come as its row, a list of none as a text. */
export const rowsOf = (body: Body | undefined): ListRow[] =>
  [pageOf(body).result?.resultset ?? []].flat().filter((row) => row && typeof row === 'object')
export const pagesOf = (body: Body | undefined): string | number => pageOf(body).totalpages ?? 0
export const textOf = (row: ListRow | undefined, column = ''): string => String(row?.[column] ?? '')

/** Empty fields keep their place; several end with the separator. */
export const filterText = (texts: readonly string[]): string => texts.join('|') + (texts.length > 1 ? '|' : '')

/** The page that was typed, where it is another one that exists; else the next, as far as there is one. */
export function pageAfter(current: number, pages: number, typed?: string): number {
  if (typed === undefined || typed === String(current)) return current < pages ? current + 1 : current
  const wanted = Number(typed)
  return Number.isInteger(wanted) && wanted >= 1 && wanted <= pages ? wanted : current
}

/** Per cent of the window, for "lcol1" to "lcol12". */
const shares = [6.5, 15, 23.5, 32, 40.5, 49, 57.5, 66.5, 74.5, 83.5, 91.5, 100]

export function tableWidth(windowWidth: number, widthClass: string, least: string): number {
  const share = shares.find((_, at) => widthClass === `lcol${at + 1}`) ?? 100
  const minimum = (Number.parseInt(least, 10) || 0) * (least.includes('px') ? 1 : 16)
  return Math.max((windowWidth * share) / 100, minimum)
}
