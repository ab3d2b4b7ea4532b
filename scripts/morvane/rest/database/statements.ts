import { guard, LoneCalls } from '#morvane'
import type { SqlAnswer } from '../../../container/device-database'

/** Columns by their names in small letters: devices differ in how they spell them. */
export type Row = Readonly<Record<string, string>>
/** "S": done, no rows. "F": failed. */
export type Outcome = 'S' | 'F' | readonly object[]

export const outcomeOf = ({ sqlResult }: SqlAnswer): Outcome => (typeof sqlResult === 'string' ? 'S' : sqlResult)

const rowOf = (columns: object): Row =>
  Object.fromEntries(Object.entries(columns).map(([name, value]) => [name.toLowerCase(), String(value ?? '')]))

/** Hands a statement to the device, which answers by calling one of these two names. */
export function execute(executeQuery: string, successCallback: string, failureCallback: string): void {
  const { plugin } = morvane
  const databaseName = (plugin.retrieve('PLUGIN.OS') === 'WEBCONTAINER' && plugin.offlineDB) || 'APPSDB'
  plugin.executeSql({ id: 'templateID', databaseName, executeQuery, successCallback, failureCallback })
}

type Issue = (statement: string) => void

/** The statements of one table, one at a time: each answer reaches whoever asked. The table is created first. */
export class Statements<Action extends string> {
  #line: Promise<unknown> = Promise.resolve()
  readonly #device = new LoneCalls<Outcome>('F')
  #hasTable = false

  constructor(
    readonly creation: string,
    readonly issue: Issue,
    /** Hears the purpose of each statement as it leaves. */
    readonly announce: (action: Action) => void,
  ) {}

  /** Answers whether it was carried out. */
  async change(action: Action, statement: string): Promise<boolean> {
    return (await this.#inTurn(action, statement, this.issue)) === 'S'
  }

  /** Answers nothing when the query failed. */
  async query(action: Action, statement: string, issue = this.issue): Promise<Row[] | undefined> {
    const outcome = await this.#inTurn(action, statement, issue)
    if (outcome === 'F') return undefined
    return outcome === 'S' ? [] : outcome.map(rowOf)
  }

  complete(outcome: Outcome): void {
    this.#device.answered(outcome)
  }

  #inTurn(action: Action, statement: string, issue: Issue): Promise<Outcome> {
    const outcome = this.#line.then(async () => {
      if (!this.#hasTable) this.#hasTable = (await this.#device.ask(() => this.issue(this.creation))) === 'S'
      guard('Purpose of a statement', () => this.announce(action))
      return this.#device.ask(() => issue(statement))
    })
    this.#line = outcome
    return outcome
  }
}
