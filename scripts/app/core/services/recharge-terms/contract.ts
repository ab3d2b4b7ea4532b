/**
 * Declares the calls for the recharge terms and their shared text.
 */
interface TermsOps {
  rechargeTC: () => void
  rechargeOK: () => void
  loadRechargeTCData: () => void
}

declare global {
  interface MorvaneApp extends TermsOps {}
  var gRechargeTC: string | undefined
}
export {}
