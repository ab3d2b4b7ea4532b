/*
 * Signs off one held order by a choice of factors. The buttons at the top start a try with the
 * factor's name, and the answer has its place in the status line below them. A phone gets a panel
 * each for OTP, MPIN and keypad; other layouts get one hidden card for the OTP, with a Cancel
 * button. Confirm and resend go back to the same bench operations.
 */
import { calls, isPhone, page, type Piece, same } from '#page'
import type { SignOffBenchOps } from '../../scripts/app/bench/UIUX_SignOffBench'
import { BrandBar, Button, ButtonBar, Card, Keypad, MpinBoxes, OtpEntry, PageBody, Panel, TitleBar } from '../fragments'

const on = calls<SignOffBenchOps>()
/**
 * One piece used in both the OTP and the MPIN panel. It has no id, so standing twice on a phone
 * causes no duplicate, and it passes no factor: confirmSignOff has to know by itself which try is
 * under way.
 */
const confirm = <Button label={same('Confirm')} data-on-click={on((app) => app.confirmSignOff())} />
const otp = (): Piece => (
  <>
    <OtpEntry resend={on((app) => app.resendOtp())} />
    {confirm}
  </>
)

/** A held order of the sandbox bank, to be signed off by each factor. */
export default page({
  screen: 'UIUX_SignOffBench',
  title: same('Sign-off'),
  layouts: ['IB', 'MB'],
  development: true,
  // The keypad button and the keypad panel both depend on isPhone and must stay together. The
  // card's id otpmainrow_main_div follows the pattern by which a panel named otpmainrow is
  // addressed, so the OTP part can be found under one id in either layout.
  view: () => (
    <>
      {isPhone() ? <TitleBar title={same('Sign-off')} /> : <BrandBar />}
      <PageBody>
        <Card title={same('A held order')}>
          <ButtonBar>
            <Button id="byOtp" label={same('By OTP')} data-on-click={on((app) => app.tryHeldOrder('otp'))} />
            <Button
              id="byMpin"
              label={same('By MPIN')}
              look="secondary"
              data-on-click={on((app) => app.tryHeldOrder('mpin'))}
            />
            {isPhone() && (
              <Button
                id="byKeypad"
                label={same('By keypad')}
                look="secondary"
                data-on-click={on((app) => app.tryKeypad())}
              />
            )}
            <Button
              id="byFace"
              label={same('By face')}
              look="secondary"
              data-on-click={on((app) => app.tryHeldOrder('face'))}
            />
            <Button
              id="otpAlone"
              label={same('OTP alone')}
              look="secondary"
              data-on-click={on((app) => app.tryOtpAlone())}
            />
          </ButtonBar>
          <p id="signOffAnswer" role="status" />
        </Card>
        {isPhone() ? (
          <>
            <Panel name="otpmainrow" class="otp-modal" title={same('OTP')}>
              {otp()}
            </Panel>
            <Panel name="mpinRow" class="otp-modal" title={same('MPIN')}>
              <MpinBoxes />
              {confirm}
            </Panel>
            <Panel name="keypad" class="otp-modal" title={same('MPIN')}>
              <Keypad marks="benchMarks" />
            </Panel>
          </>
        ) : (
          <Card id="otpmainrow_main_div" hidden title={same('OTP')}>
            {otp()}
            <Button label={same('Cancel')} look="secondary" data-on-click={on((app) => app.cancelSignOff())} />
          </Card>
        )}
      </PageBody>
    </>
  ),
})
