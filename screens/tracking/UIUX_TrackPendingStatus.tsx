/*
 * Looks up one request by its number. The first step takes the number, and `launchListOfSR` starts
 * the search. The second step, hidden at first, has an empty element for each detail of the
 * request.
 */
import { calls, isPhone, page } from '#page'
import type { TrackCaseOps } from '../../scripts/app/tracking/UIUX_TrackPendingStatus'
import { Button, ButtonBar, Card, PageBody, Step, Summary, TextField, TitleBar } from '../fragments'
import { words } from '../fragments/words'
import { texts } from './texts'

const on = calls<TrackCaseOps>()
/**
 * Used by the title bar and by the button back to sign-in, so both do the same.
 */
const back = on((app) => app.backclickfunc())
/**
 * The keys become element ids, so they must keep the spelling that the script fills: `dmn` gives
 * `csRp__dmn` for the value and `csRp__dmn_ctrl_grp_div` for its row. The details appear in the
 * order written here.
 */
const facts = {
  dmn: texts.number,
  sbjct: texts.subject,
  sts: texts.status,
  ctgry: texts.category,
  sbCtgry: texts.subCategory,
  sbSbCtgry: texts.topic,
  rprtdDt: texts.reported,
  lstMdfdDt: texts.changed,
}

export default page({
  screen: 'UIUX_TrackPendingStatus',
  title: texts.trackRequest,
  layouts: ['IB', 'MB'],
  view: () => (
    <>
      <TitleBar title={texts.trackRequest} back={back} />
      <PageBody narrow>
        <Step id="requestrow_main_div">
          <Card>
            <TextField
              id="msgBdy_1__csId"
              label={texts.number}
              hint={texts.numberHint}
              autocomplete="off"
              spellcheck="false"
              data-reads="code"
            />
          </Card>
          <ButtonBar>
            <Button label={words.showStatus} enter="fields" data-on-click={on((app) => app.launchListOfSR())} />
          </ButtonBar>
        </Step>
        <Step id={isPhone() ? 'detailsrow_main_div' : 'successrow_main_div'} hidden>
          <Card title={texts.yourRequest} titleId="headrow">
            <Summary
              facts={Object.entries(facts).map(([field, name]) => ({
                id: `csRp__${field}_ctrl_grp_div`,
                name,
                value: <span id={`csRp__${field}`} />,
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
