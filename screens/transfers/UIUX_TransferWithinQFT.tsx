/*
 * Lays out the quick transfer to an account number that is typed in instead of picked from a list
 * of payees. Its children fill three places of the flow: the account, entered twice, goes into
 * QuickDetails, the bank and the terms go into TransferSummary, and the offer to add the payee
 * goes into TransferReceipt. TransferTerms gets its text as children here, so it does not use that
 * of a data file.
 */
import { calls, page } from '#page'
import type { TransferWithinQftOps } from '../../scripts/app/transfers/UIUX_TransferWithinQFT'
import { serviceNames } from '../shared/menus/service-names'
import { AccountField } from '../shared/payees/fields'
import { TransferReceipt, TransferSummary } from '../shared/transfers/parts'
import { TransferTerms } from './payee-parts'
import { quickWithinData } from './quick-data'
import { AccountAgain, AddAsPayee, QuickDetails, QuickPage } from './quick-parts'
import { quick, texts } from './texts'

const on = calls<TransferWithinQftOps>()

export default page({
  screen: 'UIUX_TransferWithinQFT',
  title: serviceNames.quickWithin,
  layouts: ['IB', 'MB'],
  definition: quickWithinData,
  view: () => (
    <QuickPage title={serviceNames.quickWithin}>
      <QuickDetails nameId="QVMBeneName">
        <AccountField id="QVMAccNo" data-on-change={on((app, self) => app.checkIntraAccno(self))} />
        <AccountAgain id="QVMAccNoconf" />
      </QuickDetails>
      <TransferSummary
        facts={[{ name: texts.bank, value: <span id="to_BankAdd" /> }]}
        terms={
          <TransferTerms>
            <p>{quick.byNumberAlone}</p>
            <p>{texts.terms}</p>
          </TransferTerms>
        }
      />
      <TransferReceipt next={<AddAsPayee />} />
    </QuickPage>
  ),
})
