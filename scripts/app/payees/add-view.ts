/*
 * Draws the steps of adding a payee: which stage is on the page, which tab is open and how the
 * payee's details read. showStep and showSigning both drive the one stages object, while showTab
 * and write touch elements directly. write gets its ids from the sheet that the caller passes, so
 * it is bound to no particular page.
 */
import { setShown, setText, usualFactor } from '#core'
import { Stages } from '../shared/controls/kit'
import { inputOf } from '../shared/controls/parts'
import { shownMobile } from '../shared/details/mobile'
import { offerSignOff } from '../shared/orders/kit'
import { captionOf, type Payee, type PayeeKind } from '../shared/payees/kit'
import type { Sheet } from './sheets'

/**
 * Leaves out the signing stage, which needs a title from the caller and goes through showSigning.
 */
export type StepName = 'form' | 'summary' | 'result' | 'unknown'
const stages = new Stages(
  {
    form: { place: 'tab_dtls_row_main_div', title: 'LIT_ADD_PAYEE', mark: 0 },
    summary: { place: 'verify_confirm_row_main_div', title: 'LIT_Summary', mark: 1 },
    signing: { mark: 2, replaces: 'verify_button_row_navbar_ul' },
    result: { place: 'successrow_main_div', title: 'LIT_ADD_PAYEE' },
    unknown: { place: 'unknownrow_main_div', title: 'LIT_ADD_PAYEE' },
  },
  'payeeSteps',
  'headrow',
)

export function showStep(name: StepName): void {
  offerSignOff(usualFactor())
  stages.show(name)
}

/** The customer signs off: beside the summary on the web, above it on the phone. */
export const showSigning = (title: string | undefined): void => stages.show('signing', title)

const places = {
  same: { header: 'PayeeGrid__tab__ul__0', option: 'AddBenRadVal_option_SameBank', pane: 'SameBankMob_main_div' },
  other: { header: 'PayeeGrid__tab__ul__1', option: 'AddBenRadVal_option_OtherBank', pane: 'OtherBankMob_main_div' },
}
export function showTab(kind: PayeeKind): void {
  if (lmobile) inputOf(places[kind].option).checked = true
  for (const [tab, { header, pane }] of Object.entries(places)) {
    const isOpen = tab === kind
    setShown(pane, isOpen)
    const control = document.getElementById(header)
    control?.classList.toggle('current', isOpen)
    control?.setAttribute('aria-selected', String(isOpen))
    // Only the open tab can be reached with the Tab key; the other gets -1.
    control?.setAttribute('tabindex', isOpen ? '0' : '-1')
  }
}

export function write(sheet: Sheet, payee: Payee): void {
  // The three members that follow the spread must stay behind it, or the raw values of the payee
  // would win.
  const shown = {
    ...payee,
    accountType: captionOf(payee.accountType),
    mode: captionOf(payee.mode),
    mobile: shownMobile(payee.mobile),
  }
  // Both blocks are set each time, so one left open for an earlier payee goes away: with the
  // summary sheet and kind 'same', SameBankConfirm_main_div shows and OtherBankConfirm_main_div
  // hides.
  for (const [kind, [block]] of Object.entries(sheet)) setShown(block, kind === payee.kind)
  for (const [member, id] of Object.entries(sheet[payee.kind][1])) setText(id, String(shown[member as keyof Payee]))
}
