import { type Call, isPhone, type Piece, type Text } from '#page'
import { Button, ButtonBar, Card, OtpEntry, Panel, Step } from '../../fragments'
import { words } from '../../fragments/words'

interface OtpStageProps {
  /** It is `<name>_main_div`. */
  name: string
  /** Where the OTP went. */
  sentTo: Text
  barId: string
  referenceId: string
  countdownId?: string
  resend: Call
  confirm: Call
  cancel: Call
  /** The right OTP hands something in: that takes a press of the button itself, and not the enter key. */
  isLast?: boolean
  /** What is typed beside the OTP. */
  children?: Piece
}
/** The OTP of a road before the sign-in: a panel on the phone, a step of its own on the web. */
export function OtpStage({ name, sentTo, barId, confirm, cancel, isLast, children, ...entry }: OtpStageProps): Piece {
  const fields = (
    <>
      <p id="txtMailMobile" class="lede">
        {sentTo}
      </p>
      <OtpEntry {...entry} />
      {children}
    </>
  )
  const bar = (
    <ButtonBar id={barId}>
      <Button label={words.confirm} enter={isLast ? false : 'code'} data-on-click={confirm} />
      <Button label={words.cancel} look="secondary" data-on-click={cancel} />
    </ButtonBar>
  )
  return isPhone() ? (
    <Panel name={name} title={words.enterOtp} class="otp-modal">
      {fields}

      {bar}
    </Panel>
  ) : (
    <Step id={`${name}_main_div`} hidden>
      <Card title={words.enterOtp}>{fields}</Card>
      {bar}
    </Step>
  )
}
