/*
 * Lists the cheques that one account has registered and opens one of them in full. The account
 * comes from the customer's choice or from the order that led here, and fetch asks the bank about
 * it. A good answer is made readable, kept in the object and painted, and a clicked line is later
 * found by its position in what was kept. The painted lines and the kept cheques must therefore
 * stay in the same order.
 */
import { askTable, readFields, readList, readPaise, type ReplyList, rowOf, say, setShown, soughtOrder } from '#core'
import type { Answer } from '#morvane'
import { ownAccountsFirst } from '../../shared/accounts/own'
import { Questions } from '../../shared/controls/kit'
import { paintList } from '../../shared/controls/parts'
import { tellProblems } from '../../shared/orders/kit'
import { AccountChoice, RequestView } from '../../shared/requests/kit'
import { rupees } from '../../shared/money/rupees'
import { mandatory } from '../fields'
import { backToPositivePay, forgetEdit } from './positive-pay-exit'
import { convertTimestampToDateString } from './positive-pay-records'

type Registered = Readonly<Record<string, string>>
declare global {
  interface BankInterfaces {
    viewPositivePay_Query: {
      request: { tbPositivePay: { accountNumber: string } }
      reply: { readonly tbPositivePay?: ReplyList<Registered> }
    }
  }
}

type Listed = Answer<BankInterfaces['viewPositivePay_Query']['reply']>

/**
 * Makes one cheque ready to be read and leaves its other fields alone. An amount that cannot be
 * read is shown as empty text, not as zero.
 */
function shown(cheque: Registered): Registered {
  const amount = readPaise(cheque.chequeAmt)
  return {
    ...cheque,
    chequeAmt: amount === undefined ? '' : rupees(amount),
    creationTs: convertTimestampToDateString(cheque.creationTs ?? ''),
  }
}

/** The cheques of one account that are registered for positive pay, and one of them in full. */
export class RegisteredCheques {
  readonly accounts = new AccountChoice('accountno', {})
  readonly #view = new RequestView({ form: 'positivePayChoice_main_div', done: 'positivePayView_main_div' })
  readonly #questions = new Questions('accountno')
  readonly #sought = soughtOrder('UIUX_ViewPositivePay')
  #cheques: readonly Registered[] = []

  constructor() {
    // Clears a change handed over earlier. Otherwise the form of positive pay, opened next, would
    // still find "EDIT" and take up the old cheque.
    forgetEdit()
    this.accounts.show(ownAccountsFirst())
    this.accounts.preset(this.#sought?.account)
  }

  /** Who comes from the announcement of a cheque sees at once what the bank lists. */
  seek(): void {
    if (this.#sought) void this.fetch()
  }

  /** Each line of a list names its account. That there is none is said of the last account alone. */
  async choose(row: Element): Promise<void> {
    setShown('noPositivePayData_main_div', false)
    await this.accounts.take(row)
  }

  async fetch(): Promise<void> {
    const accountNumber = this.accounts.chosen?.acctId
    // With no account chosen, nothing is asked and the opener of the account list is marked as
    // missing.
    if (!accountNumber) return tellProblems(mandatory({ accountno_opener: accountNumber }))
    const options = { reply: 'viewPositivePay_Res', paint: true, async: true }
    const answer = await this.#questions.ask(() =>
      askTable('tbPositivePay', 'viewPositivePay_Query', { tbPositivePay: { accountNumber } }, options),
    )
    if (answer) await this.#fetchPositivePayDataCB(answer)
  }

  async #fetchPositivePayDataCB({ status, errors, body }: Listed): Promise<void> {
    const code = errors[0]?.errorCode
    // Success covers an account without cheques as well; #list tells that case in the page,
    // without a message.
    if (status === 'success') return this.#list(readList(body?.tbPositivePay))
    await say(code === 'INVALIDCUSTOMER' ? 'ERR_ACCOUNTNOTVALID' : 'ERR_POSPAYFAILURE')
    // Looked at after the message has been awaited, as the customer may have left the page in the
    // meantime.
    if (this.#view.isOpen) backToPositivePay('VIEWPOSPAY')
  }

  show(row: Element): void {
    // Needs no further formatting, since the kept cheques already hold the readable amount and
    // time.
    this.#view.describe(this.#cheques[rowOf(row)]!)
    this.#view.show(this.#view.places.done)
  }

  /** From a cheque to the list, from there out. */
  back(): void {
    if (this.#view.isAt('form')) return backToPositivePay('VIEWPOSPAY')
    this.#view.describe({})
    this.#view.show(this.#view.places.form)
  }

  #list(cheques: readonly Registered[]): void {
    const isEmpty = cheques.length === 0
    // Replaces the whole array before painting, so lines and positions change together. The list
    // and the note that there is none are then shown in turn, never both.
    this.#cheques = cheques.map((cheque) => shown(readFields(cheque)))
    paintList('positivePay', this.#cheques)
    setShown('positivePayList_main_div', !isEmpty)
    setShown('noPositivePayData_main_div', isEmpty)
  }
}
