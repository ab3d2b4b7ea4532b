import { setText } from '#core'
import { screenOps } from '#morvane'
import { shownAddress } from '../shared/details/address'
import { requestOps, RequestRoad } from '../shared/requests/kit'
import { DraftForm } from './draft-form'
import { type DraftEntry, type DraftOrder, draftRules } from './draft-rules'

let road: RequestRoad<DraftEntry, DraftOrder>
let form: DraftForm
const shared = requestOps(() => road)

async function open(): Promise<void> {
  form = new DraftForm()
  road = new RequestRoad(draftRules, (account) => form.follow(account))
  void form.listBranches()
  if (await road.open()) setText('DispatchFlag', shownAddress())
}

async function submit(): Promise<void> {
  if (await form.settle()) await road.proceed(form.entry)
}

const app = screenOps(
  {
    ...shared,
    load_UIUX_DemandDraft: (): void => void open(),
    populateBranchList: (): void => form.branches.open(),
    onClickBranchList: (row: HTMLElement): void => void form.branches.take(row),
    askForBranches: (): void => void form.listBranches(),
    termspopDD: (): void => void road.terms?.open(),
    termsOKDD: (): void => road.terms?.agree(),
    termsCancelDD: (): void => road.terms?.decline(),
    submitdemanddraft_method: (): void => void submit(),
    closeDemandDraft: (): void => road.leave(),
  },
  { window: { backPressed: shared.backPresssed_DIY } },
)
export type DraftOps = typeof app
