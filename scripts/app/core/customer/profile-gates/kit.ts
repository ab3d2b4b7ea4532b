import { succeeded } from './gate'
import { modeAnswers } from './modes'
import { profileAnswers } from './profile'

export { customerTier } from './tier'
export type { CustomerProfile, ServiceRequest } from './contract'

/**
 * Fetches the customer's profile unless it is there; answers whether it is. The customer has been told of a failure.
 */
export async function profileReady(): Promise<boolean> {
  if (gInterfaceCovidGetOrvixDetails) return true
  const answer = profileAnswers.next()
  morvane.app.getOrvixFp()
  return succeeded(await answer)
}

/**
 * The same for the accounts' modes of operation.
 * @public For the service requests.
 */
export async function modesReady(): Promise<boolean> {
  if (gInterfacefetchNetBalance) return true
  const answer = modeAnswers.next()
  morvane.app.mopvalidation()
  return succeeded(await answer)
}
