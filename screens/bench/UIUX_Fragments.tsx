/*
 * Draws the shared fragments on one page with sample texts and amounts, so their states can be
 * seen together. The view chooses the bars for phone or browser, calls the section functions in
 * turn, then lists the icons and the imported sections. Buttons share a few handlers: `none` for
 * samples that lead nowhere, `open` for panels and `say` for messages. All sections are in one
 * document at the same time, so an id used in one must not return in another.
 */
import { calls, isPhone, language, onPage, page, type Piece, same } from '#page'
import type { BenchOps } from '../../scripts/app/bench/UIUX_Fragments'
import {
  Accordion,
  AccountCard,
  AmountField,
  Beside,
  BottomBar,
  Box,
  BrandBar,
  Button,
  ButtonBar,
  Card,
  Carousel,
  CheckBox,
  DateField,
  DropList,
  EmptyState,
  ErrorReport,
  icon,
  iconNames,
  Keypad,
  LeaveButton,
  MpinBoxes,
  Notice,
  OtpEntry,
  PageBody,
  Paging,
  Panel,
  RadioGroup,
  Receipt,
  RecordTable,
  Row,
  Rows,
  SideMenu,
  Status,
  Step,
  Steps,
  Summary,
  Switch,
  Tabs,
  TermsPanel,
  TextField,
  Tile,
  TileMenu,
  TitleBar,
  Waiting,
  WriteToUs,
} from '../fragments'
import { controls } from './controls'
import { controlsData } from './controls-data'
import { sections } from './sections'
import { texts } from './texts'

const on = calls<BenchOps>()
/**
 * The keys are the codes handed to `showIn`, and the values are what the buttons show. A name
 * stays the same whatever language is on, so the button for Hindi reads हि and calls showIn('hi').
 */
const languages = { en: 'EN', hi: 'हि', ka: 'ಕ', ta: 'த' }
/**
 * Inside the callback `language` is the code of the entry and hides the imported function of that
 * name, so the current language cannot be asked for there.
 */
const languageButtons = (): Piece =>
  Object.entries(languages).map(([language, name]) => (
    <button type="button" class="icon-button" data-on-click={on((app) => app.showIn(language))}>
      {same(name)}
    </button>
  ))
/**
 * Gives props to spread into a button. The name gets the suffix that panels use:
 * open('fragmentPanel') toggles fragmentPanel_main_div. A name without a matching panel has
 * nothing to toggle.
 */
const open = (panel: string): Pick<Parameters<typeof Button>[0], 'data-on-click'> => ({
  'data-on-click': onPage((page) => page.toggleModal(`${panel}_main_div`)),
})
/**
 * `say` in the script gets a single text, not the set of translations, so the one for the current
 * language is picked here. It is read no earlier than the panels are drawn, so the language need
 * not be known when the module loads.
 */
const say = (type: string): Pick<Parameters<typeof Button>[0], 'data-on-click'> => ({
  'data-on-click': on((app) => app.say(type, texts.unknownNote[language()])),
})
/**
 * Must stay above `menu` and `places`: they read it while the module loads, and a constant used
 * before its declaration throws.
 */
const none = on((app) => app.nothing())

/** Every fragment in every state, and the bench of operations that no page uses yet. */
export default page({
  screen: 'UIUX_Fragments',
  title: texts.title,
  layouts: ['IB', 'MB'],
  development: true,
  definition: controlsData,
  // A phone gets the title bar and the bottom bar, a browser the brand bar and the side menu. The
  // device is asked in the view, so one definition serves both layouts. Where a branch does not
  // apply it yields false, which draws nothing.
  view: () => (
    <>
      {isPhone() ? (
        <TitleBar title={texts.title} back={none} actions={languageButtons()} />
      ) : (
        <BrandBar>{languageButtons()}</BrandBar>
      )}
      {!isPhone() && <SideMenu entries={menu} />}
      <PageBody>
        {accounts()}
        {entry()}
        {states()}
        {lists()}
        {controls()}
        {folding()}
        {signOff()}
        {outcomes()}
        {remarks()}
        {panels()}
        <Card title={same('Icons')}>
          <div class="tiles-menu">
            {iconNames.map((name) => (
              <span class="row-note">
                {icon(name)}
                {same(name)}
              </span>
            ))}
          </div>
        </Card>
        {sections.map(({ title, view }) => {
          // Called once and kept, as the result is both tested and drawn.
          const part = view()
          // A section may have nothing to show; then its card is left out too, instead of standing
          // there with a title and no content.
          return part && <Card title={same(title)}>{part}</Card>
        })}
      </PageBody>
      {isPhone() && <BottomBar places={places} />}
    </>
  ),
})

