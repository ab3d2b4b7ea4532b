import './contract'
import { clientFields } from '../../bank/headers/kit'
import { firstUse } from '../lifetime/first-use'

/**
 * Every login goes out in this form: by password, MPIN, finger or face. After a face capture the last argument is the
 * picture, otherwise "Y" tells that finger or face stood in for the typed secret.
 */
export const loginProcess: MorvaneServer['loginProcess'] = (userId, secret, prelogin, callback, proof) => {
  const { server } = morvane
  const interfaceId = prelogin === 'Y' ? 'morvaneReLoginRequest' : 'morvaneAuthenticationRequest'
  const morvaneBody = {
    loginRequest: loginRequest(userId, secret, interfaceId, proof),
    getPreventiveReq: { prevention: prevention() },
    RequestJson: takeCaptcha(),
  }
  server.postRequest(
    'Login',
    'Login_Res',
    { morvaneHeader: server.getHeader(interfaceId, 'login'), morvaneBody },
    'N',
    'Login',
    false,
    callback ?? server.loginFinished,
  )
}

function loginRequest(userId: string, secret: string, interfaceId: string, proof: string | undefined): object {
  const { plugin } = morvane
  const custId = document.querySelector<HTMLInputElement>('#userDtls_custId')?.value
  return {
    requestKey: plugin.retrieve('SERVER.REQUESTKEY'),
    hashKey1: plugin.hashKey1(),
    hashKey2: plugin.hashKey2(),
    deviceId: plugin.deviceId(),
    userId,
    ...(custId !== undefined && { custId }),
    deviceType: plugin.deviceType(),
    loginMode,
    ...(loginMode === FRS ? { frs: { base64String: proof } } : { pin: secret }),
    ...(loginMode === FACEID && { faceLoginMode: FACEID }),
    interfaceId,
    sysDate: firstUse(),
    appId: plugin.appId(),
    ...(proof === 'Y' && { isBiometric: 'Y' }),
  }
}

function prevention(): object {
  const { ip, browserName, browserVersion } = clientFields()
  return {
    ipAddress: ip,
    browserName,
    browserVer: browserVersion,
    lastloginTs: glLastLoginTs,
    Eventid: morvane.app.generateEventId(),
  }
}

/** An answer serves once, whatever comes of it. */
function takeCaptcha(): object {
  const field = document.querySelector<HTMLInputElement>('#captcha_input_text')
  const captcha_user_input = field?.value ?? ''
  if (field) field.value = ''
  return { captcha_user_input, random_key: morvane.app.retrieveContent('random_key') ?? '' }
}
