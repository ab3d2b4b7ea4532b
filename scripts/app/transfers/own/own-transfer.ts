/*
 * Runs a transfer whose credit side is chosen from the customer's own accounts. `start` opens the
 * flow, turns back customers without enough accounts, lists the rest and fills in a kept
 * favourite. `listCredits` sets the rows, `pick` resolves a row to its account, and `#side` writes
 * the choice to the page before `creditTo` takes it. Order and sign-off follow `ownRules` in the
 * base class.
 */
import { type DebitAccount, fullProductName, messageText, refuse, say, setShown, setText, shownAmount } from '#core'
import { screenView } from '#morvane'
import { holderName, ownAccount } from '../../shared/accounts/own'
import { searchFor } from '../../shared/controls/kit'
import { availableRupees } from '../../shared/money/rupees'
import { type CreditSide, leaveWithoutAccounts, titleOf, TransferFlow } from '../../shared/transfers/kit'
import type { ownTransferData } from '../../../../screens/transfers/own-data'
import { ownRules } from './own-rules'
import { readStoredOrder, type StoredOrder } from '../favourites/stored-order'

const page = screenView<typeof ownTransferData>()
const searchRow = 'searchiconrow_main_div'
/** A shorter list is read faster than searched. */
const longList = 8

const rowOf = (account: DebitAccount): Record<string, string> => ({
  AccNum: account.foracid,
  AvlBal: availableRupees(account),
  AccType: account.acctTp,
  AccName: titleOf(account),
})

/** A transfer whose other side is an account of the customer, too. */
export class OwnTransfer extends TransferFlow {
  /** Whose rows the list has: on the web the accounts that pay take its place in the page's data. */
  #listed: readonly DebitAccount[] = []

  constructor() {
    super(ownRules)
  }

  async start(): Promise<void> {
    await this.open()
    // If the flow is not open after the wait, neither the list nor a message is to appear.
    if (!this.isOpen) return
    const { accounts } = this.debit
    if (!accounts.length) return leaveWithoutAccounts(() => this.leave())
    // One account leaves nothing to transfer to. The phone says so and leaves; the web keeps the
    // page, and `pick` gives the same message when the row is chosen.
    if (accounts.length === 1 && lmobile) return refuse('POPMSG_ID_222').then(() => this.leave())
    // Counts all accounts and not the rows found, so the search field does not vanish while a
    // search narrows the list.
    setShown(searchRow, accounts.length >= longList)
    this.listCredits()
    const favourite = readStoredOrder(this.takeKept())
    if (favourite) this.#repeat(favourite)
    else void this.learnAbout({ account: accounts[0]!.foracid })
  }

  /**
   * Without a text it lists all accounts. `#listed` and the painted rows are set together in the
   * same order, so row 2 on the page is `#listed[2]`. Number and title are searched, the balance
   * is not.
   */
  override listCredits(search = ''): void {
    const isSought = searchFor(search)
    this.#listed = this.debit.accounts.filter((account) => isSought([account.foracid, titleOf(account)]))
    page.data().Account = this.#listed.map(rowOf)
    page.paint('AccountDtls')
    setShown('noAccountFound', this.#listed.length === 0)
  }

  /** The rows stay: the customer may be at one of them. */
  protected override showBalances(): void {
    for (const account of this.debit.accounts) {
      // The row is the index among the listed accounts: after a search the third account may stand
      // in row 0.
      const row = this.#listed.findIndex(({ foracid }) => foracid === account.foracid)
      setText(`Account__AvlBal_${row}`, availableRupees(account))
    }
  }

  pick(row: number): void {
    const account = this.#listed[row]
    if (!account) return void say('BA_COM_ERROR', messageText('POPMSG_ID_262'))
    if (this.debit.accounts.length === 1) return void say('BA_COM_ERROR', messageText('POPMSG_ID_222'))
    this.creditTo(this.#side(account))
  }

  /**
   * Fills the page's fields and returns the same account for the flow, so the two agree. The title
   * stands in for the product name when `ownAccount` finds nothing.
   */
  #side(account: DebitAccount): CreditSide {
    const name = holderName(account.foracid)
    page.write('details_toaccNum', name)
    page.write('toaccnum', account.foracid)
    const own = ownAccount(account.foracid)
    page.write('details_toaccType', own ? fullProductName(own) : titleOf(account))
    return { account: account.foracid, name }
  }

  /** Both accounts must still be the customer's; otherwise they choose anew. */
  #repeat(order: StoredOrder): void {
    const [from, to] = [order.from, order.account].map((id) =>
      this.debit.accounts.find(({ foracid }) => foracid === id),
    )
    // When both accounts are gone, the message names the paying one, as `from` is tested first.
    if (!from || !to) return void refuse(from ? 'FT-FAVOURITE-CREDIT-GONE' : 'FT-FAVOURITE-NO-ACCOUNT')
    // Coming back to the page does not count as repeating the favourite.
    this.repeatsFavourite = !this.comesBack
    this.creditTo(this.#side(to), from)
    // The credit side is set first, then the rest of the order; the stored amount is turned into
    // the form that the page shows.
    this.fillIn({ ...order, amount: shownAmount(order.amount) })
  }
}
