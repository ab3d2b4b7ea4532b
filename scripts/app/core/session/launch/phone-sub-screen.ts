/*
 * Launches phone sub-screens and keeps what surrounds them in step: the slide-out menu, the title
 * and the header icons. launchSubScreen looks up how a screen arrives in a table, loads it, and
 * then sets title and header accordingly; removeslideMenu and setPseudoTitle are called through
 * morvane.app.
 */
import { callHook } from '#morvane'

/** The bank's own launchers: they close the slide-out menu, and a phone sub-screen gets its title and its icons. */
const menu = 'moremenu_navbar_navbar_div'
/**
 * A current screen without any layout counts as a phone here, too.
 */
const isPhone = (): boolean => morvane.util.getLayout(morvane.data.scrid) !== 'IB'

export function removeslideMenu(button: string): void {
  document.getElementById(menu)?.classList.remove('cbp-spmenu-open')
  document.getElementById(button)?.classList.remove('active')
}

export const launchAniscr: HalvernApp['launchAniscr'] = (screen, animation) => {
  document.getElementById(menu)?.classList.remove('cbp-spmenu-open')
  morvane.util.launchScreen(screen, animation)
}

export function setPseudoTitle(literal: string): void {
  morvane.data.setElemValue(
    'pseudoheaderTitle',
    morvane.data.lits?.[literal]?.Description ?? `No lit code for${literal}`,
  )
}

interface Arrival {
  /**
   * Left out, the header stays as it is, which is how BA_STARTUP arrives.
   */
  readonly animation: number
  /** Whether the header shows the menu icon and the logo, or the way back and the title. */
  readonly home?: boolean
  readonly closesMenu: 'before' | 'after' | 'never'
  readonly labels: boolean
}
const other: Arrival = { animation: 16, home: false, closesMenu: 'after', labels: true }
const arrivals: Record<string, Arrival> = {
  BA_DashboardLanding: { ...other, animation: 35, closesMenu: 'before' },
  BA_LandingPage: { animation: 16, home: true, closesMenu: 'after', labels: false },
  BA_STARTUP: { animation: 16, closesMenu: 'never', labels: true },
}

/**
 * A screen that the table lacks arrives like "other". BA_DashboardLanding, for example, closes the
 * menu first, loads with animation 35, takes the title LIT_BA_DashboardLanding, and shows the way
 * back instead of the logo.
 */
export function launchSubScreen(screen: string, title = `LIT_${screen}`): void {
  const { animation, home, closesMenu, labels } = arrivals[screen] ?? other
  // Read once before the launch, so that the steps after it follow the page from which the launch
  // started.
  const phone = isPhone()
  if (phone && closesMenu === 'before') morvane.app.removeslideMenu('morebutton')
  morvane.util.launchSubScreen(screen as ScreenId, gSubscreenDiv, animation)
  guiutils.readjustHeight()
  morvane.app.setPseudoTitle(title)
  if (home !== undefined) setHeader(home)
  if (phone && labels) setTimeout(() => callHook('invokeFloatingLabel'), 500)
  if (phone && closesMenu !== 'never') morvane.app.removeslideMenu('morebutton')
}

/**
 * Menu icon and logo are always the opposite of back icon and title. The whole heading around the
 * title is hidden, or the title alone where no heading encloses it; elements that the page lacks
 * are skipped.
 */
function setHeader(home: boolean): void {
  const heading =
    document.getElementById('pseudoheaderTitle')?.closest('h1, h2, h3, h4, h5, h6') ??
    document.getElementById('pseudoheaderTitle')
  const show = (element: Element | null, visible: boolean): unknown => element?.classList.toggle('dispnone', !visible)
  for (const id of ['halvernmenuicon', 'halvernlogo']) show(document.getElementById(id), home)
  for (const element of [document.getElementById('backicon'), heading]) show(element, !home)
}
