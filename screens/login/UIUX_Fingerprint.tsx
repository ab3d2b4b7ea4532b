/*
 * Draws the phone screen with a single switch that turns fingerprint sign-in on or off. The view
 * knows nothing of the current setting: the checkbox starts disabled and without a checked state,
 * and a change made by the user goes to onchageSwitchFP_New.
 */
import { calls, page } from '#page'
import type { FingerprintOps } from '../../scripts/app/login/UIUX_Fingerprint'
import { Card, icon, Notice, PageBody, TitleBar } from '../fragments'
import { text } from './phone-factors-texts'

const on = calls<FingerprintOps>()

/** The switch itself is put in when the page opens. */
export default page({
  screen: 'UIUX_Fingerprint',
  title: text.fingerprint,
  layouts: ['MB'],
  // The label encloses the checkbox, so a tap on the words moves the switch as well. While the
  // input is disabled, such a tap does nothing and no change event comes from it.
  view: () => (
    <>
      <TitleBar title={text.fingerprint} back={on((app) => app.backToFingerPrint())} />
      <PageBody narrow>
        <div class="factor-sign">{icon('fingerprint')}</div>
        <p class="lede centred">{text.fingerprintLead}</p>
        <Card>
          <label class="switch" id="fingerprint_toggle_col_sec_col_div">
            <span>
              {text.fingerprint}
              <span class="row-note">{text.onThisPhone}</span>
            </span>
            <span class="switch-control">
              {/* It can be moved once the phone has said how it stands. */}
              <input
                id="fptlock"
                type="CHECKBOX"
                role="switch"
                disabled
                data-on-change={on((app) => app.onchageSwitchFP_New())}
              />
              <span class="switch-track" />
            </span>
          </label>
        </Card>
        <Notice>{text.fingerprintShared}</Notice>
      </PageBody>
    </>
  ),
})
