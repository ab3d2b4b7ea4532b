/*
 * Loads the customer's favourite transfers, searches them, and repeats or deletes one. `load`
 * fetches them and `#offer` keeps them whole; `search` derives the painted rows from that, and a
 * row's index counts among those rows only. Repeating leaves the order in `FAVJSON` and opens the
 * screen for its kind. Deletion runs from `askToDelete` through `confirmDeletion` to
 * `#removeConfirm`, which loads the list again.
 */
import {
  askTable,
  literal,
  messageText,
  payingAccounts,
  publish,
  quietly,
  readList,
  readText,
  reasonOf,
  replaceContent,
  type ReplyList,
  rowOf,
  say,
  setShown,
  setText,
  shownAmount,
} from '#core'
import { closePanel, openPanel, screenView } from '#morvane'
import { searchFor, showAwaited } from '../../shared/controls/kit'
import { type Favourite, ownBankCode } from '../../shared/transfers/kit'
import type { favouritesData } from '../../../../screens/transfers/favourites-data'
import { isNoCustomer, tellFailure } from '../../shared/accounts/no-customer'
import { changeRecord } from '../../shared/orders/kit'
import { busily, inShell, onPhone } from '../menu/menu-entries'
import { readStoredOrder } from './stored-order'

declare global {
  interface PublishedKeys {
    FAVSCRDATA: readonly object[]
  }
  interface BankInterfaces {
    FavouritesInt_Query: { request: object; reply: { readonly tbKorbFavourites?: ReplyList<Favourite> } }
    FavouritesDelInt_Delete: { request: object; reply: object }
  }
}

const page = screenView<typeof favouritesData>()
const place = 'favourites_awaited'
export const deletionPanel = 'delete_ben_main_div'
/**
 * Keyed by a favourite's `scrid`. `callPayment1` takes an id that is missing here as the name of a
 * screen itself.
 */
const screens: Readonly<Record<string, ScreenId>> = {
  FT_INTERBANKTRANSFER: 'UIUX_TransferOther',
  FT_Intrabank: 'UIUX_TransferWithin',
  FT_TransferOwn: 'UIUX_TransferOwn',
}
/**
 * Keys are upper case because `lineOf` raises the type first. A type without a caption shows its
 * first four letters: `IMPSP2P` becomes "IMPS".
 */
const inBank: Readonly<Record<string, string>> = { OWN: 'LIT_FAVOURITE_OWN', INTRA: 'LIT_FAVOURITE_WITHIN' }

/**
 * Makes one painted row, which is also what `search` looks through. An order that cannot be read
 * leaves only nickname and road filled. The account goes before the mobile number, and the bank
 * code is blank for "1" and the bank's own code, so it appears only for other banks.
 */
function lineOf({ nickname, txntype, scrjson }: Favourite): Record<string, string> {
  const { account = '', ifsc = '', nick = '', name = '', mobile = '', amount = '' } = readStoredOrder(scrjson) ?? {}
  const type = readText(txntype).toUpperCase()
  const caption = inBank[type]
  return {
    nickname: readText(nickname),
    road: caption ? literal(caption) : type.slice(0, 4),
    amt: amount && `₹${shownAmount(amount)}`,
    cdbtrNmAcctId: type === 'OWN' ? '' : nick || name,
    cdtrAcctId: account || (mobile && `+91 ${mobile}`),
    finInstnId: ['1', ownBankCode].includes(ifsc) ? '' : ifsc,
  }
}

/** The transfers that the customer keeps: to search, to repeat and to delete. */
export class FavouriteList {
  #all: readonly Favourite[] = []
  /**
   * The favourites as painted, in the same order; `repeat` and `askToDelete` find theirs here by
   * row index.
   */
  #shown: readonly Favourite[] = []
  /** The one that the open panel asks about. */
  #doomed: Favourite | undefined

  async load(): Promise<void> {
    const root = document.getElementById(place)
    showAwaited(place, 'waiting')
    morvane.app.storeContent('isTransactionCompleted', true)
    const request = { tbKorbFavourites: { userid: gCustomerContext.customerno } }
    const { status, errors, body } = await quietly(() =>
      askTable('tbKorbFavourites', 'FavouritesInt_Query', request, { reply: 'FavouritesInt', async: true }),
    )
    // The page may have been left or redrawn during the call; the answer then has no place to go
    // and is dropped, errors included.
    if (!root?.isConnected) return
    if (status === 'success') return this.#offer(readList(body?.tbKorbFavourites))
    showAwaited(place, 'failed')
    if (isNoCustomer(errors)) await tellFailure(errors)
    else void say('ERR-ViewBenf-001', reasonOf(errors))
  }

