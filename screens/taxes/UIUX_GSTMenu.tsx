/*
 * Draws the phone menu for GST, with rows for a single payment, for paying by challan and for the
 * report. Each row hands its click to a method of its own in the GstMenuOps script.
 */
import { calls, page } from '#page'
import type { GstMenuOps } from '../../scripts/app/taxes/UIUX_GSTMenu'
import { Card, Row, Rows, TitleBar } from '../fragments'
import { PhoneFrame } from '../shared/menus/phone-frame'
import { paymentTitles as titles } from '../shared/payments/titles'
import { texts } from './texts'

const on = calls<GstMenuOps>()

export default page({
  screen: 'UIUX_GSTMenu',
  title: texts.gst,
  layouts: ['MB'],
  // The payment and report rows also name their target in data-opens. The challan row names none,
  // so where it leads rests with selectGStchallan alone. Method names are checked against
  // GstMenuOps, which is why backPresssed has to keep its spelling.
  view: () => (
    <PhoneFrame
      screen="UIUX_GSTMenu"
      at="paymentBtn"
      header={<TitleBar title={texts.gst} back={on((app) => app.backPresssed())} />}
    >
      <Card>
        <Rows>
          <Row
            icon="tax"
            leads
            title={titles.gstPayment}
            note={texts.oneNote}
            data-opens="UIUX_GSTTransfer"
            data-on-click={on((app) => app.gsttransfer())}
          />
          <Row
            icon="upload"
            title={titles.gstChallan}
            note={texts.manyNote}
            data-on-click={on((app) => app.selectGStchallan())}
          />
          <Row
            icon="statement"
            leads
            title={titles.gstReport}
            note={texts.reportNote}
            data-opens="UIUX_GSTReport"
            data-on-click={on((app) => app.gstreports())}
          />
        </Rows>
      </Card>
    </PhoneFrame>
  ),
})
