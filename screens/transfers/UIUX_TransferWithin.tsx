/*
 * Draws the transfer to a payee within the bank, from the same shared page and data definition as
 * the transfer to other banks but without a mode to choose. It binds no ops itself; the calls come
 * with the shared parts.
 */
import { isPhone, page } from '#page'
import { serviceNames } from '../shared/menus/service-names'
import { ChargesNotes } from '../shared/transfers/minor-limits'
import { TransferDetails, TransferReceipt, TransferSummary } from '../shared/transfers/parts'
import { payeeTransferData } from './payee-data'
import { ChosenPayee, PayeeTransferPage } from './payee-parts'
import { texts } from './texts'

export default page({
  screen: 'UIUX_TransferWithin',
  title: serviceNames.withinBank,
  layouts: ['IB', 'MB'],
  definition: payeeTransferData,
  // The charges notes have other ids than on the screen for other banks, again one pair per
  // layout: the usual one is `normal_note_main_div` on the phone and `normalcust_note_main_div` on
  // the web.
  view: () => (
    <PayeeTransferPage title={serviceNames.withinBank}>
      <TransferDetails
        note={
          <ChargesNotes
            minor={isPhone() ? 'tumblyminor_note_main_div' : 'minortumbly_note_main_div'}
            usual={isPhone() ? 'normal_note_main_div' : 'normalcust_note_main_div'}
          />
        }
      >
        <ChosenPayee />
      </TransferDetails>
      <TransferSummary
        termsAtOtp
        facts={[
          { name: texts.nick, value: <span id="to_nicknames" /> },
          { name: texts.bank, value: <span id="to_BankAdd" /> },
        ]}
      />
      <TransferReceipt />
    </PayeeTransferPage>
  ),
})
