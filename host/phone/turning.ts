import { operation } from '../common/answer'
import type { AndroidBridge } from '../contract'

/**
 * The phone stands as its window does. It tells the app when it was turned, unless the app holds it; until it knows the
 * screens' layouts it is held as well.
 */
type Orientation = 'PORTRAIT' | 'LANDSCAPE'
const lying = matchMedia('(orientation: landscape)')
export const orientation = (): Orientation => (lying.matches ? 'LANDSCAPE' : 'PORTRAIT')

export function turning(
  upright: readonly [width: number, height: number],
  setScreenMapping: AndroidBridge['setScreenMapping'],
): { isLocked: () => boolean; bridge: Partial<AndroidBridge> } {
  let isLocked = false
  const lock = (held: boolean) => (): void => {
    isLocked = held
  }
  const answering = (step: () => void): ((text: string) => void) =>
    operation(() => {
      step()
      return {}
    })
  lying.addEventListener('change', () => {
    if (!isLocked) morvane.util.onOrientationChange(orientation())
  })
  return {
    isLocked: () => isLocked,
    bridge: {
      getScreenSize: () => (lying.matches ? [...upright].reverse() : upright).join('X'),
      lockRotationByDefault: lock(true),
      lockScreenRotation: answering(lock(true)),
      unLockScreenRotation: answering(lock(false)),
      setScreenMapping: (map) => {
        lock(false)()
        setScreenMapping(map)
      },
    },
  }
}
