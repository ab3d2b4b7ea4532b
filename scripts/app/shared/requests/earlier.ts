import { renewProfile, replaceContent, whileBusy } from '#core'
import { answeredSoon } from '#morvane'
import { askBankDay } from '../cases/bank-day'
import { earlierRequests } from '../cases/earlier-requests'
import type { Moment, PendingRules, Refusal } from './contract'

/** Another channel may have filed the same while the customer was signing off. */
export const untilItGoesOut: PendingRules<unknown>['at'] = { proceed: 'held', otp: 'fresh', filing: 'fresh' }

/** Why the customer's earlier requests keep this one from going on now. */
export async function earlierRefusal<Order>(
  rules: PendingRules<Order> | undefined,
  moment: Moment,
  subject: { readonly account: string; readonly order?: Order | undefined },
): Promise<Refusal | undefined> {
  if (!rules?.at[moment]) return undefined
  const isHeld = gInterfaceCovidGetOrvixDetails
  // Where no new profile comes in time the held one counts, unless it is older than the customer's last request.
  const renewed = (): Promise<unknown> => (isHeld ? answeredSoon(renewProfile()) : renewProfile())
  const [today] = await Promise.all([
    rules.dated ? whileBusy(askBankDay) : '',
    rules.at[moment] === 'fresh' || !isHeld ? whileBusy(renewed) : undefined,
  ])
  if (today === undefined || !gInterfaceCovidGetOrvixDetails) return { text: 'POPMSG_ID_140', leave: moment === 'load' }

  const { refusal, kept = {} } = rules.tally({ ...subject, ...earlierRequests(today) })
  for (const key of Object.keys(kept) as (keyof typeof kept)[]) replaceContent(key, kept[key]!)
  return refusal ? { text: refusal, leave: rules.leaves || moment === 'load' } : undefined
}
