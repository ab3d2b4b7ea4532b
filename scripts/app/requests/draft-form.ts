import { type AccountRecord, askList, type Paise, readPaise, setShown, setText } from '#core'
import { showFieldError } from '#morvane'
import { Picker, Questions } from '../shared/controls/kit'
import { addressOnRecord } from '../shared/details/address'
import { rupees } from '../shared/money/rupees'
import type { DraftEntry } from './draft-rules'

/** What a draft needs beside its account. */
export class DraftForm {
  readonly branches = new Picker<{ readonly branch: string }>('DDPayableLocation')
  readonly #questions = new Questions('DDPayableLocation')
  #available: Paise | undefined

  get entry(): DraftEntry {
    const { getElemValue } = morvane.data
    return {
      typed: getElemValue('DDAmount'),
      payee: getElemValue('FavBenefiName'),
      branch: this.branches.chosen?.branch ?? '',
      address: addressOnRecord(),
      available: this.#available,
    }
  }

  async listBranches(): Promise<void> {
    this.branches.wait()
    const answer = await this.#questions.ask(() => askList('getBranchName'))
    if (answer?.status === 'success')
      this.branches.show(answer.rows.map(({ BRN_NAME, AREA }) => ({ branch: `${BRN_NAME}-${AREA}` })))
    else if (answer) this.branches.fail()
  }

  follow(account: AccountRecord | undefined): void {
    this.#available = readPaise(account?.avlBal)
    if (this.#available !== undefined) setText('draftBalance', rupees(this.#available))
    setShown('draftBalanceLine', this.#available !== undefined)
    // "Not enough money" was said of the other account.
    showFieldError('DDAmount', '')
  }
}
