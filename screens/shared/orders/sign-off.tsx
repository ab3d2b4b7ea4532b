import { type Call, isPhone, type Piece } from '#page'
import { signOffBars } from '../../../scripts/app/shared/orders/places'
import { Button, ButtonBar, MpinBoxes, Panel } from '../../fragments'
import { classes } from '../../fragments/parts'
import { words } from '../../fragments/words'

const looks = {
  otp: { label: words.sendOtp },
  mpin: { label: words.useMpin, icon: 'lock' },
  face: { label: words.useFace, icon: 'face' },
} as const
type Factor = keyof typeof looks

interface SignOffBarsProps {
  otp: Call
  /** Only the phone has these two. */
  mpin?: Call | undefined
  face?: Call | undefined
  /** The way out, beside each. */
  other?: Piece
  /** For a second set on the page. */
  ids?: Readonly<Record<Factor, string>>
}
/** The end of a form: the one way to sign off that the customer has. `offerSignOff` shows it. */
export const SignOffBars = ({ other, ids = signOffBars, ...ways }: SignOffBarsProps): Piece =>
  (isPhone() ? (['otp', 'mpin', 'face'] as const) : (['otp'] as const)).map(
    (factor) =>
      ways[factor] && (
        <ButtonBar id={ids[factor]} class={classes('factor', factor !== 'otp' && 'dispnone')}>
          <Button {...looks[factor]} data-on-click={ways[factor]} />
          {other}
        </ButtonBar>
      ),
  )

/** The phone's panel for the MPIN. Its last buttons stand below the digits; `above` is what to know before typing. */
export const MpinPanel = ({ above, children }: { above?: Piece; children: Piece }): Piece => (
  <Panel name="mpinRow" class="otp-modal" title={words.enterMpin}>
    {above}
    <MpinBoxes />
    {children}
  </Panel>
)
