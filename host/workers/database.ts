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
const sql = startSql({ locateFile: () => 'sql-wasm.wasm' })
const databases = new Map<string, Promise<Database>>()
const keyOf = (name: string): string => `database ${name}`

async function load(name: string): Promise<Database> {
  const { Database }: SqlJsStatic = await sql
  return new Database(await shelf.get<Uint8Array>(keyOf(name)))
}

async function run({ database: name, text }: Statement): Promise<'success' | object[]> {
  const opening = databases.get(name) ?? load(name)
  databases.set(name, opening)
  const database = await opening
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
