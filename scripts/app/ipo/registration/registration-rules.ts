import type { AccountRecord } from '#core'
import { format } from 'date-fns'
import type { Demat } from '../../shared/demat/kit'
import type { OrderRules, Problem } from '../../shared/orders/kit'
import { eightDigits, holdingOf } from '../figures'
import { heldForOtp, judge, termsNeeded } from '../sign-off'
import { bankTime } from '#core'

export const fields = { dpId: 'DpId_inputbox', clientId: 'ClientId_inputbox', nickname: 'NickName_inputbox' } as const
export const depositories = [
  { name: 'NSDL', hasDpId: true, digits: 8, tooShort: 'IPOPOPMSG_ID_24' },
  { name: 'CDSL', hasDpId: false, digits: 16, tooShort: 'IPOPOPMSG_ID_25' },
] as const
export type Depository = (typeof depositories)[number]

export interface DematEntry {
  readonly depository: Depository
  /** Empty where the depository has none. */
  readonly dpId: string
  readonly clientId: string
  readonly nickname: string
  readonly account: AccountRecord | undefined
  readonly isAgreed: boolean
  readonly registered: readonly Demat[]
}
export type Registration = DematEntry & { readonly account: AccountRecord }

const wrong = (text: string, ...ids: string[]): Problem => ({ code: 'BA_COM_ERROR', text, fields: ids })

export function dpIdProblem({ dpId }: DematEntry): Problem | undefined {
  const mixesBoth = /^(?=.*\d)(?=.*[a-z])[a-z\d]{8}$/i.test(dpId)
  return dpId && !mixesBoth ? wrong('IPOPOPMSG_ID_23', fields.dpId) : undefined
}

export function clientIdProblem({ clientId, depository, registered }: DematEntry): Problem | undefined {
  if (!clientId) return undefined
  if (clientId.length !== depository.digits) return wrong(depository.tooShort, fields.clientId)
  if (/^0+$/.test(clientId)) return wrong('IPOPOPMSG_ID_28', fields.clientId)
  const isKnown = registered.some(({ DpName, ClientId }) => DpName === 'CDSL' && ClientId === clientId)
  return isKnown && !depository.hasDpId ? wrong('IPOPOPMSG_ID_26', fields.clientId) : undefined
}

function validateipodetails({ depository, dpId, clientId, account, nickname }: DematEntry): Problem | undefined {
  const needed = {
    ...(depository.hasDpId && { [fields.dpId]: dpId }),
    [fields.clientId]: clientId,
    populaterow_ul: account,
    [fields.nickname]: nickname,
  }
  const empty = Object.entries(needed).flatMap(([id, value]) => (value ? [] : id))
  return empty.length ? { code: 'QPLD-ERROR-001', text: 'POPMSG_ID_347', fields: empty, missing: true } : undefined
}

function pairProblem({ dpId, clientId, registered }: DematEntry): Problem | undefined {
  const isKnown = registered.some(
    ({ DpId, ClientId }) => DpId.toUpperCase() === dpId.toUpperCase() && ClientId === clientId,
  )
  return isKnown ? { ...wrong('IPOPOPMSG_ID_26', fields.dpId, fields.clientId), code: 'QPLD-ERROR-001' } : undefined
}

export function problemsIn(entry: DematEntry): Problem[] {
  const first = validateipodetails(entry) ?? dpIdProblem(entry) ?? clientIdProblem(entry) ?? pairProblem(entry)
  return [first ?? [], entry.isAgreed ? [] : termsNeeded].flat()
}

const recordOf = ({ account, depository, dpId, clientId, nickname }: Registration): object => ({
  AccNumber: account.acctId,
  CustName: gCustomerContext.name.trim(),
  CustId: gCustomerContext.customerno,
  DpName: depository.name,
  DpId: dpId,
  ClientId: clientId,
  AccType: holdingOf(account),
  CustEntity: 'individual',
  MobileNo: gCustomerContext.mobile,
  CustPan: gCustomerContext.panNumber,
  RequestNumber: eightDigits(),
  NickName: nickname,
  RegistrationDate: format(bankTime(), 'dd/MMM/yyyy'),
})

interface Page {
  /** The funding account has passed the bank's checks. */
  readonly isCleared: () => Promise<boolean>
  readonly opened: () => void
}

export const registrationRules = ({ isCleared, opened }: Page): OrderRules<DematEntry, Registration> => ({
  check: problemsIn,
  freeze: async ({ account, ...entry }) => (account && (await isCleared()) ? { ...entry, account } : undefined),
  signOff: (registration) => ({
    ...heldForOtp({
      name: 'ipoGenotp',
      paint: false,
      record: () => recordOf(registration),
      refusedRequest: { OTPTIME: { code: 'QPLD-ERROR-001', wait: true } },
      refusedCheck: { other: { code: 'BA-COM-ERROR', text: 'POPMSG_ID_423' } },
    }),
    repeatable: true,
    opened,
  }),
  judge,
  whereabouts: 'own list',
  unreferenced: true,
  // No balance changes.
  refresh: () => {},
})
