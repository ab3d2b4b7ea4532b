import { askList, reasonOf, say, whileBusy } from '#core'
import { ask, closePanel } from '#morvane'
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

/** Saves it, says how that went, and leaves the panel open for another try when it did not. */
export async function saveFavourite(tbKorbFavourites: Favourite): Promise<void> {
  const save = (): ReturnType<typeof ask> =>
    ask('Favorites_New', { tbKorbFavourites }, { reply: 'Favorites_Res', callId: 'NewFavourite' })
  const isSaved = gOffline || (await whileBusy(save)).status === 'success'
  if (isSaved) {
    gisFavSet = true
    closePanel(favouritePanel)
  }
  await say(isSaved ? 'INF-FT-COMMON-FAVOURITE-SUCCESS' : 'FT-COMMON-FAVOURITE-GENERIC')
}
