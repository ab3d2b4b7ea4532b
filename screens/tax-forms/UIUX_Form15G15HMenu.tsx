/*
 * Draws the phone menu for Form 15G/15H, with one row for submitting a form and one for the forms
 * already submitted. Both rows call clickForm15ghList and differ in the word they pass, 'submit'
 * or 'view'.
 */
import { calls, page } from '#page'
import type { TaxMenuOps } from '../../scripts/app/tax-forms/UIUX_Form15G15HMenu'
import { Card, Row, Rows, TitleBar } from '../fragments'
import { PhoneFrame } from '../shared/menus/phone-frame'
import { serviceNames } from '../shared/menus/service-names'
import { submission, texts } from './texts'

const on = calls<TaxMenuOps>()

export default page({
  screen: 'UIUX_Form15G15HMenu',
  title: texts.title,
  layouts: ['MB'],
  // Each row names its target screen in data-opens as well as in the argument of its click call,
  // so a changed destination has to be changed in both. The first title starts as the 15G wording
  // inside a span with an id, which lets a script replace it.
  view: () => (
    <PhoneFrame
      screen="UIUX_Form15G15HMenu"
      header={<TitleBar title={texts.title} back={on((app) => app.backPressedForm15G15HMenu())} />}
    >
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
            title={serviceNames.submittedForms}
            note={texts.submittedNote}
            leads
            data-opens="UIUX_ViewSubmittedForm15G15H"
            data-on-click={on((app) => app.clickForm15ghList('view'))}
          />
        </Rows>
      </Card>
    </PhoneFrame>
  ),
})
