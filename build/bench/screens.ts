import type { Page } from 'playwright-core'
import { median, type Figure } from './figure'
import { fixedList } from './fixed-list'
import { type Opening, Openings } from './openings'

/** In insertions of a fixed list. */
const limit = 2.5
const turns = 5
/** The first turns run code that the browser has not compiled yet. */
const warmingUp = { screen: 3, list: 12 }

/** What it takes to open each screen that a menu opens once more, with the bank's answers taken in. */
export async function* secondOpenings(page: Page, layout: string): AsyncGenerator<Figure> {
  const openings = await Openings.on(page)
  const insertList = await fixedList(page)
  const timeOfList = async (): Promise<number> =>
    timeOf(await openings.measured(() => insertList.evaluate((insert) => insert())))
  for (let turn = 0; turn < warmingUp.list; turn += 1) await timeOfList()
  const lists: number[] = []
  async function timesOf(screen: ScreenId, count: number): Promise<number[]> {
    const times: number[] = []
    while (times.length < count) {
      times.push(timeOf(await openings.again(screen)))
      lists.push(await timeOfList())
    }
    return times
  }
  for await (const screen of openings.screens()) {
    await timesOf(screen, warmingUp.screen)
    const times = await timesOf(screen, turns)
    // So near the limit, a few turns leave the verdict to chance.
    if (Math.abs(median(times) / median(lists) - limit) < 0.5) times.push(...(await timesOf(screen, 4 * turns)))
    yield {
      what: `${layout}: ${screen} opened again`,
      value: median(times) / median(lists),
      unit: 'times a fixed list',
      limit,
      note: `${median(times).toFixed(1)} against ${median(lists).toFixed(1)} ms`,
    }
  }
}

const timeOf = (opening: Opening): number => opening.reduce((sum, { milliseconds }) => sum + milliseconds, 0)
