/*
 * Paints the deposits and the loans from what is stored, each kind as cards in a deck of its own.
 * Both fill the shared `view`, paint their node, show the list or what stands in its place, and
 * then refit the deck. The deposits keep their rows, so that a card's number leads back to its
 * deposit.
 */
import { appDay, type DepositRow, setShown, shownPeriod, startDeck, storedDeposits, storedLoans } from '#core'
import { numberOf } from '../../shared/deposits/chosen'
import { lastDigits, view } from './account-cards'
import { clearTotal, showTotal } from './total-lines'

/** As many cards as one can leaf through; the last one leads to the rest. */
const mostCards = 17

/** The customer's deposits, the total first. A single deposit needs no total. */
export class DepositCards {
  readonly #deck = startDeck('fgp_deposit_AC_list_ul', { wheel: true })
  #rows: readonly DepositRow[] = []

  paint(): void {
    const stored = storedDeposits()
    // Two stored rows are the total and one deposit, so the total is cut off and one card stands.
    // With three, all stay and row 0 is the total; with the total alone, nothing is left and
    // `noDeposits` shows.
    ldepSingle = stored.length === 2
    this.#rows = stored.length > 2 ? stored : stored.slice(1)
    const shown = this.#rows.slice(0, mostCards)
    clearTotal('deposit_AC_list')
    view.data().DepositAc = shown.map((row) => ({
      Accum: numberOf(row),
      availbal: row.availbal ?? '',
      acctTp: row.acctTp ?? '',
      mtrtyDt: appDay(row.mtrtyDt),
      numOfDays: String(row.numOfDays ?? ''),
    }))
    view.paint('DepositAc')
    // Numbered before the total is cut off, so that row 1 is still the first deposit's card. All
    // rows count, not just the cards shown: of 20 rows, 19 are deposits, two are named and the
    // last line says 17.
    const lines = this.#rows.map((deposit, row) => ({
      name: `${deposit.acctTp ?? ''} ${lastDigits(deposit.Accum)}${numberOf(deposit).slice(deposit.Accum.length)}`,
      amount: deposit.availbal ?? '',
      row,
    }))
    if (shown.length > 1) showTotal('deposit_AC_list', 'totaldepositRow_ul', lines.slice(1), this.#deck)
    setShown('fgp_deposit_AC_list_main', shown.length > 0)
    setShown('noDeposits', shown.length === 0)
    setShown(`secrowLastDep_ul_${mostCards - 1}`, this.#rows.length > mostCards)
    this.comeIntoSight()
  }
  comeIntoSight = (): void => this.#deck.refit()
  /**
   * A row past the end, or one without an `Accum`, gives undefined.
   */
  deposit = (row: number): DepositRow | undefined => (this.#rows[row]?.Accum ? this.#rows[row] : undefined)
}

/** The customer's loans. The tab stays while nobody knows whether there are any. */
export class LoanCards {
  readonly #deck = startDeck('fgp_loan_AC_list_ul', { wheel: true })

  paint = (): void => {
    const loans = storedLoans()
    view.data().LoansAC = (loans ?? [])
      .slice(0, mostCards)
      .map(({ loanAccNo, loanType = '', osBalance, nextInstAmt = '', odAmount, tenure }) => ({
        loanAccNo,
        loanType,
        osBalance,
        nextInstAmt,
        odAmount,
        tenure: shownPeriod(tenure),
      }))
    view.paint('LoansAC')
    setShown('fgp_loan_AC_list_main', Boolean(loans?.length))
    // While the loans are unknown, the length is undefined and not 0, so `loansUnknown` shows
    // instead.
    setShown('noLoans', loans?.length === 0)
    setShown('loansUnknown', loans === undefined)
    this.comeIntoSight()
  }
  comeIntoSight = (): void => this.#deck.refit()
}
