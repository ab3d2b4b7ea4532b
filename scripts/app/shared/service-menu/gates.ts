import { customerTier, freshProfile, profileReady, refuse, whileBusy } from '#core'
import { askBankDay } from '../cases/bank-day'
import type { Case } from '../cases/case'
import { earlierRequests, emailRequest, repeatRefusal } from '../cases/earlier-requests'
import { entryOf, type ServiceEntry, type ServiceGroup, serviceGroups } from './entries'
import { isInLanding } from './way-back'

/** Why a request cannot be made now: the code of a message, or nothing. */
type Reason = () => Promise<string | undefined>

const notRepeated =
  (kind: Case['kind']): Reason =>
  async () => {
    const today = await askBankDay()
    // The screen asks again before the request goes out.
    return today && repeatRefusal(kind, earlierRequests(today))
  }

/** The tier is asked at every opening: what an earlier answer said does not count. */
async function checkingVelmarCustomerPerformance(): Promise<string | undefined> {
  morvane.app.storeContent('CUSTOMERTYPE_FOR_VARIANT', null)
  const tier = await customerTier()
  if (tier === undefined) return 'POPMSG_ID_140'
  return tier === 'VLM' ? 'ERR_AccountConvertion_Validation' : undefined
}

const gate = (reason: Reason) => (): Promise<boolean> =>
  whileBusy(async () => {
    if (!(await profileReady())) return false
    const refusal = await reason()
    if (refusal) void refuse(refusal)
    return !refusal
  })

/** Whether the customer can make such a request now. A no has been told. */
export const requestGates = {
  UIUX_UpdateEmailID: gate(notRepeated(emailRequest.own)),
  UIUX_AssistedUpdateEmailID: gate(notRepeated(emailRequest.assisted)),
  UIUX_ChangeAccountVariant: gate(checkingVelmarCustomerPerformance),
}

/** The customer's earlier requests are fetched first: gates and screens count them. A no has been told. */
export async function mayRequest({ screen }: ServiceEntry): Promise<boolean> {
  return morvane.app.access_restriction_minoraccnt(screen) === true && (await whileBusy(freshProfile))
}

/** On the web a request takes the place of the hub. */
export function openService(group: ServiceGroup, number: string): void {
  const entry = entryOf(group, number)
  if (!entry) return
  if (lmobile || !isInLanding()) morvane.app.common_launchscreen(entry.screen)
  else morvane.app.customScreenLaunch(entry.label ?? group.label ?? entry.module, 'Front', entry.screen)
}

async function openRequest(group: ServiceGroup, number: string): Promise<void> {
  const entry = entryOf(group, number)
  if (entry && (await mayRequest(entry))) openService(group, number)
}

/** The web offers these in the hub and in the landing's panel of all services. */
export const requestMenuOps = {
  clickDIYMenu: (number: string): void => {
    if (!morvane.app.retrieveContent('NRTYPE_CHECK')) morvane.app.getProdMasterDetails()
    void openRequest(serviceGroups.own, number)
  },
  clickAssistServiceMenu: (number: string): void => void openRequest(serviceGroups.assisted, number),
}
