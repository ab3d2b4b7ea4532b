/*
 * Holds the pension rows and the popup that asks before the customer leaves, for use by more than
 * one page. A page must place both pieces, and its script must supply the operations in
 * PensionOps.
 */
import { calls, type Piece } from '#page'
import type { PensionOps } from '../../scripts/app/investments/pension'
import { Button, ButtonBar, Panel, Row, Rows } from '../fragments'
import { words } from '../fragments/words'
import { Awaited } from '../shared/controls'
import { texts } from './texts'

const on = calls<PensionOps>()

/**
 * Three rows share fnEnrolNPS and differ by the code they pass, such as SUBCONT for a
 * contribution, along with the clicked element. The FAQ row has its own call and passes nothing.
 */
export const PensionRows = (): Piece => (
  <Awaited id="NPSFeature_main_div" retry={on((app) => app.reloadNPS())}>
    <Rows>
      <Row
        id="enrolButton"
        icon="person"
        leads
        title={texts.enrol}
        data-on-click={on((app, self) => app.fnEnrolNPS('ENROL', self))}
      />
      <Row
        id="subContButton"
        icon="plus"
        leads
        title={texts.contribute}
        data-on-click={on((app, self) => app.fnEnrolNPS('SUBCONT', self))}
      />
      <Row
        id="npsSipButton"
        icon="calendar"
        leads
        title={texts.sip}
        data-on-click={on((app, self) => app.fnEnrolNPS('NPSSIP', self))}
      />
      <Row id="FAQButton" icon="download" title={texts.faq} data-on-click={on((app) => app.clickFAQ())} />
    </Rows>
  </Awaited>
)

/**
 * Neither button says which row was chosen; fnContinueNPS gets no argument, so the choice cannot
 * be read from this click.
 */
export const PensionPopup = (): Piece => (
  <Panel name="NPS_Popup" title={texts.pension} titleId="NPS_Popup_title">
    <p>{texts.leaving}</p>
    <ButtonBar>
      <Button label={words.goOn} data-on-click={on((app) => app.fnContinueNPS())} />
      <Button look="secondary" label={words.cancel} data-on-click={on((app) => app.fnCloseNPS())} />
    </ButtonBar>
  </Panel>
)
