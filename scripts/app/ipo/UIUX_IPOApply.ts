/*
 * Binds the events of the application page to an ApplyFlow, which each load makes anew, so choices
 * and bids of an earlier visit do not carry over. The handlers read the variable when they run,
 * since no flow exists while the table is being built. Confirming and resending the OTP go to the
 * shared signing object instead of the flow.
 */
import { neededSetting, openInBrowser, openScreen, signing } from '#core'
import { screenOps } from '#morvane'
import { backKey } from '../shared/controls/kit'
import { ApplyFlow } from './application/apply-flow'
import { toMenu } from './doors'

let flow: ApplyFlow

const back = (): void => flow.back()
const send = (): void => void flow.send()

const app = screenOps(
  {
    load_UIUX_IPOApply: (): void => {
      flow = new ApplyFlow()
      void flow.open()
    },
    ipo_applyDetails: (): void => void flow.form.fetchLists(),
    openChoices: (list: 'demat' | 'issue' | 'category'): void => flow.form[list].open(),
    populateAccNumber: (): void => flow.form.funding.picker.open(),
    dropBeneficiaryChoose: (row: Element): void => flow.form.chooseDemat(flow.form.demat.itemOf(row)),
    dropIssuenameChoose: (row: Element): void => void flow.form.takeIssue(row),
    fetchCategories: (): void => void flow.form.fetchCategories(),
    dropInvestorChoosenew: (row: Element): void => void flow.form.category.take(row),
    selectedAccNumber: (row: Element): void => flow.form.funding.take(row),
    ipoapply_issuedtls: (): void => void flow.verify(),

    // The bid rows exist only once the flow has begun an application; until then these three
    // events do nothing.
    bidTyped: (field: HTMLInputElement): void => flow.rows?.typed(field),
    sharesLeft: (row: number): void => flow.rows?.sharesLeft(row),
    bidChanged: (row: number): void => flow.rows?.check(row),
    openProspectus: (): void => void openInBrowser(neededSetting('PROSPECTUSSITE')),
    termsandconditions: (): void => void flow.terms.open(),
    termsok: (): void => flow.terms.agree(),
    termsclose: (): void => flow.terms.decline(),

    // On the phone the bids have a step of their own, so this button only moves on to it and
    // ipoapply_otpMB sends. On the site it sends at once.
    ipoapply_submit: (): void => (lmobile ? flow.toBids() : send()),
    ipoapply_otpMB: send,
    ipoapply_otpconfirm: signing.confirm,
    regenerateOTP: signing.resend,
    ipoapply_back: back,
    ipoapplycancel: (): void => flow.cancel(),
    ipoapply_done: toMenu,
    ipoapply_orders: (): void => openScreen('UIUX_IPOOrderHistory', 'IPO'),
  },
  { window: { backPressed: backKey(back) } },
)
export type ApplyOps = typeof app
