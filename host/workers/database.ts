import startSql, { type Database, type SqlJsStatic } from 'sql.js'
import { Shelf } from '../phone/shelf'

/** The phone's own databases. Each statement runs alone and in its turn; what it changes is kept at once. */
export interface Statement {
  readonly id: number
  readonly database: string
  readonly text: string
}
export interface Outcome {
  readonly id: number
  readonly result?: 'success' | object[]
  readonly failure?: string
}

const shelf = new Shelf(new URLSearchParams(location.search).get('shelf')!)
const databases = new Map<string, Database>()
const keyOf = (name: string): string => `database ${name}`

/** The engine is a file of the site. Where it cannot be fetched just now, the next statement tries again. */
let engine: SqlJsStatic | undefined
async function fetchEngine(): Promise<SqlJsStatic> {
  const wasmBinary = await (await fetch('sql-wasm.wasm')).arrayBuffer()
  return startSql({ wasmBinary })
}

async function open(name: string): Promise<Database> {
  engine ??= await fetchEngine()
  const database = new engine.Database(await shelf.get<Uint8Array>(keyOf(name)))
  databases.set(name, database)
  return database
}

async function run({ database: name, text }: Statement): Promise<'success' | object[]> {
  const database = databases.get(name) ?? (await open(name))
  const statement = database.prepare(text)
  const rows: object[] = []
  const answersRows = statement.getColumnNames().length > 0
  while (statement.step()) rows.push(statement.getAsObject())
  statement.free()
  if (answersRows) return rows
  await shelf.set(keyOf(name), database.export())
  return 'success'
}

let line: Promise<void> = Promise.resolve()
self.addEventListener('message', ({ data }: MessageEvent<Statement>) => {
  line = line.then(async () => {
    // oxlint-disable-next-line unicorn/require-post-message-target-origin -- a worker has no origin
    const answer = (outcome: Omit<Outcome, 'id'>): void => self.postMessage({ id: data.id, ...outcome })
    try {
      answer({ result: await run(data) })
    } catch (failure) {
      answer({ failure: String(failure) })
    }
  })
})
