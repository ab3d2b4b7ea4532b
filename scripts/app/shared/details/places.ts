import { readList, readRecord, readText, type ReplyList, type ReplyRecord, type ReplyText } from '#core'
import { ask } from '#morvane'

declare global {
  interface BankInterfaces {
    /** The address master. */
    GeoMaster: {
      request: Readonly<Record<string, string>>
      reply: {
        verifyMatch?: boolean
        data?: ReplyRecord<{
          state?: ReplyText
          stateId?: ReplyText
          city?: ReplyList<string>
          cityID?: ReplyList<string>
        }>
        state?: ReplyList<string>
        city?: ReplyList<string>
        pincode?: ReplyList<string>
      }
    }
  }
}

interface Place {
  readonly id: string
  readonly name: string
}
/** Where a pincode lies. It may be shared by several cities. */
export interface Places {
  readonly states: readonly Place[]
  readonly cities: readonly Place[]
}

/** The bank knows a place by its id. Where it tells none, the name stands for it. */
export async function askPlaces(request: Readonly<Record<string, string>>): Promise<Places | undefined> {
  const { status, body } = await ask('GeoMaster', request, { async: true })
  if (status !== 'success') return undefined
  const { state, stateId, city, cityID } = readRecord(body?.data) ?? {}
  const ids = readList(cityID)
  const cities = readList(city).map((name, at) => ({ id: readText(ids[at]) || name, name }))
  if (!readText(state) || !cities.length) return { states: [], cities: [] }
  return { states: [{ id: readText(stateId) || readText(state), name: readText(state) }], cities }
}

/** The names from which a pincode is found: all states, the cities of one, the pincodes of a city. */
export async function askNames(
  kind: 'state' | 'city' | 'pincode',
  within: Readonly<Record<string, string>> = {},
): Promise<string[] | undefined> {
  const { status, body } = await ask('GeoMaster', { input: kind, ...within }, { async: true })
  return status === 'success' ? readList(body?.[kind]).map(readText).filter(Boolean) : undefined
}
