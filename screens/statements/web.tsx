import type { Piece } from '#page'
import { Button, ButtonBar, Card, PageBody, Tabs, TitleBar } from '../fragments'
import { AccountPicker } from '../shared/accounts/picker'
import { serviceNames } from '../shared/menus/service-names'
import { InDoubt } from '../shared/orders/in-doubt'
import {
  Bounds,
  Days,
  fact,
  fileButtons,
  MailButton,
  MonthPicker,
  MonthView,
  on,
  SearchHeading,
  span,
  Transactions,
  TypePicker,
  Words,
} from './parts'
import { texts } from './texts'

export const webView = (): Piece => (
  <>
    <TitleBar title={serviceNames.statement} back={on((app) => app.closeBankStatment())} />
    <PageBody>
      <InDoubt />
      <Tabs
        id="gridcolStmntTab"
        tabs={[
          { title: texts.byPeriod, pane: periodPane() },
          { title: texts.search, pane: searchPane() },
          { title: texts.monthly, pane: monthlyPane() },
        ].map(({ title, pane }, at) => ({
          title,
          id: `gridcolStmntTab__tab__ul__${at}`,
          pane: <div class="step">{pane}</div>,
        }))}
      />
    </PageBody>
  </>
)

const nodes = { two: 'AccntDatatwo', three: 'AccntDatathree' }
const accountPicker = (suffix: keyof typeof nodes): Piece => (
  <AccountPicker
    id={`accid${suffix}`}
    empty={texts.noAccount}
    container={`acclist${suffix}`}
    number={`${nodes[suffix]}__acctId`}
    open={on((app) => app[`populateacclist${suffix}`]())}
    choose={on((app, self) => app[`clickAccList${suffix}`](self))}
  />
)

const result = (id: string, content: Piece): Piece => (
  <section id={id} class="card statement-result dispnone" tabindex={-1} aria-label={texts.transactions}>
    {content}
  </section>
)

const periodPane = (): Piece => [
  <Card>
    {accountPicker('two')}
    <Days suffix="two" />
    <ButtonBar>
      <Button label={texts.view} enter="fields" data-on-click={on((app) => app.satPeriodicminiStatement())} />
      {fileButtons((type) => on((app) => app.downloadSTmt('two', type)))}
      <Button look="quiet" label={texts.charges} data-on-click={on((app) => app.downloadSOC())} />
    </ButtonBar>
  </Card>,
  result('BankStmntRowtwo_main_div', [
    <div class="statement-heading">
      <h2>{span('periodFrom', 'periodTo')}</h2>
      <dl>{fact(texts.account, <span id="periodAccount" />)}</dl>
    </div>,
    <Transactions container="periodList" node="account" />,
  ]),
]

const searchPane = (): Piece => [
  <Card>
    <div class="statement-columns">
      <div class="fields">
        {accountPicker('three')}
        <Days suffix="three" />
      </div>
      <div class="fields">
        <TypePicker />
        <Bounds min="miniAmntthree" max="maxAmntthree" />
        <Words id="id_narrativethree" />
      </div>
    </div>
    <ButtonBar>
      <Button label={texts.find} enter="fields" data-on-click={on((app) => app.satPeriodicminiStatementAdvance())} />
      {fileButtons((type) => on((app) => app.downloadSTmtFiltered('three', type)))}
    </ButtonBar>
  </Card>,
  result('BankStmntRowthree_main_div', [<SearchHeading />, <Transactions container="searchList" node="accountCA" />]),
]

const monthlyPane = (): Piece => [
  <Card>
    <MonthPicker />
    <ButtonBar>
      <Button label={texts.view} data-on-click={on((app) => app.onlinestatement())} />
      <Button
        look="secondary"
        icon="download"
        label={texts.pdf}
        data-on-click={on((app) => app.downloadAccStmt('pdf'))}
      />
      <MailButton />
    </ButtonBar>
  </Card>,
  <MonthView />,
]
