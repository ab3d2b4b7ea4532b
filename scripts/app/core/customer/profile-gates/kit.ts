import { alwaysAnswered } from '#morvane'
import { refuse } from '../../page/messages/kit'
import { succeeded } from './gate'
import { modeQuestion } from './modes'
import { profileQuestion } from './profile'

export { renewProfile } from './profile'
export { customerTier } from './tier'
export type { CustomerProfile, ServiceRequest } from './contract'

/**
 * Fetches the customer's profile unless it is there; answers whether it is. The customer has been told of a failure.
 */
export async function profileReady(): Promise<boolean> {
  return gInterfaceCovidGetOrvixDetails || freshProfile()
}

/** Fetches it anew, for its lists of requests. A profile that came earlier does not count. */
async function freshProfile(): Promise<boolean> {
  gInterfaceCovidGetOrvixDetails = false
  morvane.app.getOrvixFp()
  return succeeded(await profileQuestion.answer)
}

/** The same for the accounts' modes of operation. Once the question besides has failed, only that is told. */
export async function modesReady(besides?: Promise<boolean>): Promise<boolean> {
  if (gInterfacefetchNetBalance) return true
  morvane.app.mopvalidation()
  const outcome = await modeQuestion.answer
  if (outcome === 'refused' && (await besides) !== false) void refuse('POPMSG_ID_140')
  return outcome === 'ready'
}

/** The same for the products that are for non-residents, but a failure is not told. */
export async function productsReady(): Promise<boolean> {
  const areKnown = (): boolean => Boolean(morvane.app.retrieveContent('NRTYPE_CHECK'))
  if (areKnown()) return true
  await new Promise((resolve) => {
    const answered = alwaysAnswered((...reply) => resolve(morvane.app.callbackforProdMasterDetails(...reply)))
    morvane.lov.prepareLOVrequestC('getProdMaster', answered, '')
  })
  return areKnown()
}
