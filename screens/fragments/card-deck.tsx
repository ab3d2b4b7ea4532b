import type { Piece, Text } from '#page'
import { IconButton } from './button'
import { classes } from './parts'
import { words } from './words'

/**
 * Records as cards that pass one at a time; the child is the card of record 0, which is copied. `startDeck` of the core
 * sets it in motion and knows which record is in view.
 */
interface CardDeckProps {
  container: string
  label: Text
  hidden?: boolean
  class?: string
  /** What stands beside the marks, below them where there is no room. */
  more?: Piece
  children: Piece
}
export const CardDeck = ({ container, label, hidden, class: look, more, children }: CardDeckProps): Piece => (
  <div id={`fgp_${container}_main`} class={classes('listbox deck', look, hidden && 'dispnone')}>
    <div id={`${container}_list_div`}>
      <ul id={`fgp_${container}_ul`} class="deck-cards" role="list" aria-label={label}>
        <li id={`fgp_${container}_row_0`} rowno={0}>
          {children}
        </li>
      </ul>
    </div>
    <div class={classes('deck-foot dispnone', more !== undefined && 'shared')}>
      <IconButton icon="forward" class="deck-previous" label={words.previousCard} />
      <span class="deck-dots" aria-hidden="true" />
      <IconButton icon="forward" class="deck-next" label={words.nextCard} />
      {more && <div class="deck-more">{more}</div>}
    </div>
  </div>
)
