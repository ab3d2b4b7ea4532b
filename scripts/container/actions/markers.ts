/*
 * Collects the markers of a map from one of three sources: a JSON file, the elements of a single
 * record, or the records of a list. The two screen sources share one builder and differ only in
 * the reader that they give it.
 */
import type { ActionSettings } from '../../morvane/screen-data/definition'

/** The markers of a map element: from the screen where it names nodes, else from a data file. */
export function markersOf(settings: ActionSettings): unknown[] {
  const { data } = morvane
  const { latinode = '', longnode, locnode, locdescnode } = settings
  if (!(latinode || longnode || locnode || locdescnode)) return inFile(settings.defaultvalue)
  if (data.scrmetadata.nodesmap[latinode]?.reltype === '1:1')
    return [marker(settings, (node, element) => data.getElemValue(`${node}${data.idSeperator}${element}`))]
  data.buildScreen()
  // The latitude node sets the number of markers, and its record supplies all four fields.
  return Array.from({ length: data.getNoOfRecs(latinode) }, (_, record) =>
    marker(settings, (_node, element = '') => data.getDataPointer(latinode, record)?.[element]),
  )
}

const marker = (settings: ActionSettings, read: (node?: string, element?: string) => unknown): object => ({
  locationName: read(settings.locnode, settings.locelement),
  locationDescription: read(settings.locdescnode, settings.locdescelement),
  locationLatitude: read(settings.latinode, settings.latielement),
  locationLongitude: read(settings.longnode, settings.longelement),
})

function inFile(name = ''): unknown[] {
  try {
    // An empty file counts as an empty list; a failed read, broken JSON or a value that is no list
    // gives no markers either.
    const markers: unknown = JSON.parse(morvane.util.getFile(`${morvane.data.dataJsonFilePath}${name}.json`) || '[]')
    return Array.isArray(markers) ? markers : []
  } catch {
    return []
  }
}
