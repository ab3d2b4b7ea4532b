/** What leads on from a menu. Everything here runs in the page. */
export interface Menu {
  /** The names of the entries on offer; those of the side menu and the bottom bar only `withFrame`. */
  readonly names: (withFrame: boolean) => string[]
  /** Presses one as a customer does, after opening the tab, group or panel that it lies in. False: it is not there. */
  readonly press: (name: string, withFrame: boolean) => Promise<boolean>
  /** Nothing is on its way any more, and nothing has been for three frames. */
  readonly rest: () => Promise<void>
  /** How many windows were opened for partners since this was last asked. */
  readonly windows: () => number
}

export function menuOnDisplay(): Menu {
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

  return {
    rest,
    windows: () => {
      const opened = windows
      windows = 0
      return opened
    },
    names: (withFrame) => [...offers(withFrame).keys()],
    press: async (name, withFrame) => {
      const button = offers(withFrame).get(name)
      const fold = button?.closest(folded)
      if (fold && !button!.checkVisibility({ visibilityProperty: true })) {
        openerOf(fold)?.click()
        await rest()
      }
      // A script's click is no sign of use: the session would end after five minutes.
      morvane.app.resetTimer()
      button?.click()
      return button !== undefined
    },
  }
}
