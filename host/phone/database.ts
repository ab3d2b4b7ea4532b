import { operation, Refusal } from '../common/answer'
import type { AndroidBridge } from '../contract'
import type { Outcome, Statement } from '../workers/database'
import type { Phone } from './state'

/** Both names mean the messages that the phone keeps: one writes what the other reads. */
const sameDatabase: Readonly<Record<string, string>> = { notificationDB: 'APPSDB' }

export type RunSql = (database: string, text: string) => Promise<NonNullable<Outcome['result']>>

export function runSql(phone: Phone, shelf: string): RunSql {
  let worker: Worker | undefined
  let statements = 0
  const waiting = new Map<number, (outcome: Outcome) => void>()
  const start = (): Worker => {
    const started = new Worker(`../host/workers/database.js?shelf=${encodeURIComponent(shelf)}`)
    started.addEventListener('message', ({ data }: MessageEvent<Outcome>) => {
      waiting.get(data.id)?.(data)
      waiting.delete(data.id)
    })
    // Without a network its script does not come. Nobody is left waiting, and the next statement tries again.
    started.addEventListener('error', () => {
      worker = undefined
      for (const [id, answer] of waiting) answer({ id, failure: 'The database cannot be opened' })
      waiting.clear()
    })
    return started
  }
  return async (name, text) => {
    if (phone.state.database === 'fails') throw sqlRefusal('The database cannot be opened')
    const statement: Statement = { id: (statements += 1), database: sameDatabase[name] ?? name, text }
    const outcome = await new Promise<Outcome>((resolve) => {
      waiting.set(statement.id, resolve)
      // oxlint-disable-next-line unicorn/require-post-message-target-origin -- a worker has no origin
      ;(worker ??= start()).postMessage(statement)
    })
    if (!outcome.result) throw sqlRefusal(outcome.failure ?? '')
    return outcome.result
  }
}
const sqlRefusal = (errorMessage: string): Refusal => new Refusal({ errorCode: 'MRV-CNT-206', errorMessage })

export const database = (run: RunSql): Partial<AndroidBridge> => ({
  storagePlugin: operation(async ({ databaseName, executeQuery }) => ({
    sqlResult: await run(String(databaseName), String(executeQuery)),
  })),
})
