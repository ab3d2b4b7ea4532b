/*
 * Turns two tables of query names and column names into the list definitions registered as `lovs`.
 * `defined` expands each short entry into a full definition and stamps it with whether a session
 * is required, 'Y' for `queries` and 'N' for `openQueries`. The same two tables also produce the
 * global `BankLists` type, so an entry added or changed there alters both the registered
 * definition and what the compiler knows about it.
 */
import { feature } from '#page'

/**
 * Three queries share these columns: FdProdListGen, FdProdListSrCz and depTypeChangeDP. A column
 * added here is declared for all three, so each of them has to return it.
 */
const depositProduct = [
  'PROD_CODE',
  'PROD_NAME',
  'DEP_TERM_TYPE_FLAG',
  'MIN_TENOR_MONTHS',
  'MAX_TENOR_MONTHS',
  'MIN_TENOR_DAYS',
  'MAX_TENOR_DAYS',
  'MIN_AMT',
  'MAX_AMT',
  'INT_PYMNT',
  'INT_APPL_FRQ',
  'IS_STAFF',
  'RNWL_OPTNS1',
  'RNWL_OPTNS2',
  'RNWL_OPTNS3',
] as const
/**
 * Shared by six queries whose rows carry one description each. Within this module the name hides
 * the browser's global `document`.
 */
const document = ['DOC_TY_DESC'] as const

/**
 * The bank's named queries with the columns that their rows carry. Bind values go in the order that each caller knows.
 */
const queries = {
  AssetTableView: ['EMIYETTOSERVICE', 'EMISERVICED', 'DPD', 'LASTPAYDATE', 'FIRSTDISBDATE'],
  FT_Common_getFavBenDetails: ['ben_id', 'rec_curr_ts'],
  FT_Common_getFavIntraBenDetails: ['ben_id', 'rec_curr_ts'],
  FdProdListGen: depositProduct,
  FdProdListSrCz: depositProduct,
  FlagDbCard: ['INT_FLG'],
  GetDate: ['SYSDATE'],
  IntraBeneficiary: ['BENEFICIARY_NAME', 'BENEFICIARY_ACCOUNT_NO', 'BENEFICIARY_IFSC'],
  NRCASAAccounts: ['NR_TYPE', 'PRODUCT_CODE'],
  RechargeAreas: ['LOCATION_NAME'],
  RechargeCircleCode: ['LOC_NAME'],
  RechargeOperators: ['SRV_PRV_NAME', 'MIN_AMOUNT'],
  accountVariant: ['VAR_DESCRIPTION'],
  branchCodeBasedIFSC: ['IFSC_CODE'],
  checkIFSC: ['bank_name', 'branch', 'bank_address'],
  checkPartialWithdraw: ['PRTL_WTHDWAL'],
  debitcardlimit: ['LIMIT_TYPE', 'ALLOWED_VALUES'],
  depTypeChangeDP: depositProduct,
  fetchBeneficiaries: ['nick_name', 'beneficiary_account_no'],
  fetchCustomer_status_res_status: ['status', 'residential_status'],
  formatInput: ['count'],
  formatInput_Intra: ['count'],
  funTenureDays: ['DISPLAYVALUE'],
  futureProduct: ['PROD_CODE', 'PROD_NAME', 'TEMP4'],
  getBankLov: ['bank_name'],
  getBranchName: ['BRN_NAME', 'AREA'],
  getCardlessReqStatus: [
    'REQUESTID',
    'ACCOUNTNUMBER',
    'AMOUNT',
    'ACTION',
    'EFFECTIVE_DATE',
    'WITHDRAWALMODE',
    'MOBILE_SELF',
    'MOBILE_AUTHORISED',
  ],
  getCategoryBidAmount: ['INVESTOR_CATEGORY', 'INVESTOR_CATEGORY_BIDAMOUNT'],
  getCertificateList: document,
  getConsumerNotification: ['NOTIFICATION'],
  getCountryList: ['COUNTRYID', 'COUNTRYNAME', 'COUNTRYCODE'],
  getCountryValue: ['COUNTRYID', 'COUNTRYNAME'],
  getCurrentTimestamp: ['CURRENTTIMESTAMP'],
  getDistByCity: ['DISTRICTID'],
  getDistByCode: ['CITYNAME', 'DISTRICTNAME', 'STATENAME'],
  getDuplicateInterBen: ['status'],
  getDuplicateIntraBen: ['status'],
  getFDMatInstructions: ['RNWL_OPTNS2', 'RNWL_OPTNS3'],
  getGeoIDs: ['CITYID', 'COUNTRYID', 'STATEID', 'COUNTRYNAME'],
  getIFSCBranch: ['IFSC_CODE'],
  getIdProof: document,
  getIdProofComm: document,
  getIdProofDormant: document,
  getIdProofEmail: document,
  getIdProof_SignReq: document,
  getInvestorCategory: ['INVESTOR_CATEGORY', 'DISCOUNT_TYPE', 'DISCOUNT_VALUE'],
  getLOVStaticData: ['QUERY_CAT'],
  getLovSI: ['beneficiary_name', 'beneficiary_account_no'],
  getMinorTxnLimits: ['TXN_TYPE', 'TXN_MIN_LMT', 'TXN_MAX_LMT', 'DAILY_LMT'],
  getProdMaster: ['PROD_CODE', 'ISNRE', 'ISNRO'],
  getRelationship: ['VALUE', 'LABEL'],
  getSearchCategory: ['MODULE_NAME', 'MODULE_LAUNCH', 'MODULE_LAUNCH_MB'],
  getStaffAccount: ['IS_STAFF'],
  getStateLov_bene: ['State'],
  getUserNotification: ['NOTIFICATION'],
  get_CasaProdDetails: ['TEMP3'],
  get_MFIDetails: ['IS_MFI_CUSTOMER'],
  getbranchLov_bene: ['Branch', 'ifsc_code'],
  getcityLov_bene: ['City'],
  getloviname: ['BEN_ID', 'REC_CURR_TS'],
  getlovname: [
    'BEN_ID',
    'REC_CURR_TS',
    'NICK_NAME',
    'BENEFICIARY_NAME',
    'BENEFICIARY_ACCOUNT_NO',
    'BENEFICIARY_IFSC',
    'BENEFICIARY_BANK_NAME',
    'BENEFICIARY_BANK_ADDRESS',
    'TRANSFER_MODE',
    'MOBILENUMBER',
    'EMAIL',
  ],
  productTypeForNRI: ['soc', 'ISNRE', 'ISNRO', 'ISSRCIT', 'ISSTAFF', 'ISOTHERS'],
  profilename: ['PROFILE_NAME'],
  profilenameint: ['PROFILE_NAME'],
} as const

