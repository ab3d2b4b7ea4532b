/*
 * Holds the phone's insurance menus as data, which `partnerMenu` turns into operations. For each
 * screen the table gives the name that its rows call, where back leads and what each row does. A
 * row is either a `Way` to a further screen or an `Offer` of a product, and the presence of
 * `screen` tells them apart. The types of the valid screens and handlers are derived from the
 * table itself, so a new entry extends them without further edits.
 */
import { offer, type Offer, type RowName } from './products'

/**
 * A row that leads to another screen. It carries no product, so no disclaimer stands in between.
 */
export interface Way {
  readonly name: RowName
  readonly screen: ScreenId
  /** A minor needs that screen among the features of their product. */
  readonly gated?: boolean
}
/**
 * Checks the shape of each entry below. Because the table uses `satisfies` and not a type
 * annotation, the handlers keep their literal names, from which `PartnerMenuOps` is built.
 */
interface PhoneMenu {
  /** The name that its rows call. */
  readonly handler: string
  /**
   * A fixed parent, not the screen that the customer came from.
   */
  readonly back: ScreenId
  /**
   * In the order of the rows on the page, as the tapped row's index picks the entry: index 1 on
   * `UIUX_GeneralInsurance` leads to `UIUX_GenBrentaMS`.
   */
  readonly rows: readonly (Way | Offer)[]
}

/** The kinds of insurance on the phone's first menu. */
export const kinds: readonly Way[] = [
  { name: 'LIT_AI_LIFE', screen: 'UIUX_LifeInsurance', gated: true },
  { name: 'LIT_GI', screen: 'UIUX_GeneralInsurance', gated: true },
  { name: 'LIT_AI_HEALTH', screen: 'UIUX_HealthInsurance', gated: true },
]

/** On the phone each kind, partner and group of products is a screen of its own. */
export const phoneMenus = {
  UIUX_LifeInsurance: {
    handler: 'selectLifeInsuranceMenu',
    back: 'UIUX_ApplyInsurance',
    rows: [{ name: 'LIT_TORVA_PROVIDENT', screen: 'UIUX_TORVAProvident' }],
  },
  UIUX_TORVAProvident: {
    handler: 'selectProtectionMenu',
    back: 'UIUX_LifeInsurance',
    rows: [{ name: 'LIT_AI_PROTECTION', screen: 'UIUX_TermInsurance' }],
  },
  UIUX_TermInsurance: {
    handler: 'selectTermInsuranceMenu',
    back: 'UIUX_TORVAProvident',
    rows: [offer('termInsurance')],
  },

  UIUX_GeneralInsurance: {
    handler: 'selectGeneralInsuranceMenu',
    back: 'UIUX_ApplyInsurance',
    rows: [
      { name: 'LIT_STANMERE_GENERAL', screen: 'UIUX_GenStanmereGeneral' },
      { name: 'LIT_BRENTA_MS', screen: 'UIUX_GenBrentaMS' },
    ],
  },
  UIUX_GenStanmereGeneral: {
    handler: 'selectStanGenInsurance',
    back: 'UIUX_GeneralInsurance',
    rows: [
      { name: 'LIT_MOTOR_INSURANCE', screen: 'UIUX_StanGenMotorInsurance' },
      { name: 'LIT_TRAVEL_INSURANCE', screen: 'UIUX_StanGenTravel' },
    ],
  },
  UIUX_StanGenMotorInsurance: {
    handler: 'selectGenMotorInsurance',
    back: 'UIUX_GenStanmereGeneral',
    rows: [offer('StanPrivCar'), offer('StanTwoWheeler')],
  },
  UIUX_StanGenTravel: {
    handler: 'selecttravelInsurance',
    back: 'UIUX_GenStanmereGeneral',
    rows: [offer('overSeasTravel'), offer('asiaTravel'), offer('annualMultiTravel'), offer('seniorCitizen')],
  },
  UIUX_GenBrentaMS: {
    handler: 'selectBrentaMSGenMenu',
    back: 'UIUX_GeneralInsurance',
    rows: [
      { name: 'LIT_MOTOR_INSURANCE', screen: 'UIUX_BrentsMotorInsurance' },
      { name: 'LIT_HOME_CONTENT', screen: 'UIUX_BrentaHomeContent' },
    ],
  },
  UIUX_BrentsMotorInsurance: {
    handler: 'selectBrentaMotorInsurance',
    back: 'UIUX_GenBrentaMS',
    rows: [offer('brentaprivInsurance'), offer('brentatwowheeler')],
  },
  UIUX_BrentaHomeContent: {
    handler: 'selectHomeInsuranceMenu',
    back: 'UIUX_GenBrentaMS',
    rows: [offer('homeInsurance')],
  },

  UIUX_HealthInsurance: {
    handler: 'selecthealthInsuranceMenu',
    back: 'UIUX_ApplyInsurance',
    rows: [
      { name: 'LIT_KELMARO_ALTO', product: 'GroupAssurancehealthplan' },
      { name: 'LIT_STANMERE_GENERAL', screen: 'UIUX_HealthStanmereGen', gated: true },
      { name: 'LIT_BRENTA_MS', screen: 'UIUX_BrentaMSHealthPlan', gated: true },
    ],
  },
  UIUX_HealthStanmereGen: {
    handler: 'selectRelHealth',
    back: 'UIUX_HealthInsurance',
    rows: [offer('HealthCrest'), offer('HealthHorizon')],
  },
  UIUX_BrentaMSHealthPlan: {
    handler: 'selectBrentaMsHealthPlan',
    back: 'UIUX_HealthInsurance',
    rows: [offer('BrentaMSHealthPlans')],
  },
  UIUX_HealthKELMAROALTO: {
    handler: 'selectKELMAROGroup',
    back: 'UIUX_HealthInsurance',
    rows: [{ ...offer('GroupAssurancehealthplan'), ungated: true }],
  },
} as const satisfies Record<ScreenId, PhoneMenu>
/**
 * Limits `partnerMenu` to screens that have an entry here, so a misspelt name fails to compile.
 */
export type PartnerScreen = keyof typeof phoneMenus
