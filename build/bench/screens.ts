import type { Page } from 'playwright-core'
import { median, type Figure } from './figure'
import { Openings, type Opening } from './openings'

const limit = 1.7
const turns = 21
/** The first turns run code that the browser has not compiled yet. */
const warmingUp = 4

/** In milliseconds. */
interface Turn {
  readonly again: number
  readonly bare: number
}

/** Each screen that a menu opens, opened again, against inserting its finished markup; the two take turns. */
export async function* secondOpenings(page: Page, layout: string): AsyncGenerator<Figure> {
  const openings = await Openings.on(page)
  for await (const screen of openings.screens()) {
    await takeTurns(openings, screen, warmingUp)
    const times = await takeTurns(openings, screen, turns)
    if (isClose(mediansOf(times))) times.push(...(await takeTurns(openings, screen, 3 * turns)))
    const { again, bare } = mediansOf(times)
    yield {
      what: `${layout}: ${screen} opened again`,
      value: again / bare,
      unit: 'times the bare insertion',
      limit,
      note: `${again.toFixed(1)} against ${bare.toFixed(1)} ms`,
    }
  }
}

async function takeTurns(openings: Openings, screen: ScreenId, count: number): Promise<Turn[]> {
  const times: Turn[] = []
  while (times.length < count) {
    times.push({ again: timeOf(await openings.again(screen)), bare: timeOf(await openings.bare(screen)) })
    // Both take the place of a living screen.
    await openings.again(screen)
  }
  return times
}

const timeOf = (opening: Opening): number => opening.reduce((sum, { milliseconds }) => sum + milliseconds, 0)

const mediansOf = (times: readonly Turn[]): Turn => ({
  again: median(times.map(({ again }) => again)),
  bare: median(times.map(({ bare }) => bare)),
})

/** So near the limit, below it or above, a few turns leave the verdict to chance. */
const isClose = ({ again, bare }: Turn): boolean => Math.abs(again / bare - limit) < 0.2
