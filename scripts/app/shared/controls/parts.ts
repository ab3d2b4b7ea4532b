import { correct, entryIn, inPlainSigns, isSecret, plainDigits, withoutName } from '#core'
import { refuseSigns, type Typed } from '#morvane'

/** The element that a control cannot do without. */
export function byId<Found extends HTMLElement = HTMLElement>(id: string): Found {
  const found = document.getElementById(id)
  if (!found) throw new Error(`The page has no #${id}`)
  return found as Found
}

export const inputOf = (id: string): HTMLInputElement => byId(id)

/** What the customer means by what stands in a field. */
export const typedIn = (id: string): string => entryIn(inputOf(id))

/** What nobody would miss: what cannot be seen, and in a number or a code what groups its signs. */
const unseen = '\\s\\p{Cf}'
const between = `${unseen}\\p{Pd},₹`

/** Says which signs a field does not take. They stay, for the customer to correct. A secret just does without them. */
export function takeOnly(field: Typed, characters: string): void {
  const isText = characters.includes(' ')
  const isHidden = isSecret(field)
  const needless = new RegExp(isHidden ? '' : `[${isText ? unseen : between}]`, 'u')
  const instead = (sign: string): string => (!needless.test(sign) ? sign : isText && /\s/.test(sign) ? ' ' : '')
  const unwanted = new RegExp(`[^${characters}]`, 'gu')
  const bare = isText ? (text: string): string => text : withoutName
  correct(field, (text) => plainDigits(inPlainSigns(bare(text))).replace(unwanted, instead))
  refuseSigns(field, new RegExp(`[^${isText ? unseen : between}${characters}]`, 'gu'))
}
export const takeDigits = (field: HTMLInputElement): void => takeOnly(field, '0-9')

/** From the last digit of a PIN. Within one PIN the boxes move on by themselves. */
export function leadToNextPin(stems: readonly string[], { id, value }: HTMLInputElement): void {
  const next = stems.find((_stem, at) => id === `${stems[at - 1]}4`)
  if (next && /\d/.test(value)) inputOf(`${next}1`).focus()
}

export function partOf<Found extends HTMLElement = HTMLElement>(control: Element, selector: string): Found {
  const found = control.querySelector<Found>(selector)
  if (!found) throw new Error(`#${control.id} has no ${selector}`)
  return found
}

/** Once the element has left the page, by whichever way the customer went. */
export function whenGone(element: Element, then: () => void): void {
  const watcher = new MutationObserver(() => {
    if (element.isConnected) return
    watcher.disconnect()
    then()
  })
  watcher.observe(document.body, { childList: true, subtree: true })
}

/** A control's words come with its page, in that page's language. The text fills their place. */
export const saying = (control: Element, kind: string, text = ''): string =>
  (partOf(control, `[data-says="${kind}"]`).textContent ?? '').replace('<#>', () => text)

/** Puts records in place of those that a list container had, and paints its first page. */
export function paintList(container: string, records: readonly object[]): void {
  storeRecords(container, records)
  morvane.data.getContainerData(container, 0, 'C')
}

/** Paints these records below the first `known` ones, in a list that shows all of its rows. */
export function paintMore(container: string, known: number, records: readonly object[]): void {
  storeRecords(container, records, known)
  morvane.data.getContainerData(container, known, 'N')
}

/** What a list shows once it is painted. */
export function storeRecords(container: string, records: readonly object[], known = 0): void {
  const { scrmetadata, scrdata } = morvane.data
  const name = scrmetadata.containersmap[container]!.nodes[0]!
  const { parents } = scrmetadata.nodesmap[name]!
  const holder = parents.reduce<Holder>((above, parent) => (above[parent] ??= {}) as Holder, scrdata)
  const before = known ? (holder[name] as object[]).slice(0, known) : []
  // Copies: reading the page back writes into the records of the screen's data.
  holder[name] = [...before, ...records.map((record) => ({ ...record }))]
}
type Holder = Record<string, unknown>

/** The rows that show a record. Those of a longer list before stay in the page, hidden. */
export const paintedRows = (control: Element): HTMLElement[] => [
  ...control.querySelectorAll<HTMLElement>(':is(li, tr)[rowno]:not(.viewhidden, .dispnone)'),
]
