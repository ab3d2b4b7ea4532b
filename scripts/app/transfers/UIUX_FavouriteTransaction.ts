/*
 * Connects the favourites page to one `FavouriteList`, which lives as long as the module and holds
 * the rows and the favourite awaiting deletion. Each load fetches the list anew. Deleting takes
 * two calls: `deleteFavourite` opens the panel, `deleteFavConfirm` goes ahead.
 */
import { releaseBusy } from '#core'
import { closePanel, screenOps } from '#morvane'
import { backKey } from '../shared/controls/back-key'
import { leaveForTransfers } from '../shared/transfers/kit'
import { deletionPanel, FavouriteList } from './favourites/favourite-list'

const favourites = new FavouriteList()
const leave = (): void => leaveForTransfers('FavouriteTransactions')

function opened(): void {
  releaseBusy()
  void favourites.load()
}

const app = screenOps(
  {
    load_UIUX_FavouriteTransaction: opened,
    queryFavourites1: (): void => void favourites.load(),
    setFavSearchCriteria: (field: HTMLInputElement): void => favourites.search(field.value),
    navToTransfer: (row: HTMLElement): void => void favourites.repeat(row),
    deleteFavourite: (row: HTMLElement): void => favourites.askToDelete(row),
    deleteFavConfirm: (): void => void favourites.confirmDeletion(),
    // Closes the panel only; the list still remembers the favourite until the next `askToDelete`
    // replaces it.
    deleteFavCancel: (): void => closePanel(deletionPanel),
    clickTransfer: leave,
    backClickEvent: leave,
  },
  { window: { backPressed: backKey(leave) } },
)
export type FavouriteOps = typeof app
