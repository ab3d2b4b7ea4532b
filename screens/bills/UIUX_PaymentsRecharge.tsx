/*
 * Forms the hub from which bill payments, GST and recharges start. Both layouts show two tabs, but
 * the web lists the bills in groups with their own operations, while the phone has flat rows with
 * one operation per tab, which gets the pressed row. The tables of entries are built at import,
 * and the layout is chosen when the view runs. `data-opens` names the target screen beside the
 * call that goes there, so the two have to be changed together.
 */
import { type Call, calls, isPhone, page, type Piece, screenData, type Text } from '#page'
import type { PaymentsHubOps } from '../../scripts/app/bills/UIUX_PaymentsRecharge'
import {
  Button,
  ButtonBar,
  Card,
  ErrorReport,
  type IconName,
  PageBody,
  Row,
  Rows,
  Tabs,
  TitleBar,
  WriteToUs,
  writeToUs,
  WriteToUsButton,
} from '../fragments'
import { type MenuGroup, MenuGroups } from '../shared/controls'
import { PhoneFrame } from '../shared/menus/phone-frame'
import { SearchButton } from '../shared/menus/search'
import { paymentTitles as titles } from '../shared/payments/titles'
import { texts } from './texts'

const on = calls<PaymentsHubOps>()
/**
 * Typed by the app-wide `MorvaneApp`, not by this page's operations. The network group and its
 * only entry share it, so both presses do the same.
 */
const toNetwork = calls<MorvaneApp>()((app) => app.bbpslaunch())

type Entry = MenuGroup['entries'][number]
/**
 * Must stay above `billGroups`, which calls it while the module loads. It takes no `note`, so an
 * entry with a note spreads the result into a new object and adds it there.
 */
const entry = (id: string, label: Text, opens: ScreenId, call: Call): Entry => ({ id, label, opens, call })

/**
 * A group can have a panel, a call or both: `BillNest` has both, `bbps` only a call, `gst` only a
 * panel. The entry of `bbps` is written out by hand because it names no screen, and `entry`
 * requires one.
 */
const billGroups: readonly MenuGroup[] = [
  {
    id: 'BillNest',
    panelId: 'billnestrow_main_div',
    title: titles.myBills,
    icon: 'payments',
    call: on((app) => app.billnestmenu()),
    entries: [
      {
        ...entry(
          'Viewpaybills',
          titles.payBills,
          'UIUX_ViewPayBills',
          on((app) => app.viewpaybill()),
        ),
        note: texts.payBillsNote,
      },
      {
        ...entry(
          'Instantbillpayment',
          titles.instantBill,
          'UIUX_InstantBillPayment',
          on((app) => app.InstantBillPayments()),
        ),
        note: texts.instantNote,
      },
      entry(
        'Addbiller',
        titles.addBiller,
        'UIUX_AddBiller',
        on((app) => app.addbiller()),
      ),
      entry(
        'Paymenthistory',
        titles.billHistory,
        'UIUX_PaymentHistory',
        on((app) => app.clickPaymentHistory()),
      ),
    ],
  },
  {
    id: 'bbps',
    title: texts.network,
    icon: 'grid',
    call: toNetwork,
    entries: [{ label: texts.openNetwork, note: texts.networkNote, call: toNetwork }],
  },
  {
    id: 'gst',
    panelId: 'gstrow_main_div',
    title: texts.gst,
    icon: 'tax',
    entries: [
      entry(
        'element_button_9',
        titles.gstPayment,
        'UIUX_GSTTransfer',
        on((app) => app.gsttransfer()),
      ),
      entry(
        'element_button_10',
        titles.gstChallan,
        'UIUX_GSTChallan',
        on((app) => app.clickGSTChallan()),
      ),
      entry(
        'element_button_11',
        titles.gstReport,
        'UIUX_GSTReport',
        on((app) => app.clickGSTReport()),
      ),
    ],
  },
]
/** One way each: a press leads straight there. */
const RechargeRows = (): Piece => (
  <Card id="fgp_list2_main" class="recharge-ways">
    <Rows>
      {(
        [
          [
            'MobileRecharge',
            'prepaidMobRech',
            titles.mobileRecharge,
            'recharge',
            'UIUX_MobileRecharge',
            on((app) => app.mobilescreen()),
          ],
          [
            'DTHRecharge',
            'dthTreansaction',
            titles.dthRecharge,
            'television',
            'UIUX_DTHRecharge',
            on((app) => app.dTHscreen()),
          ],
          [
            'dataCard',
            'DataCardTransaction',
            titles.dataCard,
            'card',
            'UIUX_DataCardRecharge',
            on((app) => app.launchDataCardRecharge()),
          ],
        ] as const
      ).map(([kind, way, title, picture, opens, call]) => (
        <Row
          id={kind}
          title={<span id={way}>{title}</span>}
          icon={picture}
          leads
          data-opens={opens}
          data-on-click={call}
        />
      ))}
    </Rows>
  </Card>
)

