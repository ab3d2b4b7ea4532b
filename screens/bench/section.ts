import type { Piece } from '#page'

/**
 * A part of the page `/fragments`, which only developers see. A file `<name>.bench.tsx` of this folder makes one:
 *
 *     export default section({
 *       title: 'Dates',
 *       view: () => <Try label="Today" call={on((app) => app.generateDateTime())} />,
 *     })
 */
export interface Section {
  readonly title: string
  readonly view: () => Piece
}
export const section = (source: Section): Section => source