/** These are also asked before anybody has signed in. */
const openQueries = {
  User_IdCheck: ['USER_ID'],
  getLOVFailCount: ['FAIL_COUNT'],
  getPasswordExpiry: ['EXPIRY_DATE', 'DAYS_LEFT'],
  getSystemParam: ['SYSTEM_VAR_VALUE', 'VAR_DESCRIPTION'],
  getprodlov: ['PRODUCT_CODE', 'PRODUCT_DESCRIPTION'],
  getsecurityQuestsDb: ['id', 'question'],
  productDeposit: ['PRODUCT_CODE', 'PRODUCT_DESCRIPTION'],
} as const

/**
 * Builds parallel arrays in which position n describes column n, so they must keep equal length.
 * getCountryValue with 'Y' yields COUNTRYID and COUNTRYNAME as both `columns` and `titles`, two
 * 'String' entries in `dtypes` and two 'N' in `filters`. Amounts and dates are declared as
 * 'String' too.
 */
const defined = (
  lists: Readonly<Record<string, readonly string[]>>,
  sessionRequired: 'Y' | 'N',
): Record<string, object> =>
  Object.fromEntries(
    Object.entries(lists).map(([id, columns]) => [
      id,
      {
        columns,
        titles: columns,
        dtypes: columns.map(() => 'String'),
        filters: columns.map(() => 'N'),
        querybydefault: 'N',
        sessionRequired,
      },
    ]),
  )

/**
 * Taken from the constants because the result of `defined` is typed with plain string keys and no
 * longer knows the ids or columns. `as const` on the tables preserves those names as literals.
 */
type Queries = typeof queries & typeof openQueries
/**
 * Allowed only because this file is a module; it makes the interface visible elsewhere without an
 * import.
 */
declare global {
  // An interface cannot extend a `typeof` expression directly, hence the named alias. The body is
  // empty because all members are inherited.
  interface BankLists extends Queries {}
}

/**
 * On a duplicate id the later spread wins, so a query listed in both tables would end up with 'N'.
 * Keep each id in one table only.
 */
export default feature({ lovs: { ...defined(queries, 'Y'), ...defined(openQueries, 'N') } })
