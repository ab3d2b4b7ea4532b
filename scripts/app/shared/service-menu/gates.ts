import { closePanel } from '#morvane'
import { customerTier, freshProfile, refuse, whileBusy } from '#core'
import { askBankDay } from '../cases/bank-day'
import type { Case } from '../cases/case'
import { earlierRequests, emailRequest, repeatRefusal } from '../cases/earlier-requests'
import { entryOf, type ServiceEntry, type ServiceGroup, serviceGroups } from './entries'
import { isInLanding } from './way-back'

/** Why a request cannot be made now: the code of a message, or nothing. */
type Gate = () => Promise<string | undefined>

const notRepeated =
  (kind: Case['kind']): Gate =>
  async () => {
    const today = await askBankDay()
    if (!today) return 'MRV-SVR-ERR'
    return repeatRefusal(kind, earlierRequests(today))
  }

const gates: Readonly<Partial<Record<ScreenId, Gate>>> = {
  UIUX_UpdateEmailID: notRepeated(emailRequest.own),
  UIUX_AssistedUpdateEmailID: notRepeated(emailRequest.assisted),
  // On the phone, and where the bank has not named the tier, the screen itself refuses.
  UIUX_ChangeAccountVariant: async () =>
    !lmobile && (await customerTier()) === 'VLM' ? 'ERR_AccountConvertion_Validation' : undefined,
}

/** The customer's earlier requests are fetched first: the gates and the screens count them. A no has been told. */
export async function mayRequest({ screen }: ServiceEntry): Promise<boolean> {
  if (!morvane.app.access_restriction_minoraccnt(screen)) return false
  return whileBusy(async () => {
    if (!(await freshProfile())) return false
    const refusal = await gates[screen]?.()
    if (refusal) void refuse(refusal)
    return !refusal
  })
}

/** On the web a request takes the place of the hub. */
export function openService(group: ServiceGroup, number: string): void {
  const entry = entryOf(group, number)
  if (!entry) return
  if (lmobile || !isInLanding()) morvane.app.common_launchscreen(entry.screen)
  else morvane.app.customScreenLaunch(entry.label ?? group.label ?? entry.module, 'Front', entry.screen)
}

async function openRequest(group: ServiceGroup, number: string): Promise<void> {
  closePanel('row_toogle_main_div')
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
