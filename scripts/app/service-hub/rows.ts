import { dropWaitingCall, isInApp, onceAccountsAreIn, ownLanding } from '#core'
import { type ServiceEntry, type ServiceGroup, serviceGroups, serviceMenu } from '../shared/service-menu/kit'

type Open = (entry: ServiceEntry) => void
const launch: Open = ({ screen }) => morvane.app.common_launchscreen(screen)

/** The rows of a menu, each known by its id. One that needs the accounts waits for them, then opens by itself. */
export class MenuRows {
  constructor(
    private readonly group: ServiceGroup,
    private readonly open: Open = launch,
  ) {}

  /** Answers whether the row is one of this menu's. */
  choose({ id }: HTMLElement): boolean {
    const entry = this.group.entries.find(({ literal }) => literal === id)
    if (!entry) return false
    if (entry.launcher !== undefined && !gCustomerContextFlag) {
      onceAccountsAreIn(`morvane.app.${entry.launcher}()`)
    } else {
      dropWaitingCall()
      this.open(entry)
    }
    return true
  }

  /** The operations that the end of the fetch calls. */
  launchers(): object {
    const waiting = this.group.entries.filter(({ launcher }) => launcher)
    return Object.fromEntries(waiting.map((entry) => [entry.launcher, () => this.open(entry)]))
  }
}

const isOffered = (screen: ScreenId): boolean => {
  const below = Object.values<ServiceGroup>(serviceGroups).find(({ phoneMenu }) => phoneMenu === screen)
  return isInApp(screen) && (below?.entries.some((entry) => isOffered(entry.screen)) ?? true)
}

/** A row that would lead to an empty menu goes, and so does a group of the web with its last entry. */
export function dropEmptyMenus(): void {
  for (const menu of document.querySelectorAll('.service-menu')) {
    for (const row of menu.querySelectorAll<HTMLElement>('[data-opens]'))
      if (!isOffered(row.dataset.opens as ScreenId)) row.closest('li')?.remove()
    for (const group of menu.querySelectorAll('[data-group]')) if (!group.querySelector('li')) group.remove()
  }
}

/** On the web the hub stands in the landing, which opens what the note names. */
export function backToHub(): void {
  gBackNavigation.screen = { subScreen: lmobile ? '' : serviceMenu(), fromModule: '' }
  morvane.app.common_launchscreen(lmobile ? serviceMenu() : ownLanding())
}
