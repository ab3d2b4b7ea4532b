import { screenOps } from '#morvane'
import { backKey, showMinorLimits, tickedMode, transferOps } from '../shared/transfers/kit'
import { OtherTransfer } from './other-transfer'
import { payeeOps } from './payee-ops'

const transfer = new OtherTransfer()
const notes = lmobile
  ? { minor: 'charges_note_navbar_ul', usual: 'allcharges_note_navbar_ul' }
  : { minor: 'charges_ib_note_main_div', usual: 'allcharges_ib_note_main_div' }

const app = screenOps(
  {
    ...transferOps(transfer),
    ...payeeOps(transfer),
    load_UIUX_TransferOther: (): void => void transfer.start(),
    UIUX_TransferOther_Shown: (): void => showMinorLimits(notes),
    txnchangelimit: (): void => transfer.setMode(tickedMode()),
    loadOfflineTCRTGSData: (): void => void transfer.terms.open(),
    agreeToTerms: (): void => transfer.terms.agree(),
    declineTerms: (): void => transfer.terms.decline(),
  },
  { window: { backPressed: backKey(transfer) } },
)
export type TransferOtherOps = typeof app
