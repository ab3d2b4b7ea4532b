/*
 * Draws the quick transfer to another bank, for which the name, account and IFSC are entered on
 * the spot instead of coming from a chosen payee. Details, summary and receipt stand inside
 * `QuickPage`, and the receipt offers to add the payee afterwards. The IFSC search and the mode
 * limits are panels placed after the page, outside its steps.
 */
import { calls, page, type Piece } from '#page'
import type { TransferOtherQftOps } from '../../scripts/app/transfers/UIUX_TransferOtherQFT'
import { Button, Panel } from '../fragments'
import { words } from '../fragments/words'
import { serviceNames } from '../shared/menus/service-names'
import { AccountField, AccountType } from '../shared/payees/fields'
import { IfscEntry, IfscSearchPanel } from '../shared/payees/ifsc'
import { ModeChoice, ModeLimits } from '../shared/transfers/modes'
import { TransferReceipt, TransferSummary } from '../shared/transfers/parts'
import { PayeeBank, Recipient, TransferTerms } from './payee-parts'
import { quickOtherData } from './quick-data'
import { AccountAgain, AddAsPayee, QuickDetails, QuickPage } from './quick-parts'
import { quick, texts } from './texts'

const on = calls<TransferOtherQftOps>()

/**
 * Two op names are easy to mix up here: a change of mode runs `txnchangelimit`, while
 * `transferModeOnChange` runs on a click of the mode limits button.
 */
const How = (): Piece => (
  <>
    <ModeChoice quick changed={on((app) => app.txnchangelimit())} />
    <div>
      <Button
        label={quick.modeLimits}
        look="quiet"
        small
        class="flush"
        data-on-click={on((app) => app.transferModeOnChange())}
      />
    </div>
  </>
)

export default page({
  screen: 'UIUX_TransferOtherQFT',
  title: serviceNames.quickOther,
  layouts: ['IB', 'MB'],
  definition: quickOtherData,
  // The account is asked for twice, and this screen binds a check to the first field, on change;
  // the IFSC has its own through `left`. The limits sit in a panel, where the transfer to a chosen
  // payee shows them among the notes of its details.
  view: () => (
    <>
      <QuickPage title={serviceNames.quickOther}>
        <QuickDetails nameId="OTHName" how={<How />}>
          <AccountField id="OTHAccNo" data-on-change={on((app, self) => app.validateacc(self))} />
          <AccountAgain id="OTHAccNoConf" />
          <AccountType id="BenefAccType" />
          <IfscEntry left={on((app, self) => app.checkIFSC(self))} />
        </QuickDetails>
        <TransferSummary
          to={<Recipient />}
          facts={[
            { name: texts.bank, value: <PayeeBank /> },
            { name: words.transferType, value: <span id="mode" /> },
          ]}
          terms={<TransferTerms />}
        />
        <TransferReceipt toOtherBank next={<AddAsPayee />} />
      </QuickPage>
      <IfscSearchPanel />
      <Panel name="modeLimits" title={quick.modeLimits}>
        <ModeLimits />
        <p class="hint">{quick.lowerLimit}</p>
      </Panel>
    </>
  ),
})
