import { calls, type Piece, type Text } from '#page'
import type { HomeOps } from '../../scripts/app/home/UIUX_DashboardHome'
import { Button, CardDeck, EmptyState, icon } from '../fragments'
import { texts } from './texts'

const on = calls<HomeOps>()
const rupees = (id: string): Piece => <><span class="rupee">₹</span><span id={id} /></>
const facts = (list: readonly (readonly [Text, Piece])[]): Piece => <dl class="account-facts for-one">{list.map(([name, value]) => <div><dt>{name}</dt><dd>{value}</dd></div>)}</dl>

export const depositPane = (): Piece => (
  <div class="home-pane">
    <CardDeck container="deposit_AC_list" label={texts.deposits}>
      <article class="account">
        <div class="account-head"><div>
          <h2><span class="for-total">{texts.allDeposits}</span><span class="for-one" id="DepositAc__acctTp_0" /></h2>
          <p class="number"><span id="DepositAc__Accum_0" /></p>
        </div></div>
        <p class="caption">{texts.depositAmount}</p>
        <p class="amount">{rupees('DepositAc__availbal_0')}</p>
        {facts([[texts.matures, <span id="DepositAc__mtrtyDt_0" />], [texts.daysLeft, <span id="DepositAc__numOfDays_0" />]])}
        <ul id="secrowOpenDepCard_ul_0" rowno={0} class="account-links for-one">
          <li><button type="button" data-opens="UIUX_DepositMenu" data-on-click={on((app, self) => app.manageDepoHome(self))}>{icon('deposit', 'small')}{texts.manageDeposit}</button></li>
        </ul>
        <ul id="secrowLastDep_ul_0" class="account-links dispnone">
          <li><button type="button" data-opens="UIUX_FDRDSummaryMenu" data-on-click={on((app) => app.onClickBookDeposit())}>{texts.moreDeposits}</button></li>
        </ul>
      </article>
    </CardDeck>
    <EmptyState id="noDeposits" hidden icon="deposit" title={texts.noDeposits} />
    <ul id="secrowOpenDep_ul" class="home-bar"><li><Button label={texts.openDeposit} look="secondary" icon="plus" data-opens="UIUX_OpenNewDeposit" data-on-click={on((app) => app.fn_addDeposit())} /></li></ul>
  </div>
)

export const loanPane = (): Piece => (
  <div class="home-pane">
    <CardDeck container="loan_AC_list" label={texts.loans} hidden>
      <article class="account">
        <div class="account-head"><div><h2><span id="LoansAC__loanType_0" /></h2><p class="number"><span id="LoansAC__loanAccNo_0" /></p></div></div>
        <p class="caption">{texts.outstanding}</p>
        <p class="amount">{rupees('LoansAC__osBalance_0')}</p>
        {facts([[texts.nextInstalment, rupees('LoansAC__nextInstAmt_0')], [texts.overdue, rupees('LoansAC__odAmount_0')], [texts.tenure, <span id="LoansAC__tenure_0" />]])}
      </article>
    </CardDeck>
    <EmptyState id="noLoans" hidden icon="loan" title={texts.noLoans} />
    <EmptyState id="loansUnknown" hidden icon="loan" title={texts.loansUnknown} action={<Button label={texts.tryAgain} look="secondary" data-on-click={on((app) => app.asstCCCustomer360DetailsMB())} />} />
  </div>
)
