import { isWeb } from '#core'
import { ask } from '#morvane'

/** The benches ask for what the bank keeps for its customers alone: whoever opens them is the sandbox's `resident`. */
export async function signInToTry(): Promise<void> {
  const { app, plugin } = morvane
  if (plugin.retrieve('SERVER.SESSIONID')) return
  const { body: picture } = await ask('LoginCaptcha', {})
  const [userId, secret] = isWeb() ? ['resident', 'Sandbox@123'] : [plugin.deviceId(), '2580']
  const { body } = await ask('morvaneAuthenticationRequest', {
    loginRequest: { userId, deviceType: plugin.deviceType(), pin: app.getPass(secret) },
    RequestJson: { random_key: picture?.random_key, captcha_user_input: 'halvern' },
  })
  const { loginResponse }: { loginResponse?: { customerNo: string } } = body ?? {}
  app.userexternalid = gCustomerContext.customerno = loginResponse?.customerNo ?? ''
}
