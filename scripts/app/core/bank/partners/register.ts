/*
 * Provides the operations that fetch a partner's one-time address from the bank and open that
 * page. Both flows run alike: `ask` sends the request, and the callback stops at a failed call, a
 * missing record or an unusable address, in that order. Only after these checks does it call
 * `payElsewhere` and open the page. The callbacks are looked up on `morvane.app` when the reply
 * comes, so one provided later takes effect.
 */
import './contract'
import { provide, type ServerError, type ServerStatus } from '#morvane'
import { releaseBusy } from '../../page/busy/kit'
import { isWeb, viewClosed } from '../../page/device'
import { literal, messageText, refuse, say } from '../../page/messages/kit'
import { callBank } from '../call-bank'
import { readRecord, readText } from '../replies'
import { partnerAddress } from './address'
import { assistantOps } from './assistant'
import type { PartnerReply } from './contract'
import { openPartnerPage } from './open'

/**
 * 200 belongs here too: a reply with that code still ends in `tellRefusal` when its address is
 * missing or refused.
 */
const refusals: Readonly<Record<string, string>> = {
  200: 'POPMSG_ID_474',
  400: 'POPMSG_ID_472',
  403: 'POPMSG_ID_471',
  404: 'POPMSG_ID_473',
  500: 'POPMSG_ID_474',
}
/**
 * A listed code decides the words, whatever the bank wrote. With 502 the bank's message is shown,
 * and where that is "null" or empty, POPMSG_ID_320.
 */
const tellRefusal = ({ statusCode, message }: PartnerReply): Promise<unknown> => {
  const code = refusals[statusCode]
  return say('BA_COM_ERROR', code ? messageText(code) : readText(message) || messageText('POPMSG_ID_320'))
}

/**
 * The code may come as 200 or '200', so it is compared as a text.
 */
const addressIn = ({ statusCode, redirectURL }: PartnerReply): string | undefined =>
  String(statusCode) === '200' ? partnerAddress(readText(redirectURL)) : undefined

/**
 * Only the first error is told, and only for the status 'failure'; everything else gets the
 * general refusal.
 */
function tellFailure(status: ServerStatus, [error]: readonly ServerError[]): void {
  if (!isWeb()) globalThis.hideSideBar?.()
  if (status === 'failure' && error?.errorMessage) void say('BA-COM-ERROR', error.errorMessage)
  else void refuse('POPMSG_ID_320')
}

const ask = (name: 'UpiSystems' | 'BbpsSystems', body: object, callback: MorvaneApp['fnUpiCB']): void =>
  callBank(name, body, callback, { callId: 'BbpSys', async: true })

/**
 * Closes the view before the app leaves the paying state; `closed` releases the busy state ahead
 * of both.
 */
function back(): void {
  viewClosed()
  morvane.app.backFromPaying()
}
function closed(): void {
  releaseBusy()
  back()
}

provide(morvane.app, {
  ...assistantOps,

  fnUpiSystemRequest: (loginType) => {
    const customer =
      loginType === 'pre-login' ? { deviceId: morvane.plugin.deviceId() } : { customerId: gCustomerContext.customerno }
    const upi = { ...customer, entityId: custType, ipAddress: '1.1.1.1', devplatform: 'MB', loginType }
    ask('UpiSystems', { upi }, (...reply) => morvane.app.fnUpiCB(...reply))
  },
  fnUpiCB: (_callId, _interface, status, errors, body) => {
    if (status !== 'success') return tellFailure(status, errors)
    // Stored before the record is read, so it also holds when the bank then refuses the address.
    morvane.app.storeContent('isTransactionCompleted', true)
    const { UPIResponse }: BankInterfaces['UpiSystems']['reply'] = body ?? {}
    const reply = readRecord(UPIResponse)
    if (!reply) return void say('BA_COM_ERROR', literal('LIT_UPI_REGISTER'))
    const address = addressIn(reply)
    if (!address) return void tellRefusal(reply)
    if (!isWeb()) morvane.app.getCamera()
    morvane.app.payElsewhere()
    openPartnerPage(address)
    // On a phone, closing the UPI page runs `back`, which leaves the busy state alone.
    if (!isWeb())
      provide(morvane.app, {
        successMobBrowser: back,
        failureMobBrowser: back,
      })
  },

  bbpslaunch: () => {
    for (const id of ['bbps', 'BillNest', 'gst']) document.getElementById(id)?.classList.toggle('active', id === 'bbps')
    morvane.app.fnBbpsSystemReq()
  },
  fnBbpsSystemReq: () => {
    const { app } = morvane
    // Without the customer's context the request stops here, leaving its own call as a text in
    // `triggeredfunction`. With the context there, that text is emptied before the request goes
    // on.
    if (lmobile && !gCustomerContextFlag) {
      triggeredfunction = 'morvane.app.fnBbpsSystemReq()'
      return app.fetchaccount()
    }
    triggeredfunction = ''
    if (!app.access_restriction_minoraccnt(literal('LIT_BBPS'))) return releaseBusy()
    app.startLoader()
    const bbps = {
      customerContext: gCustomerContext,
      entityId: custType,
      ipAddress: '1.1.1.1',
      devplatform: isWeb() ? 'IB' : 'MB',
    }
    ask('BbpsSystems', { bbps }, (...reply) => morvane.app.fnBbpsSystemCB(...reply))
  },
  fnBbpsSystemCB: (_callId, _interface, status, errors, body) => {
    // Comes before every branch, so a failure or refusal ends the busy state as well.
    releaseBusy()
    if (status !== 'success') return tellFailure(status, errors)
    morvane.app.storeContent('isTransactionCompleted', true)
    const { BBPSResponse }: BankInterfaces['BbpsSystems']['reply'] = body ?? {}
    const reply = readRecord(BBPSResponse)
    if (!reply) return void say('BA-COM-ERROR', literal('LIT_BACKEND_ERROR'))
    const address = addressIn(reply)
    if (!address) return void tellRefusal(reply)
    morvane.app.payElsewhere()
    openPartnerPage(address)
  },
  successMobBrowser: closed,
  failureMobBrowser: closed,
})

// `closeWebview` gets its callbacks by name, so both must exist as globals although they do
// nothing.
provide(globalThis as unknown as PageGlobals, {
  fnCloseWebView: () => morvane.plugin.closeWebview({ successCallback: 'fnSuccess', failureCallback: 'fnFailure' }),
  fnSuccess: () => {},
  fnFailure: () => {},
})
