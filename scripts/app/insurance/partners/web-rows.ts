/*
 * Lays out the site's insurance menu as a tree of tabs that end in products. `web-menu` flattens
 * it into chains from the top tab down to each row, registers an operation for each row and marks
 * the rows of the open chain. The builders `item` and `tab` fill the two shapes of a row.
 */
import { offer, type Offer, type Product, type RowName } from './products'

/** A tab or a product of the site's menu. `call` is the operation that it runs. */
export interface WebRow {
  readonly id: string
  /**
   * Has to be unique in the whole tree: the operations are gathered by this name, and a repeated
   * one would replace the earlier row's.
   */
  readonly call: string
  readonly name: RowName
  /**
   * Puts the disclaimer before the row opens. A tab may have one as well as its rows.
   */
  readonly product?: Product
  /** Of a tab: what stands below it, in `<panel>_main_div`. */
  readonly panel?: string
  /**
   * The first row matters: if it has rows of its own, it opens together with this tab.
   */
  readonly rows?: readonly WebRow[]
}

/**
 * The operation takes the id's name unless it is given, so changing the id alone changes both.
 * Overseas travel therefore passes all three: its id and its operation differ in the case of one
 * letter.
 */
const item = (product: Product, id: string = product, call = id): WebRow & Offer => ({ id, call, ...offer(product) })
const tab = (id: string, name: RowName, panel: string, rows: readonly WebRow[], call = id): WebRow => ({
  id,
  call,
  name,
  panel,
  rows,
})

const torva = [tab('lifeProtection', 'LIT_AI_PROTECTION', 'TermInsuranceRow', [item('termInsurance')])]
const stanmere = [
  tab('StanMotoInsurance', 'LIT_MOTOR_INSURANCE', 'MotorInsuranceRow', [item('StanPrivCar'), item('StanTwoWheeler')]),
  tab('travelInsurance', 'LIT_TRAVEL_INSURANCE', 'TravelInsuranceRow', [
    item('overSeasTravel', 'overseasTravel', 'overSeasTravel'),
    item('asiaTravel'),
    item('annualMultiTravel'),
    item('seniorCitizen'),
  ]),
]
/**
 * Both partners have a motor tab, and a panel's name becomes an element's id, hence
 * `MotorInsuranceRow1` beside `MotorInsuranceRow`.
 */
const brenta = [
  tab('BrentaMotorInsurance', 'LIT_MOTOR_INSURANCE', 'MotorInsuranceRow1', [
    item('brentaprivInsurance'),
    item('brentatwowheeler'),
  ]),
  tab('homeContents', 'LIT_HOME_CONTENT', 'HomeContentRow', [item('homeInsurance')]),
]

/** On the site kinds, partners and groups of products are tabs within tabs. */
export const webRows: readonly WebRow[] = [
  tab('lifeInsurance', 'LIT_AI_LIFE', 'LifeInsuranceRow', [
    tab('TORVAProvident', 'LIT_TORVA_PROVIDENT', 'LifeProtectionRow', torva, 'TORVALife'),
  ]),
  tab('generalInsurance', 'LIT_GI', 'GeneralInsuranceRow', [
    tab('stanmereGenInsurance', 'LIT_STANMERE_GENERAL', 'StanmereGenRow', stanmere, 'StanmereGen'),
    tab('brentaMSGenInsurance', 'LIT_BRENTA_MS', 'BrentaMSGenInsuranceRow', brenta, 'BrentaGen'),
  ]),
  tab('healthInsurance', 'LIT_AI_HEALTH', 'HealthInsuranceRow', [
    {
      ...tab('KELMAROALTO', 'LIT_KELMARO_ALTO', 'KELMAROALTOHealthRow', [item('GroupAssurancehealthplan')]),
      product: 'GroupAssurancehealthplan',
    },
    tab('StanmereHealth', 'LIT_STANMERE_GENERAL', 'StanmereHealthRow', [item('HealthCrest'), item('HealthHorizon')]),
    tab('BrentaMSHealth', 'LIT_BRENTA_MS', 'BrentaMSHealthRow', [item('BrentaMSHealthPlans', 'BrentaMSHealthPlan')]),
  ]),
]
