import type { InterfaceEntry } from '../startup/contract'

export const interfaceOf = (name: string): InterfaceEntry | undefined =>
  morvane.data.interfacesmap[morvane.util.getIfaceId(name)]
export const getIfaceType = (name: string): string => interfaceOf(name)?.servicetype ?? ''

const flag = (value: unknown): 'Y' | 'N' => (value === 'Y' ? 'Y' : 'N')
export const getOfflineSupportFlag = (name: string): 'Y' | 'N' => flag(interfaceOf(name)?.offlinesupport)

export function getSessionFlag(name: string): 'Y' | 'N' {
  const { data, lov } = morvane
  if (name === 'morvaneLOVReq') return flag(lov.isSession)
  return flag(data.internalInterfaces[name]?.session ?? interfaceOf(name)?.sessionrequired)
}
