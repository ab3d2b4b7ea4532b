/*
 * Runs the nominee step: whether a nominee is wanted, copying one from the debit account, and
 * moving on. Two paths reach the `done` callback: `goOn` with a validated nomination, or the
 * form's `withoutPlaces` hook, which after a yes switches the choice to no and hands over
 * undefined. The debit account is asked for through a function at each use, so no earlier account
 * is kept here.
 */
import { messageText, setShown, whileBusy } from '#core'
import { byId } from '../shared/controls/parts'
import { yesOrNo } from '../shared/controls/yes-or-no'
import { isNonResident, type Nomination, NomineeForm } from '../shared/nominee/kit'
import type { DebitAccount } from './debit-account'
import { isNamedLikeHolder } from './rules'

const box = (id: string): HTMLInputElement => byId(id)

/** Whether there is to be a nominee, and who. */
export class NomineePage {
  readonly form = new NomineeForm({
    isHolderMinor: () => this.debit().isMinor,
    withoutPlaces: () => void this.#skipNomineeConfirmation(),
  })
  readonly #copyBox = box('replicateNominee')

  constructor(
    private readonly debit: () => DebitAccount,
    private readonly done: (nomination: Nomination | undefined) => void,
  ) {}

  get isWanted(): boolean {
    return box('fd_nominee_radio_option_yes').checked
  }

  /** Who wants none has to say that they know what that means. */
  get lacksWaiver(): boolean {
    return !this.isWanted && !box('nominee_check_cond').checked
  }

  choiceChanged(): void {
    setShown('nominee_check_condtion_sec_row_div', !this.isWanted)
  }

  async copyChanged(): Promise<void> {
    if (!this.#copyBox.checked) return this.dropCopy()
    // The box takes over the form's answer, so a copy that resolves to false unticks it again.
    this.#copyBox.checked = await this.form.copy(this.debit().record.acctId)
  }

  dropCopy(): void {
    this.#copyBox.checked = false
    this.form.dropCopy()
  }

  async goOn(): Promise<void> {
    const nomination = await this.form.nomineeValidation()
    if (!nomination) return
    const debit = this.debit()
    const detail = debit.isMinor ? await whileBusy(debit.detail) : undefined
    // Other names skip the question. After a no, `done` is not called and the name gets the focus
    // back.
    if (!isNamedLikeHolder(nomination, debit, detail) || (await this.#asks('MSG_NOM_NAME_CONF'))) this.done(nomination)
    else box('nom_name').focus()
  }

  async #skipNomineeConfirmation(): Promise<void> {
    if (!(await this.#asks(isNonResident() ? 'POPMSG_ID_473' : 'POPMSG_ID_6', 'POPMSG_ID_5'))) return
    box('fd_nominee_radio_option_no').checked = true
    this.choiceChanged()
    this.done(undefined)
  }

  #asks(...messages: string[]): Promise<boolean> {
    return yesOrNo('BA-COM-CONFIRM', messages.map(messageText).join(' '))
  }
}
