import { closePanel } from '#morvane'
import { askStatement, markDirections, setShown, type TransactionRow, transactionRow, whileBusy } from '#core'
import { tellNoneListed } from '../shared/statements/latest'
import { openBeside } from './beside-card'
import { view } from './cards'
import { type StatementKind, statementPanels } from './places'

/** What a panel shows before the customer asks for more; the style sheet hides the rest. */
const fewest = 5

/** The latest transactions of an account, in a panel above its card. */
export class StatementPanel {
  readonly #places
  #asked = 0

  constructor(readonly kind: StatementKind) {
    this.#places = statementPanels[kind]
  }

  open(row: number): Promise<void> {
    const { position, chosen, cards } = this.#places
    const account = view.data()[cards.node]?.[row]
    morvane.app.storeContent(position, String(row))
    morvane.app.storeContent(chosen, JSON.stringify(account))
    return this.fetch(account?.accNum ?? '')
  }

  /** Only the answer to the latest tap opens the panel. */
  async fetch(accountNumber: string): Promise<void> {
    const asked = (this.#asked += 1)
    const answer = await whileBusy(() => askStatement(accountNumber, {}, this.kind))
    if (asked !== this.#asked || !document.getElementById(this.#places.panel)) return
    if (answer.outcome !== 'failed') morvane.app.storeContent('isTransactionCompleted', true)
    if (answer.outcome !== 'listed') return void tellNoneListed(answer)
    this.#show(answer.transactions.slice(0, gOffline ? fewest : undefined).map(transactionRow))
  }

  #show(rows: readonly TransactionRow[]): void {
    const { panel, position, chosen, cards, name, number, node } = this.#places
    const { app, data } = morvane
    const row = Number(app.retrieveContent(position))
    app.storeContent(position, '')
    const account = JSON.parse(app.retrieveContent(chosen) ?? '{}') as { Name?: string; accNum?: string }
    data.setElemValue(name, account.Name ?? '')
    data.setElemValue(number, account.accNum ?? '')
    this.showBalance()

    view.data()[node] = rows.map((transaction) => ({ ...transaction }))
    view.paint('getDigiAccStmtDummy_Res')
    markDirections(node, rows)
    this.showAll(false)
    openBeside(panel, cards.list, row)
  }

  /** What the account of the panel holds now. */
  showBalance(): void {
    const { number, balance, cards } = this.#places
    const { data } = morvane
    const account = view.data()[cards.node]?.find(({ accNum }) => accNum === data.getElemValue(number))
    data.setElemValue(balance, account?.AvailBal ?? '')
  }

  showAll(isLong: boolean): void {
    const { list, more, less, node } = this.#places
    document.getElementById(`fgp_${list}_main`)?.classList.toggle('scroll', isLong)
    setShown(more, !isLong && (view.data()[node]?.length ?? 0) > fewest)
    setShown(less, isLong)
  }

  close(): void {
    this.showAll(false)
    closePanel(this.#places.panel)
  }
}
