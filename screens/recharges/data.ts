import { screenData, textFields } from '#page'
import type { LineIds } from '../../scripts/app/shared/payments/contract'
import { payingLines, wholeList } from '../shared/payments/data'

interface List {
  readonly container: string
  readonly node: string
}
/** A list to pick from: the id of its caption, and the field that a row shows. */
export interface Choice extends List {
  readonly id: string
  readonly field: string
}
/** What the three recharge pages call their parts. */
export interface Names {
  readonly operator: Choice
  readonly area: Choice
  readonly account: List & { readonly id: string }
  readonly planTypes: List
  readonly plans: List
  readonly amount: string
  readonly lines: Omit<LineIds, 'payer' | 'number'>
  readonly referenceId: string
  readonly web: Places
  readonly phone: Places
}
/** What a page calls its steps, and the two lines whose names go by the layout. */
type Places = Readonly<Record<'details' | 'summary' | 'offer' | 'receipt' | 'payer' | 'number', string>> & {
  /** Without its `_main_div`. */
  readonly otpPanel: string
}
const usualOffer = 'detailbtnow_btn_navbar_ul'

export const mobileNames: Names = {
  operator: {
    id: 'operatorSelectedValue',
    container: 'MobileRechargeOperatorList',
    node: 'operator',
    field: 'operatordesc',
  },
  area: { id: 'areaSelectedValue', container: 'MobileRechargeAreaList', node: 'Area', field: 'arealist' },
  account: { id: 'selectedFromAccNum', container: 'MobileRechargeFromCheck', node: 'fromAccountC' },
  planTypes: { container: 'RechargePlanTypes', node: 'TpyesOfPlan' },
  plans: { container: 'browse_RechargePlans', node: 'planDescription' },
  amount: 'Reamt',
  lines: {
    amount: 'reAmt',
    from: 'acNum',
    name: 'optype',
    reference: 'transID',
    balanceAfter: 'balAfterTrans',
  },
  referenceId: 'refNum',
  web: {
    details: 'addDetailsMainpage_main_div',
    summary: 'summaryMainPage_main_div',
    offer: 'summaryGenerateOpt_main_div',
    otpPanel: 'confirmationMainScreen1',
    receipt: 'confirmationMainScreen2_main_div',
    payer: 'fromacc_name',
    number: 'moNum',
  },
  phone: {
    details: 'Mmainpg_main_div',
    summary: 'summarypg_main_div',
    offer: usualOffer,
    otpPanel: 'oTPpg',
    receipt: 'transpg_main_div',
    payer: 'fromacc_name1',
    number: 'moNum',
  },
}
export const dthNames: Names = {
  ...mobileNames,
  planTypes: { container: 'DTHPlanTypes', node: 'TpyesPlanOfDTH' },
  plans: { container: 'Browse_DTHRechargePlans', node: 'DTHplanDescription' },
  web: { ...mobileNames.web, number: 'sub_id' },
  phone: {
    ...mobileNames.phone,
    details: 'MmainDTHpg_main_div',
    otpPanel: 'oTPDTHpg',
    receipt: 'tranDTHpg_main_div',
    number: 'subNum',
  },
}
const dataCardPlaces = {
  details: 'detailsrow_main_div',
  summary: 'summaryrow_main_div',
  offer: usualOffer,
  receipt: 'successrow_main_div',
  payer: 'fromacc_name',
  number: 'confirmDCNumber',
}
export const dataCardNames: Names = {
  operator: { id: 'operatorType', container: 'GetOparatorValue', node: 'OperatorValue', field: 'value' },
  area: { id: 'locationId', container: 'locationDetails_Res', node: 'locdata', field: 'location' },
  account: { id: 'AccNumber', container: 'DataCardAccnoList', node: 'DataCardAccno' },
  planTypes: { container: 'DataCardPlanTypes', node: 'PlanTypes' },
  plans: { container: 'Browse_DataCardPlans', node: 'DCplanDescription' },
  amount: 'Amount',
  lines: {
    ...mobileNames.lines,
    amount: 'fromconfirmDCAmount',
    from: 'confirmAccountNumber',
    name: 'confirmDCOperator',
  },
  referenceId: 'refno',
  web: { ...dataCardPlaces, otpPanel: 'otp_row' },
  phone: { ...dataCardPlaces, otpPanel: 'otpmainrow' },
}

export const rechargeData = ({ operator, area, account, planTypes, plans }: Names): ReturnType<typeof screenData> =>
  screenData({
    nodes: {
      [operator.node]: { list: true, fields: textFields(operator.field) },
      [area.node]: { list: true, fields: textFields(area.field) },
      [account.node]: payingLines,
      [planTypes.node]: { list: true, fields: textFields('TyPln') },
      [plans.node]: { list: true, fields: textFields('amount', 'talktime', 'validity', 'description') },
    },
    containers: Object.fromEntries(
      [operator, area, account, planTypes, plans].map(({ container, node }) => [
        container,
        { ...wholeList, nodes: [node] },
      ]),
    ),
  })
