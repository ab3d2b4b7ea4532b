import { calls, type Piece, type Text } from '#page'
import { Button, type ButtonProps } from '../../fragments'

const on = calls<MorvaneApp>()

export interface SeeOrderProps extends Partial<ButtonProps> {
  label: Text
  opens?: ScreenId
  /** Another one in doubt: see `showDoubt`. */
  isOther?: boolean
}
/** Leads to where the order stands that the page speaks of, or would stand: the `whereabouts` of its rules. */
export const SeeOrder = ({ label, opens, isOther, ...rest }: SeeOrderProps): Piece => (
  <Button
    label={label}
    data-opens={opens}
    data-on-click={isOther ? on((app) => app.seeOrder('OTHER_ORDER')) : on((app) => app.seeOrder())}
    {...rest}
  />
)
