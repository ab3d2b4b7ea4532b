import type { Stage } from './contract'

/** The stage that a swipe of this share has passed: of several on its side, the farthest. */
export function reached(stages: readonly Stage[], percent: number): Stage | undefined {
  const passed = stages.filter(
    (stage) => Math.sign(stage.percent) === Math.sign(percent) && Math.abs(percent) >= Math.abs(stage.percent),
  )
  return passed.sort((one, other) => Math.abs(other.percent) - Math.abs(one.percent))[0]
}
