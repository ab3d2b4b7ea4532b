/*
 * Shows the transfers found by a search of the history, for the phone layout only. A card at the
 * top repeats the account and the period, and the entries follow with a share button each. The
 * action in the title bar goes back to the filter.
 */
import { calls, page } from '#page'
import type { DepTransferStatementOps } from '../../scripts/app/transfer-history/UIUX_DepTransferStatement'
import { Card, ErrorReport, IconButton, PageBody, Summary, TitleBar } from '../fragments'
import { words } from '../fragments/words'
import { Entries } from '../shared/controls'
import { InDoubt } from '../shared/orders/in-doubt'
import { SharePanel } from '../shared/transfers/share'
import { texts as shared } from '../shared/transfers/texts'
import { historyResultData } from './data'
import { periodFact, searchAgain } from './parts'
import { texts } from './texts'

const on = calls<DepTransferStatementOps>()

export default page({
  screen: 'UIUX_DepTransferStatement',
  title: shared.history,
  layouts: ['MB'],
  definition: historyResultData,
  // Sharing takes two calls in a fixed order. `shareTransferHistory` gets the pressed button and
  // so can tell the entry; `sendTransSMS` and `sendTransEmail` get no argument and rely on that
  // earlier choice. The field names given to `Entries` join node and field, as in
  // `txnDtls__txnDate`, and must match `historyResultData`.
  view: () => (
    <>
      <TitleBar
        title={shared.history}
        back={on((app) => app.backClickEvent())}
        actions={searchAgain(on((app) => app.filterTransferHistoryMb()))}
      />
      <PageBody>
        <InDoubt>{texts.inDoubt}</InDoubt>
        <Card>
          <Summary
            facts={[
              {
                name: words.account,
                value: (
                  <>
                    <span id="accname" />
                    <br />
                    <span id="accnum" class="figures" />
                  </>
                ),
              },
              periodFact('DTST_Startdate', 'DTST_Enddate'),
            ]}
          />
        </Card>
        <Card title={texts.found}>
          <Entries
            container="transferBankContainerList"
            caption={texts.found}
            date="txnDtls__txnDate"
            title="txnDtls__txnType"
            amount="txnDtls__txAmt"
            facts={[
              { name: words.to, field: 'txnDtls__credit_account' },
              { name: texts.ref, field: 'txnDtls__txnRefNo' },
            ]}
            empty={texts.none}
            actions={
              <IconButton
                icon="share"
                label={shared.share}
                data-on-click={on((app, self) => app.shareTransferHistory(self))}
              />
            }
          />
        </Card>
      </PageBody>
      <SharePanel name="shareModal" sms={on((app) => app.sendTransSMS())} mail={on((app) => app.sendTransEmail())} />
      <ErrorReport />
    </>
  ),
})
