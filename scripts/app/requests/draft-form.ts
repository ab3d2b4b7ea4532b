import { type AccountRecord, Alone, askList, setShown, setText } from '#core'
import { showFieldError } from '#morvane'
import { ownAccount } from '../shared/accounts/own'
import { Picker, Questions } from '../shared/controls/kit'
import { addressOnRecord } from '../shared/details/address'
import { availableRupees } from '../shared/money/rupees'
import { settleBalance } from '../shared/orders/debit'
import { type DraftEntry, neededFor } from './draft-rules'

/** What a draft needs beside its account. */
export class DraftForm {
  readonly branches = new Picker<{ readonly branch: string }>('DDPayableLocation')
  readonly #questions = new Questions('DDPayableLocation')
  readonly #alone = new Alone()
  #account = ''

  get entry(): DraftEntry {
    const { getElemValue } = morvane.data
    return {
      typed: getElemValue('DDAmount'),
      payee: getElemValue('FavBenefiName'),
      branch: this.branches.chosen?.branch ?? '',
      address: addressOnRecord(),
    }
  }

  async listBranches(): Promise<void> {
    this.branches.wait()
    const answer = await this.#questions.askBeside(() => askList('getBranchName'))
    if (answer?.status === 'success')
      this.branches.show(answer.rows.map(({ BRN_NAME, AREA }) => ({ branch: `${BRN_NAME}-${AREA}` })))
    else if (answer) this.branches.fail()
  }

  follow(account: AccountRecord | undefined): void {
    this.#account = account?.acctId ?? ''
    this.#showBalance()
    // "Not enough money" was said of the other account.
    showFieldError('DDAmount', '')
  }

  /** Before the check: money may have come in for this draft. A second press finds the first at it, and ends here. */
  settle = (): Promise<boolean | undefined> =>
    this.#alone.run(async () => {
      await settleBalance(this.#account, neededFor(this.entry), () => this.#showBalance())
      return true
    })

  #showBalance(): void {
    const account = ownAccount(this.#account)
    const balance = account ? availableRupees(account) : ''
    setText('draftBalance', balance)
    setShown('draftBalanceLine', balance !== '')
  }
}
