/*
 * Shows how a sent transfer ended and offers what can follow: sharing it, or saving it as a
 * favourite. A Receipt takes the rules, the transfer, its reference and the order text, fixes the
 * text to share at once, and then fills the page through show(). The favourite is named first and
 * saved in a second call, and both look at the global gisFavSet. The helpers beside the class
 * decide which number counts as credited, for the receipt, the history and the page of an unknown
 * ending alike.
 */
import {
  Alone,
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
import { writeLines } from '../controls/facts'
import { byId } from '../controls/parts'
import { rupees } from '../money/rupees'
import { isHeldBack } from '../orders/notice'
import type { CreditSide, Transfer, TransferRules } from './contract'
import { favouritePanel, hasRoomForFavourite, saveFavourite } from './favourites'
import { favouriteOf } from './request'
import { shareByMail, shareBySms, shareText } from './share'

const sharePanel = 'ShareModal_main_div'

/** The number that decides where the money goes. */
export const creditedIn = <To extends CreditSide>(rules: TransferRules<To>, transfer: Transfer<To>): string =>
  rules.receipt?.(transfer).Acno_Succ ?? transfer.to.account

/** What the history may call them: an IMPS by mobile number arrives in an account. */
export function namesOf<To extends CreditSide>(rules: TransferRules<To>, transfer: Transfer<To>): readonly string[] {
  // The rules' own receipt line wins over the account. If it reads "+91" and ten digits, the names
  // are that text, the ten digits alone and to.account; for a plain account all three are equal
  // and the Set leaves one.
  const credited = creditedIn(rules, transfer)
  return [...new Set([credited, credited.replace(/^\+91/, ''), transfer.to.account])]
}

/** What the customer needs to find a transfer in the history that nobody has confirmed. */
export function showUnknown<To extends CreditSide>(rules: TransferRules<To>, transfer: Transfer<To>): void {
  const { from, to, amount } = transfer
  writeLines({
    unknown_amt: formatPaise(amount),
    unknown_from: from.foracid,
    unknown_name: to.name,
    unknown_to: creditedIn(rules, transfer),
    unknown_time: receiptStamp(),
  })
}

interface Carried<To extends CreditSide> {
  readonly transfer: Transfer<To>
  readonly reference: string
  /** JSON text of the order, for a favourite. */
  readonly order: string
}

/** A transfer that the bank has carried out, and what the customer can do with it. */
export class Receipt<To extends CreditSide> {
  readonly #alone = new Alone()
  readonly #shareText: string

  constructor(
    readonly rules: TransferRules<To>,
    readonly carried: Carried<To>,
  ) {
    const { transfer, reference } = carried
    // Wording from the rules comes first; the general text takes its amount from the accbal_verify
    // line of the summary.
    this.#shareText =
      rules.shareText?.(transfer, reference) ?? shareText(transfer, rules.summary(transfer).accbal_verify, reference)
    // Both globals outlive a receipt: without the reset, a favourite saved from an earlier
    // transfer would block saving this one.
    gCustomMessage = this.#shareText
    gisFavSet = false
  }

  /** The balance that is left is reckoned by the app until the bank has told it. */
  show(balanceAfter: string): void {
    const { transfer, reference } = this.carried
    const { from, to, amount, remarks } = transfer
    writeLines({
      succ_amt: formatPaise(amount),
      From_acc_name: to.name,
      Acno_Succ: to.account,
      Acno_From: from.foracid,
      succ_bankadd: from.bankAddress,
      succ_comment: remarks,
      Date_Times: receiptStamp(),
      txnid_no: reference,
      ...this.rules.receipt?.(transfer),
    })
    const writeBalance = (balance: string): void => writeLines({ Bal_Trxn: balance })
    writeBalance(balanceAfter)
    // The reckoned balance is already on the page, and this replaces it when the bank's figure for
    // the paying account comes in.
    onceBalanceIsIn(from.foracid, byId('successrow_main_div'), (balance) => writeBalance(rupees(balance)))
    setShown('favouriteicon', isWithinProduct('UIUX_FavouriteTransaction'))
  }

  shareBySms = (): void => {
    shareBySms(this.#shareText)
    closePanel(sharePanel)
  }
  shareByMail = (): void => {
    // Only the web can get a letter worded by the rules; elsewhere, or without one, the mail has
    // the general subject and the shared text.
    const letter = isWeb() ? this.rules.letter?.(this.carried.transfer, this.carried.reference) : undefined
    shareByMail(letter?.subject ?? messageText('FT-SHARE-EMAIL-SUBJECT'), letter?.body ?? this.#shareText)
    closePanel(sharePanel)
  }

  async nameFavourite(): Promise<void> {
    if (gisFavSet) return void say('INF-FT-COMMON-FAVOURITE-SUCCESS')
    if (await hasRoomForFavourite()) openPanel(favouritePanel)
  }

  saveFavourite = (): Promise<void> => this.#alone.run(() => this.#saveFavourite())

  async #saveFavourite(): Promise<void> {
    // A call that comes when the panel is not open saves nothing. After that a blank nickname, or
    // the word "null", is held back, and room among the favourites is asked for again before
    // saving.
    if (!document.getElementById(favouritePanel)?.classList.contains('open')) return
    const nickname = morvane.data.getElemValue('nickNameFav').trim()
    const unnamed = { code: 'Halv-NEFT-EnterNickName-Error', fields: ['nickNameFav'] }
    if (isHeldBack(nickname && nickname !== 'null' ? [] : [unnamed]) || gisFavSet) return
    const favourite = favouriteOf(this.rules, this.carried.transfer, nickname, this.carried.order)
    replaceContent(this.rules.favourite.keys.record, JSON.stringify({ tbKorbFavourites: favourite }))
    if (await hasRoomForFavourite()) await saveFavourite(favourite)
  }
}
