import { answeredInTime } from '../general/within'
import type { Changes } from './changes'

/** An animation that never tells its end, as in a hidden tab, is waited for no longer than this. */
const margin = 100

/** Moves both elements by the classes of the code, and calls back once both have come to rest. */
export function move(changes: Changes, outgoing: Element, incoming: Element, code: number, end: () => void): void {
  const { animation } = morvane
  const [leaving, arriving] = animation.getAnimationClasses(code)
  if (leaving) changes.addClass(outgoing, 'pt-leaves', ...leaving.split(' '))
  if (arriving) changes.addClass(incoming, 'pt-arrives', ...arriving.split(' '))
  const rests = [
    rest(outgoing).then(() => (animation.endcurrpage = true)),
    rest(incoming).then(() => (animation.endnextpage = true)),
  ]
  void Promise.all(rests).then(() => {
    Object.assign(animation, { endcurrpage: false, endnextpage: false })
    end()
  })
}

/** The element's own animations count, not those of what is in it. */
async function rest(element: Element): Promise<void> {
  const own = element.getAnimations()
  const length = Math.max(0, ...own.map(({ effect }) => Number(effect?.getComputedTiming().endTime ?? 0)))
  await answeredInTime(Promise.allSettled(own.map(({ finished }) => finished)), undefined, length + margin)
}
