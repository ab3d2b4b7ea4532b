/** The four tabs of the account dashboard and what belongs to each on the page. */
export interface TabPlaces {
  readonly tab: string
  readonly node: 'SavingsAC' | 'CurrentAC' | 'DepositAc' | 'LoansAC'
  readonly list: string
  readonly count: string
  readonly search: string
  /** Ways on, below the cards. */
  readonly block: string
}
const statements = 'gridrow2AccountBankStatment_main_div'

export const tabs = {
  savings: {
    tab: 'acctType_col_tab__tab__ul__0',
    node: 'SavingsAC',
    list: 'AccountListSavmain',
    count: 'id_savCount',
    search: 'idSearchSavings',
    block: statements,
  },
  current: {
    tab: 'acctType_col_tab__tab__ul__1',
    node: 'CurrentAC',
    list: 'AccountListCurrmain',
    count: 'id_currCount',
    search: 'idSearchCurrent',
    block: statements,
  },
  deposits: {
    tab: 'acctType_col_tab__tab__ul__2',
    node: 'DepositAc',
    list: 'AccountListDepmain',
    count: 'id_depCount',
    search: 'idSearchdeposit',
    block: 'gridrow2DepositShow_main_div',
  },
  loans: {
    tab: 'acctType_col_tab__tab__ul__3',
    node: 'LoansAC',
    list: 'AccountListLoanmain',
    count: 'id_loanCount',
    search: 'idSearchLoan',
    block: 'gridrow2LoanShow_main_div',
  },
} as const satisfies Record<string, TabPlaces>
export type TabName = keyof typeof tabs

/** The panels of recent transactions. */
export const statementPanels = {
  SA: {
    panel: 'savingmod_main_div',
    list: 'container_list_3',
    node: 'account',
    more: 'id_shwmore_SA',
    less: 'id_shwles_SA',
    position: 'POSITIONSA',
    chosen: 'SAVINGSMOD',
    name: 'SavingsACDummy__Name',
    number: 'SavingsACDummy__accNum',
    balance: 'SavingsACDummy__AvailBal',
    cards: tabs.savings,
  },
  CA: {
    panel: 'Currentmod_main_div',
    list: 'container_list_5',
    node: 'accountCA',
    more: 'id_shwmore_CA',
    less: 'id_shwles_CA',
    position: 'POSITIONCA',
    chosen: 'CURRENTMOD',
    name: 'CADummy__Name',
    number: 'CADummy__accNum',
    balance: 'CADummy__AvailBal',
    cards: tabs.current,
  },
} as const
export type StatementKind = keyof typeof statementPanels
