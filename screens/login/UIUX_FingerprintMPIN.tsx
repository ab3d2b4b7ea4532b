/*
 * Asks for the MPIN on the way to fingerprint sign-in, with one row of boxes and one button to
 * confirm.
 */
import { calls, page } from '#page'
import type { FingerprintMpinOps } from '../../scripts/app/login/UIUX_FingerprintMPIN'
import { Button, ButtonBar, Card, MpinBoxes, PageBody, TitleBar } from '../fragments'
import { words } from '../fragments/words'
import { text } from './phone-factors-texts'

const on = calls<FingerprintMpinOps>()

export default page({
  screen: 'UIUX_FingerprintMPIN',
  title: words.enterMpin,
  layouts: ['MB'],
  // MpinBoxes gets no stem or label here, as this page has just one row. mpinconfirm is called
  // without the digits, so it has to fetch them itself.
  view: () => (
    <>
      <TitleBar title={words.enterMpin} back={on((app) => app.backToFingerPrintScr())} />
      <PageBody narrow>
        <Card>
          <p class="lede">{text.mpinLead}</p>
          <MpinBoxes />
        </Card>
        <ButtonBar>
          <Button id="mpinconfirm" label={words.confirm} enter="code" data-on-click={on((app) => app.mpinconfirm())} />
        </ButtonBar>
      </PageBody>
    </>
  ),
})
