import { isWeb } from '../../page/device'
import { type Paise, plainPaise } from '../../page/formats/kit'
import { clientFields, withHeader } from '../headers/kit'
import type { EventFields, FraudRequest } from './contract'

/** The records that payments, new payees and credential changes carry for the bank's fraud watch. */
const macId = 'XX:XX:XX:XX'
const outcome = { succFailFlg: 'S', errorCode: '', errorDesc: '' }
const spare = { addEntity1: '', addEntity2: '', addEntity3: '', addEntity4: '', addEntity5: '' }

/** How the bank's fraud watch knows each road of money. `ifsc` says whose bank code goes along. */
const internal = { txnTp: 'INTERNAL', ifsc: undefined } as const
const roads = {
  'own accounts': { ...internal, txntp: 'TransferOwn', tranMode: 'P2P' },
  'insurance premium': { ...internal, txntp: 'TransferOwn', tranMode: 'P2P' },
  'same bank': { txntp: 'IntraTransfer', txnTp: 'INTERNAL', tranMode: 'P2A', ifsc: 'payee' },
  NEFT: { txntp: 'NEFT', txnTp: 'NEFT', tranMode: 'NEFT', ifsc: 'sender' },
  RTGS: { txntp: 'RTGS', txnTp: 'RTGS', tranMode: 'RTGS', ifsc: 'sender' },
  'IMPS to account': { txntp: 'IMPS', txnTp: 'IMPS', tranMode: 'P2A', ifsc: 'payee' },
  'IMPS to mobile': { txntp: 'IMPS', txnTp: 'IMPS', tranMode: 'P2P', ifsc: 'payee' },
  'quick NEFT': { txntp: 'NEFT', txnTp: 'NEFT', tranMode: 'P2A', ifsc: 'sender' },
  'quick RTGS': { txntp: 'RTGS', txnTp: 'RTGS', tranMode: 'P2A', ifsc: 'sender' },
  'quick IMPS': { txntp: 'IMPS', txnTp: 'IMPS', tranMode: 'P2A', ifsc: 'sender' },
} as const
export type Road = keyof typeof roads

export interface WatchedPayment {
  readonly road: Road
  readonly amount: Paise
  readonly from: { readonly account: string; readonly available: Paise; readonly ifsc?: string }
  /** A premium has no payee: name the customer, and leave the account empty. */
  readonly to: { readonly account: string; readonly name: string; readonly ifsc?: string }
}

/** `preventiveFRMReq` of a payment order. */
export function paymentRecord({
  road,
  amount,
  from,
  to,
}: WatchedPayment): EventFields & Record<string, string | undefined> {
  const { txntp, txnTp, tranMode, ifsc } = roads[road]
  const { ip, browserName, browserVersion } = clientFields()
  const { customerno, name, mobile } = gCustomerContext
  const event = morvane.app.buildFRMReqFT({}, false, 'fundstransfer')
  const device = isWeb() ? 'WEBCONTAINER' : morvane.user.id
  const isInternal = txnTp === 'INTERNAL'
  const country = { countryCode: 'IN' }
  // The fraud watch takes the fields in this order; two of them have a place of their own on some roads.
  const hasEarlyMode = !isInternal && !road.startsWith('quick')
  return {
    ...event,
    ipAddress: ip,
    browserName,
    browserVer: browserVersion,
    ipCountry: '',
    ipCity: '',
    ...(isInternal && country),
    user_id: isWeb() ? morvane.user.id : customerno,
    ...(!isInternal && country),
    macId,
    benificaryId: to.account,
    benificaryName: to.name,
    ...(!isInternal && { deviceId: device }),
    deviceid: device,
    custName: name,
    custId: customerno,
    tranDt: event.tranDate,
    avlBal: String((from.available - amount) / 100),
    txntp,
    txnTp,
    txnType: txnTp,
    ...(hasEarlyMode && { tranMode }),
    crIfscCode: (ifsc === 'payee' ? to.ifsc : ifsc === 'sender' ? from.ifsc : '') ?? '',
    payeeId: to.account,
    payeeName: to.name,
    accountOwnership: '',
    acctOpenDate: '',
    avgTxnAmt: plainPaise(amount),
    partTranType: 'D',
    dailyLimit: '',
    mccCode: '',
    mobileNo: mobile,
    ...(!hasEarlyMode && { tranMode }),
    merchantId: '',
    ...spare,
    ...outcome,
    Eventid: morvane.app.generateEventId(),
    drAccountId: from.account,
    cdtrAcctId: to.account,
    txnAmt: plainPaise(amount),
  }
}