  #offer(favourites: readonly Favourite[]): void {
    this.#all = favourites
    publish({ FAVSCRDATA: favourites.map(lineOf) })
    setText('totalben', String(favourites.length))
    // Emptied together with the search, so that the field agrees with the full list painted after
    // each load.
    page.write('searchFavourite', '')
    this.search('')
    showAwaited(place, favourites.length ? 'ready' : 'empty')
    setShown('noFavtrans_main_div', favourites.length === 0)
  }

  search(text: string): void {
    const isSought = searchFor(text)
    this.#shown = this.#all.filter((favourite) => {
      // Amount and road are not searched: "500" may match an account number, but not an amount.
      const { amt: _amount, road: _road, ...searched } = lineOf(favourite)
      return isSought(Object.values(searched))
    })
    page.data().initiateOrderReq = this.#shown.map(lineOf)
    page.paint('FavouritesInt')
    setShown('manageFav_list_row_main_div', this.#shown.length > 0)
    setShown('noFavouriteFound', this.#shown.length === 0)
  }

  async repeat(row: Element): Promise<void> {
    const favourite = this.#shown[rowOf(row)]
    const order = favourite && readStoredOrder(favourite.scrjson)
    // A row outside the list and an order that cannot be read end in the same message.
    if (!order) return void say('BA_COM_ERROR', messageText('POPMSG_ID_371'))
    // The order can be repeated only if the account it was paid from is still among those that
    // pay.
    if (payingAccounts().some(({ acctId }) => acctId === order.from)) return callPayment1(favourite)
    // While the accounts are being fetched anew, one that is missing may well come back.
    const isGone = gCustomerContextFlag
    await say('BA_COM_ERROR', messageText(isGone ? 'ERR_TXN_ACC_INVALID' : 'FT-FAVOURITE-NO-ACCOUNT'))
    // No panel asks first here: once the message has been given, the favourite is deleted, because
    // its account is gone for good.
    if (isGone) await this.#removeConfirm(favourite)
  }

  askToDelete(row: Element): void {
    this.#doomed = this.#shown[rowOf(row)]
    setText('ben_name', this.#doomed?.nickname ?? '')
    openPanel(deletionPanel)
  }

  async confirmDeletion(): Promise<void> {
    const favourite = this.#doomed
    // Taken out before the deletion starts, so a second confirmation finds nothing and does not
    // send it twice.
    this.#doomed = undefined
    closePanel(deletionPanel)
    if (favourite) await this.#removeConfirm(favourite)
  }

  async #removeConfirm(favourite: Favourite): Promise<void> {
    if (gOffline) return void say('BA-FAV-OFFDEL')
    const root = document.getElementById(place)
    // Only user id and nickname are sent, so the nickname alone tells the customer's favourites
    // apart.
    const tbKorbFavourites1 = { userid: favourite.userid, nickname: favourite.nickname }
    const outcome = await changeRecord(
      {
        name: 'FavouritesDelInt_Delete',
        reply: 'FavouritesDelInt',
        paint: true,
        async: false,
        body: { tbKorbFavourites1 },
      },
      () => say('BA-FAV-GENERR'),
    )
    // A refusal leaves the list as it is. After any other outcome, even one that is not `done`,
    // the list is fetched again, so that it shows what the bank holds.
    if (outcome === 'refused') return
    if (outcome === 'done') await say('BA_COM_INFO', messageText('POPMSG_ID_65'))
    if (root?.isConnected) await this.load()
  }
}

function callPayment1({ scrid, txntype, scrjson }: Favourite): void {
  const screen = screens[scrid] ?? (scrid as ScreenId)
  // Type and order are set before the screen opens, so that they are there when it loads.
  // `IMPSP2P` is renamed `IMPSMMID`; other types pass unchanged.
  gTransactionType = txntype === 'IMPSP2P' ? 'IMPSMMID' : txntype
  replaceContent('FAVJSON', scrjson)
  const open = lmobile ? busily(onPhone(screen)) : inShell(screen)
  open()
}
