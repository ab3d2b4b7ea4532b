import { calls, isPhone, page } from '#page'
import type { PensionPageOps } from '../../scripts/app/investments/UIUX_NPS'
import { Card, ErrorReport, PageBody, TitleBar } from '../fragments'
import { PensionPopup, PensionRows } from './pension'
import { texts } from './texts'

const on = calls<PensionPageOps>()

export default page({
  screen: 'UIUX_NPS',
  title: texts.pension,
  layouts: ['IB', 'MB'],
  view: () => (
    <>
      <TitleBar title={texts.pension} back={on((app) => app.fnBack())} />
      <PageBody>
        <Card>
          <PensionRows />
        </Card>
      </PageBody>
      <PensionPopup />
      {isPhone() && <ErrorReport />}
    </>
  ),
})
