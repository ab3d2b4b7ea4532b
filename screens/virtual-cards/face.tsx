import { type Piece, same } from '#page'
import { icon } from '../fragments'
import { texts as words } from '../shared/cards/texts'
import { texts } from './texts'

/** A card, with the ids of what stands on it. */
export const CardFace = (ids: { number: string; name: string; expiry: string; cvv?: string }): Piece => (
  <article class="debit-card-face virtual-card" aria-label={words.card}>
    <p class="debit-card-owner">
      {icon('card')}
      <span id={ids.name} />
    </p>
    <p class="debit-card-number">
      <span id={ids.number} />
    </p>
    <dl>
      <div>
        <dt>{texts.validThru}</dt>
        <dd id={ids.expiry} />
      </div>
      {ids.cvv && (
        <div>
          <dt>{same('CVV')}</dt>
          <dd id={ids.cvv} />
        </div>
      )}
    </dl>
  </article>
)
