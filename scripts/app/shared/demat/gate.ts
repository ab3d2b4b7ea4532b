import { offersRefusal } from '../admission/refusals'
import { tell } from '../orders/kit'

/**
 * For a menu that asks the bank before it opens the screen. The bank's list of what minors may do can have another name
 * for it.
 */
export function mayOpen(screen: ScreenId, name: string = screen): boolean {
  selected_val = screen
  if (!morvane.app.access_restriction_minoraccnt(name)) return false
  const refusal = offersRefusal()
  if (refusal) void tell(refusal)
  return !refusal
}
