import type { ServerCallback } from '#morvane'
import type { RowOf } from '../../bank/lov/contract'

interface MinorLimitOps {
  /** Asks the bank what a holder of a product for minors may transfer, and shows it. */
  loadMinorTxnLimits: () => void
  minorTxnLimitsCB: ServerCallback
  minorLimitsDisplay: () => void
  backToTransferMenu: () => void
}
declare global {
  interface MorvaneApp extends MinorLimitOps {}
  interface ContentKeys {
    RES_MINORLMTS: readonly RowOf<'getMinorTxnLimits'>[]
  }
}
