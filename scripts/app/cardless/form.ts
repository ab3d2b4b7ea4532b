/*
 * Holds the input side of an order: the account picker, the amount, the mode and the other mobile
 * number. `offer` has to come first, as it sets the accounts that later repaints go through.
 * `read` gathers everything into one entry and leaves the judging to the checks, apart from the
 * customer's own number, which is pointed out while typing.
 */
import { type AccountRecord, isNoMobile, readMobile, type Paise, setShown, setText } from '#core'
import { showFieldError } from '#morvane'
import { accountNote, heldIn, ownAccount } from '../shared/accounts/own'
import { Picker } from '../shared/controls/kit'
import { inputOf, typedIn } from '../shared/controls/parts'
import { shownMobile } from '../shared/details/mobile'
import { markProblems } from '../shared/orders/kit'
import { type CashEntry, ownMobile } from './entry'
import { type Limits, modes } from './model'

interface Line {
  readonly acctId: string
  readonly balance: string
}

/** The fields of an order. */
export class CashForm {
  readonly picker = new Picker<Line>('withdrawalAccno')
  /**
   * Only the ids are kept; the lines are rebuilt from the current accounts at each painting, and
   * an id that no longer has an account is left out.
   */
  #accounts: readonly string[] = []

  offer(accounts: readonly AccountRecord[]): void {
    this.#accounts = accounts.map(({ acctId }) => acctId)
    this.picker.show(this.#lines())
    setText('registeredmob', shownMobile(gCustomerContext.mobile))
  }

  /** As they are now. */
  showBalances = (): void => this.picker.renew(this.#lines(), ({ acctId }) => acctId)

  #lines(): readonly Line[] {
    return this.#accounts.flatMap((acctId) => {
      const account = ownAccount(acctId)
      return account ? { acctId, balance: accountNote(account, account.netBalance ?? '') } : []
    })
  }

  takeAccount(row: Element): void {
    this.picker.take(row)
    // The message was about the former account's balance or limits.
    showFieldError('witdrawalAmt', '')
  }

  modeChanged(): void {
    setShown('MobilenumberOthers_main_div', this.#mode === modes.others)
    // Emptied on every change, so a number typed for someone else does not linger behind a hidden
    // field.
    this.empty('authorisedmob')
  }

  otherMobileEntered({ value }: HTMLInputElement): void {
    if (value === readMobile(gCustomerContext.mobile)) void markProblems([ownMobile])
  }

  empty(field: 'witdrawalAmt' | 'authorisedmob'): void {
    inputOf(field).value = ''
    showFieldError(field, '')
  }

  read(limits: Limits, today: Paise): CashEntry {
    const mobile = typedIn('authorisedmob')
    // With no line chosen the id is empty, and the missing account is reported by the check of the
    // order.
    const { acctId = '' } = this.picker.chosen ?? {}
    return {
      account: ownAccount(acctId),
      held: heldIn(acctId, 'netBalance'),
      amount: inputOf('witdrawalAmt').value,
      mode: this.#mode,
      otherMobile: isNoMobile(mobile) ? '' : mobile,
      isAgreed: inputOf('agreementCheckBox').checked,
      limits,
      today,
    }
  }

  get #mode(): string {
    // The keys of `modes` end the ids of the option buttons, the values go into the order. With no
    // button ticked the mode is '', which the check treats as a missing field.
    return Object.entries(modes).find(([way]) => inputOf(`WithdrawalmodeAccno_option_${way}`).checked)?.[1] ?? ''
  }
}
