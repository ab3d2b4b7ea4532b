/*
 * Connects the page for transfers to registered payees within the bank to one `WithinTransfer`,
 * which the common and payee handlers share. When the page is shown, `showMinorLimits` gets the
 * ids of its two notes, which differ between phone and web.
 */
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { showMinorLimits, transferOps } from '../shared/transfers/kit'
import { payeeOps } from './registered/payee-ops'
import { WithinTransfer } from './registered/within-transfer'

const transfer = new WithinTransfer()
const notes = lmobile
  ? { minor: 'tumblyminor_note_main_div', usual: 'normal_note_main_div' }
  : { minor: 'minortumbly_note_main_div', usual: 'normalcust_note_main_div' }

screenOps(
  {
    ...transferOps(transfer),
    ...payeeOps(transfer),
    load_UIUX_TransferWithin: (): void => void transfer.start(),
    UIUX_TransferWithin_Shown: (): void => showMinorLimits(notes),
  },
  { window: { backPressed: backKey(() => transfer.back()) } },
)
