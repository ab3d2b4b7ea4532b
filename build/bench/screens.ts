import type { Page } from 'playwright-core'
import { median, type Figure } from './figure'
import { Openings } from './openings'

const turns = 21
/** The first turns run code that the browser has not compiled yet. */
const warmingUp = 4

/** Each screen that a menu opens, opened again, against inserting its finished markup; the two take turns. */
export async function* secondOpenings(page: Page, layout: string): AsyncGenerator<Figure> {
  const openings = await Openings.on(page)
  for await (const screen of openings.screens()) {
    const times: (readonly [again: number, bare: number])[] = []
    for (let turn = 0; turn < warmingUp + turns; turn += 1) {
      times.push([(await openings.again(screen)).milliseconds, (await openings.bare(screen)).milliseconds])
      // Both take the place of a living screen.
      await openings.again(screen)
    }
    const counted = times.slice(warmingUp)
    const [again, bare] = [median(counted.map(([time]) => time)), median(counted.map(([, time]) => time))]
    yield {
      what: `${layout}: ${screen} opened again`,
      value: again / bare,
      unit: 'times the bare insertion',
      limit: 1.7,
      note: `${again.toFixed(1)} against ${bare.toFixed(1)} ms`,
    }
  }
}

/** What visits to the home leave behind. */
export async function heapGrowth(page: Page): Promise<Figure> {
  const openings = await Openings.on(page)
  const heapAfter = async (launches: number): Promise<number> => {
    for (let at = 0; at < launches; at += 1) await openings.again('UIUX_DashboardHome')
    // What a page leaves running ends by itself, at its next turn.
    await page.waitForTimeout(8000)
    await openings.line.send('HeapProfiler.collectGarbage')
    return (await openings.line.send('Runtime.getHeapUsage')).usedSize
  }
  const early = await heapAfter(20)
  const late = await heapAfter(180)
  return { what: 'Heap after 200 launches', value: late / early, unit: 'times that after 20', limit: 1.1 }
}
