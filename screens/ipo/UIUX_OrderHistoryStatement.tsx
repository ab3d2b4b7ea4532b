/*
 * Lays out one IPO order on the phone for reading, with buttons to change or withdraw it. The
 * facts and bids come from the shared parts, and the two dates of the period are empty spans that
 * can be filled by id. Back, home, change and withdraw each hand over to an operation of the
 * screen's script, so the markup decides nothing itself.
 */
import { calls, page, same } from '#page'
import type { StatementOps } from '../../scripts/app/ipo/UIUX_OrderHistoryStatement'
import { Button, ButtonBar, ErrorReport, IconButton, PageBody, Step, TitleBar } from '../fragments'
import { texts as menus } from '../shared/menus/texts'
import { OrderBids, OrderFacts } from './parts'
import { texts } from './texts'

const on = calls<StatementOps>()

export default page({
  screen: 'UIUX_OrderHistoryStatement',
  title: texts.order,
  layouts: ['MB'],
  view: () => (
    <>
      <TitleBar
        title={texts.order}
        back={on((app) => app.ipoorder_cancel())}
        actions={<IconButton icon="home" label={menus.home} data-on-click={on((app) => app.ipoorder_done())} />}
      />
      <PageBody>
        <Step id="beneficiarydetails_main_div">
          <OrderFacts />
          <OrderBids />
          <p class="hint">
            {texts.period}: <span id="OH_fromdate" />
            {same(' – ')}
            <span id="OH_todate" />
          </p>
          <ButtonBar>
            <Button label={texts.change} data-on-click={on((app) => app.ipoorder_modifify())} />
            <Button label={texts.withdraw} look="secondary" data-on-click={on((app) => app.ipoorder_historydelete())} />
          </ButtonBar>
        </Step>
      </PageBody>
      <ErrorReport />
    </>
  ),
})
