import { type Call, page, type PageSource, type Piece, type Text } from '#page'
import { Card, type IconName, Row, TitleBar } from '../fragments'
import { PhoneFrame } from '../shared/menus/phone-frame'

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

const Entries = ({ entries }: { entries: readonly Entry[] }): Piece => (
  <ul class="rows transfer-menu">
    {entries.map(({ label, call, opens, icon, id, more }) => (
      <li>
        <Row
          id={id}
          icon={icon}
          leads={!more}
          unfolds={more !== undefined}
          title={label}
          data-opens={opens}
          data-on-click={call}
        />
        {more && (
          <div id={more.id} class="dispnone">
            <Entries entries={more.entries} />
          </div>
        )}
      </li>
    ))}
  </ul>
)
export const MenuCard = ({ entries }: { entries: readonly Entry[] }): Piece => (
  <Card>
    <Entries entries={entries} />
  </Card>
)

/** A smaller menu of the phone, one step below the hub. */
export const phoneMenu = (screen: ScreenId, title: Text, back: Call, entries: readonly Entry[]): PageSource =>
  page({
    screen,
    title,
    layouts: ['MB'],
    view: () => (
      <PhoneFrame screen={screen} at="transferbtn" header={<TitleBar title={title} back={back} />}>
        <MenuCard entries={entries} />
      </PhoneFrame>
    ),
  })
