/** What one press must not end: a part of the page that asks before another page takes its place. */
interface Keeper {
  readonly part: Element
  readonly mayGo: () => Promise<boolean>
}
let keepers: readonly Keeper[] = []

/** Asked only while the part stands in the page, and until it has let go once. */
export function askBeforeLeaving(part: Element, mayGo: Keeper['mayGo']): void {
  keepers = [...keepers.filter((one) => one.part.isConnected && one.part !== part), { part, mayGo }]
}

/** Empties a place of the page once all that is in it lets go: at once, where nothing asks. */
export function whenLeft(place: Element, go: () => void): void {
  const asking = keepers.find(({ part }) => part.isConnected && place.contains(part))
  if (!asking) return go()
  void asking.mayGo().then((mayGo) => {
    if (!mayGo) return
    keepers = keepers.filter((one) => one !== asking)
    whenLeft(place, go)
  })
}
