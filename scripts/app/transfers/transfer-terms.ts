import { Terms } from '../shared/controls/kit'
import { tell } from '../shared/orders/kit'
import type { PayeeKind } from '../shared/payees/kit'

/** Those for another bank come from a data file; those within the bank stand in the page. */
export const termsOf = (kind: PayeeKind): Terms =>
  new Terms('tcCheckbox', kind === 'other' ? `interbankrtgsneftTC${lmobile ? 'MB' : ''}` : undefined)

/** If not, the customer is told. */
export function areAccepted(terms: Terms): boolean {
  const isTicked = terms.check()
  if (!isTicked) void tell({ code: 'BA_COM_ERROR', text: 'POPMSG_ID_223' })
  return isTicked
}

export interface TermsOps {
  loadOfflineTCRTGSData: () => void
  agreeToTerms: () => void
  declineTerms: () => void
}
export const termsOps = (transfer: { readonly terms: Terms }): TermsOps => ({
  loadOfflineTCRTGSData: () => void transfer.terms.open(),
  agreeToTerms: () => transfer.terms.agree(),
  declineTerms: () => transfer.terms.decline(),
})
