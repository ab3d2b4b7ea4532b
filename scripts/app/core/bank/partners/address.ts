/** A partner's page is opened by a secure address alone; the sandbox's own pages stand on this machine. */
export function partnerAddress(given: string, base = location.href): string | undefined {
  if (!given) return undefined
  if (/^https:\/\//i.test(given)) return given
  try {
    const { hostname, href } = new URL(given, base)
    return hostname === 'localhost' && hostname === new URL(base).hostname ? href : undefined
  } catch {
    return undefined
  }
}
