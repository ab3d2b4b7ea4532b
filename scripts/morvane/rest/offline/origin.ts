import type { Envelope } from '../../server/contract'
import type { Origin } from './contract'
import { currentUser, isDelivered } from './table'

export function originNow(): Origin {
  const { data, offline, plugin } = morvane
  if (plugin.retrieve('SERVER.OFFLINESCRNAME') !== data.scrid) offline.initializeOfflinestore()
  const row = plugin.retrieve('SERVER.OFFLINEREFNO')
  return {
    user: currentUser(),
    screen: data.scrid,
    visit: loader.launchid,
    payload: JSON.stringify(data.scrdata),
    reference: row && !isDelivered(row) ? row : null,
  }
}

/** A request that was held back goes on as a copy: it is known by what it says. */
const underWay: { readonly words: string; readonly origin: Origin }[] = []
const wordsOf = (name: string, request: object): string => name + JSON.stringify((request as Envelope).morvaneBody)

export function noteOrigin(name: string, request: object): void {
  underWay.push({ words: wordsOf(name, request), origin: originNow() })
}

export function takeOrigin(name: string, request: object): Origin {
  const words = wordsOf(name, request)
  const at = underWay.findIndex((other) => other.words === words)
  return at < 0 ? originNow() : underWay.splice(at, 1)[0]!.origin
}

/** The row has been sent from its screen, and the answer is still out. */
export const isUnderWay = (reference: string): boolean => underWay.some(({ origin }) => origin.reference === reference)
