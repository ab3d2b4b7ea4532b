/*
 * Sets up the widgets in the newest row of a container. Each element is matched against an ordered
 * list of rules, which yields the name of the `guiutils` function to call for that element's copy
 * in the row.
 */
import type { ScreenElement } from '../screen-data/contract'

type SetUp = 'initCalendar' | 'initTags' | 'initContextMenu' | 'initDropdown' | 'initImageAndText'
type Widgets = Partial<Record<SetUp, (metadataId: string, pageId: string, options: object) => void>>
const dates: readonly (string | undefined)[] = ['DATE', 'DATETIME', 'TIME']

/** The first rule that fits an element decides. */
const rules: readonly [fits: (element: ScreenElement) => boolean, setUp: SetUp][] = [
  [({ type, dtyp }) => type === 'INPUTBOX' && dates.includes(dtyp), 'initCalendar'],
  [({ type }) => type === 'TAGS', 'initTags'],
  [({ contextmenuid }) => Boolean(contextmenuid), 'initContextMenu'],
  [({ type, lookandfeel }) => type === 'DROPDOWN' && lookandfeel === 'GENERIC', 'initDropdown'],
  [({ type }) => type === 'IMAGEANDTEXT', 'initImageAndText'],
]

export function initRow(container: string): void {
  const { scrmetadata, recSeperator } = morvane.data
  const { elms = [], pagerows } = scrmetadata.containersmap[container]!
  for (const element of elms as readonly ScreenElement[]) {
    // Rows count from 0: when `pagerows` is 3, the newest row's ids end in 2.
    const pageId = `${element.id}${recSeperator}${pagerows - 1}`
    const setUp = rules.find(([fits]) => fits(element))?.[1]
    // A set-up that `guiutils` does not have is passed over. The definition's id and the row's id
    // both go along, as they differ in a table.
    if (setUp) (guiutils as Widgets)[setUp]?.(element.id, pageId, {})
    else if (element.type === 'FILEBROWSER') document.getElementById(pageId)?.nextElementSibling?.replaceChildren()
  }
}
