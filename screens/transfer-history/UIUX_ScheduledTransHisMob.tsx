/*
 * Shows the scheduled transfers that a search found, for the phone layout only. The first card
 * repeats the account, the transfer type and the period searched, and `ScheduledEntries` lists the
 * results.
 */
import { calls, page } from '#page'
import type { ScheduledTransHisMobOps } from '../../scripts/app/transfer-history/UIUX_ScheduledTransHisMob'
import { Card, Notice, PageBody, Summary, TitleBar } from '../fragments'
import { words } from '../fragments/words'
import { serviceNames } from '../shared/menus/service-names'
import { scheduledResultData } from './data'
import { periodFact, ScheduledEntries, searchAgain } from './parts'
import { texts } from './texts'

const on = calls<ScheduledTransHisMobOps>()

export default page({
  screen: 'UIUX_ScheduledTransHisMob',
  title: serviceNames.scheduled,
  layouts: ['MB'],
  definition: scheduledResultData,
  // The ids starting with `SearchHistoryDtls__` are case-sensitive, and the two dates differ in
  // style: `FromDate` but `toDate`. The notice about NEFT stands outside the list, so it is there
  // whether or not anything was found.
  view: () => (
    <>
      <TitleBar
        title={serviceNames.scheduled}
        back={on((app) => app.backClickEvent())}
        actions={searchAgain(on((app) => app.filterTransferStatement()))}
      />
      <PageBody>
        <Card>
          <Summary
            facts={[
              { name: words.account, value: <span id="SearchHistoryDtls__FromAcc" class="figures" /> },
              { name: words.transferType, value: <span id="SearchHistoryDtls__txnType" /> },
              periodFact('SearchHistoryDtls__FromDate', 'SearchHistoryDtls__toDate'),
            ]}
          />
        </Card>
        <Card title={texts.found}>
          <ScheduledEntries />
        </Card>
        <Notice>{texts.neftNotListed}</Notice>
      </PageBody>
    </>
  ),
})
