/*
 * Joins the page to a RegisteredCheques object that the load handler makes. Seeking starts when
 * the page is shown, so loading has to come before that, and before the handlers for the list and
 * the cheques.
 */
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { RegisteredCheques } from './positive-pay/registered-cheques'

let cheques: RegisteredCheques
const back = (): void => cheques.back()

const app = screenOps(
  {
    load_UIUX_ViewPositivePay: (): void => void (cheques = new RegisteredCheques()),
    UIUX_ViewPositivePay_Shown: (): void => cheques.seek(),
    populateAccListVPP: (): void => cheques.accounts.open(),
    clickAccListVPP: (row: HTMLElement): void => void cheques.choose(row),
    fetchPositivePayData: (): void => void cheques.fetch(),
    viewPosPayItem: (row: HTMLElement): void => cheques.show(row),
    viewPosPayBack: back,
    cancelPositivePayView: back,
  },
  { window: { backPressed: backKey(back) } },
)
export type ViewPositivePayOps = typeof app
