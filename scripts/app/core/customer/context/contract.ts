import type { ServerCallback } from '#morvane'
import type { ReplyList, ReplyMessage, ReplyRecord, ReplyText } from '../../bank/replies'

/**
 * An account as the bank's customer summary gives it. Names are the bank's own; amounts are numbers or numeric texts.
 */
export interface AccountRecord {
  readonly acctId: string
  readonly acctTp: 'SA' | 'CA' | 'TD' | 'RD' | 'LN'
  readonly crntSts: string
  readonly crntStsDesc?: string
  /** SOW sole owner, JOO, JOF, JAO, JAF joint, GUR guardian, AUS mandate holder. */
  readonly custRltnsp: string
  avlBal: number | string
  netBalance?: number | string | null
  unclearFunds?: number | string | null
  /** Product code, "-", product name. */
  readonly prdNm: string
  /** The product code, added to savings and current accounts. */
  prdNms?: string
  readonly brnchId: string
  readonly brnchNm?: string
  /** Deposit status; a text with "CLOSED" in it marks a closed one. */
  readonly dpstSts?: string
  readonly depCdNb?: string
  readonly mtrtyDt?: string
  readonly vluDt?: string
  readonly rltnDt?: string
  readonly acctOpngDt?: string
  readonly crncyCd?: string
  readonly curShrtNm?: string
  readonly clsfctn?: string
  readonly sfDpstBxID?: string
  readonly tnrInMnth?: number | string
  readonly custName?: string
  readonly codGoalName?: string
}

export interface FamilyTotal {
  totalacc: number | string
  balance: number | string
}
export type CustomerType = 'SA' | 'NSA' | 'MFI' | 'SA&MFI'

interface Person {
  readonly custId: string
  readonly custmrNm: string
  readonly mblNb: string
  readonly emailId?: string | null
  readonly dob: string
  readonly incomeTaxNumber?: string
  readonly gndr?: string
  readonly aadharNb?: string
  readonly prmryCustmr?: string
}
interface Holder {
  readonly srcCustId: string
}
interface Address {
  readonly addrLn1?: string
  readonly addrLn2?: string
  readonly addrLn3?: string
  readonly cty?: string
  readonly cntrySbDvsn?: string
  readonly cntry?: string
  readonly pnCd?: string
}
interface FamilyCount {
  readonly acctTp: string
  readonly ttlBal: number | string
  readonly ttlAcctCnt: number | string
}

/** The body of the customer summary as the bank sends it. */
export interface SummaryBody {
  readonly custDtlsRp?: ReplyList<Person>
  readonly custImg?: ReplyText
  readonly acctDtlsRp?: ReplyList<{
    readonly acctDtlsRsp?: ReplyRecord<Holder>
    readonly acctAddtnlDtlsRp?: ReplyList<AccountRecord>
  }>
  readonly addrDtls?: ReplyRecord<Address>
  readonly csDtlsRp?: ReplyList<object>
  readonly acctSumry?: ReplyList<FamilyCount>
}
/** The same once it has been read. */
export interface CustomerSummary {
  readonly custDtlsRp?: readonly Person[]
  readonly custImg?: string
  readonly acctDtlsRp?: readonly { readonly acctDtlsRsp: Holder; readonly acctAddtnlDtlsRp: readonly AccountRecord[] }[]
  readonly addrDtls?: Address
  readonly csDtlsRp?: readonly object[]
  readonly acctSumry?: readonly FamilyCount[]
}

/** The signed-in customer, as every screen reads it. */
export interface CustomerContext {
  available: boolean
  refreshFlag: boolean
  customerno: string
  name: string
  mobile: string
  mail: string
  dob: string
  age: number
  panNumber: string
  image: string | readonly never[]
  cust360resp: CustomerSummary
  addrLn1: string
  addrLn2: string
  addrLn3: string
  city: string
  state: string
  cntry: string
  pnCd: string
  SavingsAccount: AccountRecord[]
  CurrentAccount: AccountRecord[]
  TD: AccountRecord[]
  RD: AccountRecord[]
  Deposits: AccountRecord[]
  Loans: AccountRecord[]
  SummaryRequest: readonly object[]
  /** A family without accounts has an empty total. */
  summary: Record<'CASA' | 'Current' | 'Deposits' | 'Loans', Partial<FamilyTotal>>
  SelfAccBrch: string
  customer_type: CustomerType
  isSavingsAccExist: boolean
  is_mfi_customer: boolean
  isminor_tumblyprodut: boolean
  ucic: string
  isMFIEnabled: string
  isIBEnabled: string
  isMBEnabled: string
}

/** One row of the "SavingsAccount" and "CurrentAccount" display lists: formatted text. Row 0 holds the totals. */
export interface AccountRow {
  accNum: string
  AvailBal: string
  accAvailBal: string
  Name: string
  category: 'SavingsAccount' | 'CurrentAccount'
  accBal?: string
  uncFunds?: string
  holdFunds?: string
  prodNum?: string
  prodName?: string
  acType?: string
  nickname?: string
}

/**
 * One row of the "DepositsAccount" display list.
 * Row 0 holds the totals, or just an empty `Accum` when there is no deposit.
 */
export interface DepositRow {
  Accum: string
  availbal?: string
  name?: string
  mtrtyDt?: string
  vluDt?: string
  rltnDt?: string
  acctOpngDt?: string
  acctTp?: string
  crncyCd?: string
  brnchId?: string
  prdNm?: string
  crntSts?: string
  custRltnsp?: string
  clsfctn?: string
  sfDpstBxID?: string
  tnrInMnth?: number | string
  brnchNm?: string
  depCdNb?: string
  totalDays?: number
  numOfDays?: number
}
export interface SummaryReply {
  readonly getCustomer360SummaryRep?: ReplyMessage<SummaryBody>
}
/** What an IMPS order says of the one who pays. */
interface Remitter {
  readonly rmtrAcctNb?: string
  rmtrMbNb?: string
  rmtrNm?: string
  rmtAcctProdType?: string
}

interface CustomerOps {
  /** Takes in the bank's summary of the customer and writes the account lists. */
  buildContext: (reply: SummaryBody) => void
  destroyContext: () => void
  /** Call both after whatever changed accounts or balances: the context is fetched again. */
  setRefreshContext: () => void
  getCustomerContext: () => void
  getCustomer360Service: () => void
  Customer360V_cb: ServerCallback
  getCustAgeDob: (dob: string) => number
  getCustomerUniqueID: () => string
  /** Signs out a customer without usable accounts. */
  noUserData: () => void
  /** Product code of any account of the customer, closed ones too; empty when there is none. */
  samebnkAcc2PrdFinder: (accountNo: string) => string
  /** Completes an IMPS order with its remitter. */
  impsReEngRequest: (body: Remitter) => void
}
interface NameOps {
  getNickname: () => void
  getNicknameCB: ServerCallback
  /** Looks up the name of the customer's country for `gProfileCountry`. */
  getCountryName: () => void
}

declare global {
  interface MorvaneApp extends CustomerOps, NameOps {
    /** The customer's id at the bank, as the login answered it. */
    userexternalid?: string
  }
  interface PageGlobals {
    qxUniqId: CustomerOps['getCustomerUniqueID']
  }
  var qxUniqId: PageGlobals['qxUniqId']
  var gCustomerContext: CustomerContext
  /** True once the context stands; menus fetch it first while it is false. */
  var gCustomerContextFlag: boolean
  /** The last summary listed accounts, and none of them can be used. */
  var noUserData: boolean
}