/**
 * The tab itself carries the screen of mobile recharge, though its pane leads to others as well.
 * Both layouts use this title, so a different screen here affects both.
 */
const rechargesTab = (): Piece => <span data-opens="UIUX_MobileRecharge">{texts.recharges}</span>

/**
 * The second pane's `data-group` encloses the three rows and the history button, and each of these
 * four names a screen in `data-opens`.
 */
const WebTabs = (): Piece => (
  <Tabs
    tabs={[
      {
        id: 'billtype_col_tab__tab__ul__0',
        title: texts.bills,
        paneId: 'billGridRowtab_content_div',
        pane: <MenuGroups id="fgp_container_list_2_main" groups={billGroups} />,
      },
      {
        id: 'billtype_col_tab__tab__ul__1',
        title: rechargesTab(),
        paneId: 'accdshGridRowDeptab_row_div',
        pane: (
          <div id="rechargebtn_row_main_div" class="step" data-group>
            <RechargeRows />
            <ButtonBar id="rechargebtn_row_navbar_ul">
              <Button
                label={titles.rechargeHistory}
                look="secondary"
                icon="statement"
                data-opens="UIUX_RechargeHistory"
                data-on-click={on((app) => app.clickRechahisto())}
              />
            </ButtonBar>
          </div>
        ),
      },
    ]}
  />
)

type PhoneRow = readonly [label: Text, icon: IconName, opens?: ScreenId]
/**
 * These rows don't mirror the web's groups: GST opens a menu screen in place of three entries, and
 * the payment history stands by itself, not under the first group.
 */
const billRows: readonly PhoneRow[] = [
  [titles.myBills, 'payments', 'UIUX_BillNestMenu'],
  [texts.network, 'grid'],
  [texts.gst, 'tax', 'UIUX_GSTMenu'],
  [titles.billHistory, 'statement', 'UIUX_PaymentHistory'],
]
const rechargeRows: readonly PhoneRow[] = [
  [texts.mobile, 'recharge', 'UIUX_MobileRecharge'],
  [texts.dth, 'television', 'UIUX_DTHRecharge'],
  [texts.dataCard, 'card', 'UIUX_DataCardRecharge'],
  [titles.rechargeHistory, 'statement', 'UIUX_RechargeHistory'],
]
/**
 * Marks the block as a group only if every row names a screen. In `billRows` the network row has
 * none, so the result is `false`; the four `rechargeRows` all have one, which gives `true`. One
 * call serves all rows, so its operation must tell them apart by the pressed element, and can't
 * count on `data-opens` for the network row.
 */
const rows = (entries: readonly PhoneRow[], call: Call): Piece => (
  <div data-group={entries.every(([, , opens]) => opens)}>
    <Card>
      <Rows>
        {entries.map(([label, icon, opens]) => (
          <Row icon={icon} leads title={label} data-opens={opens} data-on-click={call} />
        ))}
      </Rows>
    </Card>
  </div>
)
const PhoneTabs = (): Piece => (
  <Tabs
    tabs={[
      {
        id: 'transferGridColumn__tab__ul__0',
        title: texts.bills,
        paneId: 'grid_row_3tab_content_div',
        pane: rows(
          billRows,
          on((app, self) => app.launchBillmenu(self)),
        ),
      },
      {
        id: 'transferGridColumn__tab__ul__1',
        title: rechargesTab(),
        paneId: 'grid_row_6tab_row_div',
        pane: rows(
          rechargeRows,
          on((app, self) => app.fnClickLisMenuRecharge(self)),
        ),
      },
    ]}
  />
)

/**
 * The web passes `WriteToUsButton` as the action; on the phone the search takes this place and
 * that button follows the tabs.
 */
const header = (actions: Piece): Piece => (
  <TitleBar title={titles.payments} back={on((app) => app.CancelMain())} actions={actions} />
)

export default page({
  screen: 'UIUX_PaymentsRecharge',
  title: titles.payments,
  layouts: ['IB', 'MB'],
  definition: screenData(writeToUs),
  // `WriteToUs` stands outside the choice of layout, so it is built once for either, wherever its
  // button sits.
  view: () => [
    isPhone()
      ? [
          <PhoneFrame screen="UIUX_PaymentsRecharge" at="paymentBtn" header={header(<SearchButton />)}>
            <PhoneTabs />
            <WriteToUsButton />
          </PhoneFrame>,
          <ErrorReport />,
        ]
      : [
          header(<WriteToUsButton />),
          <PageBody>
            <WebTabs />
          </PageBody>,
        ],
    <WriteToUs screen="PaymentsRecharge" />,
  ],
})
