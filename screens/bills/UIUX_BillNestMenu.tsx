/*
 * Gives the phone its bill menu: two rows that lead to other screens, then the registered billers
 * with ways to pay or delete each. Only the layout `MB` is declared, so there is no `isPhone()`
 * choice and the error report is unconditional. Each leading row names its target in `data-opens`
 * and also calls an operation, and the two have to agree.
 */
import { calls, onPage, page, type Piece } from '#page'
import type { BillMenuOps } from '../../scripts/app/bills/UIUX_BillNestMenu'
import { Button, Card, ErrorReport, icon, RecordList, Row, Rows, TitleBar } from '../fragments'
import { Awaited } from '../shared/controls'
import { PhoneFrame } from '../shared/menus/phone-frame'
import { paymentTitles as titles } from '../shared/payments/titles'
import { billMenuData } from './data'
import { RegisteredBiller } from './parts'
import { texts } from './texts'

const on = calls<BillMenuOps>()

export default page({
  screen: 'UIUX_BillNestMenu',
  title: titles.myBills,
  layouts: ['MB'],
  definition: billMenuData,
  view: () => (
    <>
      <PhoneFrame
        screen="UIUX_BillNestMenu"
        at="paymentBtn"
        header={<TitleBar title={titles.myBills} back={on((app) => app.backClickEvent())} />}
      >
        <Card>
          <Rows>
            <Row
              icon="payments"
              leads
              title={titles.instantBill}
              note={texts.instantNote}
              data-opens="UIUX_InstantBillPayment"
              data-on-click={on((app) => app.InstantBillPayments())}
            />
            <Row
              icon="plus"
              leads
              title={titles.addBiller}
              data-opens="UIUX_AddBiller"
              data-on-click={on((app) => app.addbiller())}
            />
          </Rows>
        </Card>
        <Billers />
      </PhoneFrame>
      <ErrorReport />
    </>
  ),
})

/**
 * The children of `RecordList` are written once for the whole list, so the handlers pass the
 * pressed element to tell the script which biller is meant. The swipe is a pair of calls on the
 * page object that take the event, not the element; without the start there is nothing to measure
 * the end against. A load that needs repeating goes through `viewBillerService`.
 */
const Billers = (): Piece => (
  <Card title={texts.yourBillers} class="billers">
    <Awaited id="billers_awaited" icon="payments" empty={texts.noBillers} retry={on((app) => app.viewBillerService())}>
      <RecordList
        container="billers"
        data-on-touchstart={onPage((page, _self, event) => page.swipeStart(event))}
        data-on-touchend={onPage((page, _self, event) => page.swipeEnd(event))}
      >
        <button type="button" class="row" data-on-click={on((app, self) => app.payBill(self))}>
          <RegisteredBiller />
          {icon('down', 'small')}
        </button>
        <div class="biller-actions">
          <Button label={texts.pay} small data-on-click={on((app, self) => app.payBiller(self))} />
          <Button
            label={texts.delete}
            small
            look="secondary"
            icon="remove"
            data-on-click={on((app, self) => app.deleteBiller(self))}
          />
        </div>
      </RecordList>
    </Awaited>
  </Card>
)
