import { type Factor, setShown } from '#core'
import { signOffBars } from './places'

/** Shows the button of that one way to sign off, or none. */
export function offerSignOff(factor: Factor | undefined): void {
  for (const [way, bar] of Object.entries(signOffBars)) setShown(bar, way === factor)
}
