/*
 * Connects the page for quick transfers within the bank to one `QuickTransfer`, which is made from
 * its rules, the kind `same` and the `TypedWithin` form. The common, terms and quick handlers
 * share that instance; load starts it, and a changed account number goes to its form.
 */
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { transferOps } from '../shared/transfers/kit'
import { quickOps, showQuick } from './quick/quick-ops'
import { quickWithinRules } from './quick/quick-rules'
import { QuickTransfer } from './quick/quick-transfer'
import { termsOps } from './transfer-terms'
import { TypedWithin } from './quick/typed-within'

const transfer = new QuickTransfer(quickWithinRules, 'same', TypedWithin)

const app = screenOps(
  {
    ...transferOps(transfer),
    ...termsOps(transfer),
    ...quickOps(transfer),
    load_UIUX_TransferWithinQFT: (): void => void transfer.start(),
    UIUX_TransferWithinQFT_Shown: (): void => showQuick(transfer),
    checkIntraAccno: (field: HTMLInputElement): void => transfer.form.accountChanged(field),
  },
  { window: { FocusDetected: (press) => press.preventDefault(), backPressed: backKey(() => transfer.back()) } },
)
export type TransferWithinQftOps = typeof app
