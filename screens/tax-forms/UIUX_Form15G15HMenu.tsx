import { calls, page } from '#page'
import type { TaxMenuOps } from '../../scripts/app/tax-forms/UIUX_Form15G15HMenu'
import { Card, PageBody, Row, Rows, Step, TitleBar } from '../fragments'
import { submission, texts } from './texts'

const on = calls<TaxMenuOps>()

export default page({
  screen: 'UIUX_Form15G15HMenu',
  title: texts.title,
  layouts: ['MB'],
  view: () => (
    <>
      <TitleBar title={texts.title} back={on((app) => app.backPressedForm15G15HMenu())} />
      <PageBody>
        <Step>
          <Card>
            <Rows>
              <Row
                icon="tax"
                title={<span id="form15gh_title">{submission('15G')}</span>}
                note={texts.purpose}
                leads
                data-opens="UIUX_Form15G15H"
                data-on-click={on((app) => app.clickForm15ghList('submit'))}
              />
              <Row
                icon="statement"
                title={texts.submitted}
                note={texts.submittedNote}
                leads
                data-opens="UIUX_ViewSubmittedForm15G15H"
                data-on-click={on((app) => app.clickForm15ghList('view'))}
              />
            </Rows>
          </Card>
        </Step>
      </PageBody>
    </>
  ),
})
