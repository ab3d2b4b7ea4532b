import { type Call, isPhone, type Piece, type Text } from '#page'
import { Button, RecordList, RecordTable, type RecordTableProps, rupees } from '../../fragments'
import { classes } from '../../fragments/parts'
import { Awaited } from './awaited'

const words = {
  date: { en: 'Date', hi: 'तारीख', ka: 'ದಿನಾಂಕ', ta: 'தேதி' },
  details: { en: 'Details', hi: 'विवरण', ka: 'ವಿವರಗಳು', ta: 'விவரங்கள்' },
  amount: { en: 'Amount', hi: 'राशि', ka: 'ಮೊತ್ತ', ta: 'தொகை' },
  actions: { en: 'Actions', hi: 'विकल्प', ka: 'ಕ್ರಿಯೆಗಳು', ta: 'செயல்கள்' },
  credit: { en: 'Credit', hi: 'जमा', ka: 'ಜಮೆ', ta: 'வரவு' },
  debit: { en: 'Debit', hi: 'निकासी', ka: 'ಕಡಿತ', ta: 'பற்று' },
  more: { en: 'Show more', hi: 'और दिखाएँ', ka: 'ಇನ್ನಷ್ಟು ತೋರಿಸಿ', ta: 'மேலும் காட்டு' },
  earlier: { en: 'Show previous', hi: 'पिछले दिखाएँ', ka: 'ಹಿಂದಿನವನ್ನು ತೋರಿಸಿ', ta: 'முந்தையவற்றைக் காட்டு' },
  empty: {
    en: 'There are no entries in this period.',
    hi: 'इस अवधि में कोई लेन-देन नहीं है।',
    ka: 'ಈ ಅವಧಿಯಲ್ಲಿ ಯಾವುದೇ ವಹಿವಾಟುಗಳಿಲ್ಲ.',
    ta: 'இந்தக் காலத்தில் பரிவர்த்தனைகள் இல்லை.',
  },
}

interface Fact {
  readonly name: Text
  readonly field: string
  readonly money?: boolean
}
interface EntriesProps {
  /** A LIST container with `paginationstyle: 'APPEND'` and a `pagesize`: only that many rows are made at a time. */
  container: string
  /** What a screen reader calls the whole. */
  caption: Text
  /** Bound fields, like `txnDtls__txnDate`. The amount comes without a sign. */
  date: string
  title: string
  amount: string
  /** What the web calls the column of the titles, where "Details" says too little. */
  titleName?: Text
  /** On the web, columns for what went out and what came in take the place of the signed amount. */
  sides?: readonly [debit: Fact, credit: Fact]
  /** Further fields: columns on the web, small lines on the phone. Money stands after the amount. */
  facts?: readonly Fact[]
  /** `IconButton`s of row 0; `rowOf(button)` is the number of the record. */
  actions?: Piece
  /** For entries with more facts than a table has room for: the web lists them as the phone does. */
  byDay?: boolean
  empty?: Text
  retry?: Call
  hidden?: boolean
}
/**
 * Dated entries: a table on the web, a list under the heading of each day on the phone and in a narrow window.
 * Its script: `new Entries(container)`.
 */
export const Entries = ({ empty = words.empty, retry, hidden, byDay, ...rows }: EntriesProps): Piece => (
  <div id={`${rows.container}_entries`} class={classes('dated-entries', hidden && 'dispnone')}>
    <Awaited id={`${rows.container}_awaited`} icon="statement" empty={empty} retry={retry}>
      <Button look="secondary" small class="entries-earlier dispnone" label={words.earlier} />
      {byDay || isPhone() ? <ByDay {...rows} /> : <AsTable {...rows} />}
      <Button look="secondary" small class="entries-more" label={words.more} />
    </Awaited>
  </div>
)

const AsTable = (props: EntriesProps): Piece => {
  const { container, caption, date, title, titleName, amount, sides, facts = [], actions } = props
  const columns = (chosen: readonly Fact[], place: string): RecordTableProps['columns'] =>
    chosen.map((fact) => ({
      heading: fact.name,
      cell: [
        <span class={classes('entry-name', place === 'for-side' && 'for-readers')}>{fact.name}: </span>,
        valueOf(fact),
      ],
      figures: fact.money,
      class: place,
    }))
  return (
    <RecordTable
      container={container}
      caption={caption}
      columns={[
        { heading: words.date, cell: <span id={`${date}_0`} class="entry-day" />, class: 'for-day' },
        {
          heading: titleName ?? words.details,
          cell: [<span id={`${title}_0`} class="entry-title" />, sides && sideless(amount)],
          class: 'for-title',
        },
        ...columns(
          facts.filter(({ money }) => !money),
          'for-fact',
        ),
        ...(sides
          ? columns(
              sides.map((side) => ({ ...side, money: true })),
              'for-side',
            )
          : [{ heading: words.amount, cell: signed(amount), figures: true, class: 'for-side' }]),
        ...columns(
          facts.filter(({ money }) => money),
          'for-fact',
        ),
        ...(actions
          ? [
              {
                heading: words.actions,
                cell: <span class="entry-actions">{actions}</span>,
                figures: true,
                class: 'for-actions',
              },
            ]
          : []),
      ]}
    />
  )
}

const ByDay = ({ container, caption, date, title, amount, facts = [], actions }: EntriesProps): Piece => (
  <section aria-label={caption}>
    <RecordList container={container}>
      <h3 class="entry-day">
        <span id={`${date}_0`} data-text="" />
      </h3>
      <div class="entry-line">
        <span id={`${title}_0`} class="entry-title" />
        {signed(amount)}
        <span class="entry-facts">
          {facts.map((fact) => (
            <span class="row-note">
              {fact.name}: {valueOf(fact)}
            </span>
          ))}
        </span>
        {actions && <span class="entry-actions">{actions}</span>}
      </div>
    </RecordList>
  </section>
)

const valueOf = ({ field, money }: Fact): Piece => (
  <span class="entry-fact">{money ? rupees(`${field}_0`) : <span id={`${field}_0`} />}</span>
)
/** An amount of which the bank did not say which way it went belongs in neither column. */
const sideless = (field: string): Piece => <span class="entry-sideless">{rupees(`${field}_0`)}</span>
const signed = (field: string): Piece => (
  <span class="amount">
    <span class="for-credit">
      <span class="for-readers">{words.credit} </span>
      <span aria-hidden="true">+ </span>
    </span>
    <span class="for-debit">
      <span class="for-readers">{words.debit} </span>
      <span aria-hidden="true">− </span>
    </span>
    {rupees(`${field}_0`)}
  </span>
)