/**
 * The transfer entry opens a second level: it has `entries` and no handler, while the plain ones
 * have a handler and no entries. `as const` keeps the icon names as literals, which would
 * otherwise widen to string.
 */
const menu = [
  { icon: 'home', label: texts.home, 'aria-current': 'page', 'data-on-click': none },
  {
    icon: 'transfer',
    label: texts.transfer,
    entries: [
      { label: texts.ownAccounts, 'data-on-click': none },
      { label: texts.otherBanks, 'data-on-click': none },
    ],
  },
  { icon: 'payments', label: texts.payments, 'data-on-click': none },
  { icon: 'service', label: texts.services, 'data-on-click': none },
] as const
/**
 * The current place is marked with `current` here, but with aria-current in `menu`, because the
 * two fragments take the mark under different names.
 */
const places = [
  { icon: 'home', label: texts.home, name: 'homeBtn', current: true, 'data-on-click': none },
  { icon: 'menu', label: texts.menu, name: 'menuBtn', 'data-on-click': none },
  { icon: 'transfer', label: texts.transfer, name: 'transferbtn', 'data-on-click': none },
  { icon: 'payments', label: texts.payments, name: 'paymentBtn', 'data-on-click': none },
] as const

/**
 * Shows the account card in three forms: with links inside, without them, and `plain` beside the
 * carousel. The links are children of the first card, so they move with it when the carousel
 * turns.
 */
const accounts = (): Piece => (
  <Beside>
    <Carousel id="fragmentCards" label={texts.accounts}>
      <AccountCard
        name={texts.savings}
        number={same('•••• 4417')}
        caption={texts.available}
        amount={same('₹1,24,53,208.75')}
      >
        <div class="account-links">
          <button type="button" data-on-click={none}>
            {icon('transfer', 'small')}
            {texts.transfer}
          </button>
          <button type="button" data-on-click={none}>
            {icon('statement', 'small')}
            {texts.statement}
          </button>
        </div>
      </AccountCard>
      <AccountCard
        name={texts.current}
        number={same('•••• 9020')}
        caption={texts.available}
        amount={same('₹8,310.00')}
      />
    </Carousel>
    <AccountCard
      plain
      name={texts.deposit}
      number={same('•••• 0071')}
      caption={texts.matures}
      amount={same('₹2,50,000.00')}
    />
  </Beside>
)

/**
 * The value is the last four digits and the text the masked number, so what a form would hand on
 * differs from what the customer reads.
 */
const accountOptions = [
  { value: '4417', text: same('•••• 4417') },
  { value: '9020', text: same('•••• 9020') },
]
/**
 * A whole order form with its summary. The amounts are fixed texts and do not follow the fields:
 * 12,000.00 and the fee of 5.90 make the total of 12,005.90, so change all three together. The
 * chosen value of the radio group, `now`, has to be one of its options. In the summary `total`
 * marks the last line.
 */
const entry = (): Piece => (
  <Step id="entry_main_div">
    <Steps id="orderSteps" names={[texts.entry, texts.check, texts.result]} at={1} />
    <Beside>
      <Card title={texts.transfer}>
        <DropList id="debitAccount" label={texts.fromAccount} options={accountOptions} />
        <AmountField id="orderAmount" label={texts.amount} hint={texts.amountHint} />
        <RadioGroup
          id="orderTime"
          label={texts.when}
          tiles
          value="now"
          options={[
            { value: 'now', text: texts.now },
            { value: 'later', text: texts.later },
          ]}
        />
        <DateField id="orderDate" label={texts.date} />
        <TextField id="orderRemarks" label={texts.remarks} optional maxlength={30} />
        <CheckBox id="orderFavourite" label={texts.favourite} />
        <Switch id="orderAlerts" label={texts.alerts} note={texts.alertsNote} checked />
      </Card>
      <Card title={texts.check}>
        <Summary
          facts={[
            { name: texts.payee, value: same('Meenakshi Sundareswaran') },
            { name: texts.amount, value: same('₹12,000.00') },
            { name: texts.fee, value: same('₹5.90') },
            { name: texts.total, value: same('₹12,005.90'), total: true },
          ]}
        />
      </Card>
    </Beside>
    <ButtonBar id="entry_navbar_ul">
      <Button label={texts.continue} data-on-click={none} />
      <Button label={texts.cancel} look="secondary" data-on-click={none} />
    </ButtonBar>
  </Step>
)

