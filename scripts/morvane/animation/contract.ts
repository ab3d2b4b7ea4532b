import type { LoadType } from '../screen-data/contract'

interface TransitionOps {
  isanimating: boolean
  hidesidebar: boolean
  newsidebarhidden: boolean
  /** The code itself, or 0 where nothing moves. */
  getAnimation: (code: number) => number
  setPagesForAnimation: (screen: string, outgoing: string, incoming: string, code: number) => void
  animateTwoPages: (screen: string, outgoing: string, incoming: string, code: number) => void
  /** Prepares the host element and answers the id of the element that takes the new content. */
  setDivForSubScreenLoading: (screen: string, host: string, code: number) => string
  animateSubScreenLoading: (screen: string, target: string, code: number, type: LoadType) => void
}
declare global {
  interface MorvaneAnimation extends TransitionOps {}
  var initAnimations: (() => void) | undefined
}
