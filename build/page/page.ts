import type { ScreenDefinition } from '../../scripts/morvane/screen-data/definition'
import type { Layout, Piece } from './jsx-runtime'
import type { Text } from './text'

/** The source of a screen's pages: both layouts and the four languages come out of one. */
export interface PageSource {
  readonly screen: ScreenId
  readonly title: Text
  readonly layouts: readonly Layout[]
  /** Tablets take the wide page. One that asks for what only a phone's page has room for names that page here. */
  readonly onTablets?: Layout
  /** Which data the screen holds and where it shows; a screen without bound fields needs none. */
  readonly definition?: ScreenDefinition | ((layout: Layout) => ScreenDefinition)
  /** What stands inside the root element: a header, the body, a footer. */
  readonly view: () => Piece
  /** Served by `npm start` alone, never part of a build. */
  readonly development?: boolean
}
export const page = (source: PageSource): PageSource => source
