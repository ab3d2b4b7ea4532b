/*
 * Lists the forms a customer submitted in one financial year and offers each for download. Opening
 * the picker calls populateyearList and choosing a year calls clickyearList; the card with the
 * results stays hidden at first. Rows are drawn from the msgBdy_1 node, whose field names are
 * repeated in the ids of the row template.
 */
import { calls, isPhone, page, screenData, textFields } from '#page'
import type { SubmittedFormsOps } from '../../scripts/app/tax-forms/UIUX_ViewSubmittedForm15G15H'
import { Card, IconButton, PageBody, RecordList, Step, TitleBar } from '../fragments'
import { Awaited, Picker } from '../shared/controls'
import { serviceNames } from '../shared/menus/service-names'
import { labels, texts } from './texts'

const on = calls<SubmittedFormsOps>()

/**
 * Both lists switch paging off. A field added to a node shows up only if the markup below has an
 * element for it: Datedet with reqyr, for example, is read through the picker's text
 * Datedet__reqyr.
 */
export default page({
  screen: 'UIUX_ViewSubmittedForm15G15H',
  title: serviceNames.submittedForms,
  layouts: ['IB', 'MB'],
  definition: screenData({
    nodes: {
      Datedet: { list: true, fields: textFields('reqyr') },
      msgBdy_1: { list: true, fields: textFields('formtype', 'uinno', 'createdDate') },
    },
    containers: {
      yearlist: { type: 'LIST', nodes: ['Datedet'], paginationstyle: 'NONE' },
      submittedForms: { type: 'LIST', nodes: ['msgBdy_1'], paginationstyle: 'NONE' },
    },
  }),
  // The back button picks its method at the click, as phone and web leave this screen differently.
  // Retry passes no year, so the script must still know which one was chosen. The download button
  // passes itself, which ties the call to its own row.
  view: () => (
    <>
      <TitleBar
        title={serviceNames.submittedForms}
        back={on((app) => (isPhone() ? app.backpresssed() : app.closeViewSubmittedFom15G15H()))}
      />
      <PageBody>
        <Step>
          <Card>
            <Picker
              id="financial_year"
              openerClass="yrdrop"
              label={labels.prev_year}
              hint={texts.submittedNote}
              container="yearlist"
              text="Datedet__reqyr"
              short
              missing={texts.chooseYear}
              open={on((app) => app.populateyearList())}
              choose={on((app, self) => app.clickyearList(self))}
            />
          </Card>
          <Card id="submitted_form_list_main_div" hidden>
            <Awaited
              id="submittedAwaited"
              icon="statement"
              empty={texts.none}
              retry={on((app) => app.getSubmittedForm15G15HDetails())}
            >
              <RecordList container="submittedForms">
                <div class="row">
                  <span class="row-main">
                    <span id="msgBdy_1__formtype_0" />
                    <span id="msgBdy_1__createdDate_0" class="row-note" />
                    <span id="msgBdy_1__uinno_0" class="row-note figures" />
                  </span>
                  <IconButton
                    icon="download"
                    label={texts.download}
                    data-on-click={on((app, self) => app.downloadForm15GH(self))}
                  />
                </div>
              </RecordList>
            </Awaited>
          </Card>
        </Step>
      </PageBody>
    </>
  ),
})
