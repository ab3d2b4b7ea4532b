/** The SIM cards of the phone, each by the subscription under which its messages come. */
export interface SimCard {
  readonly subscription: string
  readonly id: string
}
/** Some phones give 0 for both cards and their messages, or nothing at all. */
const isNamed = (subscription: string): boolean => !['', '0'].includes(subscription)

/** The card that a message came to, if it is one of this phone. Where no card is named, it is the one that is there. */
export function cardAmong([first, second]: readonly [SimCard, SimCard], subscription: string): string | undefined {
  if (isNamed(first.subscription) || isNamed(second.subscription))
    return [first, second].find((card) => card.subscription === subscription)?.id
  return isNamed(subscription) ? undefined : second.id || first.id || undefined
}

export const simCardOf = (subscription: string): string | undefined =>
  cardAmong(
    [
      { subscription: String(sid1 ?? ''), id: simId1 ?? '' },
      { subscription: String(sid2 ?? ''), id: simId2 ?? '' },
    ],
    subscription,
  )
