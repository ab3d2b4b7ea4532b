import type { ServerCallback, ServerError } from '#morvane'
import type { LoginResponse } from '../contract'
import { readFields } from '#core'
import { forgetExpired } from '../password/expired'
import { signingIn } from './entry'

/**
 * What a login's reply leads to. Nobody is in before the step-up check has passed: it needs the customer's data, and
 * it alone leads to the first dashboard.
 */
export const answerLogin =
  (refused: (errors: readonly ServerError[]) => void): ServerCallback =>
  (_callId, _interface, status, errors, body) => {
    const { app } = morvane
    const reply = body?.loginResponse as LoginResponse | undefined
    if (errors[0]?.errorCode === 'MRV-PWD-EXP') return app.passwordExpCallback?.()
    if (reply?.simChanged === 'Y') return app.ReReg?.()
    if (status !== 'success' || reply?.status !== 'true') return refused(errors)
    forgetExpired()
    keepCustomer(readFields(reply))
    app.LastLoginDataCall?.()
    morvane.lov.prepareLOVrequestC(
      'getPasswordExpiry',
      (...answer) => app.getPwdChangedTsCB?.(...answer),
      signingIn().userId,
    )
    app.adaptiveAuth?.()
  }

function keepCustomer({
  userName = '',
  extIdentifier = '',
  lastLogin = '',
  customerNo = '',
  mobile = '',
  emailId = '',
}: LoginResponse): void {
  morvane.app.storeContent('LastLogin', lastLogin)
  morvane.app.userexternalid = extIdentifier
  Object.assign(gCustomerContext, { customerno: customerNo, name: userName, mobile, mail: emailId })
}
