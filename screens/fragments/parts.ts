import type { Call, Piece } from '#page'

/** Every control takes the page's events as they are written on an element: `data-on-click={on((app) => …)}`. */
export interface Events {
  [event: `data-on-${string}`]: Call | undefined
  /** The screen that the control opens: without it in the app the control is not offered. */
  'data-opens'?: ScreenId
  /** What the control of a side menu opens and closes. */
  'data-toggle'?: string
}

/** The children of a fragment one by one, to put each into an element of its own. */
export const each = (children: Piece): readonly Piece[] =>
  (Array.isArray(children) ? (children as readonly Piece[]).flatMap(each) : [children]).filter(
    (child) => child !== null && child !== undefined && child !== false,
  )

export const classes = (...names: (string | false | undefined)[]): string => names.filter(Boolean).join(' ')
