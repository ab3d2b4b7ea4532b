import { floatingKeys, keySize, nextPlace, type FloatingKey, type Place } from './floating-places'

/** The playful keypad: its keys drift across the screen, each on a way of its own. */
const heightOf = (selector: string): number => document.querySelector<HTMLElement>(selector)?.offsetHeight ?? 0

function placeFor(key: FloatingKey): Place {
  const { clientWidth, clientHeight } = document.documentElement
  return nextPlace(key, {
    width: Math.max(clientWidth, innerWidth),
    height: Math.max(clientHeight, innerHeight),
    taken: heightOf('.row_prelogin') + heightOf('.nav_links'),
    scrolled: scrollY,
  })
}

const oneWay = 6000
const moving = new Map<HTMLElement, Animation>()
const taken = new Map<FloatingKey, Place>()

/** No key comes to rest over another one: that would be a wrong digit. */
function freePlaceFor(key: FloatingKey): Place {
  const others = [...taken].filter(([other]) => other !== key).map(([, place]) => place)
  const isFree = ({ top, left }: Place): boolean =>
    others.every((other) => Math.abs(other.top - top) > keySize || Math.abs(other.left - left) > keySize)
  const tries = Array.from({ length: 60 }, () => placeFor(key))
  const place = tries.find(isFree) ?? taken.get(key) ?? tries[0]!
  taken.set(key, place)
  return place
}

export function startFloating(row: Element): void {
  stopFloating()
  taken.clear()
  for (const name of floatingKeys) {
    const key = row.querySelector<HTMLElement>(`.${name}.keyfloat`)
    if (key) drift(key, name)
  }
}

/** Whoever wants less motion gets keys that stand in other places each time. */
function drift(key: HTMLElement, name: FloatingKey): void {
  const { top, left } = freePlaceFor(name)
  const place = { top: `${top}px`, left: `${left}px` }
  const from = getComputedStyle(key)
  const way = [{ top: from.top, left: from.left }, place]
  Object.assign(key.style, place)
  if (matchMedia('(prefers-reduced-motion: reduce)').matches) return
  const animation = key.animate(way, { duration: oneWay, easing: 'ease-in-out' })
  animation.addEventListener('finish', () => key.isConnected && drift(key, name))
  moving.set(key, animation)
}

/** Every key stays where it is. */
export function stopFloating(): void {
  for (const [key, animation] of moving) {
    const { top, left } = getComputedStyle(key)
    Object.assign(key.style, { top, left })
    animation.cancel()
  }
  moving.clear()
}
