/*
 * Lists the customer's assisted service requests, with a way to load them again after a failure.
 * Outside the phone layout, each request also ends in a button that starts a video call, and the
 * steps of that call follow the list. On phones both are left out and an error report is added.
 */
import { calls, isPhone, page, type Piece, screenData } from '#page'
import type { AssistedStatusOps } from '../../scripts/app/tracking/UIUX_AssistedServiceReqStatus'
import { Button, ErrorReport, PageBody, Step, TitleBar } from '../fragments'
import { serviceNames } from '../shared/menus/service-names'
import { CallSteps, callTexts } from '../shared/video-call/parts'
import { caseContainer, CaseList, caseNode } from './case-list'

const on = calls<AssistedStatusOps>()
/**
 * Shared by the title bar and the call steps, so both leave the screen the same way.
 */
const leave = on((app) => app.closerequesttstatus_DIY())

/**
 * The button is repeated with each request, so the handler passes `self` for the script to know
 * which one was pressed.
 */
const CallLink = (): Piece => (
  <Button
    class="iframecallbtn dispnone"
    look="secondary"
    small
    icon="camera"
    label={callTexts.start}
    data-on-click={on((app, self) => app.callinitiate(self, 'History'))}
  />
)

export default page({
  screen: 'UIUX_AssistedServiceReqStatus',
  title: serviceNames.assistedStatus,
  layouts: ['IB', 'MB'],
  definition: screenData({ nodes: caseNode('getDIYDigiCaseList'), containers: { getDIYDigiCaseList: caseContainer } }),
  view: () => (
    <>
      <TitleBar title={serviceNames.assistedStatus} back={leave} />
      <PageBody>
        <Step id={isPhone() ? 'bnkStmntRow1_main_div' : 'BCC_HistoryRow_main_div'}>
          <CaseList
            container="getDIYDigiCaseList"
            retry={on((app) => app.orvixCall())}
            action={!isPhone() && <CallLink />}
          />
        </Step>
        {!isPhone() && <CallSteps leave={leave} />}
      </PageBody>
      {isPhone() && <ErrorReport />}
    </>
  ),
})
