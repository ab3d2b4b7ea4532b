import type { Page } from 'playwright-core'
import { median, type Figure } from './figure'
import { Openings } from './openings'

/** Times what the browser alone takes. */
const openingLimit = 1.7
/**
 * These two count what the browser alone takes for the home, the largest page (7 ms on a quiet machine): in milliseconds
 * they would follow the machine and its load. The first is what a screen may take on top when it asks the bank as it
 * opens: it writes and logs its requests, and takes the busy overlay, however small its markup. The second is for all
 * the answers: what they take follows from what comes, a list or a notice, not from the page around it.
 */
const asking = 0.15
const answersLimit = 1

const turns = 11
/** The first turns run code that the browser has not compiled yet. */
const warmingUp = 3

/** In milliseconds. */
interface Turn {
  readonly opening: number
  readonly answers: number
  readonly bare: number
}

/**
 * Each screen that a menu opens, opened again, against the browser's own part in that; the two take turns. Taking in the
 * bank's answers is a figure of its own: each paints the page anew, while the finished markup is inserted once.
 */
export async function* secondOpenings(page: Page, layout: string): AsyncGenerator<Figure> {
  const openings = await Openings.on(page)
  let home = 0
  for await (const screen of openings.screens()) {
    await takeTurns(openings, screen, warmingUp)
    const times = await takeTurns(openings, screen, turns)
    // The first is the home itself.
    home ||= typical(times, 'bare')
    if (!figuresOf(times, home).every(isClearlyKept)) times.push(...(await takeTurns(openings, screen, 2 * turns)))
    for (const figure of figuresOf(times, home)) yield { ...figure, what: `${layout}: ${screen} ${figure.what}` }
  }
}

async function takeTurns(openings: Openings, screen: ScreenId, count: number): Promise<Turn[]> {
  const times: Turn[] = []
  while (times.length < count) {
    const [opening, ...answers] = await openings.again(screen)
    const [bare] = await openings.bare(screen)
    times.push({
      opening: opening.milliseconds,
      answers: answers.reduce((sum, { milliseconds }) => sum + milliseconds, 0),
      bare: bare.milliseconds,
    })
    // Both take the place of a living screen.
    await openings.again(screen)
  }
  return times
}

const typical = (times: readonly Turn[], part: keyof Turn): number => median(times.map((turn) => turn[part]))

function figuresOf(times: readonly Turn[], home: number): Figure[] {
  const [opening, answers, bare] = [typical(times, 'opening'), typical(times, 'answers'), typical(times, 'bare')]
  const opened: Figure = {
    what: 'opened again',
    value: opening / bare,
    unit: 'times the browser alone',
    limit: answers > 0 ? Number((openingLimit + (asking * home) / bare).toFixed(2)) : openingLimit,
    note: `${opening.toFixed(1)} against ${bare.toFixed(1)} ms`,
  }
  const given: Figure = {
    what: "given the bank's answers",
    value: answers / home,
    unit: "times the browser's part of the home",
    limit: answersLimit,
    note: `${answers.toFixed(1)} ms`,
  }
  return answers > 0 ? [opened, given] : [opened]
}

/** Near its limit, or above it, a few turns leave the verdict to chance. */
const isClearlyKept = ({ value, limit }: Figure): boolean => value < 0.9 * limit
