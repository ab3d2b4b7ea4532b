/*
 * Keeps track of which deposits the customer has ticked and mirrors that in the painted list.
 * Ticks are stored as row positions, so #deposits, the rows on the page and #ticked must all
 * follow the same order. A click and an account number from elsewhere both end in #toggle, which
 * asks whether the deposit may be declared before it changes anything.
 */
import { type DepositRow, messageText, rowOf, say, whileBusy } from '#core'
import { showAwaited } from '../shared/controls/kit'
import { byId, paintList } from '../shared/controls/parts'
import { depositKey, numberOf } from '../shared/deposits/chosen'
import { gateRefusal } from '../shared/deposits/gate'
import { serviceStatus } from './look-ups'

/** Why this deposit cannot be declared by this customer. */
async function refusalOf(deposit: DepositRow): Promise<string | undefined> {
  const status = await whileBusy(serviceStatus)
  // Without a status the answer is a refusal too; undefined means that the deposit may be
  // declared.
  if (status !== 'Disallowed') return status ? undefined : messageText('POPMSG_ID_362')
  return gateRefusal(depositKey(deposit))
}

/** The deposits that a form is for, in the order in which they were ticked. */
export class DepositChoice {
  readonly #list = byId('fgp_depositList_ul')
  readonly #ticked = new Set<number>()
  #deposits: readonly DepositRow[] = []

  /** Deposits under one number are declared together. */
  get accounts(): string[] {
    // The Set drops repeats but keeps the first position: ticked rows with numbers A, B, A give A,
    // B.
    return [...new Set([...this.#ticked].map((at) => this.#deposits[at]!.Accum.trim()))]
  }

  show(deposits: readonly DepositRow[]): void {
    this.#deposits = deposits
    paintList(
      'depositList',
      deposits.map((row) => ({ ...row, Accum: numberOf(row) })),
    )
    showAwaited('depositsAwaited', 'ready')
  }

  toggle(box: Element): Promise<void> {
    return this.#toggle(rowOf(box))
  }

  async tick(account: string): Promise<void> {
    const at = this.#deposits.findIndex(({ Accum }) => Accum === account)
    if (at >= 0) await this.#toggle(at)
  }

  async #toggle(at: number): Promise<void> {
    const refusal = await refusalOf(this.#deposits[at]!)
    // The list may have left the page during the wait.
    if (!this.#list.isConnected) return
    if (refusal !== undefined) void say('BA-COM-ERROR', refusal)
    else if (!this.#ticked.delete(at)) this.#ticked.add(at)
    const row = byId(`fgp_depositList_row_${at}`)
    row.classList.toggle('active', this.#ticked.has(at))
    // The browser has already flipped a clicked box, so a refusal must set it back from #ticked.
    row.querySelector('input')!.checked = this.#ticked.has(at)
  }
}
