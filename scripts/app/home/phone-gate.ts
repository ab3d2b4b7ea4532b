import { say } from '#core'

/** What a shortcut of the phone's home looks at before it opens. */
export interface Gate {
  /** The shortcut itself, which comes back once the accounts are there. */
  readonly call: string
  /** The name by which a due confirmation of the contact details comes back to it. */
  readonly contactDetails?: string
  readonly refusesMicrofinance?: boolean
}

export function whenReady({ call, contactDetails, refusesMicrofinance }: Gate, open: () => void): void {
  if (!lmobile) return open()
  if (!gCustomerContextFlag) {
    triggeredfunction = call
    return morvane.app.fetchaccount()
  }
  triggeredfunction = ''
  if (contactDetails && gProfileAlert && gProfileFirst && !gDemolertShown) {
    gDemoGrapicFrom = contactDetails
    return morvane.app.processDemographic?.()
  }
  if (refusesMicrofinance && gCustomerContext.customer_type === 'MFI') return void say('LANDING_NOT_AVAILABLE')
  open()
}
