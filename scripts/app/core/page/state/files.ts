/** Reads a catalogue that start-up could not: the app would have no words without it. */
function readCatalogue(file: string, member: 'messages' | 'lits'): void {
  const { data, util, plugin } = morvane
  if (data[member]) return
  const text = util.getFile(`${data.projdefpath}/${file}_${plugin.language()}.json`)
  if (text) Object.assign(data, { [member]: (JSON.parse(text) as Record<string, unknown>)[member] })
}
export const loadMessages = (): void => readCatalogue('Messages', 'messages')
export const loadLits = (): void => readCatalogue('LITCodes', 'lits')

export function getJSONfileData(name: string): unknown {
  const text = morvane.util.getFile(`${morvane.data.dataJsonFilePath}${name}.json`)
  return text && JSON.parse(text)
}
