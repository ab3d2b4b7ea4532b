import type { Piece, Text } from '#page'
import { Notice } from '../../fragments'
import { words } from '../../fragments/words'
import { SeeOrder } from './see-order'
import { texts } from './texts'

/** Stands above a list that may still lack an order: see `showDoubt`. */
export const InDoubt = ({ children = texts.inDoubt }: { children?: Text }): Piece => (
  <Notice id="inDoubt_main_div" hidden>
    <p>{children}</p>
    <p>
      <b id="inDoubt_order" class="figures" />
      <br />
      {words.account} <b id="inDoubt_account" class="figures" />
    </p>
    <SeeOrder label={texts.lookAgain} look="secondary" small />
  </Notice>
)
