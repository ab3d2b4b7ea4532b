import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { nomineeOps } from '../shared/nominee/kit'
import { requestOps } from '../shared/requests/kit'
import { NomineeUpkeep } from './nominee-upkeep'

let upkeep: NomineeUpkeep

const app = screenOps(
  {
    ...requestOps(() => upkeep.road),
    ...nomineeOps(() => upkeep.form),
    load_UIUX_ManageNominee: (): void => void (upkeep = new NomineeUpkeep()).open(),
    populateAccList: (): void => upkeep.accounts.open(),
    onClickAcctList: (row: HTMLElement): void => void upkeep.choose(row),
    onClickModifyNominee: (_control: HTMLElement, mode: 'A' | 'M'): void => void upkeep.edit(mode),
    onClickDeleteNominee: (): void => upkeep.askToDelete(),
    termspopNominee: (): void => void upkeep.terms.open(),
    termsOKMobile: (): void => upkeep.terms.agree(),
    termsCancelMobile: (): void => upkeep.terms.decline(),
    onProceed: (): void => void upkeep.proceed(),
    back: (): void => upkeep.back(),
    exit: (): void => upkeep.road.leave(),
  },
  { window: { backPressed: backKey(() => upkeep.back()) } },
)
export type NomineeScreenOps = typeof app
