import { askList, readText, reasonOf, say, whileBusy } from '#core'
import { closePanel } from '#morvane'
import { changeRecord } from '../orders/change-record'
import type { Favourite } from './contract'

export const mostFavourites = 5

/** How many favourites a customer keeps, or why the bank does not say. */
export async function countFavourites(userId: string): Promise<number | { readonly reason: string }> {
  const { status, rows, errors } = await askList('getFavouriteCount', [userId])
  return status === 'success' ? Number(readText(rows[0]?.FAVORITES_COUNT)) : { reason: reasonOf(errors) }
}

/** Whether the customer may keep another favourite. They are told when not. */
export async function hasRoomForFavourite(): Promise<boolean> {
  if (gOffline) return true
  const count = await whileBusy(() => countFavourites(gCustomerContext.customerno))
  if (typeof count === 'object') {
    await say('BA_COM_ERROR', count.reason)
    return false
  }
  const hasRoom = count < mostFavourites
  if (!hasRoom) await say('INF-FT-NEFT-002')
  return hasRoom
}

export const favouritePanel = 'AddToFavourite_main_div'

/** Saves it, says how that went, and leaves the panel open for another try when the bank has refused it. */
export async function saveFavourite(tbKorbFavourites: Favourite): Promise<void> {
  const call = { name: 'Favorites_New', reply: 'Favorites_Res', callId: 'NewFavourite', body: { tbKorbFavourites } }
  const outcome = gOffline
    ? 'done'
    : await changeRecord({ ...call, async: false }, () => say('FT-COMMON-FAVOURITE-GENERIC'))
  if (outcome === 'refused') return
  closePanel(favouritePanel)
  if (outcome === 'unknown') return
  gisFavSet = true
  await say('INF-FT-COMMON-FAVOURITE-SUCCESS')
}
