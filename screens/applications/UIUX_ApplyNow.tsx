import { calls, page } from '#page'
import type { ApplyNowOps } from '../../scripts/app/applications/UIUX_ApplyNow'
import { Card, PageBody, Row, Rows, TitleBar } from '../fragments'
import { text } from './texts'

const on = calls<ApplyNowOps>()

export default page({
  screen: 'UIUX_ApplyNow',
  title: text.applyNow,
  layouts: ['IB', 'MB'],
  view: () => (
    <>
      <TitleBar title={text.applyNow} back={on((app) => app.cancelApply())} />
      <PageBody narrow>
        <Card title={text.wish}>
          <p class="lede">{text.how}</p>
          <Rows>
            <Row
              icon="account"
              title={text.savings}
              note={text.savingsFor}
              leads
              data-opens="UIUX_ApplySavings"
              data-on-click={on((app) => app.ApplySavings())}
            />
            <Row
              icon="deposit"
              title={text.deposit}
              note={text.depositFor}
              leads
              data-opens="UIUX_ApplyDeposits"
              data-on-click={on((app) => app.ApplyDeposits())}
            />
          </Rows>
        </Card>
      </PageBody>
    </>
  ),
})
