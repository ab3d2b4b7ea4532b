import { type Call, calls, isPhone, type Piece } from '#page'
import { Button, ButtonBar, Card, OtpEntry, Panel } from '../fragments'
import { words } from '../fragments/words'
import { Terms } from '../shared/controls'

/** The registration and the application both have these. */
const on = calls<Record<'regenerateOTP' | 'termsandconditions' | 'termsok' | 'termsclose', () => void>>()

export const Agreement = (): Piece => (
  <Terms
    id="tcCheckbox"
    panel="terms_conditions"
    textId="termsandconditions"
    open={on((app) => app.termsandconditions())}
    agree={on((app) => app.termsok())}
    decline={on((app) => app.termsclose())}
  />
)

interface OtpStepProps {
  name: string
  referenceId?: string
  confirm: Call
  /** The web's way back; the phone's panel is closed. */
  back?: Piece
  /** What the phone's panel repeats of the page that it covers. */
  children?: Piece
}
/** A card beside the summary on the web, a panel on the phone. */
export function OtpStep({ name, referenceId, confirm, back, children }: OtpStepProps): Piece {
  const entry = <OtpEntry referenceId={referenceId} resend={on((app) => app.regenerateOTP())} />
  const button = <Button label={words.confirm} data-on-click={confirm} />
  return isPhone() ? (
    <Panel name={name} class="otp-modal" title={words.enterOtp} titleId="headrow">
      {[children, entry, button]}
    </Panel>
  ) : (
    <Card id={`${name}_main_div`} hidden title={words.enterOtp} titleId="headrow">
      {entry}
      <ButtonBar id="otp_btn_row_navbar_ul">{[button, back]}</ButtonBar>
    </Card>
  )
}