/**
 * Repeats fragments of `entry` in states that a customer meets less often: refused, read-only,
 * disabled and busy. They have ids of their own because both cards are on the page together. The
 * refused amount brings its own error text, so no check has to run to show it. The buttons have no
 * handlers, as just their look matters here.
 */
const states = (): Piece => (
  <Card title={texts.states}>
    <AmountField id="refusedAmount" label={texts.amount} value="9,00,000.00" error={texts.refusedAmount} />
    <TextField id="fixedField" label={texts.payee} value="Meenakshi Sundareswaran" readonly />
    <TextField id="closedField" label={texts.remarks} disabled />
    <DropList id="closedList" label={texts.fromAccount} disabled />
    <CheckBox id="closedBox" label={texts.favourite} checked disabled />
    <ButtonBar>
      <Button label={texts.continue} disabled />
      <Button label={texts.continue} busy />
      <Button label={texts.delete} look="danger" icon="remove" />
      <Button label={texts.share} look="quiet" icon="share" />
    </ButtonBar>
  </Card>
)

/**
 * Tiles, rows and a table over similar sample payments. A row's note and amount take either a text
 * or an element, which is how the salary gets its credit colours and the electricity bill its
 * status. The last row has no handler and no `leads`, to show a row that cannot be opened. The
 * table and its paging are tied by the same container name, so rename both or neither.
 */
const lists = (): Piece => (
  <>
    <TileMenu>
      <Tile icon="transfer" label={texts.transfer} data-on-click={none} />
      <Tile icon="payments" label={texts.payments} data-on-click={none} />
      <Tile icon="card" label={texts.cards} data-on-click={none} />
      <Tile icon="deposit" label={texts.deposits} data-on-click={none} />
      <Tile icon="loan" label={texts.loans} data-on-click={none} />
      <Tile icon="service" label={texts.services} data-on-click={none} />
    </TileMenu>
    <Card title={texts.recent} action={<Button look="quiet" small label={texts.statement} data-on-click={none} />}>
      <Rows>
        <Row
          icon="home"
          title={texts.rent}
          note={same('02 Mar 2026')}
          amount={same('− ₹24,000.00')}
          data-on-click={none}
          leads
        />
        <Row
          icon="account"
          title={texts.salary}
          note={same('28 Feb 2026')}
          amount={<span class="amount credit">{same('+ ₹1,18,450.00')}</span>}
          data-on-click={none}
          leads
        />
        <Row
          icon="payments"
          title={texts.electricity}
          note={<Status kind="warning">{texts.pending}</Status>}
          amount={same('− ₹1,932.50')}
        />
      </Rows>
    </Card>
    <Card>
      <RecordTable
        container="fragmentRows"
        caption={texts.recent}
        columns={[
          { heading: texts.date, cell: same('02 Mar 2026') },
          { heading: texts.remarks, cell: texts.rent },
          { heading: texts.amount, cell: same('24,000.00'), figures: true },
          { heading: texts.balance, cell: same('1,24,53,208.75'), figures: true },
        ]}
      />
      <Paging container="fragmentRows" />
    </Card>
  </>
)

/**
 * Three ways to fold content away. The tabs take elements as panes, the accordion takes plain
 * texts. The first and third panes hold the same text, so go by way of the second to see that a
 * pane has changed.
 */
const folding = (): Piece => (
  <>
    <Tabs
      tabs={[
        {
          title: texts.accounts,
          pane: (
            <Card>
              <p>{texts.hours}</p>
            </Card>
          ),
        },
        {
          title: texts.deposits,
          pane: (
            <Card>
              <p>{texts.noDepositsNote}</p>
            </Card>
          ),
        },
        {
          title: texts.loans,
          pane: (
            <Card>
              <p>{texts.hours}</p>
            </Card>
          ),
        },
      ]}
    />
    <Accordion
      parts={[
        { title: texts.question, children: texts.hours },
        { title: texts.terms, children: texts.noDepositsNote },
      ]}
    />
    <Box title={texts.recent}>
      <p>{texts.hours}</p>
    </Box>
  </>
)

/**
 * The one-time password and the MPIN stand in separate cards, with the keypad beneath the boxes it
 * goes with. Asking for the password again is tied to `none`, so the sample has no request of its
 * own.
 */
