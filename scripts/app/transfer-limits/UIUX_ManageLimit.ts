import { signing } from '#core'
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { LimitsPage } from './limits-page'

let limits: LimitsPage
const confirm = (): void => void limits.confirm()
const back = (): void => limits.back()

const app = screenOps(
  {
    load_UIUX_ManageLimit: (): void => void (limits = new LimitsPage()).fetchAccounts(),
    showmangaelmtAccountList: (): void => void limits.fetchAccounts(),
    populateAccNumber: (): void => limits.account.open(),
    selectedAccNumber: (row: HTMLElement): void => limits.takeAccount(row),
    showmangaelimt: (): void => void limits.fetchLimits(),
    DropTransactionTypeClick: (): void => limits.mode.open(),
    TransactionTypeClick: (row: HTMLElement): void => limits.takeMode(row),
    submit: (): void => limits.submit(),
    sendOtp: confirm,
    sendMpin: confirm,
    sendfrs: confirm,
    validateOTP: signing.confirm,
    confirmMpin: signing.confirm,
    reGenerate: signing.resend,
    backClickEvent: back,
  },
  { window: { backPressed: backKey(back) } },
)
export type ManageLimitOps = typeof app
