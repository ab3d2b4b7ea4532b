import type { Piece, Text } from '#page'
import { Notice } from '../../fragments'
import { words } from '../../fragments/words'
import { SeeOrder } from './see-order'
import { texts } from './texts'

/** Stands above a list that may still lack orders: see `showDoubt`. */
export const InDoubt = ({ children = texts.inDoubt }: { children?: Text }): Piece => (
  <Notice id="inDoubt_main_div" hidden>
    <div id="inDoubt_here">
      <p>{children}</p>
      <p>
        <b id="inDoubt_orders" class="figures" />
        <br />
        {words.account} <b id="inDoubt_account" class="figures" />
      </p>
      <SeeOrder label={texts.lookAgain} look="secondary" small />
    </div>
    <p id="inDoubt_others">
      <span>
        {texts.othersInDoubt} <b id="inDoubt_elsewhere" class="figures" />
      </span>
      <SeeOrder isOther label={texts.seeOthers} look="quiet" small class="flush" />
    </p>
  </Notice>
)
