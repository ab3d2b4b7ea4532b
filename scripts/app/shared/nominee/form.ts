import { bankTime, messageText, say, setShown, setText } from '#core'
import { markUnfit } from '#morvane'
import { byId } from '../controls/parts'
import { Questions } from '../controls/questions'
import type { Problem } from '../orders/contract'
import { markProblems, tellProblems } from '../orders/notice'
import {
  addressProblems,
  ageOf,
  contactProblems,
  guardianBirthProblems,
  landlineProblems,
  missingFields,
  nameProblems,
  needsGuardian,
  nomineeBirthProblems,
} from './checks'
import { askCountries, askRecordedNominee, askRelations } from './look-ups'
import { type Country, type Nomination, type Party, type Role } from './party'
import { type Purpose, purposes } from './purposes'
import { PartyFields } from './party-fields'

/** What the screen around the form knows and decides. */
export interface NomineeSetting {
  readonly isHolderMinor: () => boolean
  /** The address master could not be asked, as the field of the pincode says. */
  readonly withoutPlaces?: () => void
}

/** A nominee and, while that is a minor, a guardian: typed, or copied from the bank's records. */
export class NomineeForm {
  readonly nominee: PartyFields
  readonly guardian: PartyFields
  readonly #questions = new Questions('nominee_fields')
  readonly #printBox = byId<HTMLInputElement>('disp_nam_acc_stmt')
  #countries: readonly Country[] = []
  #hasLists = false
  #isCopied = false
  #hasGuardian = false
  /** Puts back what the customer has typed, while somebody of the bank's records stands in its place. */
  #typed: (() => void) | undefined

  constructor(
    readonly setting: NomineeSetting,
    private readonly purpose: Purpose = purposes.newDeposit,
  ) {
    this.nominee = new PartyFields('nominee', purpose)
    this.guardian = new PartyFields('guardian', purpose)
  }

  get countries(): readonly Country[] {
    return this.#countries
  }

