import type { Page } from 'playwright-core'
import { Openings } from './openings'

/** The entries to press, from the home on. */
export type Way = readonly ScreenId[]

/** To every screen that a menu opens, by the first menu that offers it. */
export async function waysFromHome(page: Page): Promise<readonly Way[]> {
  const openings = await Openings.on(page)
  const ways: Way[] = []
  for await (const screen of openings.screens()) ways.push(openings.wayTo(screen))
  await page.close()
  return ways.filter((way) => way.length)
}

const entryOf = (screen: ScreenId): string => `[data-opens="${screen}"]:not(li.dispnonecustom)`

/**
 * Brings an entry into view: it may lie in a closed panel, group or tab, or further down. False: the customer sees it
 * only after another choice.
 */
export const uncover = (page: Page, screen: ScreenId): Promise<boolean> =>
  page.evaluate((entry) => {
    const folds = '.services, .menu-group > ul, .tabcontent'
    const places = [...document.querySelectorAll<HTMLElement>(entry)]
    const place = places.find((offered) => offered.checkVisibility()) ?? places.find((hidden) => hidden.closest(folds))
    const fold = place?.checkVisibility() ? undefined : place?.closest(folds)
    if (fold?.matches('.services')) document.querySelector<HTMLElement>('#header [data-on-click*=fn_modal]')!.click()
    else if (fold?.matches('ul')) document.querySelector<HTMLElement>(`[aria-controls="${fold.id}"]`)!.click()
    else if (fold) {
      const at = [...fold.parentElement!.querySelectorAll(':scope > .tabcontent')].indexOf(fold)
      fold.parentElement!.querySelectorAll<HTMLElement>(':scope > .tabs > li')[at]?.click()
    }
    place?.scrollIntoView({ block: 'nearest' })
    return place?.checkVisibility() === true
  }, entryOf(screen))

/** Presses one that can be seen, if there is one. */
export const pressEntry = (page: Page, screen: ScreenId): Promise<void> =>
  page.evaluate((entry) => {
    const places = [...document.querySelectorAll<HTMLElement>(entry)]
    const place = places.find((offered) => offered.checkVisibility()) ?? places[0]
    const button = place?.matches('button') ? place : (place?.querySelector('button') ?? place)
    button?.click()
  }, entryOf(screen))

/** The menu of the cards wants one chosen. */
async function chooseAndPress(page: Page, screen: ScreenId): Promise<void> {
  await page.evaluate(() => {
    morvaneKit.dropMessages()
    const choices = [...document.querySelectorAll<HTMLElement>('[type=radio]')]
    choices.find((choice) => choice.checkVisibility())?.click()
  })
  await pressEntry(page, screen)
}

/** A deposit's menu opens from the home only for a deposit that is shown there. */
const launch = (page: Page, screen: ScreenId): Promise<void> =>
  page.evaluate((screen) => morvane.util.launchScreen(screen), screen)

/** Each is tried where the one before has not opened the screen. */
export const openers = [pressEntry, chooseAndPress, launch] as const
