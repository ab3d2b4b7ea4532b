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
  readonly lines: LineIds
  readonly otpPanel: string
  readonly referenceId: string
}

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
    number: 'moNum',
    reference: 'transID',
    balanceAfter: 'balAfterTrans',
  },
  otpPanel: 'oTPpg',
  referenceId: 'refNum',
}
export const dthNames: Names = {
  ...mobileNames,
  planTypes: { container: 'DTHPlanTypes', node: 'TpyesPlanOfDTH' },
  plans: { container: 'Browse_DTHRechargePlans', node: 'DTHplanDescription' },
  lines: { ...mobileNames.lines, number: 'sub_id' },
  otpPanel: 'oTPDTHpg',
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
    number: 'confirmDCNumber',
  },
  otpPanel: 'otpmainrow',
  referenceId: 'refno',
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