  /** Fetches relations and countries unless they are in; answers whether they are. */
  async prepare(): Promise<boolean> {
    if (this.#hasLists) return true
    const [relations, countries] =
      (await this.#questions.ask(() => Promise.all([askRelations(), askCountries()]))) ?? []
    if (!relations || !countries) return false
    for (const party of [this.nominee, this.guardian]) party.offer(relations, countries)
    this.#countries = countries
    this.#hasLists = true
    return true
  }

  /** The guardian's fields count only for as long as the nominee is a minor. */
  read(): Nomination {
    const nominee = this.nominee.read()
    const isNamePrinted = this.#printBox.checked
    return { nominee, isNamePrinted, ...(needsGuardian(nominee.born) && { guardian: this.guardian.read() }) }
  }

  /** The nomination, once nothing is wrong with it or missing. */
  async nomineeValidation(): Promise<Nomination | undefined> {
    if (!this.#isCopied && !(await this.#hasPlaces())) {
      this.setting.withoutPlaces?.()
      return undefined
    }
    const nomination = this.read()
    const { nominee, guardian } = nomination
    const fields = this.#missing(nomination)
    const wrong = [...this.#problems('nominee', nominee), ...(guardian ? this.#problems('guardian', guardian) : [])]
    const problems = [
      ...wrong.filter((one) => !one.fields?.some((field) => fields.includes(field))),
      ...(fields.length ? [{ code: 'BA_COM_ERROR', text: 'ERR_FIELDS_MISSING', fields, missing: true }] : []),
    ]
    if (!problems.length && !markUnfit().length) return nomination
    this.#showGuardian()
    await tellProblems(problems)
    return undefined
  }

  /** After a change: says at once what is wrong with that field. */
  changed(role: Role, { id }: Element): void {
    const problems = this.#problems(role, this[role].read())
    void markProblems(problems.filter(({ fields }) => fields?.includes(id)).slice(0, 1))
    this.#showGuardian()
  }

  async pincodeLeft(role: Role): Promise<void> {
    if (!(await this[role].pincode.left())) this.setting.withoutPlaces?.()
  }

  /** Takes over the nominee of an account. Answers whether that is done; if not, the customer has been told why. */
  async copy(account: string, deposit = '0'): Promise<boolean> {
    const found = await this.#questions.ask(() => askRecordedNominee(account, deposit))
    if (!found) return false
    setText('nothingToCopy', found === 'none' ? messageText('MSG_NO_NOMINEE_AVAIL') : '')
    if (found === 'none') return false
    if ('failure' in found) return say('BA_COM_ERROR', found.failure).then(() => false)
    const problems = nomineeBirthProblems(found.nominee.born, this.setting.isHolderMinor())
    if (problems.length) return tellProblems(problems.map((one) => ({ ...one, fields: [] }))).then(() => false)
    this.#showRecorded(found)
    // What the bank holds in part is the customer's to complete.
    if (this.#missing(this.read()).length) await this.unlock()
    return true
  }

  /** Shows what the bank holds, locked; without it, what the customer has typed. */
  show(recorded?: Nomination): void {
    if (!recorded) return this.#showTyped()
    this.#showRecorded(recorded)
    this.#printBox.checked = recorded.isNamePrinted
  }

  /** What is on show becomes the customer's to change. */
  async unlock(): Promise<void> {
    this.#isCopied = false
    this.#printBox.disabled = false
    this.#showGuardian()
    const answered = await Promise.all([this.nominee.openRecorded(), this.guardian.openRecorded()])
    if (answered.includes(false)) this.setting.withoutPlaces?.()
  }

  /** Undoes a copy, also one that is still on its way. What the customer typed is there again. */
  dropCopy(): void {
    if (this.#hasLists) this.#questions.withdraw()
    this.#showTyped()
  }

  async #hasPlaces(): Promise<boolean> {
    return (await this.nominee.hasPlaces()) && (!this.#hasGuardian || this.guardian.hasPlaces())
  }

  #showRecorded({ nominee, guardian }: Nomination): void {
    this.#typed ??= this.#keep()
    this.#isCopied = true
    this.#printBox.disabled = true
    this.nominee.showRecorded(nominee)
    if (guardian) this.guardian.showRecorded(guardian)
    else this.guardian.empty()
    this.#showGuardian()
  }

  #keep(): () => void {
    const parties = [this.nominee.keep(), this.guardian.keep()]
    const [{ checked }, hasGuardian] = [this.#printBox, this.#hasGuardian]
    return () => {
      for (const putBack of parties) putBack()
      Object.assign(this.#printBox, { checked, disabled: false })
      this.#hasGuardian = hasGuardian
    }
  }

  #showTyped(): void {
    this.#isCopied = false
    this.#typed?.()
    this.#typed = undefined
    this.#showGuardian()
  }

  /** Of a guardian, the bank keeps no date of birth. */
  #missing({ nominee, guardian }: Nomination): string[] {
    const contact = this.purpose.needsMobile ? (['phoneCode', 'mobile'] as const) : []
    return [
      ...missingFields('nominee', nominee, undefined, contact),
      ...(guardian ? missingFields('guardian', guardian, this.#isCopied ? 'born' : undefined) : []),
    ]
  }

  #problems(role: Role, party: Party): Problem[] {
    // What the bank has on record is not for the customer to correct.
    if (this.#isCopied) return []
    const ofBirth = (): Problem[] =>
      role === 'nominee'
        ? nomineeBirthProblems(party.born, this.setting.isHolderMinor())
        : guardianBirthProblems(party.born, bankTime(), this.purpose.youngGuardian)
    return [
      ...nameProblems(role, party, this[role].recorded, this.purpose.names),
      ...(party.born ? ofBirth() : []),
      ...contactProblems(role, party),
      ...landlineProblems(role, party),
      ...addressProblems(role, party, this[role].recorded),
    ]
  }

  /** A guardian is named for one nominee: another child does not inherit theirs. */
  #showGuardian(): void {
    const { born } = this.nominee.read()
    const [age, isMinor] = [ageOf(born), needsGuardian(born)]
    if (isMinor && !this.#hasGuardian && !this.#isCopied) this.guardian.empty()
    if (age !== undefined) this.#hasGuardian = isMinor
    setText('age', String(age ?? ''))
    setShown('guardian_row_main_div', isMinor)
    setShown('guard_dob_ctrl_grp_div', !this.#isCopied)
  }
}
