export interface Browser {
  readonly browserName: string
  readonly browserVersion: string
}

/**
 * Name and major version, as the bank's records know browsers:
 * those built on Chrome go by their own name where they tell it.
 */
export function identify({
  userAgent,
  appName,
  appVersion,
}: Pick<Navigator, 'userAgent' | 'appName' | 'appVersion'>): Browser {
  const [, word = appName, number = appVersion] = /(opera|chrome|safari|firefox)\/?\s*(\d+)/i.exec(userAgent) ?? []
  const [, own, ownNumber = ''] = (word === 'Chrome' && /\b(OPR|Edge)\/(\d+)/.exec(userAgent)) || []
  if (own) return { browserName: own === 'OPR' ? 'Opera' : own, browserVersion: ownNumber }
  return { browserName: word, browserVersion: /version\/(\d+)/i.exec(userAgent)?.[1] ?? number }
}
