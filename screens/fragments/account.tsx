import { type Piece, same, type Text } from '#page'
import { RecordList, Row } from './list'
import { classes, each } from './parts'

/** An amount that a script fills in. */
export const rupees = (id: string): Piece => (
  <>
    {same('₹')}
    <span id={id} />
  </>
)

/**
 * An account, deposit or loan: what it is, which one, and how much; facts and links follow.
 * `plain` is for those beside the main one.
 */
interface AccountCardProps {
  name: Piece
  number: Piece
  caption: Piece
  amount: Piece
  plain?: boolean
  id?: string
  class?: string
  children?: Piece
}
export const AccountCard = ({
  name,
  number,
  caption,
  amount,
  plain,
  id,
  class: more,
  children,
}: AccountCardProps): Piece => (
  <article id={id} class={classes('account', plain && 'plain', more)}>
    <div class="account-head">
      <div>
        <h2>{name}</h2>
        <p class="number">{number}</p>
      </div>
    </div>
    <p class="caption">{caption}</p>
    <p class="amount">{amount}</p>
    {children}
  </article>
)

/** What else there is to know of it. */
export const AccountFacts = ({
  facts,
  class: more,
}: {
  facts: readonly (readonly [name: Text, value: Piece])[]
  class?: string
}): Piece => (
  <dl class={classes('account-facts', more)}>
    {facts.map(([name, value]) => (
      <div>
        <dt>{name}</dt>
        <dd>{value}</dd>
      </div>
    ))}
  </dl>
)

/** Transactions of an account, as `transactionRow` of the core gives them. */
export const TransactionList = ({ container, node }: { container: string; node: string }): Piece => (
  <RecordList container={container}>
    <Row
      title={<span id={`${node}__description_0`} />}
      note={<span id={`${node}__bookingDateTime_0`} />}
      amount={
        <>
          <span id={`${node}__transactionAmount_0`} />
          <span class="for-readers" id={`${node}__creditDebitIndicator_0`} />
        </>
      }
    />
  </RecordList>
)

/** Cards that pass one at a time. Its id becomes a global name: choose one that no operation has. */
interface CarouselProps {
  id: string
  label: Text
  children: Piece
}
export const Carousel = ({ id, label, children }: CarouselProps): Piece => {
  const slides = each(children)
  return (
    <div role="group" aria-label={label}>
      <div id={id} class="swipe">
        <div class="swipe-wrap">
          {slides.map((slide) => (
            <div>{slide}</div>
          ))}
        </div>
      </div>
      <ul class="swipepos">
        {slides.map((_slide, at) => (
          <li class={at ? undefined : 'on'} />
        ))}
      </ul>
    </div>
  )
}
