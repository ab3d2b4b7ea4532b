import { type Call, isPhone, type Layout, page, type PageSource, type Text } from '#page'
import type { ListedEntry } from '../../scripts/app/shared/service-menu/entries'
import { Card, PageBody, Row, Rows, TitleBar } from '../fragments'
import { PhoneFrame } from '../shared/menus/phone-frame'
import { serviceNames } from '../shared/menus/service-names'
import { serviceIcons } from './icons'

interface MenuPage {
  readonly screen: ScreenId
  readonly title: Text
  readonly layouts: readonly Layout[]
  readonly entries: readonly (ListedEntry & { readonly literal: string })[]
  readonly choose: (entry: ListedEntry) => Call
  readonly back: Call
}

/** The requests of one group, a step below the hub. */
export const menuPage = ({ screen, title, layouts, entries, choose, back }: MenuPage): PageSource =>
  page({
    screen,
    title,
    layouts,
    view: () => {
      const header = <TitleBar title={title} back={back} />
      const menu = (
        <Card class="service-menu">
          <Rows>
            {entries.map((entry) => (
              <Row
                id={entry.literal}
                icon={serviceIcons[entry.name]}
                title={serviceNames[entry.name]}
                leads
                data-opens={entry.screen}
                data-on-click={choose(entry)}
              />
            ))}
          </Rows>
        </Card>
      )
      return isPhone() ? (
        <PhoneFrame screen={screen} header={header}>
          {menu}
        </PhoneFrame>
      ) : (
        <>
          {header}
          <PageBody>{menu}</PageBody>
        </>
      )
    },
  })
