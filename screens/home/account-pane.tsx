/*
 * Builds the home page's pane for one family of accounts: a deck of cards, a button for recent
 * transactions and the panel that button controls. `families` supplies the element ids that
 * scripts use, and `wording` the captions and calls; both are looked up by the same family name.
 * On the phone a card widget follows, while the web gets a link to manage all accounts instead.
 */
import { calls, isPhone, type Piece } from '#page'
import { families, type FamilyName } from '../../scripts/app/home/places'
import type { HomeOps } from '../../scripts/app/home/UIUX_DashboardHome'
import { AccountCard, AccountFacts, Button, CardDeck, icon, rupees, TransactionList, Waiting } from '../fragments'
import { words } from '../fragments/words'
import { cardWidget } from './card-widget'
import { texts } from './texts'

/**
 * Has to stand above `wording`, which calls it while the module loads.
 */
const on = calls<HomeOps>()

/** What differs between savings and current accounts. */
const wording = {
  savings: {
    label: texts.savings,
    all: texts.allSavings,
    statement: on((app, self) => app.accountsNavScreenFun(self, 'SA')),
    recent: on((app) => app.onClickOfRecTrans()),
    more: on((app) => app.savingsShowmore()),
    less: on((app) => app.savingsShowless()),
  },
  current: {
    label: texts.current,
    all: texts.allCurrent,
    statement: on((app, self) => app.accountsNavScreenFun(self, 'CA')),
    recent: on((app) => app.onClickOfRecTransCA()),
    more: on((app) => app.currentShowmore()),
    less: on((app) => app.currentShowless()),
  },
} as const

/** The accounts of a family as cards, and below them what belongs to the one in view. */
export const accountPane = (family: FamilyName): Piece => {
  // `transactions.panel` is used both for the button's `aria-controls` and for the panel's own id,
  // so the two stay linked.
  const { list, manageBar, recentBar, transactions } = families[family]
  const { label, recent } = wording[family]
  return (
    <div class="home-pane">
      <CardDeck container={list} label={label} more={isPhone() ? undefined : allAccounts(manageBar)}>
        {accountCard(family)}
      </CardDeck>
      <ul id={recentBar} class="ways dispnone">
        <li>
          <button
            type="button"
            id={transactions.button}
            class={isPhone() ? 'button secondary' : 'latest'}
            aria-expanded={false}
            aria-controls={transactions.panel}
            data-on-click={recent}
          >
            {isPhone() ? (
              [icon('statement', 'small'), texts.recent]
            ) : (
              <>
                <span>
                  {texts.recent}
                  <span id={transactions.whose} class="row-note" />
                </span>
                {icon('down', 'small')}
              </>
            )}
          </button>
        </li>
      </ul>
      {transactionPanel(family)}
      {isPhone() && cardWidget(family)}
    </div>
  )
}

/**
 * Passed to the deck on the web only, and hidden at first; `id` is the family's `manageBar`.
 */
const allAccounts = (id: string): Piece => (
  <ul id={id} class="ways dispnone">
    <li>
      <Button
        label={texts.manage}
        look="quiet"
        small
        data-opens="UIUX_AccountDashboard"
        data-on-click={on((app) => app.openAccounts())}
      />
    </li>
  </ul>
)

/**
 * One template serves the card for the total and the card for a single account: parts marked
 * `for-total` or `for-one` belong to one of them, and unmarked parts to both. The number's span is
 * unmarked, so it follows the customer ID caption on the total card.
 */
const accountCard = (family: FamilyName): Piece => {
  // Ids join `node`, two underscores, the field and the row: a `node` of `x` gives `x__accNum_0`.
  // The ending `_0` marks row 0, as in the record lists.
  const { node, links } = families[family]
  const { all, statement } = wording[family]
  return (
    <AccountCard
      name={
        <>
          <span class="for-total">{all}</span>
          <span class="for-one" id={`${node}__prodName_0`} />
        </>
      }
      number={
        <>
          <span class="for-total">{words.customerId} </span>
          <span id={`${node}__accNum_0`} />
        </>
      }
      caption={
        <>
          <span class="for-total">{texts.total}</span>
          <span class="for-one">{texts.available}</span>
        </>
      }
      amount={<span id={`${node}__AvailBal_0`} />}
    >
      <AccountFacts
        class="for-one"
        facts={[
          [texts.net, <span id={`${node}__accBal_0`} />],
          [texts.uncleared, rupees(`${node}__uncFunds_0`)],
          [texts.onHold, rupees(`${node}__holdFunds_0`)],
        ]}
      />
      <ul id={`${links}_0`} rowno={0} class="account-links for-one">
        <li>
          <button type="button" data-opens="UIUX_BankStatement" data-on-click={statement}>
            {icon('statement', 'small')}
            {texts.statement}
          </button>
        </li>
        <li>
          <button type="button" data-on-click={on((app, self) => app.downloadSOC(self))}>
            {icon('download', 'small')}
            {texts.charges}
          </button>
        </li>
      </ul>
    </AccountCard>
  )
}

const transactionPanel = (family: FamilyName): Piece => {
  // `node` and `list` are those of the transactions, not the fields of the same name that the
  // family itself has for its cards.
  const { node, list, panel, more, less, waiting, none } = families[family].transactions
  // Renamed because `more` and `less` are already the ids of the two buttons; these are the calls
  // they make.
  const { more: showMore, less: showLess } = wording[family]
  const content = (
    <section id={panel} class="card transactions dispnone" aria-label={texts.recent}>
      <Waiting id={waiting} lines={5} />
      <p id={none} class="lede" />
      <TransactionList container={list} node={node} />
      <Button id={more} look="quiet" class="dispnone" label={texts.more} data-on-click={showMore} />
      <Button id={less} look="quiet" class="dispnone" label={texts.less} data-on-click={showLess} />
    </section>
  )
  // Only the savings panel gets this wrapper, whatever its id suggests. Wrapping both families
  // would put the same id into a page twice if it holds both panes.
  return family === 'savings' ? <div id="gridrow6Current">{content}</div> : content
}