const signOff = (): Piece => (
  <Beside>
    <Card>
      <OtpEntry resend={none} />
    </Card>
    <Card>
      <MpinBoxes />
      <Keypad marks="fragmentMarks" open />
    </Card>
  </Beside>
)

/**
 * The three ends of an order: done, unknown and refused. The unknown one is a warning and not a
 * refusal, since the order may still have gone through.
 */
const outcomes = (): Piece => {
  // The successful receipt spreads all four values. The other two take just `to`, so they claim no
  // reference or time for an order that is not known to be carried out.
  const sides = {
    from: same('•••• 4417'),
    to: same('Meenakshi Sundareswaran, •••• 5532'),
    reference: same('HLV2603021174'),
    time: same('02 Mar 2026, 10:42'),
  }
  // The first two receipts sit in a step with a button to leave, as on a real page; the refusal
  // stands alone, which shows the fragment without a frame around it.
  return (
    <>
      <Step>
        <Receipt outcome="good" title={texts.done} amount={same('₹12,000.00')} {...sides}>
          <Button look="quiet" icon="share" label={texts.share} data-on-click={none} />
          <Button look="quiet" icon="transfer" label={texts.again} data-on-click={none} />
        </Receipt>
        <ButtonBar>
          <LeaveButton data-on-click={none} />
        </ButtonBar>
      </Step>
      <Step>
        <Receipt
          outcome="warning"
          title={texts.unknown}
          note={texts.unknownNote}
          amount={same('₹12,000.00')}
          to={sides.to}
        />
        <ButtonBar>
          <LeaveButton data-on-click={none} />
        </ButtonBar>
      </Step>
      <Receipt
        outcome="refusal"
        title={texts.refused}
        note={texts.refusedNote}
        amount={same('₹12,000.00')}
        to={sides.to}
      />
    </>
  )
}

/**
 * The notices cover the combinations of parts: text alone, title alone, and both. The first has no
 * `kind` and so shows the default look. The empty state and the waiting sign have cards of their
 * own.
 */
const remarks = (): Piece => (
  <>
    <Notice>{texts.hours}</Notice>
    <Notice kind="good" title={texts.done} />
    <Notice kind="warning" title={texts.unknown}>
      {texts.unknownNote}
    </Notice>
    <Notice kind="refusal" title={texts.refused}>
      {texts.refusedNote}
    </Notice>
    <Card>
      <EmptyState icon="deposit" title={texts.noDeposits} action={<Button label={texts.open} data-on-click={none} />}>
        {texts.noDepositsNote}
      </EmptyState>
    </Card>
    <Card>
      <Waiting />
    </Card>
  </>
)

/**
 * The buttons and the panels meet by name alone. `fragmentTerms` and `fragmentPanel` are the names
 * given below; the one for writing to us ends in `fragments`, the screen passed to that fragment.
 * Agreeing to the terms toggles the same element that opened them, which closes the panel. The
 * note is repeated twelve times to give the terms a long body. The six letters go to `say`
 * unchanged as the type of message.
 */
const panels = (): Piece => (
  <>
    <Card title={same('Panels')}>
      <ButtonBar>
        <Button look="secondary" label={texts.terms} {...open('fragmentTerms')} />
        <Button look="secondary" label={texts.check} {...open('fragmentPanel')} />
        <Button look="secondary" label={same('WriteToUs')} {...open('row_writeTous_fragments')} />
        <Button look="secondary" label={same('ErrorReport')} {...open('errorModal')} />
        {['I', 'E', 'W', 'C', 'P', 'S'].map((type) => (
          <Button look="secondary" label={same(type)} {...say(type)} />
        ))}
      </ButtonBar>
    </Card>
    <Panel name="fragmentPanel" title={texts.check}>
      <Summary
        facts={[
          { name: texts.payee, value: same('Meenakshi Sundareswaran') },
          { name: texts.amount, value: same('₹12,000.00'), total: true },
        ]}
      />
      <ButtonBar>
        <Button label={texts.continue} data-on-click={none} />
      </ButtonBar>
    </Panel>
    <TermsPanel
      name="fragmentTerms"
      title={texts.terms}
      agree={onPage((page) => page.toggleModal('fragmentTerms_main_div'))}
    >
      {Array.from({ length: 12 }, () => (
        <p>{texts.unknownNote}</p>
      ))}
    </TermsPanel>
    <WriteToUs screen="fragments" />
    <ErrorReport />
  </>
)
