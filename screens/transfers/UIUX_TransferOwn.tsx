/*
 * Draws the transfer between the customer's own accounts. The user picks the receiving account
 * from a list, then goes through details and summary to the receipt. The page is put together here
 * without `PayeeTransferPage`, so it places the title bar, the steps and the transfer panels
 * itself. The chosen account shows in the details through empty spans with fixed ids, which app
 * code has to fill.
 */
import { calls, isPhone, page } from '#page'
import type { TransferOwnOps } from '../../scripts/app/transfers/UIUX_TransferOwn'
import { Card, PageBody, RecordList, Row, Step, Summary, TitleBar } from '../fragments'
import { texts as accountTexts } from '../shared/accounts/texts'
import { ListSearch, NothingFound } from '../shared/controls/list-search'
import { serviceNames } from '../shared/menus/service-names'
import { ownTransferData } from './own-data'
import {
  onWeb,
  TransferDetails,
  TransferPanels,
  TransferReceipt,
  TransferSteps,
  TransferSummary,
} from '../shared/transfers/parts'
import { texts } from './texts'

const on = calls<TransferOwnOps>()

export default page({
  screen: 'UIUX_TransferOwn',
  title: serviceNames.ownAccounts,
  layouts: ['IB', 'MB'],
  definition: ownTransferData,
  // The step with the list is `BeneficiaryDetailsRow_main_div` on the phone and
  // `beneflist_main_div` on the web, so code that moves between steps must use the id of its
  // layout. The search row starts hidden and stays so until something shows it. The account row is
  // written once, with index 0 in its ids, and passes `self` so that the op can tell which account
  // was picked.
  view: () => (
    <>
      <TitleBar
        title={serviceNames.ownAccounts}
        id={isPhone() ? 'HeaderValue' : 'HED3'}
        back={on((app) => app.proceedback())}
      />
      <PageBody>
        <TransferSteps />
        <Step id={isPhone() ? 'BeneficiaryDetailsRow_main_div' : 'beneflist_main_div'}>
          <Card {...onWeb(texts.whereTo)}>
            <ListSearch
              id="searchAccount"
              rowId="searchiconrow_main_div"
              hidden
              label={accountTexts.find}
              typed={on((app, self) => app.setSearchCriteria(self))}
            />
            <RecordList container="benef_list">
              <Row
                icon="account"
                leads
                title={<span id="Account__AccName_0" class="ownbankacctype" />}
                note={<span id="Account__AccNum_0" class="ownbankaccname figures" />}
                amount={<span id="Account__AvlBal_0" class="ownbankaccavlbal" />}
                data-on-click={on((app, self) => app.onselectBeneficairy(self))}
              />
            </RecordList>
            <NothingFound id="noAccountFound" />
          </Card>
        </Step>
        <TransferDetails>
          <Summary
            facts={[
              {
                name: texts.to,
                value: (
                  <>
                    <span id="details_toaccNum" />
                    <br />
                    <span id="details_toaccType" /> <span id="toaccnum" class="figures" />
                  </>
                ),
              },
            ]}
          />
        </TransferDetails>
        <TransferSummary termsAtOtp />
        <TransferReceipt />
      </PageBody>
      <TransferPanels />
    </>
  ),
})
