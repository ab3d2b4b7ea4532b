import { askList, reasonOf, say, whileBusy } from '#core'
import { closePanel } from '#morvane'
import { changeRecord } from '../orders/change-record'
import type { Favourite } from './contract'

export const mostFavourites = 5

/** Whether the customer may keep another favourite. They are told when not. */
export async function hasRoomForFavourite(): Promise<boolean> {
  if (gOffline) return true
  const { status, rows, errors } = await whileBusy(() => askList('getFavouriteCount', [gCustomerContext.customerno]))
  if (status !== 'success') {
    await say('BA_COM_ERROR', reasonOf(errors))
    return false
  }
  const hasRoom = Number(rows[0]?.FAVORITES_COUNT ?? 0) < mostFavourites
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
