/*
 * Draws the transfer to a payee at another bank. The shared payee page wraps details, summary and
 * receipt, and this screen adds the choice of a transfer mode, the limits of the modes, and the
 * bank and mode in the summary. It binds one op itself, `txnchangelimit`, for a change of mode.
 */
import { calls, isPhone, page } from '#page'
import type { TransferOtherOps } from '../../scripts/app/transfers/UIUX_TransferOther'
import { words } from '../fragments/words'
import { serviceNames } from '../shared/menus/service-names'
import { ChargesNotes } from '../shared/transfers/minor-limits'
import { ModeChoice, ModeLimits } from '../shared/transfers/modes'
import { TransferDetails, TransferReceipt, TransferSummary } from '../shared/transfers/parts'
import { payeeTransferData } from './payee-data'
import { ChosenPayee, PayeeBank, PayeeTransferPage, Recipient, TransferTerms } from './payee-parts'
import { texts } from './texts'

const on = calls<TransferOtherOps>()

export default page({
  screen: 'UIUX_TransferOther',
  title: serviceNames.otherBanks,
  layouts: ['IB', 'MB'],
  definition: payeeTransferData,
  // The ids of the charges notes depend on the layout: the usual note is
  // `allcharges_note_navbar_ul` on the phone and `allcharges_ib_note_main_div` on the web. Code
  // that shows or hides a note must pick the id in the same way.
  view: () => (
    <PayeeTransferPage title={serviceNames.otherBanks}>
      <TransferDetails
        how={<ModeChoice changed={on((app) => app.txnchangelimit())} />}
        note={
          <>
            <ModeLimits />
            <ChargesNotes
              minor={isPhone() ? 'charges_note_navbar_ul' : 'charges_ib_note_main_div'}
              usual={isPhone() ? 'allcharges_note_navbar_ul' : 'allcharges_ib_note_main_div'}
            />
          </>
        }
      >
        <ChosenPayee />
      </TransferDetails>
      <TransferSummary
        to={<Recipient />}
        facts={[
          { name: texts.nick, value: <span id="to_nicknames" /> },
          { name: texts.bank, value: <PayeeBank /> },
          { name: words.transferType, value: <span id="mode" /> },
        ]}
        terms={<TransferTerms />}
      />
      <TransferReceipt toOtherBank />
    </PayeeTransferPage>
  ),
})
