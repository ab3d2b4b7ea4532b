/**
 * A mandate holder acts for the owner of a non-resident account. Per service the bank says whether they may;
 * transfers and deposits are never theirs. Everybody else passes.
 */
export interface Holding {
  /** The customer's relation to the account. */
  readonly status: string
  readonly prdnm: string
}
export type ServiceMatrix = Readonly<Record<string, { readonly status?: string } | undefined>>
/** One service, or the group it belongs to and the service. */
export type Service = string | readonly [group: string, service: string]
type HoldingOf = (key: string) => Holding | undefined

type Refusal =
  | 'POPMSG_ID_51'
  | 'POPMSG_ID_358'
  | 'POPMSG_ID_359'
  | 'POPMSG_ID_360'
  | 'POPMSG_ID_361'
  | 'POPMSG_ID_362'
  | 'POPMSG_ID_363'
/** Why the customer may not go on; "" when the bank has said that they may, undefined when there was nothing to ask. */
export type Answer = Refusal | '' | undefined

export const actsForOwner = ({ status, prdnm }: Holding): boolean => status === 'AUS' && /nre|nro/i.test(prdnm)

export function askForService(
  service: Service,
  accountNo: string,
  matrix: ServiceMatrix,
  holdingOf: HoldingOf,
): Answer {
  const [group, id] = typeof service === 'string' ? ['', service] : service
  if (!id || !accountNo) return 'POPMSG_ID_360'
  const holding = holdingOf(accountNo)
  if (!holding) return 'POPMSG_ID_361'
  if (!actsForOwner(holding)) return undefined
  if ([group, id].some((key) => matrix[key]?.status === 'Disallowed')) return 'POPMSG_ID_51'
  return matrix[id]?.status === 'Allowed' ? '' : 'POPMSG_ID_362'
}

export function askForTransfer(accountNo: string, holdingOf: HoldingOf): Answer {
  const holding = accountNo ? holdingOf(accountNo) : undefined
  if (!holding) return 'POPMSG_ID_363'
  return actsForOwner(holding) ? 'POPMSG_ID_51' : undefined
}

export function askForDeposit(key: string, holdingOf: HoldingOf): Answer {
  if (!key) return 'POPMSG_ID_358'
  const holding = holdingOf(key.trim())
  if (!holding) return 'POPMSG_ID_359'
  return actsForOwner(holding) ? 'POPMSG_ID_51' : undefined
}
