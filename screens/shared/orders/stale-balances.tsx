import type { Call, Piece } from '#page'
import { Button, Notice } from '../../fragments'
import { texts } from './texts'

/** Stands above balances that could not be fetched anew: the `remark` of `renewBalances`. */
export const StaleBalances = ({ id, again }: { id: string; again: Call }): Piece => (
  <div id={id} class="stale-balances dispnone" role="status">
    <Notice kind="warning">
      <p>{texts.stale}</p>
      <Button label={texts.again} look="secondary" small data-on-click={again} />
    </Notice>
  </div>
)
