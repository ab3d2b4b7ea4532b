import { clientFields, firstUse, isWeb } from '#core'

/** What the road knows of whoever is asking. */
interface Asking {
  readonly ucicId: string
  readonly mobile?: string
  readonly userid?: string
  readonly maskCardNo?: string
}
/** "browser" stands for its name and version. */
export type PreventionKey = 'ipAddress' | 'browser' | 'deviceid' | 'Eventid' | keyof Asking

/**
 * What the bank's fraud prevention learns of a request before the sign-in. Each request has its own keys in its own
 * order; only the web has a user id.
 */
export function prevention(keys: readonly PreventionKey[], asking: Asking): object {
  const { ip, browserName = 'NA', browserVersion = 'NA' } = clientFields()
  const { ucicId, mobile = '', userid = '', maskCardNo = '' } = asking
  const members: Record<PreventionKey, () => object> = {
    ipAddress: () => ({ ipAddress: ip }),
    browser: () => ({ browserName, browserVer: browserVersion }),
    deviceid: () => ({ deviceid: morvane.plugin.deviceId() }),
    Eventid: () => ({ Eventid: morvane.app.generateEventId() }),
    ucicId: () => ({ ucicId }),
    mobile: () => ({ mobile }),
    userid: () => (isWeb() ? { userid } : {}),
    maskCardNo: () => ({ maskCardNo }),
  }
  firstUse()
  return Object.assign({}, ...keys.map((key) => members[key]())) as object
}
