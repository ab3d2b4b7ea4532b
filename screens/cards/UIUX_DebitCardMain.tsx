/*
 * Builds the starting page for debit cards: an account picker with the cards beneath it, and
 * beside them the ways to the card services. Both halves sit in one Awaited, so they wait for the
 * cards together and share one retry and one message when there are none. The panel for locking
 * stands outside it, with its own calls to sign and confirm.
 */
import { calls, isPhone, page, type Piece, screenData, textFields } from '#page'
import type { CardHubOps } from '../../scripts/app/cards/UIUX_DebitCardMain'
import { Beside, Card, ErrorReport, PageBody, Row, Rows, TitleBar } from '../fragments'
import { facesData } from '../shared/cards/data'
import { Cards, LockPanel } from '../shared/cards/parts'
import { AccountPicker } from '../shared/accounts/picker'
import { Awaited } from '../shared/controls'
import { StaleBalances } from '../shared/orders/stale-balances'
import { menu } from './texts'

const on = calls<CardHubOps>()

/**
 * The picker's number and note are `accounts__prmryAcctNb` and `accounts__avlBal`, the node and
 * fields of the definition below. Balances can be renewed from here without choosing an account
 * again.
 */
const cards = (): Piece => (
  <Card>
    <StaleBalances id="cardHubStale" again={on((app) => app.renewBalances())} />
    <AccountPicker
      id="accno"
      container="accountlist"
      number="accounts__prmryAcctNb"
      note="accounts__avlBal"
      open={on((app) => app.dropdown())}
      choose={on((app, self) => app.setAcctNo(self))}
    />
    <Cards />
  </Card>
)

/** Who has lost a card finds the way first. */
const ways = [
  ['refused', menu.hotlist, menu.hotlistNote, on((app) => app.CardHotlist()), 'UIUX_CardHotlist'],
  ['filter', menu.limits, menu.limitsNote, on((app) => app.CardLimit()), 'UIUX_CardLimit'],
  ['lock', menu.setPin, menu.setPinNote, on((app) => app.InstantPin()), 'UIUX_InstantPin'],
  ['edit', menu.changePin, menu.changePinNote, on((app) => app.ModifyPin()), 'UIUX_ModifyPin'],
  ['star', menu.upgrade, menu.upgradeNote, on((app) => app.CardUpgrade()), 'UIUX_CardUpgrade'],
  ['calendar', menu.mandates, menu.mandatesNote, on((app) => app.CardEMandate()), undefined],
] as const

/**
 * The rows appear in the order of `ways`. Each takes its icon, texts, call and target by position,
 * so a new entry must keep that order. The mandates have a call but no screen to name, hence
 * `undefined`.
 */
const services = (): Piece => (
  <Card title={menu.services}>
    <Rows>
      {ways.map(([icon, title, note, call, opens]) => (
        <Row icon={icon} title={title} note={note} leads data-opens={opens} data-on-click={call} />
      ))}
    </Rows>
  </Card>
)

/**
 * Adds the accounts to the data that the card faces need; the spreads keep the shared nodes and
 * containers, which would otherwise be replaced.
 */
export default page({
  screen: 'UIUX_DebitCardMain',
  title: menu.title,
  layouts: ['IB', 'MB'],
  definition: screenData({
    nodes: {
      ...facesData.nodes,
      accounts: { list: true, interface: 'AccountList', fields: textFields('prmryAcctNb', 'avlBal') },
    },
    containers: {
      ...facesData.containers,
      accountlist: { type: 'LIST', nodes: ['accounts'], paginationstyle: 'NONE' },
    },
  }),
  view: () => (
    <>
      <TitleBar title={menu.title} back={on((app) => app.CancelMain())} />
      <PageBody>
        <Awaited id="cardHub" icon="card" empty={menu.none} retry={on((app) => app.getCardlistDebitmain())}>
          <Beside>
            {cards()}
            {services()}
          </Beside>
        </Awaited>
      </PageBody>
      <LockPanel sign={on((app) => app.sendOtp())} confirm={on((app) => app.validateOtp())} />
      {isPhone() && <ErrorReport />}
    </>
  ),
})
