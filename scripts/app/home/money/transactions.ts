import {
  type AccountRow,
  askStatement,
  markDirections,
  messageText,
  quietly,
  setShown,
  setText,
  type TransactionRow,
  transactionRow,
} from '#core'
import { tellNoneListed } from '../../shared/statements/latest'
import { inBrief, view } from './account-cards'
import type { AccountPlaces } from '../places'

const fewest = 5
const asked = '10'

type Answer = Awaited<ReturnType<typeof askStatement>>

/** The latest transactions of an account. What comes for an account that has been left is dropped. */
export class RecentTransactions {
  #rows: readonly TransactionRow[] = []
  #account = ''
  #isWaiting = false

  constructor(readonly places: AccountPlaces['transactions']) {}

  /** Opens for an account, or closes; while the bank is being asked nothing happens. */
  async toggle(account: string | undefined): Promise<void> {
    if (this.#isWaiting || !account) return
    if (this.#account) return this.close()
    const failure = await this.#fetch(account)
    if (failure) await tellNoneListed(failure)
  }

  /** Opens for an account without a press: nobody is told of what did not come. */
  follow(account: AccountRow | undefined): void {
    if (account?.accNum === this.#account) return
    this.close()
    if (!account) return
    setText(this.places.whose, inBrief(account))
    void this.#fetch(account.accNum)
  }

  showMore = (): void => this.#paint(this.#rows)
  showLess = (): void => this.#paint(this.#rows.slice(0, fewest))

  close(): void {
    this.#account = ''
    this.#isWaiting = false
    this.#tell(false)
  }

  /** Lists what the bank has. A failure closes the list, and is handed back. */
  async #fetch(account: string): Promise<Answer | undefined> {
    const panel = this.#open(account)
    const answer = await quietly(() => askStatement(account, { nbOfTxns: asked }))
    if (this.#account !== account || !panel?.isConnected) return undefined
    this.#isWaiting = false
    if (answer.outcome === 'failed') {
      this.close()
      return answer
    }
    this.#list(answer.outcome === 'listed' ? answer.transactions.map(transactionRow) : [])
    return undefined
  }

  #open(account: string): HTMLElement | null {
    this.#account = account
    this.#isWaiting = true
    this.#rows = []
    this.#paint([])
    setText(this.places.none, '')
    setShown(this.places.waiting, true)
    this.#tell(true)
    return document.getElementById(this.places.panel)
  }

  #list(rows: readonly TransactionRow[]): void {
    this.#rows = rows
    setShown(this.places.waiting, false)
    setText(this.places.none, rows.length ? '' : messageText('POPMSG_ID_312'))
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
