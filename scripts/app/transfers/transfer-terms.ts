import { Terms } from '../shared/controls/kit'
import type { PayeeKind } from '../shared/payees/kit'

/** Those for another bank come from a data file; those within the bank stand in the page. */
export const termsOf = (kind: PayeeKind): Terms =>
  new Terms('tcCheckbox', kind === 'other' ? `interbankrtgsneftTC${lmobile ? 'MB' : ''}` : undefined)

export const areAccepted = (terms: Terms): boolean => terms.check('POPMSG_ID_223')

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
