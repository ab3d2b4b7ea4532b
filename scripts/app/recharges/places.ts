/*
 * Gives the element and container names that the recharge pages and their scripts share, for
 * mobile, DTH and data card, on the phone or the web. Each of the three functions takes `onPhone`
 * and returns a full set of names; `kinds.ts` spreads the result into its kinds as that module
 * loads, so the choice between phone and web is made once. DTH starts from the mobile set and
 * replaces what differs. A name changed here must change in the page too.
 */
import type { LineIds, PaymentPlaces } from '../shared/payments/contract'

interface List {
  readonly container: string
  readonly node: string
}
/** A list to pick from, with the field that a row shows. */
export interface Choice extends List {
  /**
   * `RechargeForm` writes an entry's name under this key, so a wrong key leaves the rows of the
   * picker without their text.
   */
  readonly field: string
}
/** What a recharge page calls its parts: the page makes them, and its script finds them. */
export interface RechargePlaces {
  /**
   * The number's id also serves as a stem: the mobile look-up writes its hints to `<id>_hint`, so
   * 'mobileNumber1' needs an element 'mobileNumber1_hint'.
   */
  readonly ids: Readonly<Record<'number' | 'operator' | 'area' | 'amount' | 'account' | 'reference', string>>
  readonly lists: {
    readonly operator: Choice
    readonly area: Choice
    readonly account: List
    /**
     * The tabs are found again through the container's name: 'RechargePlanTypes' is looked up as
     * 'fgp_RechargePlanTypes_ul'.
     */
    readonly planTypes: List
    /** The bank answers under the name of this container. */
    readonly plans: List
  }
  readonly lines: LineIds
  /** Only the web has an `offer`. */
  readonly steps: Pick<PaymentPlaces, 'details' | 'summary' | 'offer' | 'receipt'>
  /** The buttons of the details, of the web's two cards of the sign-off, and of the receipt. */
  readonly bars: Readonly<Record<'details' | 'offer' | 'otp' | 'receipt', string>>
  /** The step in which the OTP is typed, without its `_main_div`. */
  readonly otpPanel: string
}
export type PlacesOf = (onPhone: boolean) => RechargePlaces

const offer = 'detailbtnow_btn_navbar_ul'
/**
 * For mobile and DTH on the phone, and for data card on the phone and the web alike.
 */
const usualBars = {
  details: 'benefbtnow_btn_navbar_ul',
  offer: 'benefrow_btn_navbar_ul',
  otp: 'confirmbtnow_btn_navbar_ul',
  receipt: 'donebtnow_btn_navbar_ul',
}
const webBars = {
  details: 'addDetailsMain_btn_navbar_ul',
  offer: 'summaryMain_btn_navbar_ul',
  otp: 'confirmMainScreen1_btn_navbar_ul',
  receipt: 'confirmMainScreen2_btn_navbar_ul',
}
/**
 * Mobile and DTH share these on the web, so a change here reaches both pages.
 */
const webSteps = {
  details: 'addDetailsMainpage_main_div',
  summary: 'summaryMainPage_main_div',
  offer: 'summaryGenerateOpt_main_div',
  receipt: 'confirmationMainScreen2_main_div',
}

/**
 * Fields and lists have the same names on the phone and the web; the payer's line, the steps, the
 * bars and the OTP panel depend on `onPhone`. DTH inherits from this set, so an edit here can
 * change that page as well.
 */
export const mobilePlaces: PlacesOf = (onPhone) => ({
  ids: {
    number: 'mobileNumber1',
    operator: 'operatorSelectedValue',
    area: 'areaSelectedValue',
    amount: 'Reamt',
    account: 'selectedFromAccNum',
    reference: 'refNum',
  },
  lists: {
    operator: { container: 'MobileRechargeOperatorList', node: 'operator', field: 'operatordesc' },
    area: { container: 'MobileRechargeAreaList', node: 'Area', field: 'arealist' },
    account: { container: 'MobileRechargeFromCheck', node: 'fromAccountC' },
    planTypes: { container: 'RechargePlanTypes', node: 'TpyesOfPlan' },
    plans: { container: 'browse_RechargePlans', node: 'planDescription' },
  },
  lines: {
    amount: 'reAmt',
    payer: onPhone ? 'fromacc_name1' : 'fromacc_name',
    from: 'acNum',
    name: 'optype',
    number: 'moNum',
    reference: 'transID',
    balanceAfter: 'balAfterTrans',
  },
  steps: onPhone
    ? { details: 'Mmainpg_main_div', summary: 'summarypg_main_div', offer, receipt: 'transpg_main_div' }
    : webSteps,
  bars: onPhone ? usualBars : webBars,
  otpPanel: onPhone ? 'oTPpg' : 'confirmationMainScreen1',
})

export const dthPlaces: PlacesOf = (onPhone) => {
  // Takes out the parts that DTH changes; of the mobile set, `same` then holds just the bars. On
  // the phone the summary step stays 'summarypg_main_div', while details and receipt get names of
  // their own; on the web all steps are the mobile ones.
  const { ids, lists, lines, steps, otpPanel, ...same } = mobilePlaces(onPhone)
  return {
    ...same,
    ids: { ...ids, number: 'subsciberNumber1' },
    lists: {
      ...lists,
      planTypes: { container: 'DTHPlanTypes', node: 'TpyesPlanOfDTH' },
      plans: { container: 'Browse_DTHRechargePlans', node: 'DTHplanDescription' },
    },
    lines: { ...lines, number: onPhone ? 'subNum' : 'sub_id' },
    steps: onPhone ? { ...steps, details: 'MmainDTHpg_main_div', receipt: 'tranDTHpg_main_div' } : steps,
    otpPanel: onPhone ? 'oTPDTHpg' : otpPanel,
  }
}

/**
 * Stands apart from the mobile set. Here `onPhone` decides the OTP panel and nothing else.
 */
export const dataCardPlaces: PlacesOf = (onPhone) => ({
  ids: {
    number: 'DataCardNumber',
    operator: 'operatorType',
    area: 'locationId',
    amount: 'Amount',
    account: 'AccNumber',
    reference: 'refno',
  },
  lists: {
    operator: { container: 'GetOparatorValue', node: 'OperatorValue', field: 'value' },
    area: { container: 'locationDetails_Res', node: 'locdata', field: 'location' },
    account: { container: 'DataCardAccnoList', node: 'DataCardAccno' },
    planTypes: { container: 'DataCardPlanTypes', node: 'PlanTypes' },
    plans: { container: 'Browse_DataCardPlans', node: 'DCplanDescription' },
  },
  lines: {
    amount: 'fromconfirmDCAmount',
    payer: 'fromacc_name',
    from: 'confirmAccountNumber',
    name: 'confirmDCOperator',
    number: 'confirmDCNumber',
    reference: 'transID',
    balanceAfter: 'balAfterTrans',
  },
  steps: { details: 'detailsrow_main_div', summary: 'summaryrow_main_div', offer, receipt: 'successrow_main_div' },
  bars: usualBars,
  otpPanel: onPhone ? 'otpmainrow' : 'otp_row',
})
