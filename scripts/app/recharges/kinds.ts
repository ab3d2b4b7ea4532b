import type { Saying } from '#core'
import type { HubModule, PayingAccount, RechargeType } from '../shared/payments/kit'
import { dataCardPlaces, dthPlaces, mobilePlaces, type RechargePlaces } from './places'

/** How mobile, DTH and data card differ. */
export interface RechargeKind extends RechargePlaces {
  readonly type: RechargeType
  readonly module: HubModule
  readonly service: PayingAccount['rules']['service']
  /** Under which the chosen account is kept. */
  readonly accountKey: 'FromAcc' | 'payAccount'
  /** The bank lists them, but takes no recharge for them. */
  readonly withdrawn: readonly string[]
  /** What is ordered of the typed number. Nothing, while that is incomplete. */
  readonly numberIn: (typed: string) => string | undefined
  readonly belowMinimum: string
  /** The name of the operator's field in the order, and what the order says of a postpaid line. */
  readonly operatorAs: 'prvdr' | 'operatorType'
  readonly postpaid?: string
  readonly description: string
  readonly loggedAs: string
  /** The names under which the request for an OTP gives the customer's number. */
  readonly customerAs: readonly string[]
  readonly otpRefused: Saying
  /** The phone asks whether the account may pay before it looks at the fields. */
  readonly gateFirst?: boolean
}

export const mobile: RechargeKind = {
  ...mobilePlaces(lmobile),
  type: 'M',
  module: 'MobileRecharge',
  service: ['RECHARGE', 'RECHARGE-MOBILE'],
  accountKey: 'FromAcc',
  withdrawn: ['Telvane'],
  numberIn: (typed) => /^91([6-9]\d{9})$/.exec(typed)?.[1],
  belowMinimum: 'POPMSG_ID_338',
  operatorAs: 'prvdr',
  postpaid: 'N',
  description: 'Mobile Recharge',
  loggedAs: 'MOBILE',
  customerAs: ['ucic', 'custucic'],
  otpRefused: { code: 'SI_VIEW_GENERIC_ERROR', entry: 'empty' },
}

export const dth: RechargeKind = {
  ...mobile,
  ...dthPlaces(lmobile),
  type: 'D',
  module: 'DTHRecharge',
  service: ['RECHARGE', 'RECHARGE-DTH'],
  withdrawn: [],
  numberIn: (typed) => (typed.trim().length > 2 ? typed.trim() : undefined),
  postpaid: '',
  description: 'DTH Recharge',
  loggedAs: 'DTH',
  gateFirst: true,
}

export const dataCard: RechargeKind = {
  ...dataCardPlaces(lmobile),
  type: 'R',
  module: 'DataCardRecharge',
  service: ['RECHARGE', 'RECHARGE-DATA_Recharge'],
  accountKey: 'payAccount',
  withdrawn: ['Telvane Datacard', 'Telvane'],
  numberIn: (typed) => /^\d{3,}$/.exec(typed)?.[0],
  belowMinimum: 'POPMSG_ID_70',
  operatorAs: 'operatorType',
  description: 'Data Card Recharge',
  loggedAs: 'DATACARD',
  customerAs: ['custucic'],
  otpRefused: mobile.otpRefused,
}
