/** What the device's database answers: "success" to a change, or the rows that were read. */
export interface TableAnswer {
  readonly sqlResult?: 'success' | readonly Readonly<Record<string, unknown>>[]
}

/**
 * Each sends one statement; the operations `<name>Success` and `<name>Fail` take its answer and start the next step.
 */
type Statement =
  /** Switches fingerprint login off: the rows go, then whatever is left is marked. */
  | 'deleteSqliteFPTtable'
  | 'cancelcredentialsecurely'
  /** The same without a word, after a new registration on this device. */
  | 'regdeleteSqliteFPTtable'
  | 'regcancelcredentialsecurely'
  /** Keeps one row of contact details, those of the customer who signed in last. */
  | 'checkUsertable'
  | 'deleteSqliteUsertable'
  | 'createSqliteUsertable'
  /** Takes the contact details of that customer into the context, before anybody has signed in. */
  | 'fetchUsertable'

interface TableOps
  extends
    Record<Statement, () => void>,
    Record<`${Statement}Success`, (answer: TableAnswer) => void>,
    Record<`${Statement}Fail`, (reply?: object) => void> {
  /** The customer has read that fingerprint login is off. */
  cancelcredentialsecurelySuccessCB: () => void
  /** Writes the row of contact details. */
  existUserTableSuccess: () => void
  InsertUserSuccessCB: (answer?: object) => void
  /** Answers to a credential that was emptied. */
  credentialEmptied: (reply?: object) => void

  createDBTableTable: () => void
  upsert: (elementId: string, payload: string) => void
  sqlSuccess: (answer?: object) => void
  sqlFail: (reply?: object) => void
}
declare global {
  interface MorvaneApp extends TableOps {}
}
