import type { InterfaceEntry } from '../startup/contract'

const actions = ['Query', 'New', 'Modify', 'Delete', 'Authorize']

/** "Transfer_Req" and "Transfer_Res" are Transfer; "Logs_Query" is Logs where that is a database interface. */
export function getIfaceId(name: string): string {
  if (name.length <= 4) return name
  if (/_Re[qs]$/.test(name)) return name.slice(0, -4)
  const cut = name.lastIndexOf('_')
  const isAction = actions.includes(name.slice(cut + 1)) && morvane.data.interfacesmap[name.slice(0, cut)]?.servicetype === 'DATABASE'
  return isAction ? name.slice(0, cut) : name
}

export const interfaceOf = (name: string): InterfaceEntry | undefined => morvane.data.interfacesmap[morvane.util.getIfaceId(name)]
export const getIfaceType = (name: string): string => interfaceOf(name)?.servicetype ?? ''

const flag = (value: unknown): 'Y' | 'N' => (value === 'Y' ? 'Y' : 'N')
export const getOfflineSupportFlag = (name: string): 'Y' | 'N' => flag(interfaceOf(name)?.offlinesupport)

export function getSessionFlag(name: string): 'Y' | 'N' {
  const { data, lov } = morvane
  if (name === 'morvaneLOVReq') return flag((lov as { isSession?: string }).isSession)
  return flag(data.internalInterfaces[name]?.session ?? interfaceOf(name)?.sessionrequired)
}
