/*
 * Reads and writes the fields of the form and opens and closes its panel and its list of accounts.
 * `open` fills in the customer and picks the first account, `letter` collects the entries whenever
 * a check or a request needs them, and `clear` empties the fields that it is given. The page's
 * elements hold the state, so nothing typed is kept here.
 */
import { closePanel, isPanelOpen, openPanel, showFieldError } from '#morvane'
import { type AccountRecord, accountTitle } from '../../customer/context/kit'
import { setShown } from '../../page/elements/elements'
import { countryPrefix } from '../../page/validators/mobile'
import type { Letter } from './contract'
import { type Field, inSignsOfCases } from './letter'

export const fieldIds: Readonly<Record<Field, string>> = {
  name: 'id_name',
  mobile: 'id_mob',
  email: 'id_email',
  comment: 'id_comment',
}
const list = 'fgp_writeTous_container_list2_main'

const read = (id: string): string => morvane.data.getElemValue(id)
/**
 * Removes the field's error along with the old value, so a mark does not outlive the entry it was
 * about.
 */
const write = (field: Field, value: string): void => {
  morvane.data.setElemValue(fieldIds[field], value)
  showFieldError(fieldIds[field], '')
}

/** The page on display has one such form; the panel's name carries the page's. The help's form has no panel. */
function panel(): string {
  const form = document.querySelector(`#scr_${CSS.escape(morvane.data.scrid)}_main .modalscreen[id^="row_writeTous_"]`)
  return form?.id ?? ''
}

/**
 * The comment comes out already in the signs of the case system, so checks and request see the
 * same text. The account is read from the element's text, and is empty if there is none.
 */
export const letter = (): Letter => ({
  name: read('id_name'),
  mobile: read('id_mob'),
  email: read('id_email'),
  comment: inSignsOfCases(read('id_comment')),
  account: document.getElementById('accountNumber')?.textContent?.trim() ?? '',
})

/**
 * Leaves the comment alone: what was typed before an unanswered or refused request is still there
 * on reopening.
 */
export function open(customer: Pick<Letter, 'name' | 'mobile' | 'email'>, accounts: readonly AccountRecord[]): void {
  write('name', customer.name)
  write('mobile', customer.mobile)
  write('email', customer.email)
  morvane.data.scrdata.AcctData = accounts.map((account) => ({ acctId: account.acctId, note: accountTitle(account) }))
  morvane.data.loadData('AccountListIface')
  // Without accounts the choice is empty, and the case then goes out without an account number.
  choose(accounts[0]?.acctId ?? '')
  if (panel()) openPanel(panel())
}

/** A form that stands in the page itself is always open. */
export const isOpen = (): boolean => !panel() || isPanelOpen(panel())

export function close(): void {
  showAccounts(false)
  closePanel(panel())
}

export function clear(...fields: readonly Field[]): void {
  // An emptied mobile number goes back to the country prefix, not to an empty string.
  for (const field of fields) write(field, field === 'mobile' ? countryPrefix : '')
}

/**
 * The comparison with `false` makes a missing list count as closed; a plain negation would call it
 * open.
 */
export const areAccountsShown = (): boolean => document.getElementById(list)?.classList.contains('dispnone') === false
export function showAccounts(isShown: boolean): void {
  setShown(list, isShown)
  const chooser = document.querySelector('.selectacdrop')
  chooser?.classList.toggle('selected', isShown)
  chooser?.setAttribute('aria-expanded', String(isShown))
}
export function choose(account: string): void {
  morvane.data.setElemValue('accountNumber', account)
  showAccounts(false)
}
