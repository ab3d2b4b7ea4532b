/** What one press must not end: a part of the page that asks before another page takes its place. */
let kept: { readonly part: Element; readonly mayGo: () => Promise<boolean> } | undefined

/** Asked only while the part stands in the page; a later one takes its place. */
export function askBeforeLeaving(part: Element, mayGo: () => Promise<boolean>): void {
  kept = { part, mayGo }
}

/** Empties a place of the page once the customer lets go what is in it: at once, where nothing asks. */
export function whenLeft(place: Element, go: () => void): void {
  const asking = kept
  if (!asking?.part.isConnected || !place.contains(asking.part)) return go()
  void asking.mayGo().then((mayGo) => {
    if (!mayGo) return
    if (kept === asking) kept = undefined
    go()
  })
}
