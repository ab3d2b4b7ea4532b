import { answeredBy, fingerprintTable, keepCredential, rowsIn, say, sendStatement, type TableAnswer } from '#core'
import { answeredInTime } from '#morvane'

/** The operations that the container calls with its answers: for success, and for failure. */
interface AnswerNames {
  readonly table: readonly [string, string]
  readonly store: readonly [string, string]
}
const patience = 2000

/** Fingerprint login signs in with the MPIN that the phone keeps, so a new MPIN has to take its place. */
export class FingerprintCredential {
  /** For the screen's table. */
  readonly ops: Readonly<Record<string, (answer: TableAnswer) => void>>
  #sealed = ''
  #settle: (isInStep: boolean) => void = () => {}

  /** `flags` go to the secure store beside those of this kind of phone. */
  constructor(
    private readonly names: AnswerNames,
    private readonly flags: object = {},
  ) {
    const { table, store } = names
    this.ops = {
      [table[0]]: (answer) => (rowsIn(answer).length ? this.#keepSealed() : this.#settle(true)),
      // A phone that never had fingerprint login has no table either.
      [table[1]]: () => this.#settle(true),
      [store[0]]: () => this.#settle(true),
      [store[1]]: () => this.#settle(false),
    }
  }

  /**
   * Starts at once. Hands back what the way out awaits: a phone that has not kept the new MPIN would have every
   * fingerprint counted as a wrong one, so fingerprint login is switched off and the customer is told.
   */
  refresh(mpin: string): () => Promise<void> {
    return this.#replaceBy(morvane.app.getPass(mpin))
  }

  /** Nobody knows which MPIN holds, so the phone can keep neither. */
  doubt(): () => Promise<void> {
    return this.#replaceBy('')
  }

  #replaceBy(sealed: string): () => Promise<void> {
    this.#sealed = sealed
    const inStep = new Promise<boolean>((resolve) => (this.#settle = resolve)).then((isInStep) => {
      this.#sealed = ''
      if (!isInStep) morvane.app.regdeleteSqliteFPTtable()
      return isInStep
    })
    sendStatement(fingerprintTable.read, answeredBy(...this.names.table))
    return async () => {
      if (!(await answeredInTime(inStep, true, patience))) await say('FPT_NOT_REFRESHED')
    }
  }

  #keepSealed(): void {
    if (!this.#sealed) return this.#settle(false)
    const credential = { userId: morvane.plugin.deviceId(), password: this.#sealed, ...this.flags }
    keepCredential(credential, false, answeredBy(...this.names.store))
  }
}
