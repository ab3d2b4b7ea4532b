import type { ScreenRecord } from '../screen-data/contract'

/** What the customer had typed when the device was turned. It is kept in memory for the one page that follows. */
interface Entries {
  readonly screen: string
  readonly data: ScreenRecord
  readonly fields: ReadonlyMap<string, string>
}
let entries: Entries | undefined

type Field = HTMLInputElement | HTMLSelectElement | HTMLTextAreaElement
const isSecret = '[type=password], [type=hidden], [type=file], [autocomplete=one-time-code]'
const fieldSelector = `:is(input, select, textarea)[id]:not(${isSecret}, [readonly], :disabled)`
const fieldsOnPage = (): Field[] => [...(document.getElementById(morvane.data.scrdiv)?.querySelectorAll<Field>(fieldSelector) ?? [])]
const valuesOnPage = (): Map<string, string> => new Map(fieldsOnPage().map((field) => [field.id, morvane.data.getObjValue(field)]))

export function onOrientationChange(orientation: string): void {
  const { data, util, server } = morvane
  const screen = data.scrid as ScreenId
  const before = util.getLayout(screen)
  data.orientation = orientation
  if (!screen || server.serverCallCounter !== 0) return
  const layout = util.getLayout(screen)
  if (!layout || layout === before) return
  entries = { screen, data: data.buildData(), fields: valuesOnPage() }
  util.launch(screen)
}

/** Paints the entries into the page that has just been shown; its fields hear of them as if they were typed there again. */
export function returnEntries(screen: string): void {
  const kept = entries
  entries = undefined
  if (kept?.screen !== screen) return
  const { data } = morvane
  const fresh = valuesOnPage()
  data.scrdata = kept.data
  data.loadData()
  for (const field of fieldsOnPage()) {
    const value = kept.fields.get(field.id)
    if (value === undefined || value === fresh.get(field.id)) continue
    data.setObjValue(field, value)
    for (const type of ['input', 'change']) field.dispatchEvent(new Event(type, { bubbles: true }))
  }
}
