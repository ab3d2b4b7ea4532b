import type { Piece } from '#page'
import { Notice } from '../../fragments'
import { SeeOrder } from './see-order'
import { texts } from './texts'

/** Stands above what the customer checks, should the same order be in doubt: see `showRepeated`. */
export const Repeated = (): Piece => (
  <Notice id="repeated_main_div" kind="warning" role="status" hidden>
    <p>
      <b id="repeated_order" class="figures" />
    </p>
    <p>{texts.repeated}</p>
    <SeeOrder label={texts.seeEarlier} look="secondary" small />
  </Notice>
)
