import type { Call, Piece, Text } from '#page'
import { Card, type IconName, Row } from '../fragments'

/** A line of a transfer menu. It is offered where the app has the screen that it opens. */
export interface Entry {
  readonly label: Text
  readonly call: Call
  readonly opens: ScreenId
  readonly icon?: IconName
  readonly id?: string
  /** Further entries, shown below this one when it is chosen. */
  readonly more?: { readonly id: string; readonly entries: readonly Entry[] }
}

export const Entries = ({ entries }: { entries: readonly Entry[] }): Piece => (
  <ul class="rows transfer-menu">
    {entries.map(({ label, call, opens, icon, id, more }) => (
      <li>
        <Row id={id} icon={icon} leads={!more} title={label} data-opens={opens} data-on-click={call} />
        {more && <div id={more.id} class="dispnone"><Entries entries={more.entries} /></div>}
      </li>
    ))}
  </ul>
)
export const MenuCard = ({ entries }: { entries: readonly Entry[] }): Piece => <Card><Entries entries={entries} /></Card>
