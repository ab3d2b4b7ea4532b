import type { ScreenRecord } from '../screen-data/contract'

/** What the customer had typed when the device was turned. It is kept in memory for the one page that follows. */
interface Entries {
  readonly screen: string
  readonly data: ScreenRecord
  readonly fields: ReadonlyMap<string, string>
}
let entries: Entries | undefined

type Field = HTMLInputElement | HTMLSelectElement | HTMLTextAreaElement
/** Codes, which may have a box for each digit, are typed anew: they could be sent by being entered. */
const secrets = '[type=password], [autocomplete=one-time-code], [maxlength="1"]'
const fieldSelector = `:is(input, select, textarea)[id]:not(${secrets}, [type=hidden], [type=file], [readonly], :disabled)`
const fieldsOnPage = (): Field[] => [
  ...(document.getElementById(morvane.data.scrdiv)?.querySelectorAll<Field>(fieldSelector) ?? []),
]
const isMark = (field: Field): field is HTMLInputElement => ['radio', 'checkbox'].includes(field.type)
const entryOf = (field: Field): string => (isMark(field) ? String(field.checked) : morvane.data.getObjValue(field))
const entriesOnPage = (): Map<string, string> => new Map(fieldsOnPage().map((field) => [field.id, entryOf(field)]))

let keptPage: HTMLElement | null = null
let waitingTurn: string | undefined

/**
 * The page on display holds what opening it anew would not bring back, such as a receipt. It stays as it is when the
 * device is turned; the next page opens the way the device is held.
 */
export function keepLayout(): void {
  keptPage = document.getElementById(`scr_${morvane.data.scrid}_main`)
}
export function takeWaitingTurn(): void {
  if (waitingTurn) morvane.data.orientation = waitingTurn
  waitingTurn = undefined
}

export function onOrientationChange(orientation: string): void {
  const { data, util, server } = morvane
  const screen = data.scrid as ScreenId
  waitingTurn = orientation
  if (keptPage?.isConnected) return
  takeWaitingTurn()
  if (!screen || server.serverCallCounter !== 0) return
  const layout = util.getLayout(screen)
  if (!layout || layout === data.scrloid) return
  entries = { screen, data: data.buildData(), fields: entriesOnPage() }
  util.launch(screen)
}

/**
 * Paints the entries into the page that has just been shown; its fields hear of them as if they were typed there again.
 */
export function returnEntries(screen: string): void {
  const kept = entries
  entries = undefined
  if (kept?.screen !== screen) return
  const { data } = morvane
  const fresh = entriesOnPage()
  data.scrdata = kept.data
  data.loadData()
  for (const field of fieldsOnPage()) {
    const entry = kept.fields.get(field.id)
    if (entry !== undefined && entry !== fresh.get(field.id)) enter(field, entry)
  }
}

function enter(field: Field, entry: string): void {
  if (isMark(field)) {
    const isTaken = field.type === 'radio' && entry === 'false'
    if (!isTaken && entry !== entryOf(field)) field.click()
    return
  }
  morvane.data.setObjValue(field, entry)
  for (const type of ['input', 'change']) field.dispatchEvent(new Event(type, { bubbles: true }))
}
