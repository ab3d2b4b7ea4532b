/*
 * Draws a customer's accounts in four tabs, with tiles that lead to related services and panels
 * for the details of one account. accountDashboard wraps the view in a page source, and the view
 * has the pane builders lay out the cards. Each pane writes its card once, as row 0. Element ids
 * tie the markup to accountsData: container ids and the node and field names inside the ids must
 * agree with it. User actions leave through on and onApp, which turn a callback into the handler
 * that an element carries.
 */
import { type Call, calls, page, type PageSource, type Piece, type Text } from '#page'
import type { AccountDashboardPage } from '../../scripts/app/accounts/UIUX_AccountDashboard'
import {
  AccountCard,
  AccountFacts,
  CardDeck,
  EmptyState,
  icon,
  type IconName,
  PageBody,
  rupees,
  Tabs,
  TextField,
  Tile,
  TileMenu,
  TitleBar,
  WriteToUs,
  WriteToUsButton,
} from '../fragments'
import { texts as accountTexts } from '../shared/accounts/texts'
import { serviceNames } from '../shared/menus/service-names'
import { StaleBalances } from '../shared/orders/stale-balances'
import { accountsData } from './data'
import { depositPanel, loanPanel, statementPanel } from './panels'
import { texts } from './texts'

/**
 * Callbacks made with on are typed against this page's script and those made with onApp against
 * the app, so a misspelt method name fails to compile.
 */
const on = calls<AccountDashboardPage>()
const onApp = calls<MorvaneApp>()

/** Every account of the customer, by kind. `form` is the page's part of the name that its letter to the bank has. */
export const accountDashboard = (screen: ScreenId, form: string): PageSource =>
  page({ screen, title: texts.title, layouts: ['IB'], definition: accountsData, view: () => view(form) })

/**
 * The panels and the letter stand beside the page body, not inside a tab, so they do not depend on
 * which pane is showing. The statement panel is drawn twice, for 'SA' and for 'CA', because each
 * kind takes its ids from its own entry in statementPanels.
 */
const view = (form: string): Piece => (
  <>
    <TitleBar title={texts.title} back={on((app) => app.leaveAccounts())} actions={<WriteToUsButton />} />
    <PageBody>
      <StaleBalances id="accountsStale" again={on((app) => app.renewBalances())} />
      <Tabs
        id="accountTabs"
        tabs={[
          tab(
            0,
            'id_savCount',
            texts.savings,
            accountPane(
              'SavingsAC',
              'AccountListSavmain',
              texts.savings,
              'SA',
              search(
                'idSearchSavings',
                accountTexts.find,
                on((app) => app.SAsearchfn()),
              ),
            ),
          ),
          tab(
            1,
            'id_currCount',
            texts.current,
            accountPane(
              'CurrentAC',
              'AccountListCurrmain',
              texts.current,
              'CA',
              search(
                'idSearchCurrent',
                accountTexts.find,
                on((app) => app.CAsearchfn()),
              ),
            ),
          ),
          tab(2, 'id_depCount', texts.deposits, depositPane()),
          tab(3, 'id_loanCount', texts.loans, loanPane()),
        ]}
      />
      <Block
        id="gridrow2AccountBankStatment_main_div"
        ways={[
          {
            icon: 'statement',
            label: serviceNames.statement,
            opens: 'UIUX_BankStatement',
            call: on((app) => app.openStatement()),
          },
        ]}
      />
      <Block
        id="gridrow2DepositShow_main_div"
        ways={[
          {
            icon: 'plus',
            label: serviceNames.openDeposit,
            opens: 'UIUX_OpenNewDeposit',
            call: on((app) => app.fnAddDeposit()),
          },
          {
            icon: 'deposit',
            label: texts.fixedSummary,
            opens: 'UIUX_DepositSummary',
            call: on((app) => app.clickDepositSummary()),
          },
          {
            icon: 'calendar',
            label: texts.recurringSummary,
            opens: 'UIUX_RDepositSummary',
            call: on((app) => app.clickRDepositSummary()),
          },
          { icon: 'tax', label: texts.taxDeducted, opens: 'UIUX_TDSEnquiry', call: on((app) => app.clickTDSenquiry()) },
          {
            id: 'linkRedeemDeposit',
            icon: 'transfer',
            label: serviceNames.redeemDeposit,
            opens: 'UIUX_RedeemDeposit',
            call: onApp((app) => app.menuScreenLaunch?.('5')),
          },
        ]}
      />
      <Block
        id="gridrow2LoanShow_main_div"
        ways={[
          {
            icon: 'loan',
            label: texts.loanInfo,
            opens: 'UIUX_AssetLoanInfoPage',
            call: on((app) => app.clickLoanInfo()),
          },
          {
            icon: 'payments',
            label: texts.payLoan,
            opens: 'UIUX_AssetPayOutstandAmt',
            call: on((app) => app.clickPayoutamt()),
          },
        ]}
      />
    </PageBody>
    {statementPanel('SA')}
    {statementPanel('CA')}
    {depositPanel()}
    {loanPanel()}
    <WriteToUs screen={form} />
  </>
)

/**
 * The position becomes part of the id, so 2 gives acctType_col_tab__tab__ul__2 and no two tabs may
 * share a position. The span after the title is empty here; it has an id of its own so that the
 * count can be written into it without touching the title.
 */
const tab = (at: number, count: string, title: Text, pane: Piece): { id: string; title: Piece; pane: Piece } => ({
  id: `acctType_col_tab__tab__ul__${at}`,
  title: (
    <>
      {title}
      <span id={count} class="tab-count" />
    </>
  ),
  pane,
})

