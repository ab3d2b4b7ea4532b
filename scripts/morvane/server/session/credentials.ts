import type { EnvelopeHeader, ServerCallback } from '../contract'
import { postService } from '../service'

export const changePassword: MorvaneServer['changePassword'] = (
  userId,
  oldPassword,
  newPassword,
  confirmation,
  callback,
) => {
  const { server, val } = morvane
  if (!val.validatePassword(userId ?? '', oldPassword, newPassword, confirmation)) return
  server.requeststore.reqjsonstr = { userId: userId ?? '', callback }
  server.changeUserPassword(userId, oldPassword, newPassword, callback)
}

export const changeUserPassword: MorvaneServer['changeUserPassword'] = (userId, pin, newPassword, callback) => {
  const { plugin } = morvane
  const changePasswordRequest = {
    appId: plugin.appId(),
    deviceId: plugin.deviceId(),
    userId,
    sysDate: plugin.retrieve('PLUGIN.LOGINTIMESTAMP'),
    pin,
    hashKey1: plugin.hashKey1(),
    hashKey2: plugin.hashKey2(),
    newPassword,
  }
  postService(
    {
      header: headerOf('morvaneChangePassword'),
      body: { changePasswordRequest },
      request: 'morvaneChangePassword',
      callId: 'changePassword',
    },
    callback,
  )
}

const headerOf = (interfaceId: string): EnvelopeHeader => morvane.server.getHeader(interfaceId, morvane.data.scrid)

/** A small service: its interface, its body node and the one name of request, reply and call. */
const small =
  (interfaceId: string, node: string, name: string) => (fields: object, callback: ServerCallback | undefined) =>
    postService(
      { header: headerOf(interfaceId), body: { [node]: fields }, request: name, reply: name, callId: name },
      callback,
    )

const oneTimePassword = small('morvaneValidateOTP', 'validateOtpRequest', 'OTP')
const heldOperation = small('morvaneValNProcessIface', 'validateNProcessRequest', 'ValidateProcessIfaceOTP')
const forgottenPassword = small('morvaneForgotPassword', 'morvaneForgotPasswordRequest', 'ForgotPassword')
const beacons = small('morvaneFetchBeaconDetails', 'morvaneBeaconFetchRequest', 'BeaconFetch')
const newBeacon = small('morvaneInsertBeacon', 'morvaneBeaconInsertRequest', 'BeaconInsert')
const changedBeacon = small('morvaneUpdateBeaconDetails', 'morvaneBeaconUpdateRequest', 'BeaconUpdate')
const augmentedReality = small('morvaneFetchARDetails', 'fetchARDetails', 'FetchARDetails')

export const smallServices = {
  validateOTP: (otp, callback) => oneTimePassword({ otp }, callback),
  validateandProcessOTP: (RefNo, otp, callback) => heldOperation({ RefNo, otp }, callback),
  forgotPassword: (email1, phone1, password, callback) => {
    const { appId, userId } = headerOf('morvaneForgotPassword')
    forgottenPassword({ appId, userId, email1, phone1, password }, callback)
  },
  fetchBeaconDetails: (appId, callback) => beacons({ appId }, callback),
  insertBeaconDetails: (appId, deviceId, callback) => newBeacon({ appId, deviceId }, callback),
  updateBeaconDetails: (id, status, callback) => changedBeacon({ id, status }, callback),
  fetchAugumentedRealityDetails: (details, callback) =>
    augmentedReality({ ...details, appId: morvane.plugin.appId() }, callback),
} satisfies Partial<MorvaneServer>
