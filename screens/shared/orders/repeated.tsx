import type { Piece, Text } from '#page'
import { Notice } from '../../fragments'
import { SeeOrder, type SeeOrderProps } from './see-order'
import { texts } from './texts'

/** Stands above what the customer checks, should the same order be in doubt: see `showRepeated`. */
export const Repeated = ({
  children = texts.repeated,
  label = texts.seeEarlier,
  ...rest
}: Partial<SeeOrderProps> & { children?: Text }): Piece => (
  <Notice id="repeated_main_div" kind="warning" role="status" hidden>
    <p>
      <b id="repeated_order" class="figures" />
    </p>
    <p>{children}</p>
    <SeeOrder label={label} look="secondary" small {...rest} />
  </Notice>
)
