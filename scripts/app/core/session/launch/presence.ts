import { ownLanding } from '../login-chain/customer-type'

/** Whether the app has a page of the screen for this device. */
export const isInApp = (screen: ScreenId): boolean => Boolean(morvane.util.getLayout(screen))

/** An item of a menu goes with its control; the row of a record has more to show. */
function entryOf(control: Element): Element {
  const item = control.closest('li')
  return item && !item.hasAttribute('rowno') ? item : control
}

const accountDashboards: Readonly<Record<string, ScreenId>> = {
  'SA&MFI': 'UIUX_MFISAAccountDashboard',
  MFI: 'UIUX_MFIAccountDashboard',
}
/** Where the web lists the accounts of this type of customer. */
export function accountDashboard(): ScreenId {
  const own = accountDashboards[gCustomerContext.customer_type]
  return own && isInApp(own) ? own : 'UIUX_AccountDashboard'
}

/**
 * A control that names the screen it opens (`data-opens`) is offered only where the app has that screen. A group of
 * controls (`data-group`) goes with its last one.
 */
export function dropMissingEntries(page: ParentNode): void {
  for (const control of page.querySelectorAll<HTMLElement>('[data-opens]')) {
    if (!isInApp(control.dataset.opens as ScreenId)) entryOf(control).remove()
  }
  for (const group of page.querySelectorAll('[data-group]')) if (!group.querySelector('[data-opens]')) group.remove()
}

/**
 * What a signed-in customer gets for a screen that the app does not have. No control offers such a screen, so this is a
 * way back, and home is never wrong.
 */
export function reachable(screen: ScreenId): ScreenId {
  const landing = ownLanding()
  return gCustomerContext.customerno && !isInApp(screen) && isInApp(landing) ? landing : screen
}

/** What opens as a page for a screen: a home has no header and no menus of its own, so its landing comes with it. */
export const pageFor = (screen: ScreenId): ScreenId =>
  screen.endsWith('DashboardHome') ? ownLanding() : reachable(screen)

/**
 * The landing frames other screens: it opens as a page, also for a screen that would put it into a place of its own.
 */
export const isFrame = (screen: ScreenId): boolean => screen.endsWith('DashboardLanding')

/** What a page replaces together with the landing: whoever has to sign in again has no menu. */
export const standsAlone = (screen: ScreenId): boolean => isFrame(screen) || screen.endsWith('LOGIN')
