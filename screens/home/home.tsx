/*
 * Puts the home screen together from its parts: the waiting block, the tabs of accounts, deposits
 * and loans, the debit cards, the shortcuts and the letter button. homePage takes the screen id
 * and hands it down through `money` to the panes, so one definition serves more than one home. The
 * phone stacks the parts in one column, while the site sets them side by side.
 */
import { calls, isPhone, page, type PageSource, type Piece } from '#page'
import { families, lockPlaces, tabId, type TabName } from '../../scripts/app/home/places'
import type { HomeOps } from '../../scripts/app/home/UIUX_DashboardHome'
import { Beside, Button, Card, CardLockPanel, PageBody, Tabs, Waiting, WriteToUs, WriteToUsButton } from '../fragments'
import { StaleBalances } from '../shared/orders/stale-balances'
import { accountPane } from './account-pane'
import { cardWidget } from './card-widget'
import { homeData } from './data'
import { depositPane, loanPane } from './money-panes'
import { shortcuts } from './shortcuts'
import { texts } from './texts'

const on = calls<HomeOps>()

/**
 * The order here is the order of the tabs. Each pane is a function, so it is built only when
 * `money` runs and knows the screen; the account panes ignore that argument and take a fixed
 * family instead.
 */
const panes: readonly { readonly tab: TabName; readonly paneId: string; readonly pane: (home: ScreenId) => Piece }[] = [
  { tab: 'savings', paneId: families.savings.pane, pane: () => accountPane('savings') },
  { tab: 'current', paneId: families.current.pane, pane: () => accountPane('current') },
  { tab: 'deposits', paneId: 'id_depositac_rowtab_row_div', pane: depositPane },
  { tab: 'loans', paneId: 'id_loanac_rowtab_row_div', pane: loanPane },
]
const money = (home: ScreenId): Piece => (
  <div id="homeMoney">
    <StaleBalances id="homeStale" again={on((app) => app.renewBalances())} />
    <Tabs
      tabs={panes.map(({ tab, paneId, pane }) => ({ id: tabId(tab), title: texts[tab], paneId, pane: pane(home) }))}
    />
  </div>
)
/** Until the accounts have come, the phone's home stands without them. Who has waited long can ask for them. */
const waiting = (): Piece => (
  <div id="homeWaiting" class="home-waiting dispnone">
    <Card>
      <Waiting lines={5} />
    </Card>
    <p role="status">{texts.accountsWait}</p>
    <Button label={texts.showAccounts} look="secondary" data-on-click={on((app) => app.onClickSAFetch())} />
  </div>
)

const letter = (): Piece => (
  <div class="home-letter">
    <WriteToUsButton />
  </div>
)

/** The home of every kind of customer. */
export const homePage = (screen: ScreenId): PageSource =>
  page({
    screen,
    title: texts.title,
    layouts: ['IB', 'MB'],
    definition: homeData,
    // isPhone is asked when the view is built, not when the module loads. The card widget is
    // placed here for the site's layout only. The lock panel and the letter form stand outside
    // PageBody, so both layouts share them. A screen id other than UIUX_DashboardHome gets the
    // form named MFIdashHome.
    view: () => (
      <>
        <header id="header" class="header" />
        <PageBody>
          {isPhone() ? (
            <div class="step">
              {waiting()}
              {money(screen)}
              {shortcuts()}
              {letter()}
            </div>
          ) : (
            <Beside>
              <div>
                {waiting()}
                {money(screen)}
              </div>
              <div class="step">
                {cardWidget('web')}
                {shortcuts()}
                {letter()}
              </div>
            </Beside>
          )}
        </PageBody>
        <CardLockPanel
          name="dshBrdHmRow"
          ids={lockPlaces}
          goOn={on((app) => app.fn_msgNav_Row_conti())}
          sign={on((app) => app.sendotp())}
          confirm={on((app) => app.validateOtp())}
          resend={on((app) => app.cont())}
          leave={on((app) => app.fn_Otpcancel())}
        />
        <WriteToUs screen={screen === 'UIUX_DashboardHome' ? 'dashHome' : 'MFIdashHome'} />
      </>
    ),
  })
