/*
 * Tells the app which quick transfer services are open, how much they allow and whether the
 * clearing is working, all read afresh from the bank's records at each call.
 */
import type { Interface } from '../../bank'
import { quickLimits } from '../../model/quick-transfers'

export const quickTransfers: Record<string, Interface> = {
  QFTStatus: (_body, context) => {
    const services = Object.entries(context.bank.records.quickOpen)
    // Flags go out as the texts 'True' and 'False', and limits with Indian grouping, so 100000
    // reads '1,00,000'.
    return {
      status: {
        All: quickLimits.usual.toLocaleString('en-IN'),
        ALL_TUMBLY_MINOR: quickLimits.minor.toLocaleString('en-IN'),
        ...Object.fromEntries(services.map(([service, isOpen]) => [service, isOpen ? 'True' : 'False'])),
      },
    }
  },
  WorkingHours: (_body, context) => {
    return { workingHourResp: { workingHourCheckStatus: context.bank.records.clearingOpen } }
  },
}
