import { formatPaise, onceBalanceIsIn, outdateBalances, renewBalances, say, setShown, usualFactor } from '#core'
import { focusFirstRefused, guard } from '#morvane'
import { heldIn, holderName } from '../accounts/own'
import { writeLines } from '../controls/facts'
import { byId } from '../controls/parts'
import { rupees } from '../money/rupees'
import type { Ending } from '../orders/contract'
import { tell } from '../orders/notice'
import { offerSignOff } from '../orders/offer'
import { PendingOrder } from '../orders/pending-order'
import type { LineIds, Payment, PaymentRules, PaymentStep } from './contract'
import type { PayingAccount } from './paying-account'
import { showPaymentStep, showSigning, writeSides } from './steps'

const usualIds: LineIds = {
  amount: 'summ_amount',
  payer: 'fromacc_name',
  from: 'fromacc_num',
  name: 'summ_operator',
  number: 'toacc_num',
  reference: 'txnid_no',
  balanceAfter: 'Bal_Trxn',
}

/**
 * One opening of a payment page, from its summary to its end. The screen brings the form, and makes this at its load:
 *
 *     const from = await account.check()
 *     if (from) await payment.review({ from, …whatever was entered })
 *     await payment.confirm()
 */
export class PaymentFlow<Entry, Order extends Payment> {
  readonly #page: HTMLElement
  readonly #pending: PendingOrder<Entry, Order>
  #step: PaymentStep = 'details'

  constructor(
    readonly rules: PaymentRules<Entry, Order>,
    readonly account: PayingAccount,
  ) {
    const { check, freeze, judge, listedIn, places, signOff, titles, coveredAt } = rules
    this.#page = byId(places?.summary ?? 'summaryrow_main_div')
    this.#pending = new PendingOrder({
      check,
      freeze: async (entry) => {
        const order = await freeze(entry)
        return order && (!coveredAt || (await account.covers(order, coveredAt))) ? order : undefined
      },
      judge,
      signOff: (order) => ({
        ...signOff(order),
        ...(rules.otpOnly && { factor: () => 'otp' }),
        opened: (factor) => showSigning(factor === 'otp' ? titles.otp : 'LIT_Summary', places),
      }),
      whereabouts: ({ from, amount, to }) => ({
        screen: listedIn,
        account: from.foracid,
        lines: [{ amount, payees: [to.listedAs] }],
        to: `${to.name} ${to.number}`,
      }),
      refresh: ({ from }) => outdateBalances('order', from.foracid),
    })
  }

  get step(): PaymentStep {
    return this.#step
  }

  /** The summary's order can be signed off. */
  get isReady(): boolean {
    return this.#pending.order !== undefined
  }

  /** Shows the summary of what was entered. Otherwise the customer has been told what is wrong with it. */
  async review(entry: Entry): Promise<Order | undefined> {
    const order = await this.#pending.prepare(entry, (prepared) => this.#page.isConnected && this.#summarise(prepared))
    return this.#page.isConnected ? order : undefined
  }

  #summarise(order: Order): void {
    const { ids = usualIds } = this.rules
    writeLines({
      [ids.amount]: formatPaise(order.amount),
      [ids.payer]: holderName(order.from.foracid),
      [ids.from]: order.from.foracid,
      [ids.name]: order.to.name,
      [ids.number]: order.to.number,
      ...this.rules.lines?.(order),
    })
    const compare = (): void => setShown('aboveBalance', order.amount > heldIn(order.from.foracid))
    compare()
    void renewBalances({ paint: compare })
    offerSignOff(this.rules.otpOnly ? 'otp' : usualFactor())
    this.#show('summary')
  }

  /** Back to a step before the summary: its order is gone. */
  edit(step: 'choice' | 'details' = 'details'): void {
    this.#pending.drop()
    this.#show(step)
  }

  /** Has the order of the summary signed off, and shows how it ended. */
  async confirm(): Promise<void> {
    // An entry on the summary itself was refused.
    if (!this.isReady) return focusFirstRefused()
    const ending = await this.#pending.confirm()
    if (!ending) return
    if (ending.outcome === 'accepted')
      guard('Log of a payment', () => this.rules.log?.(ending.order, ending.reference, ending.reply))
    const { scheduled, leave } = this.rules
    if (ending.outcome === 'scheduled' && scheduled) {
      await tell(scheduled)
      return this.#page.isConnected ? leave() : undefined
    }
    if (this.#page.isConnected) return this.#end(ending)
    // Whoever has gone on meanwhile would pay again, did nobody tell them.
    if (ending.outcome === 'accepted') void say('PAID-MEANWHILE', formatPaise(ending.order.amount), ending.reference)
  }

  #end(ending: Ending<Order>): void {
    if (ending.outcome === 'accepted') {
      const { order, reference, reply } = ending
      const { ids = usualIds } = this.rules
      this.#conclude('receipt', order)
      this.rules.completeReceipt?.(reply)
      const writeBalance = (balance: string): void => writeLines({ [ids.balanceAfter]: balance })
      writeLines({ [ids.reference]: reference })
      writeBalance(this.account.balanceAfter(order.from, order.amount))
      return onceBalanceIsIn(order.from.foracid, this.#page, (balance) => writeBalance(rupees(balance)))
    }
    if (ending.outcome === 'unknown' || ending.outcome === 'scheduled') return this.#conclude('unknown', ending.order)
    if (ending.outcome === 'refused' && this.rules.endsSession?.includes(ending.code ?? ''))
      return morvane.app.logoutVAPT()
    if (ending.outcome === 'refused' && ending.leave) return this.rules.leave()
    // What the partner has refused is not offered again: the form stands as it was, with the accounts as they are now.
    if (ending.outcome === 'refused' && ending.reply) {
      this.edit()
      outdateBalances('refusal')
      return this.account.renew()
    }
    if (this.#step === 'summary') this.#show('summary')
  }

  #conclude(step: 'receipt' | 'unknown', order: Order): void {
    writeSides(step, order)
    this.#show(step)
  }

  #show(step: PaymentStep): void {
    this.#step = step
    const { details } = this.rules.titles
    const titles = { summary: 'LIT_Summary', receipt: 'LIT_DISP_MSG_SUCCESS', unknown: 'LIT_TRANSFER_UNKNOWN' }
    showPaymentStep(step, { ...titles, choice: details, details }[step], this.rules.places)
  }
}
