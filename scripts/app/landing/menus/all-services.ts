/*
 * Opens and closes the web's panel of services and fits it to the customer in two ways. Entries
 * for screens that `isForCustomer` turns down are removed for good, once. The rest is shown or
 * hidden by the rules each time the panel opens, and groups left without a visible item disappear
 * with them. The loan entries elsewhere on the page follow the same test for loans.
 */
import { closePanel, isPanelOpen, openPanel } from '#morvane'
import { setShown } from '#core'
import { hasMicrofinance } from '../../shared/accounts/microfinance'
import { isForCustomer } from './for-customer'
import { forgetWayBack } from '../frame/whereabouts'

/** The web's panel of all services. What a customer cannot use is not offered. */
const panel = 'row_toogle_main_div'
/**
 * A list that was never stored and an empty one both count as no loans.
 */
const hasLoans = (): boolean => Boolean(morvane.app.retrieveContent('ASSET_LOAN_INFO')?.length)
const isNonResident = (): boolean => isNRCustomer

/**
 * Conditions are functions, so they are asked at each opening and not when the script loads. Each
 * row both hides and shows its ids; an id in two rows would follow the last one alone.
 */
const rules: readonly (readonly [hidden: () => boolean, ids: readonly string[]])[] = [
  [isNonResident, ['form15gSubmission_title', 'view_submitted_form15g15h_title']],
  [
    hasMicrofinance,
    [
      'interestcertificate',
      'Balconcer',
      'demanddraft',
      'updatepan',
      'accountvariant',
      'unblockaccount',
      'blockacount',
      'diyservicestatus',
    ],
  ],
  [() => !hasLoans(), ['LoanAcShowHide']],
  [() => gCustomerContext.customer_type === 'MFI', ['managenominee']],
]

/** Once the accounts are known. */
export function dropServicesForOthers(): void {
  // Removal cannot be undone by a later call. While `gCustomerContextFlag` is unset,
  // `isForCustomer` says yes to everything, so a call that comes too early removes nothing.
  for (const entry of document.querySelectorAll<HTMLElement>(`#${panel} [data-opens]`))
    if (!isForCustomer(entry.dataset.opens as ScreenId)) entry.remove()
}

function fn_modal(): void {
  if (isPanelOpen(panel)) return closePanel(panel)
  for (const [hidden, ids] of rules) for (const id of ids) setShown(id, !hidden())
  // Has to follow the rules, since it counts the items they left visible. The flag is set both
  // ways, so a group returns when one of its items does.
  for (const group of document.querySelectorAll<HTMLElement>(`#${panel} section`))
    group.hidden = !group.querySelector('li:not(.dispnone)')
  forgetWayBack()
  openPanel(panel)
}

/** Runs when the loans are known. */
function showhideAssetServiceHmenu(): void {
  fromdashLanding = false
  for (const entry of document.querySelectorAll('.assetMenu')) entry.classList.toggle('dispnone', !hasLoans())
}

export const allServicesOps = { fn_modal, showhideAssetServiceHmenu }
