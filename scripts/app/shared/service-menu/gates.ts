import { customerTier, profileReady, refuse, whileBusy } from '#core'
import { askBankDay } from '../cases/bank-day'
import type { Case } from '../cases/case'
import { earlierRequests, emailRequest, repeatRefusal } from '../cases/earlier-requests'
import { entryOf, type ServiceEntry, type ServiceGroup, serviceGroups } from './entries'
import { isInLanding } from './way-back'

/** Asks the bank beside the profile, and answers why the request cannot be made now: a message's code, or nothing. */
interface Gate<Answer> {
  readonly ask: () => Promise<Answer | undefined>
  readonly refusal: (answer: Answer | undefined) => string | undefined
}

const notRepeated = (kind: Case['kind']): Gate<string> => ({
  ask: askBankDay,
  // The screen asks again before the request goes out.
  refusal: (today) => today && repeatRefusal(kind, earlierRequests(today)),
})

const notPremium: Gate<string> = {
  /** The tier is asked at every opening: what an earlier answer said does not count. */
  ask: () => {
    morvane.app.storeContent('CUSTOMERTYPE_FOR_VARIANT', null)
    return customerTier()
  },
  refusal: (tier) =>
    tier === undefined ? 'POPMSG_ID_140' : tier === 'VLM' ? 'ERR_AccountConvertion_Validation' : undefined,
}

const gate =
  <Answer>({ ask, refusal }: Gate<Answer>) =>
  (): Promise<boolean> =>
    whileBusy(async () => {
      const [isKnown, answer] = await Promise.all([profileReady(), ask()])
      const reason = isKnown && refusal(answer)
      if (reason) void refuse(reason)
      return isKnown && !reason
    })

/** Whether the customer can make such a request now. A no has been told. */
export const requestGates = {
  UIUX_UpdateEmailID: gate(notRepeated(emailRequest.own)),
  UIUX_AssistedUpdateEmailID: gate(notRepeated(emailRequest.assisted)),
  UIUX_ChangeAccountVariant: gate(notPremium),
}

/**
 * Gates and screens count the customer's earlier requests: each fetches them anew, beside what else it asks the bank. A
 * no has been told.
 */
export function mayRequest({ screen }: ServiceEntry): boolean {
  if (!morvane.app.access_restriction_minoraccnt(screen)) return false
  gInterfaceCovidGetOrvixDetails = false
  return true
}

/** On the web a request takes the place of the hub. */
export function openService(group: ServiceGroup, number: string): void {
  const entry = entryOf(group, number)
  if (!entry) return
  if (lmobile || !isInLanding()) morvane.app.common_launchscreen(entry.screen)
  else morvane.app.customScreenLaunch(entry.label ?? group.label ?? entry.module, 'Front', entry.screen)
}

function openRequest(group: ServiceGroup, number: string): void {
  const entry = entryOf(group, number)
  if (entry && mayRequest(entry)) openService(group, number)
}

/** The web offers these in the hub and in the landing's panel of all services. */
export const requestMenuOps = {
  clickDIYMenu: (number: string): void => {
    if (!morvane.app.retrieveContent('NRTYPE_CHECK')) morvane.app.getProdMasterDetails()
    openRequest(serviceGroups.own, number)
  },
  clickAssistServiceMenu: (number: string): void => openRequest(serviceGroups.assisted, number),
}
