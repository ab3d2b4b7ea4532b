import { calls, page } from '#page'
import type { SIMenuOps } from '../../scripts/app/standing-instructions/UIUX_SIMenu'
import { Card, Row, Rows, TitleBar } from '../fragments'
import { PhoneFrame } from '../shared/menus/phone-frame'
import { serviceNames } from '../shared/menus/service-names'
import { titles } from '../shared/transfers/titles'

const on = calls<SIMenuOps>()

export default page({
  screen: 'UIUX_SIMenu',
  title: titles.instructions,
  layouts: ['MB'],
  view: () => (
    <PhoneFrame
      screen="UIUX_SIMenu"
      at="transferbtn"
      header={<TitleBar title={titles.instructions} back={on((app) => app.DONE())} />}
    >
      <Card>
        <Rows>
          <Row
            icon="calendar"
            leads
            title={serviceNames.newInstruction}
            data-opens="UIUX_CreateSI"
            data-on-click={on((app) => app.createSIMB())}
          />
          <Row
            icon="refresh"
            leads
            title={serviceNames.instructions}
            data-opens="UIUX_ViewSI"
            data-on-click={on((app) => app.viewSIMB())}
          />
        </Rows>
      </Card>
    </PhoneFrame>
  ),
})
