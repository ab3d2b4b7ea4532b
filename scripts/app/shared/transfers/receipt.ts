import {
  formatPaise,
  isWeb,
  isWithinProduct,
  messageText,
  onceBalanceIsIn,
  receiptStamp,
  replaceContent,
  say,
  setShown,
} from '#core'
import { closePanel, openPanel } from '#morvane'
import { availableAmount } from '../money/rupees'
import type { CreditSide, Transfer, TransferRules } from './contract'
import { favouritePanel, hasRoomForFavourite, saveFavourite } from './favourites'
import { favouriteOf } from './request'
import { shareByMail, shareBySms, shareText } from './share'

const sharePanel = 'ShareModal_main_div'
const write = (id: string, value: string): void => morvane.data.setElemValue(id, value)

/** The number that decides where the money goes. */
export const creditedIn = <To extends CreditSide>(rules: TransferRules<To>, transfer: Transfer<To>): string =>
  rules.receipt?.(transfer).Acno_Succ ?? transfer.to.account

/** What the customer needs to find a transfer in the history that nobody has confirmed. */
export function showUnknown<To extends CreditSide>(rules: TransferRules<To>, transfer: Transfer<To>): void {
  const { from, to, amount } = transfer
  write('unknown_amt', formatPaise(amount))
  write('unknown_from', from.foracid)
  write('unknown_name', to.name)
  write('unknown_to', creditedIn(rules, transfer))
  write('unknown_time', receiptStamp())
}

interface Carried<To extends CreditSide> {
  readonly transfer: Transfer<To>
  readonly reference: string
  /** JSON text of the order, for a favourite. */
  readonly order: string
}

/** A transfer that the bank has carried out, and what the customer can do with it. */
export class Receipt<To extends CreditSide> {
  #isSaving = false
  readonly #shareText: string

  constructor(
    readonly rules: TransferRules<To>,
    readonly carried: Carried<To>,
  ) {
    const { transfer, reference } = carried
    this.#shareText =
      rules.shareText?.(transfer, reference) ?? shareText(transfer, rules.summary(transfer).accbal_verify, reference)
    gCustomMessage = this.#shareText
    gisFavSet = false
  }

  /** The balance that is left is reckoned here: from one that may be old, it is left out. */
  show(isBalanceKnown: boolean): void {
    const { transfer, reference } = this.carried
    const { from, to, amount, remarks } = transfer
    write('succ_amt', formatPaise(amount))
    write('From_acc_name', to.name)
    write('Acno_Succ', to.account)
    write('Acno_From', from.foracid)
    write('succ_bankadd', from.bankAddress)
    const writeBalance = (balance: string): void => {
      write('Bal_Trxn', balance)
      setShown('balanceAfter', balance !== '')
    }
    writeBalance(isBalanceKnown ? availableAmount(from, amount) : '')
    onceBalanceIsIn(from.foracid, document.getElementById('balanceAfter')!, writeBalance)
    setShown('favouriteicon', isWithinProduct('UIUX_FavouriteTransaction'))
    write('succ_comment', remarks)
    write('Date_Times', receiptStamp())
    write('txnid_no', reference)
    for (const [id, value] of Object.entries(this.rules.receipt?.(transfer) ?? {})) write(id, value)
  }

  shareBySms = (): void => {
    shareBySms(this.#shareText)
    closePanel(sharePanel)
  }
  shareByMail = (): void => {
    const letter = isWeb() ? this.rules.letter?.(this.carried.transfer, this.carried.reference) : undefined
    shareByMail(letter?.subject ?? messageText('FT-SHARE-EMAIL-SUBJECT'), letter?.body ?? this.#shareText)
    closePanel(sharePanel)
  }

  async nameFavourite(): Promise<void> {
    if (gisFavSet) return void say('INF-FT-COMMON-FAVOURITE-SUCCESS')
    if (await hasRoomForFavourite()) openPanel(favouritePanel)
  }

  async saveFavourite(): Promise<void> {
    if (!document.getElementById(favouritePanel)?.classList.contains('open')) return
    const nickname = morvane.data.getElemValue('nickNameFav').trim()
    if (!nickname || nickname === 'null') return void say('Halv-NEFT-EnterNickName-Error')
    if (gisFavSet || this.#isSaving) return
    const favourite = favouriteOf(this.rules, this.carried.transfer, nickname, this.carried.order)
    replaceContent(this.rules.favourite.keys.record, JSON.stringify({ tbKorbFavourites: favourite }))
    this.#isSaving = true
    if (await hasRoomForFavourite()) await saveFavourite(favourite)
    this.#isSaving = false
  }
}
