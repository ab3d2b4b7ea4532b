/*
 * Builds the call that creates the user, and leaves the sending to SignUp. The road supplies the
 * channel and a phone's additions, the recognised customer the id and mobile number, and the new
 * user the id, secret and OTP reference. Web and phone differ in the keys handed to the fraud
 * prevention and in the parts around them.
 */
import { type Call, isWeb } from '#core'
import { prevention, type PreventionKey } from '../shared/credentials/kit'
import type { Recognised, SignUpRoad } from './contract'

interface NewUser {
  readonly userId: string
  readonly secret: string
  /** Of the OTP that was right. */
  readonly reference: string
}
const onWeb: readonly PreventionKey[] = ['ipAddress', 'browser', 'ucicId', 'mobile', 'userid', 'maskCardNo', 'Eventid']
const onPhone: readonly PreventionKey[] = ['ipAddress', 'deviceid', 'ucicId', 'mobile', 'maskCardNo', 'Eventid']

export function creationCall(road: SignUpRoad, { customerId, mobile }: Recognised, user: NewUser): Call {
  const asking = { ucicId: customerId, mobile, userid: user.userId }
  // Undefined on the web, which makes it the test for the choice below as well; spreading its
  // missing body then adds nothing. The road's onPhone is not called there.
  const phone = isWeb() ? undefined : road.onPhone()
  const body = {
    morvaneCreateUserRequest: userRecord(user),
    refNo: user.reference,
    channel: road.channel,
    getPreventiveReq: phone
      ? { prevention: prevention(onPhone, asking), interfaceId: 'ValidateUserESB', ...phone.prevention }
      : { prevention: prevention(onWeb, asking) },
    ...phone?.body,
  }
  const name = 'UserCreation'
  return { name, reply: name, callId: name, paint: true, body }
}

/**
 * Numbers the fields from 1: blank('addr', 4) gives addr1 to addr4, each empty.
 */
const blank = (stem: string, count: number): object =>
  Object.fromEntries(Array.from({ length: count }, (_field, at) => [`${stem}${at + 1}`, '']))

/** The middleware puts what it knows of the customer in place of the fixed words. */
const userRecord = ({ userId, secret }: NewUser): object => ({
  smsRequired: 'N',
  smsRequiredPhone1: 'N',
  smsRequiredPhone2: 'N',
  ussdRequired: 'N',
  profilePic: '',
  appId: 'appid',
  Devices: [{ deviceName: '', status: 'ACTIVE', deviceId: 'test' }],
  phone2: '',
  extIdentifier: 'ucic',
  email1: 'emlid',
  password: morvane.app.getPass(secret),
  phone1: 'mbnb',
  email2: '',
  ...blank('addr', 4),
  ...blank('addInfo', 5),
  roles: [],
  userId,
  userStatus: { loginTime: '', loginStatus: '', userLocked: '' },
  userName: 'user_name',
  language: 'en',
  secondarySmsRequired: '',
})
