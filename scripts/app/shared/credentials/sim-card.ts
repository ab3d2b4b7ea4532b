/** The SIM cards of the phone, each by the subscription under which its messages come. */
export interface SimCard {
  readonly subscription: string
  readonly id: string
}
export const phoneSims = (): readonly [SimCard, SimCard] => [
  { subscription: String(sid1 ?? ''), id: simId1 ?? '' },
  { subscription: String(sid2 ?? ''), id: simId2 ?? '' },
]

/** The card that a message came to. Some phones tell no subscriptions: then it is the one that is there. */
export function simCardOf(subscription: string, [first, second]: readonly [SimCard, SimCard]): string | undefined {
  if (![first.subscription, second.subscription].includes(subscription)) return undefined
  if (first.subscription === '0' && second.subscription === '0') return second.id || first.id || undefined
  return (first.subscription === subscription ? first : second).id
}
