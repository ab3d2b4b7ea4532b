import { type Call, calls, isPhone, type Piece, same, type Text } from '#page'
import type { Suffix } from '../../scripts/app/statements/dates'
import type { BankStatementOps } from '../../scripts/app/statements/UIUX_BankStatement'
import { Button, IconButton, TextField } from '../fragments'
import { Entries, Period, Picker } from '../shared/controls'
import { texts } from './texts'

export const on = calls<BankStatementOps & Pick<MorvaneApp, 'repTransaction' | 'onFocusUnformatNo'>>()

export const Days = ({ suffix }: { suffix: Suffix }): Piece => (
  <Period
    id={`period${suffix}`}
    quick={isPhone() ? ['month', 'threeMonths'] : ['month', 'threeMonths', 'financialYear']}
    from={{ id: `startdate${suffix}` }}
    to={{ id: `enddate${suffix}` }}
  />
)

export const TypePicker = (): Piece => [
  <Picker
    id="id_transType"
    label={texts.type}
    missing={texts.type}
    container="txntypeList2"
    text="TransactionTypeData__txnType"
    short
    open={on((app) => app.populattxnlist())}
    choose={on((app, self) => app.clickTXnTypeList(self))}
    retry={on((app) => app.populattxnlist())}
  />,
  <input type="hidden" id="id_transTypeVal" />,
]

export const Bounds = ({ min, max }: { min: string; max: string }): Piece => (
  <div class="statement-bounds">{[bound(min, texts.lowest), bound(max, texts.highest, texts.noLimit)]}</div>
)
const bound = (id: string, label: Text, placeholder?: Text): Piece => (
  <TextField
    id={id}
    label={label}
    lead={same('₹')}
    placeholder={placeholder}
    inputmode="decimal"
    autocomplete="off"
    data-reads="amount"
    data-on-input={on((app, self) => app.amountTenureValidation(self))}
    data-on-focus={on((app, self) => app.onFocusUnformatNo(self))}
    data-on-blur={on((app, self) => app.formatNumbAmount(self))}
  />
)

export const Words = ({ id }: { id: string }): Piece => (
  <TextField
    id={id}
    label={texts.words}
    hint={texts.wordsHint}
    optional
    inputmode="search"
    autocomplete="off"
    maxlength={60}
  />
)

export const MonthPicker = (): Piece => [
  <Picker
    id="idmonthValue"
    label={texts.month}
    hint={texts.monthHint}
    missing={texts.monthMissing}
    container="monthcalcontainer"
    text="month__monthName"
    short
    open={on((app) => app.fnMonthPopulatemain())}
    choose={on((app, self) => app.fnMonthPopulateList(self))}
    retry={on((app) => app.srchDocDtls())}
  />,
  <p id="noMonths" class="hint dispnone" role="status">
    {texts.noMonths}
  </p>,
  <input type="hidden" id="selectMonthOne" />,
  <input type="hidden" id="id_monthdocIndex" />,
]

/** Where a browser shows the pages of a monthly statement. */
export const MonthView = (): Piece => (
  <section id="BankStmntRowone_main_div" class="statement-pages dispnone" tabindex={-1} aria-label={texts.monthly} />
)

export const MailButton = (): Piece => (
  <Button look="secondary" icon="mail" label={texts.mail} data-on-click={on((app) => app.emailAccStmt())} />
)

export const fileButtons = (download: (type: 'pdf' | 'xls') => Call, small?: boolean): Piece[] =>
  (['pdf', 'xls'] as const).map((type) => (
    <Button look="secondary" small={small} icon="download" label={texts[type]} data-on-click={download(type)} />
  ))

export const span = (from: string, to: string): Piece => [<span id={from} />, same(' – '), <span id={to} />]

/** The search whose transactions stand below it. */
export const SearchHeading = (): Piece => (
  <div class="statement-heading">
    <h2>{span('id_startdateAccNum', 'id_enddateAccNum')}</h2>
    <dl>
      {fact(texts.account, <span id="id_accountNum" />)}
      {fact(texts.type, <span id="id_transaTypeAccNum" />)}
      {fact(texts.amount, [<span id="id_minAmntAccNum" />, <span id="id_maxAmntAccNum" />])}
      {fact(texts.words, <span id="id_nafrrativeAccNum" />)}
    </dl>
  </div>
)
export const fact = (name: Text, value: Piece): Piece => (
  <div>
    <dt>{name}</dt>
    <dd>{value}</dd>
  </div>
)

/** The lists of the two nodes, by the names that sharing and reporting know them by. */
const lists = { account: 'two', accountCA: 'three' } as const
export const Transactions = ({ container, node }: { container: string; node: keyof typeof lists }): Piece => (
  <Entries
    container={container}
    caption={texts.transactions}
    date={`${node}__bookingDateTime`}
    title={`${node}__description`}
    amount={`${node}__transactionAmount`}
    sides={[
      { name: texts.withdrawal, field: `${node}__withdrawal` },
      { name: texts.deposit, field: `${node}__deposit` },
    ]}
    facts={[
      { name: texts.reference, field: `${node}__instrumentNumber` },
      { name: texts.balance, field: `${node}__balanceAmount`, money: true },
    ]}
    actions={[
      <span id={`${node}__creditDebitIndicator_0`} hidden />,
      <IconButton
        icon="warning"
        label={texts.report}
        aria-describedby={`${node}__description_0`}
        data-opens="UIUX_ReportTransaction"
        data-on-click={on((app, self) => app.repTransaction(self, lists[node]))}
      />,
      <IconButton
        icon="share"
        label={texts.share}
        aria-describedby={`${node}__description_0`}
        data-on-click={on((app, self) =>
          isPhone() ? app.sharebankstatement(self) : app.sendTransEmail(self, lists[node]),
        )}
      />,
    ]}
    retry={on((app) => app.loadAccntsBnkStmnt())}
  />
)
