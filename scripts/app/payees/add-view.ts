import { literal, setShown, setText, usualFactor } from '#core'
import { markStep } from '#morvane'
import { showOnly } from '../shared/controls/kit'
import { inputOf } from '../shared/controls/parts'
import { offerSignOff } from '../shared/orders/kit'
import { captionOf, type Payee, type PayeeKind } from '../shared/payees/kit'
import type { Sheet } from './sheets'

const steps = {
  form: { id: 'tab_dtls_row_main_div', title: 'LIT_ADD_PAYEE', mark: 0 },
  summary: { id: 'verify_confirm_row_main_div', title: 'LIT_Summary', mark: 1 },
  result: { id: 'successrow_main_div', title: 'LIT_ADD_PAYEE', mark: 3 },
  unknown: { id: 'unknownrow_main_div', title: 'LIT_ADD_PAYEE', mark: 3 },
}
export type StepName = keyof typeof steps
const marks = 'payeeSteps'

export function showStep(name: StepName): void {
  setShown(marks, steps[name].mark < 3)
  markStep(marks, steps[name].mark)
  setText('headrow', literal(steps[name].title))
  setShown('verify_button_row_navbar_ul', true)
  offerSignOff(usualFactor())
  showOnly(
    Object.values(steps).map(({ id }) => id),
    steps[name].id,
  )
}

/** The customer signs off: beside the summary on the web, above it on the phone. */
export function showSigning(title: string | undefined): void {
  markStep(marks, 2)
  if (title) setText('headrow', literal(title))
  if (!lmobile) setShown('verify_button_row_navbar_ul', false)
}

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
    control?.setAttribute('tabindex', isOpen ? '0' : '-1')
  }
}

export function write(sheet: Sheet, payee: Payee): void {
  const shown = { ...payee, accountType: captionOf(payee.accountType), mode: captionOf(payee.mode) }
  for (const [kind, [block]] of Object.entries(sheet)) setShown(block, kind === payee.kind)
  for (const [member, id] of Object.entries(sheet[payee.kind][1])) setText(id, String(shown[member as keyof Payee]))
}
