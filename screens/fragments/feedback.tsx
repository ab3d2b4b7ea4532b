import type { Piece, Text } from '#page'
import { icon, type IconName } from './icon'
import { Summary, type SummaryProps } from './list'
import { classes, each } from './parts'
import { words } from './words'

export type Outcome = 'good' | 'warning' | 'refusal'
const pictures = { info: 'info', good: 'done', warning: 'warning', refusal: 'refused' } as const

/** A remark in the page. What the customer must answer is a message of the app instead. */
interface NoticeProps {
  kind?: 'info' | Outcome
  title?: Text
  id?: string
  role?: 'status'
  hidden?: boolean
  children?: Piece
}
export const Notice = ({ kind = 'info', title, id, role, hidden, children }: NoticeProps): Piece => (
  <div id={id} role={role} class={classes('notice', kind !== 'info' && kind, hidden && 'dispnone')}>
    {icon(pictures[kind])}
    <div>
      {title && <strong>{title}</strong>}
      {children}
    </div>
  </div>
)

/** How far an order or a request has come, in a word or two. */
export const Status = ({ kind, id, children }: { kind?: Outcome; id?: string; children: Piece }): Piece => (
  <span id={id} class={classes('status', kind)}>
    {children}
  </span>
)

/** Nothing is there: a line says so, or a heading above what else to know of it. */
interface EmptyStateProps {
  icon: IconName
  title: Text
  id?: string
  hidden?: boolean
  action?: Piece
  children?: Piece
}
export const EmptyState = ({ icon: picture, title, id, hidden, action, children }: EmptyStateProps): Piece => (
  <div id={id} class={classes('empty', hidden && 'dispnone')}>
    {icon(picture)}
    {children ? [<h2>{title}</h2>, <p>{children}</p>] : <p>{title}</p>}
    {action}
  </div>
)

/** Keeps the place of what is being fetched. Hide it when that has come. */
export const Waiting = ({ id, lines = 3, hidden }: { id?: string; lines?: number; hidden?: boolean }): Piece => (
  <div id={id} class={classes('waiting', hidden && 'dispnone')} aria-hidden="true">
    {Array.from({ length: lines }, () => (
      <span />
    ))}
  </div>
)

/** Where the customer is in a task. `markStep(id, n)` moves on; the first step is 0. */
interface StepsProps {
  hidden?: boolean | undefined
  id: string
  names: readonly Text[]
  /** Of the single marks. */
  ids?: readonly string[]
  at?: number
}
export const Steps = ({ id, names, ids, at = 0, hidden }: StepsProps): Piece => (
  <ol id={id} class={`steps${hidden ? ' dispnone' : ''}`} aria-label={words.steps}>
    {names.map((name, step) => (
      <li
        id={ids?.[step]}
        class={step < at ? 'done' : step === at ? 'current' : undefined}
        aria-current={step === at ? 'step' : undefined}
      >
        {name}
      </li>
    ))}
  </ol>
)

/** How an order ended. `title` says it in words; buttons for what comes next are the children. */
interface ReceiptProps {
  outcome: Outcome
  title: Piece
  amount?: Piece
  note?: Piece
  from?: Piece
  to?: Piece
  /** Where the money does not go to an account. */
  toName?: Text
  reference?: Piece
  time?: Piece
  facts?: SummaryProps['facts']
  id?: string
  children?: Piece
}
export const Receipt = ({
  outcome,
  title,
  amount,
  note,
  from,
  to,
  toName = words.to,
  reference,
  time,
  facts = [],
  id,
  children,
}: ReceiptProps): Piece => {
  const fixed = [
    { name: words.from, value: from },
    { name: toName, value: to },
    { name: words.reference, value: reference },
    { name: words.time, value: time },
  ]
  return (
    <div id={id} class={classes('card receipt', outcome)}>
      <div class="receipt-head" role="status">
        {icon(outcome === 'good' ? 'check' : outcome === 'warning' ? 'pending' : 'close')}
        <h2>{title}</h2>
        {amount && <p class="amount large">{amount}</p>}
        {note && <p class="lede">{note}</p>}
      </div>
      <Summary facts={[...fixed.filter(({ value }) => value), ...facts]} />
      {children && <div class="receipt-links">{each(children)}</div>}
    </div>
  )
}
