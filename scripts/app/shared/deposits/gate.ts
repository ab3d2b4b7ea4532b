/** Why the customer may not act on this deposit: it is not theirs, or they only hold a mandate over it. */
export function gateRefusal(key: string): string | undefined {
  let refusal: string | undefined
  morvane.app.getNreNroStatusFromDepositSelections(key, (isAllowed, words = '') => {
    if (!isAllowed) refusal = words
  })
  return refusal
}
