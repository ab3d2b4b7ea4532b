import { getFile } from '../general/files'
import { guard } from '../names/guard'

/** Data that a screen gets without asking the bank. */
export function loadJsonData(name: string): void {
  const text = getFile(`${morvane.data.dataJsonFilePath}${name}.json`)
  if (!text) return
  const records = JSON.parse(text) as Record<string, unknown>
  morvane.data.scrresp = records
  morvane.server.updateResponse(records)
  morvane.data.loadData()
}

/** Hands the screen the data that a kept request left for it, once. */
export function loadOfflineData(): void {
  const { server, util, iso, plugin } = morvane
  const isWaiting = plugin.retrieve('SERVER.ISOFFLINECALL') === 'true'
  plugin.store('SERVER.ISOFFLINECALL', 'false')
  if (!isWaiting) return plugin.store('SERVER.OFFLINEREFNO', '')
  const records = JSON.parse(plugin.retrieve('SERVER.OFFLINEDATA') ?? '{}') as Record<string, unknown>
  const name = plugin.retrieve('SERVER.INTERFACEID') ?? ''
  if (util.getIfaceType(name) === 'ISO8583') guard(`Records of ${name}`, () => iso.convertResponse?.(name, records))
  server.storeResponse(records)
  server.loadResponse()
}