/**
 * The call hangs on the input event, so it runs as the text changes and not on a button. It should
 * therefore bear being run again for each character, up to the 40 that the field takes.
 */
const search = (id: string, label: Text, call: Call): Piece => (
  <div class="account-search">
    <TextField
      id={id}
      type="search"
      label={label}
      placeholder={texts.byNumber}
      autocomplete="off"
      maxlength={40}
      data-on-input={call}
    />
  </div>
)

/** The buttons of a card know its record by the row that they stand in. */
const CardLink = ({ icon: picture, label, call }: { icon: IconName; label: Text; call: Call }): Piece => (
  <button type="button" rowno={0} data-on-click={call}>
    {icon(picture, 'small')}
    {label}
  </button>
)

/**
 * Serves both savings and current accounts, whose records have the same fields. Ids are node,
 * field and row: 'SavingsAC' gives SavingsAC__accNum_0. The list must name the container that
 * accountsData gives to this node; it is a plain string, so the compiler does not notice a
 * mismatch. Node and kind belong together, too: SavingsAC with 'SA', CurrentAC with 'CA'. Both
 * buttons hand over themselves and the kind, so that one pair of script methods can serve the two
 * panes.
 */
const accountPane = (
  node: 'SavingsAC' | 'CurrentAC',
  list: string,
  label: Text,
  kind: 'SA' | 'CA',
  finder: Piece,
): Piece => (
  <div class="accounts-pane">
    <div class="accounts-line">{finder}</div>
    <CardDeck container={list} label={label} class="side-by-side">
      <AccountCard
        plain
        name={<span id={`${node}__prodName_0`} />}
        number={<span id={`${node}__accNum_0`} />}
        caption={texts.available}
        amount={<span id={`${node}__AvailBal_0`} />}
      >
        <div class="account-links">
          <CardLink
            icon="statement"
            label={texts.recent}
            call={on((app, self) => app.onClickOfRecTransAccSA(self, kind))}
          />
          <CardLink icon="download" label={texts.charges} call={on((app, self) => app.downloadSOC(self, kind))} />
        </div>
      </AccountCard>
    </CardDeck>
  </div>
)

/**
 * Differs from the savings and current panes by a total above the cards and a notice for a
 * customer without deposits. That notice starts hidden, and nothing in this markup reveals it. The
 * total's id, total_dep_bal_0, has no node name in front, unlike the ids on the card.
 */
const depositPane = (): Piece => (
  <div class="accounts-pane">
    <div class="accounts-line">
      <ul id="total_deposit_balance_row_ul" class="accounts-total">
        <li>{texts.total}</li>
        <li class="amount">{rupees('total_dep_bal_0')}</li>
      </ul>
      {search(
        'idSearchdeposit',
        texts.searchDeposit,
        on((app) => app.DAsearchfn()),
      )}
    </div>
    <CardDeck container="AccountListDepmain" label={texts.deposits} class="side-by-side">
      <AccountCard
        plain
        name={<span id="DepositAc__acctTp_0" />}
        number={<span id="DepositAc__Accum_0" />}
        caption={texts.amount}
        amount={rupees('DepositAc__availbal_0')}
      >
        <AccountFacts
          facts={[
            [texts.matures, <span id="DepositAc__mtrtyDt_0" />],
            [texts.daysLeft, <span id="DepositAc__numOfDays_0" />],
          ]}
        />
        <div class="account-links">
          <CardLink icon="forward" label={texts.details} call={on((app, self) => app.manageDepo(self))} />
        </div>
      </AccountCard>
    </CardDeck>
    <EmptyState id="noDeposits" hidden icon="deposit" title={texts.noDeposits} />
  </div>
)

/**
 * The card's ids end in the row, as in LoansAC__loanType_0, while loanPanel shows the same field
 * as LoansAC__loanType. Keep that difference, or the two elements would share an id. The node also
 * declares nextInstAmt, which the card does not show.
 */
const loanPane = (): Piece => (
  <div class="accounts-pane">
    <div class="accounts-line">
      {search(
        'idSearchLoan',
        texts.searchLoan,
        on((app) => app.Loansearchfn()),
      )}
    </div>
    <CardDeck container="AccountListLoanmain" label={texts.loans} class="side-by-side">
      <AccountCard
        plain
        name={<span id="LoansAC__loanType_0" />}
        number={<span id="LoansAC__loanAccNo_0" />}
        caption={texts.outstanding}
        amount={rupees('LoansAC__osBalance_0')}
      >
        <div class="account-links">
          <CardLink icon="forward" label={texts.details} call={on((app, self) => app.manageLoan(self))} />
        </div>
      </AccountCard>
    </CardDeck>
  </div>
)

/**
 * One tile of a block, described as data so that a block is just a list of them.
 */
interface Way {
  /**
   * Set only where a tile needs an id of its own; here linkRedeemDeposit is the one.
   */
  readonly id?: string
  readonly icon: IconName
  readonly label: Text
  /**
   * Written on the tile as data-opens, apart from the call. The compiler does not tie the two
   * together, so change them together.
   */
  readonly opens: ScreenId
  readonly call: Call
}
/**
 * Takes opens and call out of each way and hands the rest to Tile as props. A field added to Way
 * therefore reaches Tile as well, unless it is taken out here.
 */
const Block = ({ id, ways }: { id: string; ways: readonly Way[] }): Piece => (
  <div id={id} data-group="">
    <TileMenu>
      {ways.map(({ opens, call, ...way }) => (
        <Tile {...way} data-opens={opens} data-on-click={call} />
      ))}
    </TileMenu>
  </div>
)
