/*
 * Connects the page for transfers to registered payees at other banks to one `OtherTransfer`,
 * which the common, payee and terms handlers share. Load starts it, and a change of the ticked
 * mode is passed on to `setMode`.
 */
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { showMinorLimits, tickedMode, transferOps } from '../shared/transfers/kit'
import { OtherTransfer } from './registered/other-transfer'
import { payeeOps } from './registered/payee-ops'
import { termsOps } from './transfer-terms'

const transfer = new OtherTransfer()
/**
 * Phone and web use different element ids for the same two notes; the pair is chosen once, when
 * the module loads.
 */
const notes = lmobile
  ? { minor: 'charges_note_navbar_ul', usual: 'allcharges_note_navbar_ul' }
  : { minor: 'charges_ib_note_main_div', usual: 'allcharges_ib_note_main_div' }

const app = screenOps(
  {
    ...transferOps(transfer),
    ...payeeOps(transfer),
    ...termsOps(transfer),
    load_UIUX_TransferOther: (): void => void transfer.start(),
    UIUX_TransferOther_Shown: (): void => showMinorLimits(notes),
    txnchangelimit: (): void => transfer.setMode(tickedMode()),
  },
  { window: { backPressed: backKey(() => transfer.back()) } },
)
export type TransferOtherOps = typeof app
