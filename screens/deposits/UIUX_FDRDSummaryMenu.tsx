import { calls, page } from '#page'
import type { SummaryMenuOps } from '../../scripts/app/deposits/UIUX_FDRDSummaryMenu'
import { Card, Row, Rows, TitleBar } from '../fragments'
import { PhoneFrame } from '../shared/menus/phone-frame'
import { serviceNames } from '../shared/menus/service-names'
import { texts } from './texts'

const on = calls<SummaryMenuOps & Pick<MorvaneApp, 'closeFDRDSummary'>>()

export default page({
  screen: 'UIUX_FDRDSummaryMenu',
  title: texts.deposits,
  layouts: ['MB'],
  view: () => (
    <PhoneFrame
      screen="UIUX_FDRDSummaryMenu"
      header={<TitleBar title={texts.deposits} back={on((app) => app.closeFDRDSummary())} />}
    >
      <Card>
        <Rows>
          <Row
            icon="deposit"
            title={serviceNames.fixedDeposits}
            note={texts.summaryNote}
            leads
            data-opens="UIUX_DepositSummary"
            data-on-click={on((app) => app.openFDSummary())}
          />
          <Row
            icon="refresh"
            title={serviceNames.recurringDeposits}
            note={texts.summaryNote}
            leads
            data-opens="UIUX_RDepositSummary"
            data-on-click={on((app) => app.openRDSummary())}
          />
          <Row
            icon="plus"
            title={serviceNames.openDeposit}
            leads
            data-opens="UIUX_OpenNewDeposit"
            data-on-click={on((app) => app.openDepositAfresh())}
          />
        </Rows>
      </Card>
    </PhoneFrame>
  ),
})
