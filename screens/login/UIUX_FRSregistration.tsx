/*
 * Draws the screen on which face sign-in is registered or removed. All its stages are in the
 * markup from the start: the two choices, the receipt, the panel with the terms and the panel for
 * the OTP. The view itself holds no state and doesn't decide which stage shows; each button hands
 * over to FrsRegistrationOps. Ids and panel names therefore tie the markup to code outside it and
 * can't be renamed here alone.
 */
import { calls, page, type Piece, type Text } from '#page'
import type { FrsRegistrationOps } from '../../scripts/app/login/UIUX_FRSregistration'
import {
  Button,
  ButtonBar,
  Card,
  ErrorReport,
  icon,
  LeaveButton,
  OtpEntry,
  PageBody,
  Panel,
  Receipt,
  Step,
  TitleBar,
} from '../fragments'
import { words } from '../fragments/words'
import { text } from './phone-factors-texts'

const on = calls<FrsRegistrationOps>()

/**
 * Frames one choice as a lead text above a card. Both uses start with the class dispnone and
 * nothing in this view takes it off, so the id is what tells the register block from the remove
 * block.
 */
const Way = ({ id, lead, children }: { id: string; lead: Text; children: Piece }): Piece => (
  <div id={id} class="step dispnone">
    <p class="lede centred">{lead}</p>
    <Card>{children}</Card>
  </div>
)

export default page({
  screen: 'UIUX_FRSregistration',
  title: text.face,
  layouts: ['IB', 'MB'],
  // The datetime span and the face_terms box are drawn empty and need to be filled from outside
  // the view. The box has tabindex 0 so that long terms can be reached and scrolled with the
  // keyboard, and its aria-label gives the region a name for screen readers.
  view: () => (
    <>
      <TitleBar title={text.face} back={on((app) => app.backpresssed())} />
      <PageBody narrow>
        <div class="factor-sign">{icon('face')}</div>
        <Way id="FRS_register_roww" lead={text.registerFaceLead}>
          <Button label={text.registerFace} data-on-click={on((app) => app.agreementFRS())} />
        </Way>
        <Way id="FRS_deregister_roww" lead={text.removeFaceLead}>
          <Button look="danger" label={text.removeFace} data-on-click={on((app) => app.deRegisterFRS())} />
        </Way>
        <Step id="frssuccessrow_main_div" hidden>
          <Receipt outcome="good" title={text.saved} time={<span id="datetime" />} />
          <ButtonBar>
            <LeaveButton data-on-click={on((app) => app.donefrssuccess())} />
          </ButtonBar>
        </Step>
      </PageBody>
      <Panel name="FRS_Tnc_modal" title={text.terms} wide>
        <div id="face_terms" class="long-text" tabindex={0} role="region" aria-label={text.terms} />
        <ButtonBar>
          <Button label={text.agree} data-on-click={on((app) => app.agreed())} />
          <Button look="secondary" label={text.decline} data-on-click={on((app) => app.declined())} />
        </ButtonBar>
      </Panel>
      <Panel name="otprow" title={words.enterOtp} class="otp-modal">
        <div id="otpreal">
          <OtpEntry resend={on((app) => app.regenFrsRegOtp())} />
        </div>
        <ButtonBar>
          <Button label={words.confirm} data-on-click={on((app) => app.confirmFrsRegOtp())} />
        </ButtonBar>
      </Panel>
      <ErrorReport />
    </>
  ),
})
