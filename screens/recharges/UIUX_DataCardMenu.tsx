/*
 * Builds the recharge menu, which has only the 'MB' layout. It shows one card each for mobile, DTH
 * and data card, with a row for a new recharge and a row for the history; taps go to the list call
 * of that kind.
 */
import { type Call, calls, page, type Piece, type Text } from '#page'
import type { RechargeMenuOps } from '../../scripts/app/recharges/UIUX_DataCardMenu'
import { Card, ErrorReport, Row, Rows, TitleBar } from '../fragments'
import { PhoneFrame } from '../shared/menus/phone-frame'
import { paymentTitles } from '../shared/payments/titles'
import { texts } from './texts'

const on = calls<RechargeMenuOps>()

/**
 * Both rows run the same call and differ in data-opens: one names the given screen, the other
 * always UIUX_RechargeHistory. The calls below therefore pass self on, as the call alone does not
 * say which row was tapped.
 */
const group = (id: string, title: Text, screen: ScreenId, call: Call): Piece => (
  <Card id={id} title={title}>
    <Rows>
      <Row icon="recharge" leads title={texts.newRecharge} data-opens={screen} data-on-click={call} />
      <Row
        icon="statement"
        leads
        title={paymentTitles.rechargeHistory}
        data-opens="UIUX_RechargeHistory"
        data-on-click={call}
      />
    </Rows>
  </Card>
)

export default page({
  screen: 'UIUX_DataCardMenu',
  title: texts.recharges,
  layouts: ['MB'],
  view: () => (
    <>
      <PhoneFrame
        screen="UIUX_DataCardMenu"
        at="paymentBtn"
        header={<TitleBar title={texts.recharges} id="HeaderValue" back={on((app) => app.CancelMain())} />}
      >
        {group(
          'Mobilerow_main_div',
          texts.mobile,
          'UIUX_MobileRecharge',
          on((app, self) => app.mobilelist(self)),
        )}
        {group(
          'DTHrow_main_div',
          texts.dth,
          'UIUX_DTHRecharge',
          on((app, self) => app.DTHlist(self)),
        )}
        {group(
          'Datacardrow_main_div',
          texts.dataCard,
          'UIUX_DataCardRecharge',
          on((app, self) => app.DataCardlist(self)),
        )}
      </PhoneFrame>
      <ErrorReport />
    </>
  ),
})
