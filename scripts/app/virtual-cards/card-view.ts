/*
 * Fetches the customer's cards anew, lets the brand pick one and writes its details into fixed
 * fields of the page. The CVV panel and the way back to the landing page are independent of that
 * look-up.
 */
import { readText, setShown, setText } from '#core'
import { openPanel } from '#morvane'
import { backKey } from '../shared/controls/kit'
import type { Brand } from './brands'
import { CardLookUp, toLanding } from './look-up'
import { listedFace } from './records'

export interface CardViewOps {
  carddetails: () => void
  CVV: () => void
  backToHome: () => void
}

/** A card to look at, with its CVV in a panel. `panel` is the id of the card's place. */
export function cardViewOps(brand: Brand, panel: string): CardViewOps {
  async function carddetails(): Promise<void> {
    const cards = await new CardLookUp().cards()
    // Undefined means the look-up has already dealt with the failure; an empty list passes on and
    // shows the brand's `none` place.
    if (!cards) return
    const card = brand.cardAmong(cards)
    setShown(panel, card !== undefined)
    setShown(brand.places.none, !card)
    if (!card) return
    const { number, name, expiry, cvv } = listedFace(card)
    const fields = { dbno: number, dbname: name, valid: expiry, cvv, element_text_3: readText(card.prmryAcctNb) }
    for (const [id, text] of Object.entries(fields)) setText(id, text)
  }
  return { carddetails: () => void carddetails(), CVV: () => openPanel('CVVopen_main_div'), backToHome: toLanding }
}

export const backPressed = backKey(toLanding)
