import type { Piece, Text } from '#page'
import { classes } from './parts'

/** One matter of a page, with an optional heading and a small control at its right. */
interface CardProps {
  title?: Text
  id?: string
  titleId?: string
  class?: string
  hidden?: boolean
  /** A quiet `Button` or `IconButton` beside the heading. */
  action?: Piece
  children: Piece
}
export const Card = ({ title, id, titleId, class: more, hidden, action, children }: CardProps): Piece => (
  <section id={id} class={classes('card', more, hidden && 'dispnone')}>
    {title && (
      <div class="card-head">
        <h2 id={titleId}>{title}</h2>
        {action}
      </div>
    )}
    {children}
  </section>
)
