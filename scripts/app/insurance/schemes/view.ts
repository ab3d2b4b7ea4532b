import { formatPaise, readPaise, type Scheme, setShown } from '#core'
import { accountFacts } from '../../shared/accounts/own'
import { showFacts, Stages } from '../../shared/controls/kit'
import type { Application } from './contract'
import { relationShown } from './nominee-fields'
import { offer, placesOf, type SchemeStep, stepMarks } from './places'

export const shownRupees = (amount: string | number): string => formatPaise(readPaise(amount) ?? 0)

function stagesOf(scheme: Scheme): Stages<SchemeStep | 'signing'> {
  const { steps } = placesOf(scheme, lmobile)
  // On the site the account and the nominee share one step.
  const details = lmobile ? 1 : 0
  return new Stages(
    {
      account: { place: steps.account, mark: 0 },
      details: { place: steps.details, mark: details },
      summary: { place: steps.summary, mark: details + 1 },
      signing: { mark: details + 2, replaces: offer },
      declined: { place: steps.declined },
      receipt: { place: steps.receipt },
      unknown: { place: steps.unknown },
    },
    stepMarks,
  )
}

/** `signing`: the customer types the OTP, beside the summary on the site, above it on the phone. */
export const showSchemeStep = (scheme: Scheme, step: SchemeStep | 'signing'): void => stagesOf(scheme).show(step)

/** Fills the summary and whatever ends it. */
export function showApplication(
  page: Element,
  { id, account, premium, nominee }: Application,
  ending: { readonly time?: string; readonly reference?: string } = {},
): void {
  showFacts(page, {
    applicationId: id,
    ...accountFacts(account.acctId),
    premium: shownRupees(premium.premium),
    nominee: nominee.name,
    relation: relationShown(nominee.relation),
    born: nominee.born,
    address: nominee.address.replace(/(^,+)|,+/g, (_commas, leading) => (leading ? '' : ', ')),
    appointee: nominee.appointee?.name ?? '',
    appointeeRelation: relationShown(nominee.appointee?.relation),
    time: ending.time ?? '',
    reference: ending.reference ?? '',
  })
}

/** Until the bank has activated the policy there is no certificate. */
export function showActivation(isActive: boolean): void {
  for (const id of ['policyActive', 'downloadReceipt']) setShown(id, isActive)
  setShown('activationPending', !isActive)
}
