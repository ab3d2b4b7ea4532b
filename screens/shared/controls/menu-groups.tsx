import type { Call, Piece, Text } from '#page'
import { icon, type IconName, Row } from '../../fragments'
import { classes } from '../../fragments/parts'

interface GroupEntry {
  readonly label: Text
  /** Its words change: a script writes them. */
  readonly labelId?: string
  readonly note?: Text
  readonly call: Call
  /** The screen that it opens: without that in the app the entry is not offered, nor a group without entries. */
  readonly opens?: ScreenId
  readonly id?: string
  readonly hidden?: boolean
}
export interface MenuGroup {
  /** Of the group's button, which is `active` while the group is open, and of its entries. */
  readonly id: string
  readonly panelId?: string
  readonly title: Text
  readonly note?: Text
  readonly icon: IconName
  /** Runs when the button is pressed, after the menu has followed. */
  readonly call?: Call
  readonly hidden?: boolean
  readonly class?: string
  readonly entries: readonly GroupEntry[]
}

/**
 * Many ways, one group open at a time: beside the groups on the web, below its own on the phone.
 * Its script: `new MenuGroups(id)`.
 */
export const MenuGroups = ({ id, groups }: { id: string; groups: readonly MenuGroup[] }): Piece => (
  <div id={id} class="menu-groups" style={`--groups: ${groups.length}`}>
    {groups.map((group) => (
      <Group {...group} />
    ))}
  </div>
)

const Group = ({
  id,
  panelId = `${id}_entries`,
  title,
  note,
  icon: picture,
  call,
  hidden,
  class: more,
  entries,
}: MenuGroup): Piece => (
  <section class={classes('menu-group', more, hidden && 'dispnone')} data-group={entries.every(({ opens }) => opens)}>
    <h2>
      <button type="button" id={id} aria-expanded="false" aria-controls={panelId} data-on-click={call}>
        <span class="badge">{icon(picture)}</span>
        <span>
          {title}
          {note && <span class="row-note">{note}</span>}
        </span>
        {icon('down', 'small')}
      </button>
    </h2>
    <ul id={panelId} class="rows dispnone" aria-labelledby={id}>
      {entries.map((entry) => (
        <li id={entry.id} class={entry.hidden ? 'dispnone' : undefined} data-opens={entry.opens}>
          <Row
            title={<span id={entry.labelId}>{entry.label}</span>}
            note={entry.note}
            leads
            data-on-click={entry.call}
          />
        </li>
      ))}
    </ul>
  </section>
)
