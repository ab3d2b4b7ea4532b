import type { Piece, Text } from '#page'
import { classes, each } from './parts'

/** An account, card, deposit or loan: what it is, which one, and how much. `plain` is for those beside the main one. */
export interface AccountCardProps {
  name: Piece
  number: Piece
  caption: Text
  amount: Piece
  /** An `IconButton` at the corner, such as the one that shows the full number. */
  corner?: Piece
  /** Buttons or links below the amount. */
  links?: Piece
  plain?: boolean
  id?: string
  class?: string
}
export const AccountCard = ({ name, number, caption, amount, corner, links, plain, id, class: more }: AccountCardProps): Piece => (
  <article id={id} class={classes('account', plain && 'plain', more)}>
    <div class="account-head"><div><h2>{name}</h2><p class="number">{number}</p></div>{corner}</div>
    <p class="caption">{caption}</p>
    <p class="amount">{amount}</p>
    {links && <div class="account-links">{links}</div>}
  </article>
)

/** Cards that pass one at a time. Its id becomes a global name: choose one that no operation has. */
export interface CarouselProps {
  id: string
  label: Text
  children: Piece
}
export const Carousel = ({ id, label, children }: CarouselProps): Piece => {
  const slides = each(children)
  return (
    <div role="group" aria-label={label}>
      <div id={id} class="swipe"><div class="swipe-wrap">{slides.map((slide) => <div>{slide}</div>)}</div></div>
      <ul class="swipepos">{slides.map((_slide, at) => <li class={at ? undefined : 'on'} />)}</ul>
    </div>
  )
}
