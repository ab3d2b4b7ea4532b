import type { LoadType } from '../screen-data/contract'

type TransitionType = LoadType | 'DIV'
type PageStep = (screen: string, outgoing: string, incoming: string, code: number) => void
type DivStep = (
  screen: string,
  parent: string,
  outgoing: string,
  incoming: string,
  code: number,
  type: TransitionType,
) => void

interface TransitionState {
  /** A transition is being set up or runs: the back key and the fit of the page wait for its end. */
  isanimating: boolean
  /** Whether the outgoing and the incoming element have come to rest. */
  endcurrpage: boolean
  endnextpage: boolean
  /** Closes every open sidebar when the content changes. */
  hidesidebar: boolean
  newsidebarhidden: boolean
}

interface TransitionOps {
  /** The code itself, or 0 where nothing moves. */
  getAnimation: (code?: number) => number
  /** The classes of the outgoing and the incoming element; empty for an unknown code. */
  getAnimationClasses: (code: number) => readonly [outgoing: string, incoming: string]
  hideSidebar: () => void
  showSidebar: () => void
  fixFixedPortions: () => void
  freeFixedPortions: () => void

  setPagesForAnimation: PageStep
  animateTwoPages: PageStep
  endOfPageAnimation: PageStep
  resetPages: PageStep

  /** Prepares the host element and answers the id of the element that takes the new content. */
  setDivForSubScreenLoading: (screen: string, host: string, code: number) => string
  animateSubScreenLoading: (screen: string, target: string, code: number, type: LoadType) => void
  animateTwoDivs: (screen: string, outgoing: string, incoming: string, code: number, type?: TransitionType) => void
  setDivsForAnimation: DivStep
  endOfDivAnimation: DivStep
  resetDivs: DivStep
}

declare global {
  interface MorvaneAnimation extends TransitionState, TransitionOps {}
  interface MorvaneLoader {
    /** Moves from one element of the page to another one beside it. */
    animateDivs: (outgoing: string, incoming: string, code: number) => void
  }
  var initAnimations: (() => void) | undefined
}
