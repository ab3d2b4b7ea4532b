/*
 * Shows the pension services as a page of their own, with the rows and the leaving popup taken
 * from the shared pension pieces. The phone wraps them in PhoneFrame and adds an error report; the
 * web uses a plain title and body.
 */
import { calls, isPhone, page, type Piece } from '#page'
import type { PensionPageOps } from '../../scripts/app/investments/UIUX_NPS'
import { Card, ErrorReport, PageBody, TitleBar } from '../fragments'
import { PhoneFrame } from '../shared/menus/phone-frame'
import { PensionPopup, PensionRows } from './pension'
import { texts } from './texts'

const on = calls<PensionPageOps>()

const title = (): Piece => <TitleBar title={texts.pension} back={on((app) => app.fnBack())} />
const rows = (): Piece => (
  <Card>
    <PensionRows />
  </Card>
)

export default page({
  screen: 'UIUX_NPS',
  title: texts.pension,
  layouts: ['IB', 'MB'],
  // The popup stands outside the frame and body in both layouts because PensionRows does not bring
  // it along.
  view: () => (
    <>
      {isPhone() ? (
        <PhoneFrame screen="UIUX_NPS" header={title()}>
          {rows()}
        </PhoneFrame>
      ) : (
        [title(), <PageBody>{rows()}</PageBody>]
      )}
      <PensionPopup />
      {isPhone() && <ErrorReport />}
    </>
  ),
})
