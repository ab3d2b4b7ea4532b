/*
 * Passes the calls of the payee list on to one transfer, with both search handlers ending in the
 * same search.
 */
import type { PayeeTransfer } from './payee-transfer'

/** The names that the list of payees calls. */
export interface PayeeOps {
  populateBeneficiaries: () => void
  onselectBeneficairy: (row: HTMLElement) => void
  setSearchCriteria: (field: HTMLInputElement) => void
  mobileBenSearch: (field: HTMLInputElement) => void
  addPayee: () => void
}

export const payeeOps = (transfer: PayeeTransfer): PayeeOps => ({
  populateBeneficiaries: () => transfer.listCredits(),
  // The row is matched by position against the payees last shown, so it must come from the list as
  // currently painted.
  onselectBeneficairy: (row) => transfer.pick(row),
  setSearchCriteria: (field) => transfer.payees.search(field.value),
  mobileBenSearch: (field) => transfer.payees.search(field.value),
  addPayee: () => morvane.app.beneAddLimit('TM'),
})
