/*
 * Lays out the page on which a customer enters an application number and reads how far the
 * application has come. It holds three steps at once: the number field, a list of applications and
 * the details of one, the last two hidden at first. The button calls `launchListOfAS`, and a
 * tapped row passes itself to `launchSRDet`. The view itself neither fetches data nor reveals a
 * step; it provides the ids and containers for that.
 */
import { calls, isPhone, page, type Piece, same, screenData, textFields } from '#page'
import type { AppStatusOps } from '../../scripts/app/applications/UIUX_AppStatus'
import { Button, ButtonBar, Card, PageBody, RecordList, Row, Step, Summary, TextField, TitleBar } from '../fragments'
import { words } from '../fragments/words'
import { texts } from '../shared/credentials/texts'
import { text } from './texts'

const on = calls<AppStatusOps>()
/**
 * One action for both the title bar and the button under the details, so the two ways out cannot
 * drift apart.
 */
const back = on((app) => app.backclickfunc())
/**
 * Each key becomes an element id, and the order here is the order on the page. `leadStatus`, for
 * example, gives a span with the id `leadStatus` inside a fact with the id
 * `leadStatus_ctrl_grp_div`. Renaming a key therefore renames both elements.
 */
const facts = {
  leadRefNo: text.number,
  leadName: words.name,
  leadProductName: text.product,
  leadStatus: text.status,
  leadCreatedOn: text.made,
  leadUpdatedOn: text.changed,
  leadAssignedTo: text.owner,
}
/**
 * Makes the place for one field of a list row: `cell('ldId')` has the id `GetDigiDetails__ldId_0`.
 * The first part repeats the node name in the definition below, and the field should be one of
 * those listed there, so a rename has to be made in both places.
 */
const cell = (field: string): Piece => <span id={`GetDigiDetails__${field}_0`} data-text="" />

/**
 * `GetDigiDetails` is tied to the container `lead_list`, and the view names the same container in
 * its `RecordList`. The four fields declared for the node are the four that the row shows.
 */
export default page({
  screen: 'UIUX_AppStatus',
  title: text.track,
  layouts: ['IB', 'MB'],
  definition: screenData({
    nodes: {
      GetDigiDetails: {
        list: true,
        interface: 'GetDigiLead',
        fields: textFields('ldId', 'ldNm', 'ldPrdctNm', 'ldStsCd'),
      },
    },
    containers: { lead_list: { type: 'LIST', nodes: ['GetDigiDetails'], paginationstyle: 'NONE' } },
  }),
  // The details step gets one of two ids, `srdetailsrow_main_div` on a phone and
  // `srdetails_main_div` elsewhere, so code that looks for this step has to allow for both. The
  // number field takes at most 20 characters.
  view: () => (
    <>
      <TitleBar title={text.track} back={back} />
      <PageBody narrow>
        <Step id="requestrow_main_div">
          <Card>
            <TextField
              id="refno"
              label={text.number}
              hint={text.numberHint}
              maxlength={20}
              autocomplete="off"
              data-reads="code"
            />
          </Card>
          <ButtonBar>
            <Button label={words.showStatus} enter="fields" data-on-click={on((app) => app.launchListOfAS())} />
          </ButtonBar>
        </Step>
        <Step id="srdetailslist_main_div" hidden>
          <Card title={text.yourApplications}>
            <RecordList container="lead_list">
              <Row
                title={cell('ldPrdctNm')}
                note={[cell('ldId'), same(' · '), cell('ldNm')]}
                amountNote={cell('ldStsCd')}
                leads
                data-on-click={on((app, self) => app.launchSRDet(self))}
              />
            </RecordList>
          </Card>
        </Step>
        <Step id={isPhone() ? 'srdetailsrow_main_div' : 'srdetails_main_div'} hidden>
          <Card title={text.yourApplication}>
            <Summary
              facts={Object.entries(facts).map(([id, name]) => ({
                id: `${id}_ctrl_grp_div`,
                name,
                value: <span id={id} />,
              }))}
            />
          </Card>
          <ButtonBar>
            <Button label={texts.toSignIn} look="secondary" data-on-click={back} />
          </ButtonBar>
        </Step>
      </PageBody>
    </>
  ),
})
