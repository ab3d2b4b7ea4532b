import type { CDPSession, Page } from 'playwright-core'
import type { Figure } from './figure'
import { Openings } from './openings'

const wanted = 1000
/** By then every script has run, and every list that is fetched once is there. */
const earlyRounds = 3
const limits = { heap: 1.1, elements: 1.01, listeners: 1.01 }

/** What openings of all the screens that a menu opens leave behind. Both looks are taken at the home. */
export async function* leftBehind(page: Page, layout: string): AsyncGenerator<Figure> {
  const openings = await Openings.on(page)
  const screens: ScreenId[] = []
  for await (const screen of openings.screens()) screens.push(screen)

  async function after(rounds: number): Promise<typeof limits> {
    for (let round = 0; round < rounds; round += 1) for (const screen of screens) await openings.visit(screen)
    await openings.visit(screens[0]!)
    // What a page leaves running ends by itself, at its next turn.
    await page.waitForTimeout(8000)
    await openings.line.send('HeapProfiler.collectGarbage')
    const { nodes, jsEventListeners } = await openings.line.send('Memory.getDOMCounters')
    return { heap: await dataOnHeap(openings.line), elements: nodes, listeners: jsEventListeners }
  }
  const rounds = Math.ceil(wanted / screens.length)
  const early = await after(earlyRounds)
  const late = await after(rounds)
  for (const [what, limit] of Object.entries(limits) as [keyof typeof limits, number][]) {
    yield {
      what: `${layout}: ${what} after ${rounds * screens.length} more openings of ${screens.length} screens`,
      value: late[what] / early[what],
      unit: 'times as much',
      limit,
      note: `${late[what]} against ${early[what]}${what === 'heap' ? ' KB' : ''}`,
    }
  }
}

interface Snapshot {
  readonly snapshot: { readonly meta: { readonly node_fields: string[]; readonly node_types: [string[]] } }
  readonly nodes: readonly number[]
}

/**
 * In KB: what the scripts hold. Machine code is left out: the browser compiles a function once it has run often enough,
 * which adds 6 MB over these openings. So are the browser's own objects, which the two counters stand for.
 */
async function dataOnHeap(line: CDPSession): Promise<number> {
  const chunks: string[] = []
  const take = ({ chunk }: { chunk: string }): unknown => chunks.push(chunk)
  line.on('HeapProfiler.addHeapSnapshotChunk', take)
  await line.send('HeapProfiler.takeHeapSnapshot')
  line.off('HeapProfiler.addHeapSnapshotChunk', take)
  const { snapshot, nodes } = JSON.parse(chunks.join('')) as Snapshot
  const { node_fields: fields, node_types: types } = snapshot.meta
  const [type, size] = [fields.indexOf('type'), fields.indexOf('self_size')]
  let bytes = 0
  for (let at = 0; at < nodes.length; at += fields.length)
    if (!['code', 'native'].includes(types[0][nodes[at + type]!]!)) bytes += nodes[at + size]!
  return Math.round(bytes / 1000)
}
