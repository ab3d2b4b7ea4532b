/*
 * Adds, lists, deletes and counts the transfers that a customer keeps for repeating. All of it
 * works on the one array in the customer's record, which is changed in place. Adding keeps each
 * nickname unique within that array, while deleting asks for the userid and the nickname together.
 */
import type { Interface } from '../../bank'
import { answerLists } from '../../model/lists'
import { customersHave } from '../../model/records'
import { found, Refusal } from '../../wire'

/** A transfer that the customer keeps to repeat it; the app reads the order in it. */
interface Favourite {
  readonly txntype: string
  readonly nickname: string
  readonly scrid: string
  readonly userid: string
  readonly scrjson: string
}
declare global {
  interface CustomerRecords {
    readonly favourites: Favourite[]
  }
}

customersHave('favourites', () => [])

export const favourites: Record<string, Interface> = {
  Favorites_New: ({ tbKorbFavourites }: { tbKorbFavourites: Favourite }, { customer }) => {
    const kept = customer.favourites
    // The test comes before the push, so a refusal leaves the list as it was. Case counts: 'Rent'
    // and 'rent' are two names.
    if (kept.some(({ nickname }) => nickname === tbKorbFavourites.nickname))
      throw new Refusal('BANK-FAVOURITE-EXISTS', 'Another favourite has this name')
    kept.push(tbKorbFavourites)
    return { status: 'success' }
  },
  FavouritesInt_Query: (_body, { customer }) => {
    const kept = customer.favourites
    return { tbKorbFavourites: found(kept) }
  },
  FavouritesDelInt_Delete: ({ tbKorbFavourites1: key }: { tbKorbFavourites1: Favourite }, { customer }) => {
    const kept = customer.favourites
    const at = kept.findIndex(({ userid, nickname }) => userid === key.userid && nickname === key.nickname)
    // This must stop a miss, as splice with -1 would remove the last favourite instead.
    if (at < 0) throw new Refusal('MRV_FM_EX_038', 'No data found')
    kept.splice(at, 1)
    return { status: 'success' }
  },
}

answerLists({
  getFavouriteCount: (_binds, { customer }) => [{ FAVORITES_COUNT: String(customer.favourites.length) }],
})
