import { closePanel, isPanelOpen, openPanel, screenOps } from '#morvane'
import { isInApp, literal, openFeature, ownLanding, runPhoneEntry, type SearchEntry } from '#core'
import { backKey } from '../shared/controls/back-key'
import { searchFor } from '../shared/controls/search'
import type { SearchOps } from '../shared/menus/contract'
import { fillRows } from './frame/rows'
import { forgetWayBack } from './frame/whereabouts'
import { isForCustomer } from './menus/for-customer'

/** The search for features: a panel of the landing and of the phone's menus, and a screen to come back to. */
const screenOf = ({ launch = '' }: SearchEntry): ScreenId | undefined =>
  /UIUX_\w+/.exec(launch)?.[0] as ScreenId | undefined
const isOffered = (entry: SearchEntry): boolean => {
  const screen = screenOf(entry)
  return Boolean(entry.launch) && (!screen || (isInApp(screen) && isForCustomer(screen)))
}
/** The bank's list is in English: in another language the app's own name of the screen stands for it. */
const nameOf = (entry: SearchEntry): string => {
  const code = `LIT_${entry.screen ?? screenOf(entry)}`
  return morvane.user.language !== 'en' && morvane.data.lits?.[code] ? literal(code) : entry.name
}
const found = (words: string): SearchEntry[] => {
  const isSought = searchFor(words)
  return words.trim() ? searchArrayObj.filter((entry) => isSought([entry.name, nameOf(entry)]) && isOffered(entry)) : []
}

function toggleSearch(): void {
  globalThis.hideSideBar?.()
  const panel =
    document.querySelector(`#scr_${CSS.escape(morvane.data.scrid)}_main [id^="searchRow"].modalscreen`) ??
    document.querySelector('[id^="searchRow"].modalscreen')
  if (!panel) return
  if (isPanelOpen(panel.id)) return closePanel(panel.id)
  if (!searchArrayObj.length) morvane.app.getSerachDtls()
  openPanel(panel.id)
  // The words of the last search stand there still; the next ones take their place.
  panel.querySelector('input')?.select()
}

function closeSearch(): void {
  forgetWayBack()
  if (morvane.app.showHomeScreen && !lmobile) morvane.app.showHomeScreen()
  else morvane.util.launchScreen(ownLanding())
}
/** A menu that only has the panel keeps its own back key. */
const isScreen = morvane.data.scrid === 'UIUX_GlobalSearch'

const app = screenOps(
  {
    load_UIUX_GlobalSearch: () => morvane.app.getSerachDtls(),
    searchModal: () => {
      if (lmobile) runPhoneEntry('morvane.app.searchModal()', { withoutAccounts: 'waits', open: toggleSearch })
      else toggleSearch()
    },
    searchTyped: (field: HTMLInputElement) => {
      const entries = found(field.value)
      const form = field.closest('.search-form')
      const results = form?.querySelector('.search-results') ?? null
      fillRows(results, entries.map(nameOf))
      // Enter opens what was found; of several, the customer chooses.
      results?.querySelector('button')?.toggleAttribute('data-enter', entries.length === 1)
      results?.classList.toggle('dispnone', !entries.length)
      form?.querySelector('.search-nothing')?.classList.toggle('dispnone', !field.value.trim() || entries.length > 0)
    },
    searchChosen: (row: HTMLElement) => {
      const words = row.closest('.search-form')!.querySelector('input')!.value
      const entry = found(words)[[...row.closest('ul')!.querySelectorAll('button')].findIndex((one) => one === row)]
      if (!entry) return
      gmenu = 'search'
      gfromflag = 'Globalsearch'
      for (const panel of document.querySelectorAll('[id^="searchRow"].modalscreen')) closePanel(panel.id)
      openFeature(entry)
    },
    closeSearch,
  },
  { window: isScreen ? { backPressed: backKey(closeSearch) } : {} },
)
app satisfies SearchOps
export type GlobalSearchOps = typeof app
