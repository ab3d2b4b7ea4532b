/*
 * Shows the shared contact details on a phone screen of their own, in a narrow page body. The
 * title bar's way back calls `leaveDemographic` of the screen's script.
 */
import { calls, page } from '#page'
import type { DemographicOps } from '../../scripts/app/landing/UIUX_DemographicNew'
import { Card, PageBody, TitleBar } from '../fragments'
import { ContactDetails } from '../shared/menus/panels'
import { texts } from '../shared/menus/texts'

export default page({
  screen: 'UIUX_DemographicNew',
  title: texts.contactDetails,
  layouts: ['MB'],
  view: () => (
    <>
      <TitleBar title={texts.contactDetails} back={calls<DemographicOps>()((app) => app.leaveDemographic())} />
      <PageBody narrow>
        <Card>
          <ContactDetails />
        </Card>
      </PageBody>
    </>
  ),
})
