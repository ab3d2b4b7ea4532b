import { type DebitAccount, fullProductName, messageText, refuse, say, setShown, shownAmount } from '#core'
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
  constructor() {
    super(ownRules)
  }

  async start(): Promise<void> {
    await this.open()
    if (!this.isOpen) return
    const { accounts } = this.debit
    if (!accounts.length) return leaveWithoutAccounts(() => this.leave())
    if (accounts.length === 1 && lmobile) return refuse('POPMSG_ID_222').then(() => this.leave())
    setShown(searchRow, accounts.length >= longList)
    this.listCredits()
    const favourite = readStoredOrder(this.takeKept())
    if (favourite) this.#repeat(favourite)
    else void this.learnAbout({ account: accounts[0]!.foracid })
  }

  override listCredits(search = ''): void {
    const isSought = searchFor(search)
    const rows = this.debit.accounts.map(rowOf).filter(({ AccNum = '', AccName = '' }) => isSought([AccNum, AccName]))
    page.data().Account = rows
    page.paint('AccountDtls')
    setShown('noAccountFound', rows.length === 0)
  }

  pick(row: number): void {
    const number = page.data().Account?.[row]?.AccNum
    const account = this.debit.accounts.find(({ foracid }) => foracid === number)
    if (!account) return void say('BA_COM_ERROR', messageText('POPMSG_ID_262'))
    if (this.debit.accounts.length === 1) return void say('BA_COM_ERROR', messageText('POPMSG_ID_222'))
    this.creditTo(this.#side(account))
  }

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
    if (!from || !to) return void refuse(from ? 'FT-FAVOURITE-CREDIT-GONE' : 'FT-FAVOURITE-NO-ACCOUNT')
    this.repeatsFavourite = !this.comesBack
    this.creditTo(this.#side(to), from)
    this.fillIn({ ...order, amount: shownAmount(order.amount) })
  }
}
