import { closePanel, openPanel, screenOps } from '#morvane'
import { takeDigits, takeOnly, typedIn } from '../shared/controls/parts'
import { ifscSearchNames, isLeft } from '../shared/payees/kit'
import { type ClosureEntry, closureRules } from './rules/closure-rules'
import { assistedOps } from './ops'
import { PayoutForm } from './payout'
import { acceptance } from './places'
import { AssistedRequest } from './request'

let request: AssistedRequest<ClosureEntry>
const shared = assistedOps(() => request)
let payout: PayoutForm
const search = ifscSearchNames(() => payout.search)
const conditions = `${acceptance}_main_div`

function declineConditions(): void {
  closePanel(conditions)
  request.road.accounts?.clear()
}

async function proceed(): Promise<void> {
  const entered = await payout.entered()
  if (entered) await request.road.proceed({ ...entered, reason: typedIn('accClosureReason') })
}

const app = screenOps(
  {
    ...shared,
    load_UIUX_AccountClosureRequest: (): void => {
      payout = new PayoutForm()
      request = new AssistedRequest(closureRules, (account) => account && openPanel(conditions))
      void request.open()
    },
    termspopAccClose: (): void => void request.road.terms?.open(),
    termsOKAccClose: (): void => request.road.terms?.agree(),
    termsCancelAccClose: (): void => request.road.terms?.decline(),
    ...search.app,
    acceptanceAction: (): void => closePanel(conditions),
    declineConditions,
    onClickTransferBalanceOptions: (): void => payout.choose(),
    isNumericValues: takeDigits,
    numericClose: (field: HTMLInputElement): void => takeOnly(field, 'A-Za-z0-9'),
    validname: (field: HTMLInputElement): void => takeOnly(field, 'A-Za-z '),
    isValidClosure: (field: HTMLTextAreaElement): void => takeOnly(field, `A-Za-z0-9 .,;"'`),
    casaAccountValidation: (): void => payout.accountLeft(),
    checkIFSC: (field: HTMLInputElement): void => {
      if (isLeft(field)) payout.ifscLeft()
    },
    SubmitSRAccClose: (): void => void proceed(),
    closeDemandDraft: (): void => request.road.leave(),
  },
  {
    window: {
      ...search.window,
      FocusDetected: (press) => press.preventDefault(),
      backPressed: shared.backPresssed_DIY,
    },
  },
)
export type ClosureOps = typeof app
