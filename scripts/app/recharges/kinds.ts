import type { Saying } from '#core'
import type { HubModule, LineIds, PayingAccount, PaymentPlaces, RechargeType } from '../shared/payments/kit'

/** How mobile, DTH and data card differ. */
export interface RechargeKind {
  readonly type: RechargeType
  readonly module: HubModule
  readonly service: PayingAccount['rules']['service']
  readonly ids: Readonly<
    Record<'number' | 'operator' | 'area' | 'amount' | 'account' | 'otpPanel' | 'reference', string>
  >
  /** Under which the chosen account is kept. */
  readonly accountKey: 'FromAcc' | 'payAccount'
  readonly lines: LineIds
  readonly places: Partial<PaymentPlaces>
  /** The fields of the two lists that show a name. */
  readonly shownAs: { readonly operator: string; readonly area: string }
  /** The containers of the plans' panel. The bank answers under the name of the second. */
  readonly plans: { readonly types: string; readonly list: string }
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

const sharedIds = {
  operator: 'operatorSelectedValue',
  area: 'areaSelectedValue',
  amount: 'Reamt',
  account: 'selectedFromAccNum',
  reference: 'refNum',
}
const webPlaces: Partial<PaymentPlaces> = {
  details: 'addDetailsMainpage_main_div',
  summary: 'summaryMainPage_main_div',
  offer: 'summaryGenerateOpt_main_div',
  receipt: 'confirmationMainScreen2_main_div',
}
const webOtpPanel = 'confirmationMainScreen1_main_div'

export const mobile: RechargeKind = {
  type: 'M',
  module: 'MobileRecharge',
  service: 'RECHARGE-MOBILE',
  ids: { ...sharedIds, number: 'mobileNumber1', otpPanel: lmobile ? 'oTPpg_main_div' : webOtpPanel },
  accountKey: 'FromAcc',
  lines: {
    amount: 'reAmt',
    payer: lmobile ? 'fromacc_name1' : 'fromacc_name',
    from: 'acNum',
    name: 'optype',
    number: 'moNum',
    reference: 'transID',
    balanceAfter: 'balAfterTrans',
  },
  places: lmobile
    ? { details: 'Mmainpg_main_div', summary: 'summarypg_main_div', receipt: 'transpg_main_div' }
    : webPlaces,
  shownAs: { operator: 'operatordesc', area: 'arealist' },
  plans: { types: 'RechargePlanTypes', list: 'browse_RechargePlans' },
  withdrawn: ['Telvane', 'TELVANE'],
  numberIn: (typed) => /^91(\d{10})$/.exec(typed)?.[1],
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
  type: 'D',
  module: 'DTHRecharge',
  service: 'RECHARGE-DTH',
  ids: { ...sharedIds, number: 'subsciberNumber1', otpPanel: lmobile ? 'oTPDTHpg_main_div' : webOtpPanel },
  lines: { ...mobile.lines, number: lmobile ? 'subNum' : 'sub_id' },
  places: lmobile
    ? { details: 'MmainDTHpg_main_div', summary: 'summarypg_main_div', receipt: 'tranDTHpg_main_div' }
    : webPlaces,
  plans: { types: 'DTHPlanTypes', list: 'Browse_DTHRechargePlans' },
  withdrawn: [],
  numberIn: (typed) => (typed.trim().length > 2 ? typed.trim() : undefined),
  postpaid: '',
  description: 'DTH Recharge',
  loggedAs: 'DTH',
  otpRefused: { ...mobile.otpRefused, leave: true },
  gateFirst: true,
}

export const dataCard: RechargeKind = {
  type: 'R',
  module: 'DataCardRecharge',
  service: 'RECHARGE-DATA_Recharge',
  ids: {
    number: 'DataCardNumber',
    operator: 'operatorType',
    area: 'locationId',
    amount: 'Amount',
    account: 'AccNumber',
    otpPanel: lmobile ? 'otpmainrow_main_div' : 'otp_row_main_div',
    reference: 'refno',
  },
  accountKey: 'payAccount',
  lines: {
    ...mobile.lines,
    amount: 'fromconfirmDCAmount',
    payer: 'fromacc_name',
    from: 'confirmAccountNumber',
    name: 'confirmDCOperator',
    number: 'confirmDCNumber',
  },
  places: {},
  shownAs: { operator: 'value', area: 'location' },
  plans: { types: 'DataCardPlanTypes', list: 'Browse_DataCardPlans' },
  withdrawn: ['Telvane Datacard', 'TELVANE'],
  numberIn: (typed) => /^\d{3,}$/.exec(typed)?.[0],
  belowMinimum: 'POPMSG_ID_70',
  operatorAs: 'operatorType',
  description: 'Data Card Recharge',
  loggedAs: 'DATACARD',
  customerAs: ['custucic'],
  otpRefused: dth.otpRefused,
}
