/*
 * Builds the phone's partner menus and the pieces they share with the main insurance menu.
 * partnerPage looks up a screen's rows and handler in phoneMenus and its words in menuNames, then
 * lists the rows with PhoneRows. Each row carries its position, and one call serves them all.
 */
import { type Call, calls, page, type PageSource, type Piece } from '#page'
import type { DisclaimerOps } from '../../scripts/app/insurance/partners/disclaimer'
import type { PartnerMenuOps } from '../../scripts/app/insurance/partners/phone-menu'
import { type PartnerScreen, phoneMenus, type Way } from '../../scripts/app/insurance/partners/phone-rows'
import type { Offer, RowName } from '../../scripts/app/insurance/partners/products'
import { Button, ButtonBar, Card, type IconName, Panel, Row } from '../fragments'
import { words } from '../fragments/words'
import { MenuFrame } from '../shared/menus/menu-frame'
import { menuNames, rowNames } from './names'
import { texts } from './texts'

const on = calls<PartnerMenuOps & DisclaimerOps>()

/**
 * Closing the panel runs the same operation as its cancel button, so both ways out end alike.
 */
export const Disclaimer = (): Piece => (
  <Panel name="disclaimer" title={texts.leaving} close={on((app) => app.disclaimerCancel())}>
    <p>{texts.disclaimer}</p>
    <ButtonBar>
      <Button label={words.ok} data-on-click={on((app) => app.disclaimerOK())} />
      <Button look="secondary" label={words.cancel} data-on-click={on((app) => app.disclaimerCancel())} />
    </ButtonBar>
  </Panel>
)

/**
 * Only the three kinds of insurance have a picture of their own; every other row falls back to the
 * insurance icon.
 */
const pictures: Partial<Record<RowName, IconName>> = { LIT_AI_LIFE: 'people', LIT_GI: 'home', LIT_AI_HEALTH: 'heart' }

/** The call finds its row by the number. */
export const PhoneRows = ({ rows, call }: { rows: readonly (Way | Offer)[]; call: Call }): Piece => (
  <ul class="rows">
    {rows.map((row, at) => (
      <li rowno={at}>
        <Row
          icon={pictures[row.name] ?? 'insurance'}
          title={rowNames[row.name]}
          note={'product' in row && texts.atInsurer}
          leads
          data-on-click={call}
        />
      </li>
    ))}
  </ul>
)

/** One of the phone's menus below the kinds of insurance. */
export function partnerPage(screen: PartnerScreen): PageSource {
  // `handler` is the name of an operation, looked up on the app when the call runs. Rows count
  // from 0, so the third has rowno 2, and their order must stay that of the table.
  const { handler, rows } = phoneMenus[screen]
  const [name, partner] = menuNames[screen]
  const title = rowNames[name]
  return page({
    screen,
    title,
    layouts: ['MB'],
    // The disclaimer is needed only where a row has a `product`; a menu that just leads to further
    // menus goes without it.
    view: () => (
      <>
        <MenuFrame screen={screen} title={title} back={on((app) => app.backPresssed())}>
          <Card title={partner ? rowNames[partner] : texts.partners}>
            <PhoneRows rows={rows} call={on((app, self) => app[handler](self))} />
          </Card>
        </MenuFrame>
        {rows.some((row) => 'product' in row) && <Disclaimer />}
      </>
    ),
  })
}
