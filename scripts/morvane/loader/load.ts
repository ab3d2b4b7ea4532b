import { caption } from '../../ui/texts'
import { comeToRest, whenStill } from '../animation/still'
import { fetchFile } from '../general/files'
import { appPath } from '../general/paths'
import { callHook } from '../names/guard'
import { display } from '../names/registry'
import type { LoadType } from '../screen-data/contract'
import { tellNotOpened, whyNotFetched } from '../startup/failure'
import { fetchRestMeanwhile, restFor } from '../startup/rest'
import { build } from './building'
import { whenLeft } from './leaving'
import { bringBackOldPage, leaveUnchecked, releaseFocus } from './old-page'
import { downloadPage } from './over-the-air'
import { fetchScripts, runScripts } from './page-scripts'
import { copyOf, fetchPage, keepFit, type PageText } from './page-text'
import { showWhenDrawn } from './reveal'

/**
 * Brings a screen into the running page. Everything it needs is gathered first, while the old page stays usable; then
 * it is put in, named, scripted and shown in one go.
 */
interface Load {
  readonly type: LoadType
  readonly screen: string
  readonly layout: string
  readonly host: HTMLElement
  readonly animation: number
}

/** What was asked for last, as page and in each element: an older one that is still gathering is dropped. */
let newestPage: Load | undefined
let pageOnDisplay: PageText | undefined
const newestIn = new WeakMap<HTMLElement, Load>()
/** A page whose load hook launched another one. It is shown only if that other page cannot be read. */
let heldBack: Load | undefined

export function load(type: LoadType, screen: string, layout: string, element: string, code: number): void {
  const { data, util } = morvane
  if (data.defaultauth === 'Y' && !util.accessScreen(screen)) return util.displayMessage('MRV-NOT-ALLOWED', 'E')
  const host = document.getElementById(element)
  if (!host) throw new Error(`There is no element ${element} for ${screen}`)
  whenLeft(type === 'PAGE' ? document.body : host, () =>
    begin({ type, screen, layout, host, animation: morvane.animation.getAnimation(code) }),
  )
}

function begin(next: Load): void {
  const { type, host } = next
  const { plugin } = morvane
  if (type === 'PAGE') newestPage = next
  else newestIn.set(host, next)
  if (plugin.auditReqd() === 'Y') plugin.store(type === 'PAGE' ? 'MAINSCREEN' : 'SCREEN', plugin.sysDateTime())
  releaseFocus(leftBy(next))
  loader.startLoader()
  plugin.hideSplash()
  void gather(next)
}

/** What stands where the next screen comes. */
const leftBy = ({ type, host }: Load): HTMLElement | null =>
  type === 'PAGE' ? document.getElementById(loader.currdiv) : host

async function gather(next: Load): Promise<void> {
  const page = await completePage(next.screen, next.layout, pageOf)
  const reason = page ? '' : await whyNotFetched()
  whenStill(() => {
    if (!next.host.isConnected) loader.stopLoader()
    else if (isDropped(next)) return
    else if (page) build(() => enter(next, page))
    else giveUp(next, reason)
  })
}

/**
 * Fetches what the customer will most likely open next, while they are busy with what they see.
 * Nothing is shown or told.
 */
export const fetchAhead = (...screens: readonly ScreenId[]): Promise<unknown> => Promise.all(screens.map(fetchQuietly))

async function fetchQuietly(screen: ScreenId): Promise<void> {
  const layout = morvane.util.getLayout(screen)
  if (layout) await completePage(screen, layout, (name) => fetchPage(appPath(name)))
}

/** The page, once everything that it needs is here. */
async function completePage(screen: string, layout: string, read: typeof pageOf): Promise<PageText | undefined> {
  const { data, util } = morvane
  // Nearly every page lists the script of its own name: that one need not wait for the list.
  void fetchScripts([`../scripts/app/${screen}.js`])
  const [page, hasRest] = await Promise.all([
    read(util.getHTMLFileName(screen, layout)),
    restFor(screen),
    fetchFile(`${data.scrdefpath}/${screen}_${layout}.json`),
  ])
  return page && hasRest && (await fetchScripts(page.scripts)) ? page : undefined
}

/** A page that is not there may come over the air. */
async function pageOf(name: string): Promise<PageText | undefined> {
  const address = appPath(name)
  return (await fetchPage(address)) ?? ((await downloadPage(name, address)) ? fetchPage(address) : undefined)
}

const isDropped = (next: Load): boolean =>
  next.type === 'PAGE' ? next !== newestPage : next !== newestIn.get(next.host)

function enter(next: Load, page: PageText): void {
  const { type, screen, layout, animation } = next
  leaveUnchecked(leftBy(next))
  loader.type = type
  loader.initForScreen(type, screen, layout)
  const target = receiver(next)
  Object.assign(loader, { scrid: screen, scrloid: layout, div: target.id, animation, jsfiles: page.scripts })
  globalThis.lmobile = layout === 'MB'
  target.replaceChildren(copyOf(page))
  loader.adjustPrevPage(type, screen, layout, target.id, animation)
  const root = target.querySelector(`[id="scr_${screen}_main"]`) ?? target
  display(root, page.scripts, type === 'PAGE' ? document.body : next.host)
  if (type === 'PAGE') pageOnDisplay = page
  if (type !== 'CALLFORM') nameDocument(root)
  runScripts(page.scripts)
  loader.loadCompleted()
}

export function pageFitted(): void {
  if (pageOnDisplay) keepFit(pageOnDisplay)
  fetchRestMeanwhile()
}

/** Browser tabs, history and screen readers tell the page by its title. */
function nameDocument(root: Element): void {
  const title = root.getAttribute('data-page-title')
  document.title = title ? `${title} · halvern` : 'halvern'
  const language = root.getAttribute('lang') || 'en'
  // Every text of the page is styled anew when this is set, even to what it was.
  if (document.documentElement.lang === language) return
  document.documentElement.lang = language
  document.getElementById('mrvloader')?.setAttribute('aria-label', caption('LIT_UI_LOADING'))
}

function receiver({ type, screen, host, animation }: Load): HTMLElement {
  const transitions = morvane.animation
  if (type !== 'PAGE')
    return document.getElementById(transitions.setDivForSubScreenLoading(screen, host.id, animation))!
  transitions.setPagesForAnimation(screen, loader.currdiv, loader.loaddiv, animation)
  return document.getElementById(loader.loaddiv)!
}

function giveUp(next: Load, reason: string): void {
  loader.stopLoader()
  tellNotOpened(reason)
  if (next.type !== 'PAGE') return
  newestPage = heldBack
  heldBack = undefined
  if (newestPage) showWhenDrawn({ ...newestPage, target: loader.loaddiv })
  else callHook('pageNotOpened')
}

/** The page stands complete. Its own load hook may have launched the next one: then that one is awaited. */
export function loadCompleted(): void {
  const { type, scrid, scrloid, div, animation } = loader
  const page = newestPage
  loader.screenLoaded(type, scrid!, scrloid!)
  loader.closeCalendar()
  if (type === 'PAGE' && page !== newestPage) {
    heldBack = page
    bringBackOldPage()
    return comeToRest()
  }
  heldBack = undefined
  showWhenDrawn({ type, screen: scrid!, layout: scrloid!, target: div!, animation })
}
