/*
 * Connects the page for quick transfers to other banks to one `QuickOther`, which the common,
 * terms and quick handlers share. Load starts it; events of the typed fields go to its form, while
 * the account type and the transfer mode go to the transfer itself.
 */
import { openPanel, screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { ifscSearchNames } from '../shared/payees/kit'
import { tickedMode, transferOps } from '../shared/transfers/kit'
import { quickOps, showQuick } from './quick/quick-ops'
import { QuickOther } from './quick/quick-other'
import { termsOps } from './transfer-terms'

const transfer = new QuickOther()
/**
 * One object supplies both sets of names, for the app and for the window, so the two must be
 * spread together. The search is passed as a function, so it can be looked up on use.
 */
const search = ifscSearchNames(() => transfer.form.search)

const app = screenOps(
  {
    ...transferOps(transfer),
    ...termsOps(transfer),
    ...quickOps(transfer),
    ...search.app,
    load_UIUX_TransferOtherQFT: (): void => void transfer.start(),
    UIUX_TransferOtherQFT_Shown: (): void => showQuick(transfer),
    validateacc: (field: HTMLInputElement): void => transfer.form.accountChanged(field),
    checkIFSC: (field: HTMLInputElement): void => transfer.form.ifscLeft(field),
    txnchangelimit: (): void => transfer.setMode(tickedMode()),
    transferModeOnChange: (): void => openPanel('modeLimits_main_div'),
  },
  {
    window: {
      ...search.window,
      DropAccClick: () => transfer.form.type.open(),
      AccTypeClick: (row) => void transfer.typeChosen(row),
      FocusDetected: (press) => press.preventDefault(),
      backPressed: backKey(() => transfer.back()),
    },
  },
)
export type TransferOtherQftOps = typeof app
