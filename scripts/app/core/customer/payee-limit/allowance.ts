/**
 * Builds the question whether a payee may be added and reads its answer: only the status "success"
 * means yes, and a missing reply means no.
 */
export type AllowanceReply = { readonly beneCountResponse?: { readonly status?: string } } | null | undefined
export const allowanceRequest = (): object => ({ getBeneCount: { UCIC: gCustomerContext.customerno } })
export const mayAdd = (reply: AllowanceReply): boolean => reply?.beneCountResponse?.status === 'success'
