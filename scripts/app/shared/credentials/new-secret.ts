import { readFailure } from '#core'
import { focusFirstRefused, saysItself, type ServerError, showFieldError, showFieldMissing } from '#morvane'
import { inputOf } from '../controls/parts'
import { sentenceOf } from '../orders/notice'
import type { SecretEntry, SecretPart, SecretRefusal, SecretRules, Told } from './contract'
import { secretFault } from './secret-checks'
import { inWords, tell } from './tell'

/** They guide, and hold nothing back: the bank judges a password. */
const marks = { txtPass1: /^.{8}/s, txtPass2: /\d/, txtPass3: /[ -/:-@[-`{-~]/, txtPass4: /[A-Z]/ }

/** The fields in which a new password or MPIN is typed. A secret is taken as typed, never trimmed. */
export class NewSecret {
  constructor(private readonly rules: SecretRules) {
    for (const field of this.#fields('wanted')) field.addEventListener('input', () => this.#mark())
  }

  /** The entry, or nothing: then the customer has been told what is wrong. */
  check(): SecretEntry | undefined {
    if (this.lacksSome()) return undefined
    const entry = { current: this.#read('current'), wanted: this.#read('wanted'), again: this.#read('again') }
    const fault = secretFault(entry, this.rules, (pin) => !morvane.app.mpinPasswordCriteriaCheck(pin))
    if (!fault) return entry
    this.#refuse(fault)
    return undefined
  }

  /** Each field that was left empty says so, where the page has a place for it. */
  lacksSome(): boolean {
    const empty = this.#parts.flatMap((part) => (this.#read(part) ? [] : this.#fields(part).slice(0, 1)))
    const ids = empty.map(({ id }) => id).filter(saysItself)
    for (const id of ids) showFieldMissing(id)
    if (ids.length) focusFirstRefused(ids)
    return ids.length > 0
  }

  /** The field of the new secret says why; where it cannot, a message does. */
  #refuse(fault: SecretRefusal): void {
    const { code, text, words: detail, empties = ['wanted', 'again'], later } = fault
    const [{ id }] = this.#fields('wanted') as [HTMLInputElement]
    const isSaidThere = saysItself(id)
    if (isSaidThere || !later) this.startAnew(empties)
    if (!isSaidThere) return void tell(fault).then(() => later && this.startAnew(empties))
    showFieldError(id, sentenceOf({ code, text, detail }))
  }

  /** Why the bank did not take it. */
  refusal(errors: readonly ServerError[], otherwise: (reason: string) => Told = inWords): Told {
    const { code, reason } = readFailure(errors)
    const { refusals } = this.rules
    return (Object.hasOwn(refusals, code) ? refusals[code]! : otherwise)(reason)
  }

  empty(parts = this.#parts): void {
    for (const field of parts.flatMap((part) => this.#fields(part))) field.value = ''
    this.#mark()
  }

  /** Empties them, and leads the customer and the on-screen keyboard to the first. */
  startAnew(parts = this.#parts): void {
    this.empty(parts)
    const fields = parts.flatMap((part) => this.#fields(part))
    const [first] = fields
    if (!first) return
    if (this.rules.marksEmptied) for (const { id } of fields) showFieldMissing(id)
    globalThis.forgotPasswordID = first.id
    first.focus()
  }

  get #parts(): readonly SecretPart[] {
    return Object.keys(this.rules.fields) as SecretPart[]
  }

  #fields(part: SecretPart): HTMLInputElement[] {
    return (this.rules.fields[part] ?? []).map(inputOf)
  }

  #read(part: SecretPart): string {
    return this.#fields(part)
      .map(({ value }) => value)
      .join('')
  }

  #mark(): void {
    const secret = this.#read('wanted')
    for (const [id, rule] of Object.entries(marks)) {
      const { classList } = document.getElementById(id) ?? {}
      classList?.toggle('txtgreen', rule.test(secret))
      classList?.toggle('txtred', !rule.test(secret))
    }
  }
}
