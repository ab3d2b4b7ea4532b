/*
 * Draws the deposit and loan panes of the home's tabs. Each pane holds a deck with one account
 * card whose element ids join node, field and row, as in LoansAC__tenure_0, and empty states that
 * start hidden. The deposit pane needs the screen id to choose its menu; the loan pane is the same
 * for every home.
 */
import { calls, isPhone, type Piece } from '#page'
import type { HomeOps } from '../../scripts/app/home/UIUX_DashboardHome'
import { AccountCard, AccountFacts, Button, CardDeck, EmptyState, icon, rupees } from '../fragments'
import { serviceNames } from '../shared/menus/service-names'
import { texts } from './texts'

const on = calls<HomeOps>()

/**
 * depositPane spreads one of these pairs on its manage button, so the screen opened and the
 * operation called change together. UIUX_MFIDashboardHome takes the microfinance pair; every other
 * id takes the usual one.
 */
const depositMenus = {
  usual: { 'data-opens': 'UIUX_DepositMenu', 'data-on-click': on((app, self) => app.manageDepoHome(self)) },
  microfinance: {
    'data-opens': 'UIUX_MFIDepositMenu',
    'data-on-click': on((app, self) => app.viewDepositDetails(self)),
  },
} as const
/** The site has the menus of the deposits among the accounts. */
const inAccounts = (): object => (isPhone() ? {} : { 'data-opens': 'UIUX_AccountDashboard' })

/**
 * The spread of inAccounts must stay after the other data-opens, because the later attribute wins:
 * on the site both link buttons end up with UIUX_AccountDashboard but keep their own click, and on
 * the phone the empty object changes nothing. The name holds a total label and a single deposit's
 * type side by side, told apart by the classes for-total and for-one.
 */
export const depositPane = (home: ScreenId): Piece => (
  <div class="home-pane">
    <CardDeck container="deposit_AC_list" label={texts.deposits}>
      <AccountCard
        name={
          <>
            <span class="for-total">{texts.allDeposits}</span>
            <span class="for-one" id="DepositAc__acctTp_0" />
          </>
        }
        number={<span id="DepositAc__Accum_0" />}
        caption={texts.depositAmount}
        amount={rupees('DepositAc__availbal_0')}
      >
        <AccountFacts
          class="for-one"
          facts={[
            [texts.matures, <span id="DepositAc__mtrtyDt_0" />],
            [texts.daysLeft, <span id="DepositAc__numOfDays_0" />],
          ]}
        />
        <ul id="secrowOpenDepCard_ul_0" rowno={0} class="account-links for-one">
          <li>
            <button
              type="button"
              {...depositMenus[home === 'UIUX_MFIDashboardHome' ? 'microfinance' : 'usual']}
              {...inAccounts()}
            >
              {icon('deposit', 'small')}
              {texts.manageDeposit}
            </button>
          </li>
        </ul>
        <ul id="secrowLastDep_ul_0" class="account-links dispnone">
          <li>
            <button
              type="button"
              data-opens="UIUX_FDRDSummaryMenu"
              data-on-click={on((app) => app.onClickBookDeposit())}
              {...inAccounts()}
            >
              {texts.moreDeposits}
            </button>
          </li>
        </ul>
      </AccountCard>
    </CardDeck>
    <EmptyState id="noDeposits" hidden icon="deposit" title={texts.noDeposits} />
    <ul id="secrowOpenDep_ul" class="ways">
      <li>
        <Button
          label={serviceNames.openDeposit}
          look="secondary"
          icon="plus"
          data-opens="UIUX_OpenNewDeposit"
          data-on-click={on((app) => app.fn_addDeposit())}
        />
      </li>
    </ul>
  </div>
)

/**
 * The deck and both empty states start hidden, so the pane shows none of them until one is
 * revealed. Having no loans and not knowing about loans are kept apart: only loansUnknown offers a
 * button to ask again. The home's table passes a screen id to each pane, which this one may leave
 * out of its parameters.
 */
export const loanPane = (): Piece => (
  <div class="home-pane">
    <CardDeck container="loan_AC_list" label={texts.loans} hidden>
      <AccountCard
        name={<span id="LoansAC__loanType_0" />}
        number={<span id="LoansAC__loanAccNo_0" />}
        caption={texts.outstanding}
        amount={rupees('LoansAC__osBalance_0')}
      >
        <AccountFacts
          class="for-one"
          facts={[
            [texts.nextInstalment, rupees('LoansAC__nextInstAmt_0')],
            [texts.overdue, rupees('LoansAC__odAmount_0')],
            [texts.tenure, <span id="LoansAC__tenure_0" />],
          ]}
        />
      </AccountCard>
    </CardDeck>
    <EmptyState id="noLoans" hidden icon="loan" title={texts.noLoans} />
    <EmptyState
      id="loansUnknown"
      hidden
      icon="loan"
      title={texts.loansUnknown}
      action={
        <Button label={texts.tryAgain} look="secondary" data-on-click={on((app) => app.asstCCCustomer360DetailsMB())} />
      }
    />
  </div>
)
