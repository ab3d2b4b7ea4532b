/*
 * Joins the typed challan form to the shared payment flow. A review reads the order first, stops
 * when the form yields none, and otherwise adds the challan fields from the page before the flow
 * takes over. Leaving goes through singleRules, from the back key as well as from the account
 * check.
 */
import { ownAccountsFirst } from '../../shared/accounts/own'
import { typedIn } from '../../shared/controls/parts'
import { PaymentFlow } from '../../shared/payments/kit'
import { OrderForm } from '../order-form'
import { singleRules } from './single-rules'

/** One opening of the page that pays a challan by its CPIN. */
export class SinglePayment {
  readonly form: OrderForm = new OrderForm({
    service: ['GST_PAYMENTS', 'GST_PAYMENTS-Transfers'],
    refusedIn: { choice: 'BA-COM-INFO', check: 'BA-COM-INFO' },
    remarks: 'remarks',
    accountTaken: () => void this.#validateAccountRelationShip(),
  })
  /**
   * Field initialisers run from top to bottom, so the form must stay above the flow that takes its
   * account.
   */
  readonly flow = new PaymentFlow(singleRules, this.form.account)

  async review(): Promise<void> {
    const order = await this.form.read()
    if (!order) return
    await this.flow.review({
      ...order,
      cpin: typedIn('cpin'),
      recpin: typedIn('recpin'),
      amount: typedIn('amount'),
      mobile: typedIn('mobile'),
      email: typedIn('emailId'),
    })
  }

  back(): void {
    if (this.flow.step === 'summary') this.flow.edit()
    else singleRules.leave()
  }

  /** Whoever has no other account can do nothing here. */
  async #validateAccountRelationShip(): Promise<void> {
    if ((await this.form.isRestricted(`${this.form.mode}GST`)) && ownAccountsFirst().length === 1) singleRules.leave()
  }
}
