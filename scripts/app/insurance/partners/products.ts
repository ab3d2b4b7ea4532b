/** What the partner insurers sell: the literal that names each product, and the setting that holds its page. */
export const products = {
  termInsurance: { name: 'LIT_TERM_INSURANCE', page: 'TORVATERMPAGE' },
  StanPrivCar: { name: 'LIT_PRIVATE_INSURANCE', page: 'STANMERECARPAGE' },
  StanTwoWheeler: { name: 'LIT_TWO_WHEELER_COM', page: 'STANMERETWOWHEELERPAGE' },
  overSeasTravel: { name: 'LIT_OVERSEAS', page: 'STANMEREOVERSEASPAGE' },
  asiaTravel: { name: 'LIT_ASIA', page: 'STANMEREASIAPAGE' },
  annualMultiTravel: { name: 'LIT_ANNUAL_MULTI', page: 'STANMEREMULTITRIPPAGE' },
  seniorCitizen: { name: 'LIT_SENIOR_CITIZON', page: 'STANMERESENIORPAGE' },
  HealthCrest: { name: 'LIT_HEALTH_CREST', page: 'STANMERECRESTPAGE' },
  HealthHorizon: { name: 'LIT_HEALTH_HORIZON', page: 'STANMEREHORIZONPAGE' },
  brentaprivInsurance: { name: 'LIT_PRIVATE_INSURANCE', page: 'BRENTACARPAGE' },
  brentatwowheeler: { name: 'LIT_TWO_WHEELER_COM', page: 'BRENTATWOWHEELERPAGE' },
  homeInsurance: { name: 'LIT_HOME_INSURANCE', page: 'BRENTAHOMEPAGE' },
  BrentaMSHealthPlans: { name: 'LIT_BRENTA_MS_HEALTH_PLAN', page: 'BRENTAHEALTHPAGE' },
  GroupAssurancehealthplan: { name: 'LIT_VITAL_RENEW_AND_ICARE', page: 'KELMAROHEALTHPAGE' },
} as const
export type Product = keyof typeof products

/** The literal on a row of the menus. A minor's product names the rows that it allows by their words. */
export type RowName =
  | (typeof products)[Product]['name']
  | `LIT_${'AI_LIFE' | 'GI' | 'AI_HEALTH' | 'TORVA_PROVIDENT' | 'STANMERE_GENERAL' | 'BRENTA_MS' | 'KELMARO_ALTO'}`
  | `LIT_${'AI_PROTECTION' | 'MOTOR_INSURANCE' | 'TRAVEL_INSURANCE' | 'HOME_CONTENT'}`

export interface Offer {
  readonly name: RowName
  readonly product: Product
  /** Minors are not kept from it. */
  readonly ungated?: boolean
}
export const offer = (product: Product): Offer => ({ name: products[product].name, product })