const deviceId = (): string => {
  const { plugin } = morvane
  return isWeb() ? 'WEBCONTAINER' : plugin.deviceType() === 'IOS' ? plugin.hashKey1() : plugin.deviceId()
}

export interface WatchedPayee {
  readonly payeeType: 'INTERNAL' | 'OTHER'
  readonly payeeId: string
  readonly payeeName: string
  readonly payeeNickname: string
  readonly payeeAccounttype: string
  readonly payeeAccountId: string
  readonly payeeIfscCode: string
  readonly payeeBankName: string
  readonly payeeBranchName: string
}

/** `FRMJson` of a payee who is added, or made active again. */
export function payeeRecord(
  payee: WatchedPayee,
  isReactivated = false,
): { EventType: 'Prevention'; preventiveFRMReq: FraudRequest } {
  const { ip, browserName, browserVersion } = clientFields()
  const ipAddress = ip || 'X.X.X.X'
  const knownPlace = ipAddress === 'X.X.X.X' && { ipCountry: 'IN', ipCity: 'KAVERIPUR' }
  const request = morvane.app.buildFRMMsgBody({}, true, 'payeereg')
  const { payeeBranchName, ...named } = payee
  // The fraud watch takes the fields in this order.
  Object.assign(request.msgBdy!, morvane.app.buildDateReq(), {
    ipAddress,
    browserName: browserName || 'NA',
    browserVer: browserVersion || 'NA',
    ...(isReactivated ? knownPlace : { ipCountry: '', ipCity: '' }),
    macId,
    deviceId: deviceId(),
    deviceid: deviceId(),
    userId: morvane.user.id,
    user_id: morvane.user.id,
    custId: gCustomerContext.customerno,
    custName: gCustomerContext.name,
    ...outcome,
    ...spare,
    ...named,
    payeeBankId: '',
    payeeBranchName,
    payeeBranchId: '',
  })
  return { EventType: 'Prevention', preventiveFRMReq: withHeader(request) }
}

/** Body of the check before an MPIN or password is changed, and of the report after it. */
export const credentialRecord = (): FraudRequest => withHeader({ msgBdy: { mobileNo: gCustomerContext.mobile } })

interface WatchedRegistration {
  readonly customer: string
  readonly mobile: string
  /** Code and text of the message that told the customer of the failure. */
  readonly failure?: { readonly code: string; readonly text: string }
}

/** What the bank can be told after somebody has registered for digital banking. The sign-up does not send it yet. */
export function registrationRecord({ customer, mobile, failure }: WatchedRegistration): {
  EventType: 'Monitoring'
  MonitoringFRMReq: FraudRequest
} {
  const { ip, browserName, browserVersion } = clientFields()
  const id = deviceId()
  const request = morvane.app.buildFRMMsgBody({}, true, 'mbregistration')
  Object.assign(request.msgBdy!, spare, {
    ipAddress: ip,
    browserName,
    browserVer: browserVersion,
    countryCode: '',
    macId,
    deviceId: id,
    deviceid: id,
    userId: id,
    user_id: id,
    appId: id,
    app_id: id,
    custId: customer,
    mobileNo: mobile,
    pwdResetType: 'FPC',
    ...(failure
      ? { succFailFlg: 'F', errorCode: 'ERR', errorDesc: `${failure.code}-${failure.text}`.slice(0, 100) }
      : outcome),
  })
  morvane.app.buildMsgHeaderCust(request)
  return { EventType: 'Monitoring', MonitoringFRMReq: request }
}
