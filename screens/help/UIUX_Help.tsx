/*
 * Offers two cards of help: a line that opens the letter screen, and hints about a strange payment
 * or a lost card. The hints are plain text and carry no events.
 */
import { calls, page } from '#page'
import type { HelpOps } from '../../scripts/app/help/UIUX_Help'
import { Card, PageBody, Row, Rows, Step, TitleBar } from '../fragments'
import { words } from '../fragments/words'
import { texts as menus } from '../shared/menus/texts'
import { texts as requests } from '../shared/requests/texts'
import { help } from './texts'

const on = calls<HelpOps>()

export default page({
  screen: 'UIUX_Help',
  title: menus.help,
  layouts: ['IB', 'MB'],
  // `Row` becomes a button here because it is given events; without them it would be a plain
  // `div`. `leads` only draws the arrow, and `data-opens` must name the same screen that
  // `openWriteToUs` is meant for.
  view: () => (
    <>
      <TitleBar title={menus.help} back={on((app) => app.closeHelp())} />
      <PageBody narrow>
        <Step>
          <Card>
            <Rows>
              <Row
                id="helpWriteToUs"
                icon="mail"
                title={words.writeToUs}
                note={help.writeNote}
                leads
                data-opens="UIUX_HelpWriteToUs"
                data-on-click={on((app) => app.openWriteToUs())}
              />
            </Rows>
          </Card>
          <Card title={requests.about}>
            <p class="hint">{help.strangePayment}</p>
            <p class="hint">{help.lostCard}</p>
          </Card>
        </Step>
      </PageBody>
    </>
  ),
})
