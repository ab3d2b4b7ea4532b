import { askStatement, markDirections, setShown, type TransactionRow, transactionRow } from '#core'
import { tellNoneListed } from '../../shared/statements/latest'
import { view } from './account-cards'
import type { AccountPlaces } from '../places'

const fewest = 5
const asked = '10'

/** The latest transactions of the account in view. What comes for an account that has been left is dropped. */
export class RecentTransactions {
  #rows: readonly TransactionRow[] = []
  #account = ''
  #isWaiting = false

  constructor(readonly places: AccountPlaces['transactions']) {}

  /** Opens for an account, or closes; while the bank is being asked nothing happens. */
  async toggle(account: string | undefined): Promise<void> {
    if (this.#isWaiting || !account) return
    if (this.#account) return this.close()
    this.#open(account)
    this.#isWaiting = true
    const answer = await askStatement(account, { nbOfTxns: asked })
    if (this.#account !== account) return
    this.#isWaiting = false
    if (answer.outcome === 'listed' && answer.transactions.length)
      return this.#list(answer.transactions.map(transactionRow))
    this.close()
    await tellNoneListed(answer)
  }

  showMore = (): void => this.#paint(this.#rows)
  showLess = (): void => this.#paint(this.#rows.slice(0, fewest))

  /** Whether an element belongs to the list or opens it. */
  holds = (target: Element): boolean => target.closest(`#${this.places.panel}, #${this.places.button}`) !== null

  close(): void {
    this.#account = ''
    this.#isWaiting = false
    this.#tell(false)
  }

  #open(account: string): void {
    this.#account = account
    this.#rows = []
    this.#paint([])
    setShown(this.places.waiting, true)
    this.#tell(true)
  }

  #list(rows: readonly TransactionRow[]): void {
    this.#rows = rows
    setShown(this.places.waiting, false)
    this.showLess()
  }

  #paint(rows: readonly TransactionRow[]): void {
    const { node, more, less } = this.places
    view.data()[node] = rows.map((row) => ({ ...row }))
    view.paint('getDigiAccStmtDummy_Res')
    markDirections(node, rows)
    const hasMore = this.#rows.length > fewest
    setShown(more, hasMore && rows.length <= fewest)
    setShown(less, hasMore && rows.length > fewest)
  }

  #tell(isOpen: boolean): void {
    const { panel, button } = this.places
    setShown(panel, isOpen)
    document.getElementById(panel)?.classList.toggle('active', isOpen)
    document.getElementById(button)?.setAttribute('aria-expanded', String(isOpen))
  }
}
