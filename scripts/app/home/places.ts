import { signOffBars } from '../shared/orders/places'

/** Where the home shows what: names that its page and its scripts share. */
interface TransactionPlaces {
  readonly node: 'account' | 'accountCA'
  readonly list: 'recent_trans' | 'recent_trans_CA'
  readonly panel: string
  readonly more: string
  readonly less: string
  readonly button: string
  /** The account that they are of, on the web. */
  readonly whose: string
  readonly waiting: string
  /** Where the list says that it is empty. */
  readonly none: string
}
export interface AccountPlaces {
  readonly node: 'SavingsAC' | 'CurrentAC'
  readonly list: 'savings_AC_list' | 'current_AC_list'
  readonly pane: string
  /** Below the totals, and below an account. */
  readonly manageBar: string
  readonly recentBar: string
  /** The accounts by name, on the card of the totals. */
  readonly summary: string
  /** Its `rowno` tells the account that a link of a card belongs to. */
  readonly links: string
  readonly transactions: TransactionPlaces
}
export const families = {
  savings: {
    node: 'SavingsAC',
    list: 'savings_AC_list',
    pane: 'id_Savingsac_rowtab_content_div',
    manageBar: 'managAccRow_navbar_ul',
    recentBar: 'recentTranscRow_navbar_ul',
    summary: 'account-summary-label_ul',
    links: 'manage_savings',
    transactions: {
      node: 'account',
      list: 'recent_trans',
      panel: 'gridrow6Savings_main_div',
      more: 'id_shwmore_sav',
      less: 'id_shwles_sav',
      button: 'recentTransc_btn',
      whose: 'recentTransc_whose',
      waiting: 'recentTransc_waiting',
      none: 'recentTransc_none',
    },
  },
  current: {
    node: 'CurrentAC',
    list: 'current_AC_list',
    pane: 'id_Currentac_rowtab_row_div',
    manageBar: 'depmanagAccRow_CA_navbar_ul',
    recentBar: 'deprecentTranscRow_CA_navbar_ul',
    summary: 'account-summary-label_CA_ul',
    links: 'manage_current',
    transactions: {
      node: 'accountCA',
      list: 'recent_trans_CA',
      panel: 'recentTrans_MainRow_main_div',
      more: 'id_shwmore_sav_CA',
      less: 'id_shwles_sav_CA',
      button: 'recentTransc_btn_CA',
      whose: 'recentTransc_whose_CA',
      waiting: 'recentTransc_waiting_CA',
      none: 'recentTransc_none_CA',
    },
  },
} as const satisfies Record<string, AccountPlaces>
export type FamilyName = keyof typeof families

/** The tabs, in their order. */
export const tabs = ['savings', 'current', 'deposits', 'loans'] as const
export type TabName = (typeof tabs)[number]
export const tabId = (tab: TabName): string => `Deposittab__tab__ul__${tabs.indexOf(tab)}`

/** The debit cards of the account in view: one place on the web, one a family on the phone. */
export interface WidgetPlaces {
  readonly node: 'DebitCrd' | 'DebitCrdCurr'
  readonly list: 'dbcard_AC_list' | 'dbcardsav_AC_list' | 'dbcardcurr_AC_list'
  readonly row: string
  readonly lock: string
  readonly numberButton: string
  readonly limitButton: string
  readonly noCard: string
  readonly noCardText: string
  readonly fetch: string
}
export const widgets = {
  web: {
    node: 'DebitCrd',
    list: 'dbcard_AC_list',
    row: 'id_cardmainrow_main_div',
    lock: 'toggleSwitch_block',
    numberButton: 'buttondebitcardno',
    limitButton: 'buttondbtlmt',
    noCard: 'noCardrow_main_div',
    noCardText: 'id_texterr',
    fetch: 'fetchcard_main_div',
  },
  savings: {
    node: 'DebitCrd',
    list: 'dbcardsav_AC_list',
    row: 'id_cardmainrowsav_main_div',
    lock: 'toggleSwitchSav_block',
    numberButton: 'buttondebitcardno',
    limitButton: 'buttondbtlmt',
    noCard: 'noCardrowsav_main_div',
    noCardText: 'id_texterrsav',
    fetch: 'fetchcardsav_main_div',
  },
  current: {
    node: 'DebitCrdCurr',
    list: 'dbcardcurr_AC_list',
    row: 'id_cardmainrowcurr_main_div',
    lock: 'toggleSwitchcurr_block',
    numberButton: 'buttondebitcardnoCA',
    limitButton: 'buttondbtlmtCA',
    noCard: 'noCardrowcurr_main_div',
    noCardText: 'texterrcurrID',
    fetch: 'fetchcardcurr_main_div',
  },
} as const satisfies Record<string, WidgetPlaces>
export type WidgetName = keyof typeof widgets

/** The panel in which a card is locked or unlocked. */
export const lockPlaces = {
  panel: 'dshBrdHmRow_main_div',
  questionRow: 'msgDisp_row_sec_row_div',
  question: 'id_DebitcardBlock',
  questionBar: 'msgNav_Row_navbar_ul',
  offers: signOffBars,
  otpEntry: 'rowdiv_sec_row_div',
  otpBar: 'otpBox_naavRow_navbar_ul',
  mpinEntry: 'mpinRow_sec_row_div',
  mpinBar: 'mpinconfirmrow_navbar_ul',
  result: 'homesuccess_main_div',
  message: 'succmsgtext',
  time: 'otprefNum',
  resultBar: 'success_NavRow_navbar_ul',
} as const
