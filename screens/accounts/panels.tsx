/*
 * Builds the panels that show one account closely: its recent transactions, a deposit or a loan.
 * They are drawn with empty elements, and the ids are the only link between these and the values
 * to be shown. Buttons call the page script through on, and those that lead to another screen also
 * carry its name in data-opens.
 */
import { calls, type Piece } from '#page'
import { statementPanels, type StatementKind } from '../../scripts/app/accounts/places'
import type { AccountDashboardPage } from '../../scripts/app/accounts/UIUX_AccountDashboard'
import { Button, Panel, RecordList, Row, rupees, Summary, TransactionList } from '../fragments'
import { words } from '../fragments/words'
import { changeMaturity } from '../shared/deposits/titles'
import { texts } from './texts'

const on = calls<AccountDashboardPage>()
/**
 * Cuts the suffix from an element id, so 'example_main_div' becomes 'example'. A name without the
 * suffix passes unchanged.
 */
const panelName = (id: string): string => id.replace('_main_div', '')

/**
 * All ids come from the kind's entry in statementPanels, which is kept with the scripts, so an id
 * changed there changes here too. The buttons for more and less both start with the class dispnone
 * and pass the kind on, which lets the same two script methods serve savings and current accounts.
 */
export const statementPanel = (kind: StatementKind): Piece => {
  const { panel, list, node, more, less, name, number, balance } = statementPanels[kind]
  return (
    <Panel name={panelName(panel)} title={texts.recent} class="at-card">
      <div class="panel-owner">
        <div>
          <strong>
            <span id={name} />
          </strong>
          <p class="hint figures" id={number} />
        </div>
        <div>
          <p class="hint">{texts.available}</p>
          <p class="amount" id={balance} />
        </div>
      </div>
      <TransactionList container={list} node={node} />
      <Button
        id={more}
        look="quiet"
        class="dispnone"
        label={texts.more}
        data-on-click={on((app) => app.savingsShowmoreacc(kind))}
      />
      <Button
        id={less}
        look="quiet"
        class="dispnone"
        label={texts.less}
        data-on-click={on((app) => app.savingsShowlessacc(kind))}
      />
    </Panel>
  )
}

/**
 * The ids have no row number, so DepositAc__mtrtyDt here does not clash with DepositAc__mtrtyDt_0
 * on the card. Amount and account number use the prefix DepositAcDummy instead of DepositAc; keep
 * the two apart when adding a fact. The item around the maturity button has its own id, so it can
 * be addressed without the redeem button beside it.
 */
export const depositPanel = (): Piece => (
  <Panel name="depositemod" title={texts.deposit} class="at-card">
    <div id="fgp_depcontainerlist_row_0">
      <Summary
        facts={[
          { name: texts.amount, value: rupees('DepositAcDummy__DepAmount'), total: true },
          { name: texts.kind, value: <span id="DepositAc__acctTpMod" /> },
          { name: texts.depositAccount, value: <span id="DepositAcDummy__Accum" /> },
          { name: texts.depositNumber, value: <span id="DepositAc__depCdNba" /> },
          { name: texts.opened, value: <span id="DepositAc__acctOpngDt" /> },
          { name: texts.matures, value: <span id="DepositAc__mtrtyDt" /> },
          { name: texts.daysLeft, value: <span id="id_numOfdays" /> },
          { name: texts.days, value: <span id="id_totalDays" /> },
        ]}
      />
    </div>
    <ul id="redeemUpdateDeposit_ul" class="ways">
      <li>
        <Button
          label={texts.redeem}
          look="secondary"
          data-opens="UIUX_RedeemDeposit"
          data-on-click={on((app) => app.redeem())}
        />
      </li>
      <li id="updMatIns_Col_li">
        <Button
          label={changeMaturity}
          look="secondary"
          data-opens="UIUX_UpdateMaturityInstructions"
          data-on-click={on((app) => app.updateMaturityInst())}
        />
      </li>
    </ul>
    <ul id="downloadadvice_section_ul" class="ways">
      <li>
        <Button
          label={texts.advice}
          look="secondary"
          icon="download"
          data-on-click={on((app) => app.downloadFDAdvice())}
        />
      </li>
    </ul>
  </Panel>
)

/**
 * The facts describe a single loan and their ids have no row, while co-borrowers are a list of
 * their own, bound to the container coborrowers, with ids that end in row 0. Nominee and relation
 * start hidden.
 */
export const loanPanel = (): Piece => (
  <Panel name="loanmod" title={texts.loan} class="at-card">
    <Summary
      facts={[
        { name: texts.kind, value: <span id="LoansAC__loanType" /> },
        { name: texts.branch, value: <span id="LoansAC__branch" /> },
        { name: texts.borrower, value: <span id="LoansAC__borrower" /> },
        { name: texts.mobile, value: <span id="LoansAC__mobileNo" /> },
        { name: words.customerId, value: <span id="LoansAC__ucic" /> },
        { name: texts.nominee, value: <span id="LoansAC__nominName" />, hidden: true },
        { name: texts.relation, value: <span id="LoansAC__nominRel" />, hidden: true },
      ]}
    />
    <div id="coborrowers_main_div">
      <h3>{texts.coBorrowers}</h3>
      <RecordList container="coborrowers">
        <Row
          title={<span id="coborrowerBorrower__coBorrower_0" />}
          note={<span id="coborrowerBorrower__coBorrowerMob_0" />}
        />
      </RecordList>
    </div>
  </Panel>
)
