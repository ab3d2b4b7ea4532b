import { type AccountRecord, messageText, payingAccounts, publish, readText, say, setShown, setText } from '#core'
import { closePanel } from '#morvane'
import { ifscOfBranch as getIfscCode } from '../shared/accounts/branch'
import { withNotes } from '../shared/accounts/own'
import { Picker, Questions } from '../shared/controls/kit'
import { shownMobile } from '../shared/details/mobile'
import { backToMenu } from '../shared/menus/way-back'
import { tellUnanswered } from '../shared/orders/kit'
import type { Details } from './contract'
import { Enquiry } from './enquiry'

const hub = 'UIUX_TransferMenu'
export const sharePanel = 'generatemmid_main_div'
const places = {
  GMMID: 'mmid',
  GAccName: 'name',
  GIfscCode: 'ifsc',
  GBranchCode: 'branchCode',
  GBranchName: 'branchName',
  GPhoneNumber: 'mobile',
} as const

export function cancel(): void {
  const isFromHub = morvane.app.retrieveContent('SHMMID') === '2'
  if (isFromHub) gBackNavigation.screen.fromModule = 'ShareMMID'
  morvane.app.customScreenLaunch('', 'Back', isFromHub ? hub : 'UIUX_DashboardHome')
}

export function back(): void {
  if (lmobile) backToMenu(hub)
  else cancel()
}

/** The details of the account that is picked, and of no other. */
export class MmidPage {
  readonly account = new Picker<AccountRecord>('QGM_Account')
  readonly #enquiry = new Enquiry()
  readonly #questions = new Questions('QGM_Account')
  #onShow: Details | undefined

  constructor() {
    this.account.show(withNotes(payingAccounts()))
    morvane.app.storeContent('isTransactionCompleted', true)
  }

  async pick(row: Element): Promise<void> {
    const { acctId: account, brnchId, brnchNm } = this.account.take(row)
    this.#show(undefined)
    setShown('section_row_1_ul', false)
    const found = await this.#questions.ask(async () => ({
      ifsc: await getIfscCode(brnchId),
      answer: await this.#enquiry.ask(account),
    }))
    if (!found) return
    const { ifsc, answer } = found
    if ('refusal' in answer) return tellUnanswered(answer.refusal).then(answer.isRestricted ? back : () => {})
    const { name, mobile } = gCustomerContext
    const branch = { branchCode: readText(brnchId), branchName: readText(brnchNm) }
    this.#show({ name, account, ifsc, mmid: answer.mmid, ...branch, mobile })
  }

  share(by: (details: Details) => void): void {
    closePanel(sharePanel)
    if (this.#onShow) by(this.#onShow)
    else void say('BA_COM_ERROR', messageText('ALTLPOPMSG_ID_02'))
  }

  #show(details: Details | undefined): void {
    this.#onShow = details
    const shown = details && { ...details, mobile: shownMobile(details.mobile) }
    for (const [id, name] of Object.entries(places)) setText(id, shown?.[name] ?? '')
    setShown('section_row_5_sec_row_div', details !== undefined)
    publish({ brnchCd: details?.branchCode ?? '' })
    morvane.app.storeContent('brnchNm', details?.branchName ?? '')
    morvane.app.storeContent('ifscCode', details?.ifsc ?? '')
  }
}
