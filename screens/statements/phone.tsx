import { onPage, type Piece, type Text } from '#page'
import {
  AccountCard,
  Button,
  ButtonBar,
  Card,
  EmptyState,
  ErrorReport,
  icon,
  PageBody,
  Panel,
  Row,
  Rows,
  Step,
  TitleBar,
} from '../fragments'
import { serviceNames } from '../shared/menus/service-names'
import { InDoubt } from '../shared/orders/in-doubt'
import { StaleBalances } from '../shared/orders/stale-balances'
import { SharePanel } from '../shared/transfers/share'
import {
  Bounds,
  Days,
  fileButtons,
  MailButton,
  MonthPicker,
  MonthView,
  on,
  SearchHeading,
  Transactions,
  TypePicker,
  Words,
} from './parts'
import { texts } from './texts'

export const phoneView = (): Piece => (
  <>
    <TitleBar title={serviceNames.statement} back={onPage((page) => page.backPressed())} />
    <PageBody>
      <InDoubt />
      {accountStep()}
      {resultStep()}
      <EmptyState id="noAccount" icon="account" title={texts.noAccount} hidden />
    </PageBody>
    {searchPanel()}
    {sharePanel()}
    <ErrorReport />
  </>
)

const accountStep = (): Piece => (
  <Step id="bnkStmntRow1_main_div">
    <StaleBalances id="statementStale" again={on((app) => app.renewBalances())} />
    <AccountCard
      name={<span id="customerName" />}
      number={<span id="id_accNum" />}
      caption={texts.available}
      amount={<span id="id_availbal" />}
    />
    <Card class="statement-ways">
      <Rows>
        <Row icon="tax" title={texts.charges} leads data-on-click={on((app) => app.downloadSOC())} />
        <button
          type="button"
          id="gridrecenttransrow_main_div"
          class="row"
          aria-expanded="false"
          aria-controls="gridrecenttransrowlist_main_div"
          data-on-click={on((app) => app.buildAccSummaryReq())}
        >
          <span class="badge">{icon('transfer')}</span>
          <span class="row-main">
            <span>{texts.recent}</span>
          </span>
          {icon('down', 'small')}
        </button>
      </Rows>
      <div id="gridrecenttransrowlist_main_div" class="dispnone">
        <Transactions container="container_list_3" node="account" />
      </div>
    </Card>
    <ButtonBar id="sectionrow2AccntStmnt_navbar_ul">
      <Button label={texts.viewOrDownload} data-on-click={on((app) => app.fnViewDnlStmnts())} />
    </ButtonBar>
  </Step>
)

const resultStep = (): Piece => (
  <Step id="bnkStmntRow2_main_div" hidden>
    <Card>
      <SearchHeading />
      <div id="sectionrow1AccntStmnt_navbar_ul" class="statement-buttons">
        <Button
          look="secondary"
          small
          icon="filter"
          label={texts.refine}
          data-on-click={on((app) => app.accntStamntsFilterfn())}
        />
        {fileButtons((type) => on((app) => app.downloadSTmtFilteredMB(type)), true)}
      </div>
    </Card>
    <Card id="BankStmntRowthree_main_div">
      <Transactions container="recentRowtransactionListconstainer" node="accountCA" />
    </Card>
  </Step>
)

const mode = (id: string, column: string, text: Text, checked = false): Piece => (
  <label id={`${column}_sec_col_div`} class={checked ? 'choice active checked' : 'choice'}>
    <input
      type="radio"
      id={id}
      name="statementMode"
      checked={checked}
      data-on-change={on((app) => app.modeCalenderfn())}
    />
    <span>{text}</span>
  </label>
)

const searchPanel = (): Piece => (
  <Panel
    name="bnkStmntRowMod"
    class="statement-search"
    title={[
      <span class="durationrows">
        {texts.account} <span id="accidtwo" />
      </span>,
      <span class="monthsrows dispnone">{texts.monthly}</span>,
    ]}
    close={on((app) => app.fnViewDnlStmntsClose())}
  >
    <div class="choices tiles" role="radiogroup" aria-label={serviceNames.statement}>
      {mode('durationChk', 'secColumnDuration', texts.byPeriod, true)}
      {mode('monthbtnChk', 'secColumnMonthly', texts.byMonth)}
    </div>
    <div class="fields durationrows">
      <Days suffix="" />
      <div class="statement-buttons">{fileButtons((type) => on((app) => app.downloadSTmt('', type)), true)}</div>
      <TypePicker />
      <Bounds min="id_minAmount" max="id_maxAmount" />
      <div id="id_slidermain_sec_row_div" class="field">
        <div id="test-slider" role="group" aria-label={texts.amount} />
      </div>
      <Words id="id_narrative" />
    </div>
    <div class="fields monthsrows dispnone">
      <MonthPicker />
      <div class="statement-buttons">
        <Button
          id="saveMonth"
          look="secondary"
          icon="download"
          label={texts.pdf}
          data-on-click={on((app) => app.accountstamntDownloadMB())}
        />
        <MailButton />
      </div>
      <MonthView />
    </div>
    <ButtonBar>
      <Button label={texts.view} enter="fields" data-on-click={on((app) => app.bnkstmntFilter())} />
    </ButtonBar>
  </Panel>
)

const sharePanel = (): Piece => (
  <SharePanel
    name="shareModal"
    title={texts.share}
    sms={on((app) => app.sendTransSMS())}
    smsId="shareBySms"
    mail={on((app, self) => app.sendTransEmail(self))}
  />
)
