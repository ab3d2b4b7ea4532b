import { calls, isPhone, page, type Piece, same } from '#page'
import type { TransferOtherOps } from '../../scripts/app/transfers/UIUX_TransferOther'
import { Terms } from '../shared/controls'
import { ChargesNotes } from '../shared/transfers/minor-limits'
import { ModeChoice, ModeLimits } from '../shared/transfers/modes'
import { figures, TransferDetails, TransferReceipt, TransferSummary } from '../shared/transfers/parts'
import { payeeTransferData } from './payee-data'
import { ChosenPayee, PayeeTransferPage } from './payee-parts'
import { texts } from './texts'

const on = calls<TransferOtherOps>()

/** By mobile number the place of the name holds the MMID. */
const Recipient = (): Piece => (
  <>
    <span id="to_byMobile" class="dispnone">
      <span id="to_payee" />
      <br />
      {figures('to_mobile')}
      <br />
      {same('MMID ')}
    </span>
    <span id="toacc_name" />
    <span id="to_byAccount">
      <br />
      {figures('toacc_num')}
    </span>
  </>
)
const PayeeBank = (): Piece => (
  <>
    <span id="to_BankAdd" />
    <span id="to_PayeeAddress" class="payee-line" />
    <span id="to_ifsccode" class="payee-line figures" />
  </>
)

export default page({
  screen: 'UIUX_TransferOther',
  title: texts.toOtherBank,
  layouts: ['IB', 'MB'],
  definition: payeeTransferData,
  view: () => (
    <PayeeTransferPage title={texts.toOtherBank}>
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
          { id: 'summary_nick', name: texts.nick, value: <span id="to_nicknames" /> },
          { id: 'summary_bank', name: texts.bank, value: <PayeeBank /> },
          { name: texts.mode, value: <span id="mode" /> },
        ]}
        terms={
          <div id="Terms_tc_main_div">
            <Terms
              id="tcCheckbox"
              panel="tcrow"
              textId="tcText"
              open={on((app) => app.loadOfflineTCRTGSData())}
              agree={on((app) => app.agreeToTerms())}
              decline={on((app) => app.declineTerms())}
            />
          </div>
        }
      />
      <TransferReceipt toOtherBank />
    </PayeeTransferPage>
  ),
})
