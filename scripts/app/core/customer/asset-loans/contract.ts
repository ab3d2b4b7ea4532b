import type { ServerCallback } from '#morvane'
import type { BankRequest } from '../../bank/headers/contract'
import type { ReplyList } from '../../bank/replies'

type Amount = string | number | null

/** A loan as the bank's loan system gives it. */
export interface AssetLoan {
  readonly loanAccNo: string
  readonly productCode?: string
  readonly loanType?: string
  readonly customerName?: string
  readonly osBalance?: Amount
  readonly disbAmt?: Amount
  readonly odAmount?: Amount
  readonly lastPaidAmount?: Amount
  readonly nextInstAmt?: Amount
  readonly installPaid?: Amount
  readonly tenure?: string | null
  readonly maturityDate?: string
  readonly interestRate?: string | number
  readonly coborrowerBorrower?: ReplyList<LoanPerson>
}
interface LoanPerson {
  readonly coBorrower?: string
  readonly coBorrowerMob?: string
  readonly borrower?: string
  readonly BorrowerMob?: string
  readonly BorrowerId?: string
}

/** The same as the customer reads it: amounts are grouped text. */
export interface LoanRow extends Omit<
  AssetLoan,
  | 'osBalance'
  | 'disbAmt'
  | 'odAmount'
  | 'lastPaidAmount'
  | 'nextInstAmt'
  | 'installPaid'
  | 'tenure'
  | 'coborrowerBorrower'
> {
  readonly osBalance: string
  readonly disbAmt: string
  readonly odAmount: string
  readonly lastPaidAmount: string
  readonly nextInstAmt?: string
  readonly installPaid: string
  readonly tenure: string
  readonly coborrowerBorrower?: readonly LoanPerson[]
  readonly totalInstall?: string
  readonly disbDate?: string
  readonly odDays?: string
  readonly lastPaidDate?: string
  readonly nextEFIDate?: string
  readonly ucic?: string
}

/** A loan of the bank's loan data store. */
export interface StoredLoan extends Partial<Omit<AssetLoan, 'coborrowerBorrower'>> {
  readonly ucic?: string
  readonly totalInstall?: Amount
  readonly disbDate?: string | null
  readonly odDays?: string
  readonly lastPaidDate?: string | null
  readonly nextEFIDate?: string | null
}

type LoanRequest<Body> = BankRequest & { readonly msgBdy: Body }

interface LoanListOps {
  /** Sees to it that the loans are there, then `assetCC360Axtivities` goes on for whoever asked. */
  asstCCCustomer360Details: () => void
  asstCCCustomer360DetailsCb: ServerCallback
  /** The asset loans are in: whoever asked for them goes on. */
  assetCC360Axtivities: () => void
  subloadloan?: () => void
  showhideAssetService?: () => void
  showhideAssetServiceHmenu?: () => void
  fetchDigiAssetDBLoanDetails: () => void
  fetchAssetLoanDetailsCb: ServerCallback
  fetchDigiAssetDBInsuranceDetails: () => void
  fetchAssetInsuranceDetailsCb: ServerCallback
  getvehicleFlag: () => void
  /** The list is new: a screen that shows loans paints them. */
  assetLoansKept?: () => void
  /** For a microfinance customer with a vehicle loan. */
  offerMenushow?: () => void
}
interface OneLoanOps {
  getLoanAccountBalInquiry: (loanAccount: string) => void
  getLoanAccountBalInquiryCb: ServerCallback
  getLoanInstallmentPaymentInq: (loanAccount: string) => void
  getLoanInstallmentPaymentInqCb: ServerCallback
  getLoanScheduleDetails: (loanAccount: string) => void
  getLoanScheduleDetailsCb: ServerCallback
  getLoanClosureDetails: (loanAccount: string) => void
  getLoanClosureDetailsCb: ServerCallback
  getCCAccountRelationship: (loanAccount: string) => void
  getCCAccountRelationshipCb: ServerCallback
  /** Asks for the instalments of an asset loan; the account dashboard shows them. */
  viewLOV: (loanAccount: string) => void
  viewLOVCB: ServerCallback
  /**
   * Whole days since the day after the given one, dd-MM-yyyy;
   * also says in `dayscompleted` whether a year has not passed.
   */
  dateChecker365: (date: string) => number | undefined
}

declare global {
  interface PublishedKeys {
    ASSET_INSURANCE_INFO: object
  }
  interface MorvaneApp extends LoanListOps, OneLoanOps {}
  interface ContentKeys {
    /** The customer's loans. Empty: there are none; absent: nobody has asked yet, or the bank could not say. */
    ASSET_LOAN_INFO: LoanRow[]
  }
  interface BankInterfaces {
    AsstCCCustomer360Details_Req: {
      request: { getCCCustomer360DetailsReq: LoanRequest<{ customerId: string }>; ucic: string; forSummary: 'true' }
      reply: { assetLoanInfo?: ReplyList<AssetLoan> }
    }
  }
  /** The next look-up asks the bank, even when loans are there. */
  var forceAsstCCCustomer360DetailsCall: boolean
  /** The landing's menu is the one that waits for the loans. */
  var fromdashLanding: boolean
  var asset_LoanAccount_BalInquiry: unknown, asset_LoanInst_PaymentInq: unknown, asset_LoanInst_rePaymentInq: unknown
  var asset_LoanSchedule_Details: unknown, asset_LoanClosure_Details: unknown, asset_LoanRelationship: unknown
  /**
   * Place of the first vehicle loan's product in the list of such products; -1 when there is none, empty without loans.
   */
  var vehicleFlag: number | ''
  var dayscompleted: 'true' | 'false' | ''
  var tenure: number
  /** "ACCOUNT CLOSED" while a closed loan is on display. */
  var LoanAccStat: string
}
