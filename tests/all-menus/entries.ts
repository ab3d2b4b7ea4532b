/** What a customer has before them. */
export interface Sight {
  /** The screen on display; the landing is only its frame. */
  readonly place: string
  readonly words: string
  readonly message?: string
  readonly isBusy: boolean
  /** The phone shows documents and partners' pages in a sheet of its own, above the app. */
  readonly hasSheet: boolean
  /** A panel that the phone's key closes before it leaves the screen. */
  readonly hasPanel: boolean
  /** How many windows have been opened for partners so far. */
  readonly windows: number
  readonly flaws: readonly string[]
  /** What of the frame is out of reach. */
  readonly lacks: readonly string[]
}

/** What leads on from a menu. This runs in the page, and each step ends in one look at it: a walk takes thousands. */
export interface Menu {
  /** The names of the entries on offer; those of the side menu and the bottom bar only `withFrame`. */
  readonly names: (withFrame: boolean) => string[]
  /** Presses one as a customer does, after opening the tab, group or panel that it lies in. */
  readonly press: (name: string, withFrame: boolean) => Promise<Sight>
  /** Looks for those words in the search, and presses what bears just that name. */
  readonly find: (name: string) => Promise<Sight>
  /** By the phone's key, or by the arrow in the title. A hub of the site has none: its side menu is at hand. */
  readonly goBack: () => Promise<Sight | undefined>
  readonly goHome: () => Promise<Sight>
  /** Closes the message on display; a question is answered with no. */
  readonly closeMessage: () => Promise<Sight>
  /** Waits until nothing is on its way any more, and nothing has been for three frames. */
  readonly look: () => Promise<Sight>
}

export function menuOnDisplay(rawWords: (words: string) => string[], frameLacks: () => string[]): Menu {
  const entries = '[data-opens], .tile:not([aria-pressed]), .menu-group li, .rows > li:not([rowno][id]) > button.row'
  const frame = '#sidebar li, .bottombar li, .service-groups li'
  const folded = '.menu-group > ul, .tabcontent, .modalscreen.services, #sidebar'
  const exits = '#LIT_LOGOUT_li *, [data-on-click*=logOut_fn]'
  const hidden = '.dispnone, .dispnonecustom, .modalscreen, dialog'

  const isOffered = (element: Element | null): boolean =>
    !element || ((element.matches(folded) || !element.matches(hidden)) && isOffered(element.parentElement))

  function offers(withFrame: boolean): Map<string, HTMLElement> {
    const found = new Map<string, HTMLElement>()
    const places = [...document.querySelectorAll(`${entries}, ${frame}`)].filter(
      (place) => withFrame || !place.closest(frame),
    )
    const buttons = places.map((place) => (place.matches('button') ? place : place.querySelector('button')))
    for (const button of new Set(buttons)) {
      if (!button || button.disabled || !isOffered(button) || button.matches(exits)) continue
      const words = (button.querySelector('.row-main > span') ?? button).textContent.trim() || button.ariaLabel!
      let name = words
      for (let count = 2; found.has(name); count += 1) name = `${words} (${count})`
      found.set(name, button)
    }
    return found
  }

  function openerOf(fold: Element): HTMLElement | null {
    if (fold.matches('#sidebar')) return document.querySelector('[data-toggle]')
    if (fold.matches('.services')) return document.querySelector('#header [data-on-click*=fn_modal]')
    if (!fold.matches('.tabcontent')) return document.querySelector(`[aria-controls="${fold.id}"]`)
    const section = fold.parentElement!
    const at = [...section.querySelectorAll(':scope > .tabcontent')].indexOf(fold)
    return section.querySelectorAll<HTMLElement>(':scope > .tabs > li')[at] ?? null
  }

  let windows = 0
  const [open, fetch] = [window.open.bind(window), window.fetch.bind(window)]
  let fetches = 0
  window.open = (...what) => {
    windows += 1
    return open(...what)
  }
  window.fetch = (...what) => {
    fetches += 1
    return fetch(...what).finally(() => (fetches -= 1))
  }
  const isWaiting = (): boolean =>
    fetches > 0 ||
    morvane.server.serverCallCounter > 0 ||
    morvane.animation.isanimating ||
    document.querySelector('#mrvloader:not(.dispnone)') !== null

  /** An overlay that never goes is for the walker to find. */
  async function rest(): Promise<void> {
    const started = performance.now()
    for (let quiet = 0; quiet < 3 && performance.now() - started < 20_000;) {
      await new Promise(requestAnimationFrame)
      quiet = isWaiting() ? 0 : quiet + 1
    }
  }

  const isSeen = (element: Element | null | undefined): boolean =>
    element?.checkVisibility({ visibilityProperty: true }) ?? false

  async function look(): Promise<Sight> {
    await rest()
    const roots = [...document.querySelectorAll('[id^=scr_UIUX_][id$=_main]')]
    const message = document.getElementById('popup_message')
    const words = document.body.innerText
    return {
      place: roots.findLast(isSeen)?.id.slice('scr_UIUX_'.length, -'_main'.length) ?? 'nowhere',
      words,
      ...(isSeen(message) && { message: message!.innerText }),
      isBusy: document.querySelector('#mrvloader:not(.dispnone)') !== null,
      hasSheet: isSeen(document.querySelector('dialog.phone-sheet')),
      hasPanel: lmobile && document.querySelector('.modalscreen.open') !== null,
      windows,
      flaws: rawWords(words),
      lacks: frameLacks(),
    }
  }

  return {
    look,
    names: (withFrame) => [...offers(withFrame).keys()],
    press: async (name, withFrame) => {
      const button = offers(withFrame).get(name)
      const fold = button?.closest(folded)
      if (fold && !isSeen(button)) {
        openerOf(fold)?.click()
        await rest()
      }
      // A script's click is no sign of use: the session would end after five minutes.
      morvane.app.resetTimer()
      button?.click()
      const sight = await look()
      return button ? sight : { ...sight, flaws: [...sight.flaws, 'it is no longer offered'] }
    },
    find: async (name) => {
      document.getElementById('search-id')!.click()
      await rest()
      const field = document.querySelector<HTMLInputElement>('#searchWords')!
      field.value = name
      field.dispatchEvent(new Event('input', { bubbles: true }))
      const results = [...document.querySelectorAll<HTMLElement>('.search-results button')]
      morvane.app.resetTimer()
      results.find((result) => isSeen(result) && result.innerText.trim() === name.trim())!.click()
      return look()
    },
    goBack: () => {
      const arrow = document.querySelector<HTMLElement>('.titled > .icon-button:first-child')
      if (lmobile) halvernPhone.pressBack()
      else if (isSeen(arrow)) arrow!.click()
      else return Promise.resolve(undefined)
      return look()
    },
    goHome: () => {
      const home = document.getElementById('LIT_HOME_li')
      if (home) home.click()
      else if (gCustomerContext.customerno) morvane.util.launchScreen('UIUX_DashboardHome')
      else morvane.util.launchScreen(lmobile ? 'UIUX_PRELOGIN' : 'UIUX_LOGIN')
      return look()
    },
    closeMessage: () => {
      const no = document.getElementById('popup_cancel')
      ;(isSeen(no) ? no : document.getElementById('popup_ok'))!.click()
      return look()
    },
  }
}
