import { isWeb } from '../../page/device'

/**
 * A customer who reads a menu leaves their line idle. The files of the screens that it offers are fetched then, one
 * screen after the other, so that a press waits for the bank alone. Whatever the customer asks for goes first.
 */
const onDisplay = new Set<Element>()
/** The entry that the customer points at comes next: a long menu may not be through when they press. */
let pointed: Element | null = null
let watch: IntersectionObserver | undefined
let isFetching = false
let isLeaving = false

/** A page has arrived. Its entries count once they can be seen: those of a panel when it opens. */
export function lookAhead(): void {
  isLeaving = false
  onDisplay.clear()
  watch?.disconnect()
  if (!isWeb() || !gCustomerContext.customerno || savesData()) return
  watch ??= watchEntries()
  for (const entry of document.querySelectorAll('[data-opens]')) watch.observe(entry)
}

/** The next page is on its way: the line is its own. */
export function stopLookingAhead(): void {
  isLeaving = true
}

/** Called when the line may have become idle. */
export async function goOnAhead(): Promise<void> {
  if (isFetching || !onDisplay.size) return
  isFetching = true
  // What an answer leads to has been asked by then.
  await new Promise(requestAnimationFrame)
  for (let entry = next(); entry && isIdle(); entry = next()) {
    onDisplay.delete(entry)
    await loader.fetchAhead((entry as HTMLElement).dataset.opens as ScreenId)
  }
  isFetching = false
}

const isIdle = (): boolean => !isLeaving && morvane.server.serverCallCounter <= 0
const next = (): Element | undefined => (pointed && onDisplay.has(pointed) ? pointed : [...onDisplay][0])

function watchEntries(): IntersectionObserver {
  for (const type of ['pointerover', 'focusin'])
    document.addEventListener(type, ({ target }) => (pointed = (target as Element).closest('[data-opens]')))
  return new IntersectionObserver((changes) => {
    for (const { target, isIntersecting } of changes) {
      if (isIntersecting) onDisplay.add(target)
      else onDisplay.delete(target)
    }
    void goOnAhead()
  })
}

const savesData = (): boolean =>
  (navigator as Navigator & { readonly connection?: { readonly saveData?: boolean } }).connection?.saveData === true
